import { itemsOf } from "@/core/data/graphql";
import type { RouteName } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import type { CardData } from "../homeGql";

export interface Figure {
  label: string;
  count: number;
  color: string;
  route: RouteName;
}

/** What a card counts, in its order: the back end's type, how it is shown, and where it leads. */
const kinds: [typeCode: string, label: string, color: string, route: RouteName][] = [
  ["Patrol", "巡视", "#36b2ff", "AllPatrolRecord"],
  ["Site", "旁站", "#36b2ff", "SiteStationTaskPlaza"],
  ["SiteAccept", "进场验收", colors.green, "AllAcceptSheets"],
  ["EngineerAccept", "工程验收", colors.green, "LotAcceptance"],
  ["Inspect", "检验", colors.accent, "ExamineTaskList"],
  ["Problem", "问题", colors.amber, "Issue"],
  ["BuildMachine", "机械进退场", colors.accent, "MachineryHome"],
];

const acceptances = ["SiteAccept", "EngineerAccept"];

/** Every kind of work with how much there is of it; of a type listed twice the last counts. */
export function figuresOf({ items }: CardData<"ProjectWork">): Figure[] {
  const counts = countsOf(items);
  return kinds.map(([typeCode, label, color, route]) => ({
    label,
    color,
    route,
    count: counts.get(typeCode) ?? 0,
  }));
}

/** Only what there is; both kinds of acceptance show as soon as there is one of either. */
export function ownFiguresOf(card: CardData<"ProjectWork">): Figure[] {
  const counts = countsOf(card.items);
  return figuresOf(card).filter((_, at) => {
    const typeCode = kinds[at]?.[0] ?? "";
    return Boolean(counts.get(acceptances.includes(typeCode) ? "Accept" : typeCode));
  });
}

const countsOf = (items: CardData<"ProjectWork">["items"]) =>
  new Map(itemsOf(items).map(({ typeCode, quantity }) => [typeCode, quantity ?? 0]));
