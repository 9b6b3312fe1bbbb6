import { journalKinds, type ProjectJournal } from "../kinds";

/** The journals among what waits for approval, by the back end's names. */
const journals: Record<string, ProjectJournal> = {
  Day: "day",
  Site: "site",
  Patrol: "patrol",
  Week: "week",
  Month: "month",
  Security: "security",
};

interface Waiting {
  type: string | null;
}

export const journalKindOf = ({ type }: Waiting) => journals[type ?? ""];

export const reviewLetter = (row: Waiting) => {
  const kind = journalKindOf(row);
  if (kind) return journalKinds[kind].letter;
  return row.type === "PostDoc" ? "发" : null;
};

/** The count on a badge; none for nothing. */
export function badgeOf(rows: readonly Waiting[]): string | null {
  const count = rows.filter(journalKindOf).length;
  if (count === 0) return null;
  return count > 99 ? "99+" : String(count);
}
