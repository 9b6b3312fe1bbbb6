import type { ChosenPoint } from "@/screens/pickers/quality/PointRow";
import type { StandardNode } from "./standardLevel";

/** What the pickers of check points hand on to each other. */
export interface PointParams {
  projectId?: string;
  /** What was picked before. */
  selected?: ChosenPoint;
  /** Gets a check point, or a piece of work that has no more below it; then all of them close. */
  cb: (picked: { name: string | null }) => void;
}

export type PointNode = Pick<StandardNode, "id" | "name">;
