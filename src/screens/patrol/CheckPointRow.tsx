import { Pressable, StyleSheet } from "react-native";
import { CustomText, FontIcon, IconButton } from "@/components/basic";
import { rowStyles } from "@/components/form/rowStyles";
import { askToDelete } from "@/components/record";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { CheckPoint } from "./workFace";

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
  <Pressable
    accessibilityRole="button"
    style={[rowStyles.frame, rowStyles.line, styles.row]}
    onPress={onPress}
  >
    <IconButton
      name="s_renwuguangchang_yichuguanlian"
      label="删除检查点"
      size={getPixel(19)}
      color={colors.red}
      onPress={() => askToDelete(onDelete)}
    />
    <CustomText numberOfLines={1} selectable={false} style={[rowStyles.text, styles.name]}>
      {group ? `【${group}】 ` : ""}
      {point.name}
    </CustomText>
    <CustomText selectable={false} style={[styles.state, point.isPass === true && styles.passed]}>
      {resultOf(point)}
    </CustomText>
    <FontIcon name="jinru" size={getPixel(16)} color={colors.arrow} />
  </Pressable>
);

const styles = StyleSheet.create({
  row: { gap: getPixel(10) },
  name: { flex: 1, minWidth: 0 },
  state: { fontSize: getPixel(13), color: colors.red },
  passed: { color: colors.green },
});
