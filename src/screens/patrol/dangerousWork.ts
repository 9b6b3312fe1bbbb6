import { itemsOf } from "@/core/data/graphql";
import type { PatrolRecord } from "./patrolGql";
import type { CheckPoint } from "./safetyCheck";

type Text = string | null | undefined;

/** A dangerous work as its picker and a stored sheet give it. */
export interface DangerousWork {
  id?: Text;
  name?: Text;
  location?: Text;
  buildOrg?: { id?: Text; companyName?: Text } | null;
  unitEngineers?: readonly ({ id?: Text; name?: Text } | null)[] | null;
}

interface PatrolledWork extends DangerousWork {
  /** Its latest patrol: what was checked then is checked again. */
  patrolRecords?: {
    items?:
      | readonly ({
          workFace?:
            | readonly ({
                safetyCheckPoint?:
                  | readonly ({ point?: readonly (CheckPoint | null)[] | null } | null)[]
                  | null;
              } | null)[]
            | null;
        } | null)[]
      | null;
  } | null;
}

/** What the picker of dangerous works hands back. */
export interface ChosenWork {
  engineer: PatrolledWork;
  label: string;
}

/** What was looked at last time, to be looked at again. */
export const lastPoints = ({ engineer }: ChosenWork): CheckPoint[] => {
  const face = engineer.patrolRecords?.items?.[0]?.workFace?.[0];
  const points = itemsOf(face?.safetyCheckPoint?.[0]?.point);
  return points.map((point) => ({ ...point, isPass: "" }));
};

type Sheet = Pick<PatrolRecord, "isSingle" | "isCommit" | "photos" | "workFace">;

/**
 * Whether a stored sheet is the patrol of a dangerous work. No field says so: it has photos of its
 * own and one work face, where only the work was checked. A draft may lack any of that, and is what
 * its opener takes it for.
 */
export function isDangerousPatrol(sheet: Sheet, openedAs?: boolean): boolean {
  if (!sheet.isCommit && openedAs !== undefined) return openedAs;
  const [face, ...otherFaces] = itemsOf(sheet.workFace);
  const [check, ...otherChecks] = itemsOf(face?.safetyCheckPoint);
  const checksMore = face?.isProgressCheck || face?.isQualityCheck || face?.isCertificateCheck;
  return (
    !sheet.isSingle &&
    itemsOf(sheet.photos).length > 0 &&
    otherFaces.length + otherChecks.length === 0 &&
    check !== undefined &&
    check.hiddenDangerLevelName !== "General" &&
    !checksMore
  );
}
