/*
 * Turns a summary of accepted goods into a list row and decides where a press leads. Whether the
 * sheet is committed settles three things together: the state text, its colour and the screen that
 * opens.
 */
import { RecordRow } from "@/components/list";
import { EnterStatusMap, GoodsTypeMap } from "@/components/maps";
import { itemsOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { generateName, getListColor, getListLabel } from "@/core/utils/lists";
import { arrivalOf, withModels } from "../goodsModel";
import type { SiteAcceptSummary } from "./SiteAcceptStore";

interface Props {
  /**
   * Passed on to the detail screen only; the form for drafts does not get it.
   */
  item: SiteAcceptSummary;
  /** A dashboard's filter: the sheet is only read. */
  board?: object;
  /**
   * Left out, the row is given no menu handler.
   */
  onMore?: () => void;
}

/** One acceptance of goods in a list. A draft opens where the user goes on with it. */
export function AcceptanceItem({ item, board, onMore }: Props) {
  const navigation = useNavigation();
  const { goods, isCommit, enterStatus } = item;
  const sheetId = item.id ?? "";
  const kind = getListLabel(goods?.goodsType, GoodsTypeMap);
  // A person without a name stays in the list as an empty text; generateName then shortens the
  // list for the row.
  const people = itemsOf(item.acceptPersons).map(({ name }) => name ?? "");
  const open = () => {
    // Only a committed sheet has its enterStatus shown; a draft says "未提交" in amber, whatever that
    // status holds.
    if (isCommit)
      navigation.navigate("MaterialsRecordDetail", {
        sheetId,
        board,
        title: arrivalOf(goods?.goodsType),
      });
    else navigation.navigate("AcceptMaterialCreate", { sheetId });
  };
  return (
    <RecordRow
      tag={kind}
      tagColor={colors.green}
      title={withModels(goods?.name, goods?.models)}
      time={item.enterTime}
      people={`验收人:${generateName(people, 2)}`}
      state={isCommit ? getListLabel(enterStatus, EnterStatusMap) : "未提交"}
      stateColor={isCommit ? getListColor(enterStatus, EnterStatusMap) : colors.amber}
      onPress={open}
      onMore={onMore}
    />
  );
}
