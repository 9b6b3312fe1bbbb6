import type { QualityPoint } from "@/components/quality/QualityInspectionStore";

/** What a form gets of a check point that was chosen for it. */
export type PickedPoint = Omit<QualityPoint, "name"> & {
  name: string;
  isOpen: true;
  /** Left out where nobody has answered: the point hasn't passed. */
  isPass?: boolean;
};

/** How a form opens the library to choose from it. */
export interface PickerParams {
  /** "chk" asks whether each point has passed; "single" offers one kind of point only. */
  selectType?: readonly string[];
  /** Gets the points of one list, and their kind. Its presence makes the library a picker. */
  checkSelect?(points: PickedPoint[], kind: string): void;
}

/** The points that are switched on, by id, with the answers given. */
export type Marks = Readonly<Record<string, { isPass?: boolean }>>;

/** "select" ticks points, "chk" also says whether they have passed; null only shows them. */
export type PickMode = "select" | "chk" | null;

export function pickModeOf({ checkSelect, selectType = [] }: PickerParams): PickMode {
  if (!checkSelect) return null;
  return selectType.includes("chk") ? "chk" : "select";
}

export const isOneKind = ({ selectType = [] }: PickerParams) => selectType.includes("single");

/** The marked points in the order of the list. */
export const pickedPoints = (points: readonly QualityPoint[], marks: Marks): PickedPoint[] =>
  points.flatMap((point) => {
    const mark = marks[point.id ?? ""];
    return mark ? [{ ...point, ...mark, name: point.name ?? "", isOpen: true as const }] : [];
  });

/** Main-control items first, otherwise in the order given. */
export const mastersFirst = (points: readonly QualityPoint[]) => [
  ...points.filter(({ isMaster }) => isMaster),
  ...points.filter(({ isMaster }) => !isMaster),
];
