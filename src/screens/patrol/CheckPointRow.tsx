import { askToDelete, PartRow } from "@/components/record";
import { colors } from "@/core/utils/colors";
import type { CheckPoint } from "./safetyCheck";

/** How a point's result reads. */
export const resultOf = ({ isPass }: CheckPoint) => {
  if (isPass === true) return "已通过";
  return isPass === false ? "未通过" : "未检查";
};

interface Props {
  point: CheckPoint;
  /** What the point belongs to: its check item, or its kind. */
  group?: string | null;
  onPress: () => void;
  onDelete: () => void;
}

/** One check point of a record with its result. */
export const CheckPointRow = ({ point, group, onPress, onDelete }: Props) => (
  <PartRow
    removeLabel="删除检查点"
    lines={2}
    text={`${group ? `【${group}】 ` : ""}${point.name ?? ""}`}
    state={resultOf(point)}
    color={point.isPass === true ? colors.green : colors.red}
    onPress={onPress}
    onDelete={() => askToDelete(onDelete)}
  />
);
