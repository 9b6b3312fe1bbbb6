/*
 * Turns a card's punch statuses and approval names into coloured tags: `tagsOf` gathers the texts
 * in order, and `CardTags` finds a colour and a label for each.
 */
import { getListLabel } from "@/core/utils/lists";
import { CardStatusTag } from "./CardStatusTag";
import type { AttendanceCard } from "./clockInGql";
import { punchColours } from "./punchColours";
import { PunchStatus } from "./punchEnums";

const tagColours: Record<string, string> = { Out: punchColours.out, 正常: punchColours.normal };

const isText = (text: string | null) => text !== null;

type Card = Partial<Pick<AttendanceCard, "isCarded" | "statuses" | "sheetNames">>;

/** What is to be said of a card, the approvals that concern it last. */
export function tagsOf({ isCarded, statuses, sheetNames }: Card): string[] {
  const known = (statuses ?? []).filter(isText);
  // A punched card with statuses [null] has no known status left and gets 正常; an unpunched one
  // doesn't.
  const normal = isCarded && known.length === 0 ? ["正常"] : [];
  // The Set drops repeats, so that each tag can serve as a React key.
  return [...new Set([...normal, ...known, ...(sheetNames ?? []).filter(isText)])];
}

export const CardTags = ({ card }: { card: Card }) =>
  tagsOf(card).map((tag) => (
    <CardStatusTag
      key={tag}
      color={tagColours[tag] ?? punchColours.abnormal}
      label={getListLabel(tag, PunchStatus) || tag}
    />
  ));
