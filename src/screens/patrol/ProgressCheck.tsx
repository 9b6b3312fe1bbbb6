/*
 * Shows the progress part of a work face: a switch and, while it is on, the photos, the
 * description and the crew. The values stay in `face`, and edits leave through `change`.
 * `isFilled` tells the switch whether there is anything to lose, and `cleared` is what clearing
 * puts in its place.
 */
import { PanelTextArea } from "@/components/form";
import type { UploadItem } from "@/components/media";
import { CrewRows } from "@/components/record/CrewRows";
import { CheckPhotos } from "./CheckPhotos";
import { CheckSwitch } from "./CheckSwitch";
import type { ChangeFace, WorkFace } from "./workFace";

interface Props {
  face: WorkFace;
  change: ChangeFace;
  projectId: string;
  quickPic?: readonly UploadItem[];
}

/**
 * Resets the switch together with the seven fields that `isFilled` looks at; a field added to one
 * belongs in the other too. Each clearing hands over this same object, so its arrays must be
 * replaced and not pushed to.
 */
const cleared: Partial<WorkFace> = {
  isProgressCheck: false,
  progressPhotos: [],
  completion: "",
  manageMan: 0,
  conManager: [],
  builderMan: 0,
  workPerson: [],
  conMaterial: [],
};

/**
 * One entry in a list, a description or a count other than 0 is enough: with `manageMan` at 2 and
 * the rest empty this is true. The switch itself doesn't count.
 */
const isFilled = (face: WorkFace) =>
  [face.progressPhotos, face.conManager, face.workPerson, face.conMaterial].some(
    (list) => list.length > 0,
  ) ||
  face.completion !== "" ||
  face.manageMan !== 0 ||
  face.builderMan !== 0;

/** How far the work on site is, and who and what is there. */
export function ProgressCheck({ face, change, projectId, quickPic }: Props) {
  return (
    <>
      <CheckSwitch
        title="现场进展"
        isOn={face.isProgressCheck}
        isFilled={isFilled(face)}
        onStart={() => change(() => ({ isProgressCheck: true }))}
        onClear={() => change(() => cleared)}
      />
      {face.isProgressCheck && (
        <>
          <CheckPhotos
            photos={face.progressPhotos}
            quickPic={quickPic}
            onChange={(next) => change((now) => ({ progressPhotos: next(now.progressPhotos) }))}
          />
          <PanelTextArea
            title="进展情况"
            required
            value={face.completion}
            placeholder="请简要描述进展情况"
            onChangeText={(completion) => change(() => ({ completion }))}
          />
          <CrewRows crew={face} change={change} projectId={projectId} />
        </>
      )}
    </>
  );
}
