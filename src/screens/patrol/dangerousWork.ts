import type { CheckPoint } from "./workFace";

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

export const lastPoints = ({ engineer }: ChosenWork): CheckPoint[] => {
  const face = engineer.patrolRecords?.items?.[0]?.workFace?.[0];
  return (face?.safetyCheckPoint?.[0]?.point ?? []).filter((point) => point !== null);
};
