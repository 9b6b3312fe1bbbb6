/*
 * Lays out the form of one work face and holds no state of its own. What is shown comes from face,
 * and every edit goes back through change as a function that returns just the fields it touches.
 * Quality and certificate checks follow one pattern: a switch turns the check on, and its photos
 * and entries are rendered only while its flag is set. The progress and safety checks are handed
 * face and change whole and look after their own fields.
 */
import { PanelDivider } from "@/components/form";
import type { UploadItem } from "@/components/media";
import type { ProjectScope } from "@/core/session/scope";
import { CheckItemCertificate } from "./CheckItemCertificate";
import { CheckItemQuality } from "./CheckItemQuality";
import { CheckPhotos } from "./CheckPhotos";
import { CheckSwitch } from "./CheckSwitch";
import { PlaceRows } from "./PlaceRows";
import { ProgressCheck } from "./ProgressCheck";
import { SafetyChecks } from "./SafetyChecks";
import type { ChangeFace, WorkFace } from "./workFace";

interface Props {
  /**
   * The face as it is now; the form shows an edit only once its owner passes a new face down.
   */
  face: WorkFace;
  /**
   * Takes a function from the current face to the changed fields. List edits read the list from
   * that argument and not from the rendered face, so two edits in quick succession build on each
   * other instead of the second undoing the first.
   */
  change: ChangeFace;
  /** The project that the patrol belongs to, and the user in it. */
  scope: ProjectScope;
  /** Photos of a quick patrol, offered to every check. */
  quickPic?: readonly UploadItem[];
}

/** One work face of a patrol: where and what, and its four checks. */
export function WorkFaceForm({ face, change, scope, quickPic }: Props) {
  const { projectId } = scope;
  // The unit counts as fixed as soon as one safety check has the level "SeveGreatre": levels
  // General and SeveGreatre give true, an empty list gives false. Clearing a switch empties the
  // photos and entries together with the flag, since otherwise they would stay in the face unseen
  // and come back when the check is turned on again. isFilled is true when either list has
  // something to lose.
  return (
    <>
      <PlaceRows
        place={face}
        change={change}
        scope={scope}
        isUnitFixed={face.safetyCheckPoint.some(
          (check) => check.hiddenDangerLevel === "SeveGreatre",
        )}
      />
      <PanelDivider />
      <ProgressCheck face={face} change={change} projectId={projectId} quickPic={quickPic} />
      <PanelDivider />
      <SafetyChecks face={face} change={change} scope={scope} quickPic={quickPic} />
      <PanelDivider />
      <CheckSwitch
        title="质量检查"
        isOn={face.isQualityCheck}
        isFilled={face.qualityPhotos.length > 0 || face.qualityCheckPoint.length > 0}
        onStart={() => change(() => ({ isQualityCheck: true }))}
        onClear={() =>
          change(() => ({ isQualityCheck: false, qualityPhotos: [], qualityCheckPoint: [] }))
        }
      />
      {face.isQualityCheck && (
        <>
          <CheckPhotos
            photos={face.qualityPhotos}
            quickPic={quickPic}
            onChange={(next) => change((now) => ({ qualityPhotos: next(now.qualityPhotos) }))}
          />
          <CheckItemQuality
            points={face.qualityCheckPoint}
            scope={scope}
            onChange={(next) =>
              change((now) => ({ qualityCheckPoint: next(now.qualityCheckPoint) }))
            }
          />
        </>
      )}
      <PanelDivider />
      <CheckSwitch
        title="证书检查"
        isOn={face.isCertificateCheck}
        isFilled={face.certificatePhotos.length > 0 || face.cerResult.length > 0}
        onStart={() => change(() => ({ isCertificateCheck: true }))}
        onClear={() =>
          change(() => ({ isCertificateCheck: false, certificatePhotos: [], cerResult: [] }))
        }
      />
      {face.isCertificateCheck && (
        <>
          <CheckPhotos
            photos={face.certificatePhotos}
            quickPic={quickPic}
            onChange={(next) =>
              change((now) => ({ certificatePhotos: next(now.certificatePhotos) }))
            }
          />
          <CheckItemCertificate
            results={face.cerResult}
            projectId={projectId}
            onChange={(next) => change((now) => ({ cerResult: next(now.cerResult) }))}
          />
        </>
      )}
    </>
  );
}
