/*
 * Draws an acceptance of works as a row of a list, from its summary alone, and opens the detail
 * screen by id when pressed.
 */
import { RecordRow } from "@/components/list";
import { itemsOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { generateName } from "@/core/utils/lists";
import type { LotAcceptSummary } from "./LotAcceptStore";

const UNIT = "单位工程";

/**
 * A draft is told apart first, so its verdict doesn't show before it is committed.
 */
function stateOf({ isCommit, isPass }: LotAcceptSummary) {
  if (!isCommit) return { state: "待提交", stateColor: colors.deepOrange };
  // A committed sheet without a verdict gets no state, since null would otherwise pass for a
  // failed one.
  if (isPass === null) return {};
  return isPass
    ? { state: "合格", stateColor: colors.green }
    : { state: "不合格", stateColor: colors.red };
}

interface Props {
  item: LotAcceptSummary;
  onMore?: () => void;
}

/** One acceptance of works in a list. */
export function LotAcceptItem({ item, onMore }: Props) {
  const navigation = useNavigation();
  const { type, unitEngineer, location, supervisors } = item;
  const content = item.content || item.divisionEngineer;
  // Empty parts are dropped before joining: 1#楼, no location and 钢筋 give "1#楼 钢筋".
  const parts = type === UNIT ? [unitEngineer?.name] : [unitEngineer?.name, location, content];
  const people = itemsOf(supervisors).map(({ name }) => name ?? "");
  return (
    <RecordRow
      tag={type}
      tagColor={type === UNIT ? "#FFBC23" : colors.accent}
      title={parts.filter(Boolean).join(" ") || "未填写"}
      time={item.acceptTime}
      people={`验收人:${generateName(people, 2)}`}
      {...stateOf(item)}
      onPress={() => navigation.navigate("LotAcceptDetail", { id: item.id ?? "" })}
      onMore={onMore}
    />
  );
}
