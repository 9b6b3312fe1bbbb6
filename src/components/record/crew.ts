import { BuildChiefPositionTypeMap } from "@/components/maps";
import { getListLabel } from "@/core/utils/lists";

type Text = string | null | undefined;

/** So many workers of a kind, or machines; null after the number was cleared. */
export interface CountRow {
  name: string;
  count: number | null;
}

export interface BuildChief {
  id?: Text;
  name?: Text;
  position?: Text;
  positionStr?: Text;
}

/** A manager's post, as it was last entered; older records know only its kind. */
export const postOf = ({ position, positionStr }: Pick<BuildChief, "position" | "positionStr">) =>
  positionStr || getListLabel(position, BuildChiefPositionTypeMap) || "";

/** Who is at work at a place, and with what machines. */
export interface Crew {
  manageMan: number | null;
  conManager: readonly BuildChief[];
  builderMan: number | null;
  workPerson: readonly CountRow[];
  conMaterial: readonly CountRow[];
}

export const emptyCrew: Crew = {
  manageMan: 0,
  conManager: [],
  builderMan: 0,
  workPerson: [],
  conMaterial: [],
};

/** A typed number as a count: its whole part, or nothing. */
export function countOf(text: string): number | null {
  const digits = text
    .replace(/[^\d.]/g, "")
    .replace(/^\./, "")
    .replace(/^0+/, "");
  const count = Number.parseInt(digits.slice(0, 9), 10);
  return Number.isNaN(count) ? null : count;
}

export const shownCount = (count: number | null) => (count ? String(count) : "");

export const isUnfinished = ({ name, count }: CountRow) => name === "" || count === 0;
