import { RecordRow } from "@/components/list";
import { ExamineStatusMap } from "@/components/maps";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getListColor, getListLabel } from "@/core/utils/lists";
import { withModels } from "../goodsModel";
import type { InspectSummary } from "./InspectStore";
import { formRouteOf, InspectTargetType, InspectType, kindOf } from "./inspectEnums";

interface Props {
  item: Pick<
    InspectSummary,
    | "id"
    | "inspectType"
    | "targetType"
    | "inspectObject"
    | "sampleTime"
    | "witnessUser"
    | "isCommit"
    | "status"
  >;
  /** What it is; where nothing says what the sample is of, that too. */
  tag?: string;
  /** A dashboard's filter: the sheet is only read. */
  board?: object;
  onMore?: () => void;
}

/** One inspection in a list. A draft opens where the user goes on with it. */
export function InspectSheetItem({ item, tag, board, onMore }: Props) {
  const navigation = useNavigation();
  const { inspectObject: object, status, isCommit } = item;
  const id = item.id ?? "";
  const kind = kindOf(item.inspectType);
  const target = getListLabel(item.targetType, InspectTargetType) || "未填写";
  const open = () => {
    if (isCommit) navigation.navigate("ExamineDetail", { id, board, type: kind });
    else navigation.navigate(formRouteOf(kind), { id });
  };
  return (
    <RecordRow
      tag={tag ?? `${target}·${kind === "Witness" ? "见证" : "平行"}`}
      tagColor={getListColor(kind, InspectType)}
      title={withModels(object?.name, object?.models)}
      time={item.sampleTime}
      people={`见证人:${item.witnessUser?.name ?? ""}`}
      state={isCommit ? getListLabel(status, ExamineStatusMap) : "待提交"}
      stateColor={isCommit ? getListColor(status, ExamineStatusMap) : colors.deepOrange}
      onPress={open}
      onMore={onMore}
    />
  );
}
