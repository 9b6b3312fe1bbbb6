/*
 * Draws one checked item as a row: a delete button, the text, its state and an arrow. The row only
 * reports presses; the list it belongs to is the caller's to change.
 */
import { Pressable, StyleSheet } from "react-native";
import { CustomText, FontIcon, IconButton, StateText } from "@/components/basic";
import { rowStyles } from "@/components/form/rowStyles";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { askToDelete } from "./askFirst";

interface Props {
  text: string;
  /** What came of it. */
  state: string;
  /**
   * Colours the state alone, not the text.
   */
  color: string;
  /** How many lines the text may take. */
  lines?: number;
  onPress: () => void;
  /**
   * Handed to askToDelete and not called here directly, so the question comes before the deletion.
   */
  onDelete: () => void;
}

/** One thing that a record has checked; a press opens it. */
export const CheckRow = ({ text, state, color, lines = 1, onPress, onDelete }: Props) => (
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
    <CustomText numberOfLines={lines} selectable={false} style={[rowStyles.text, styles.name]}>
      {text}
    </CustomText>
    <StateText color={color}>{state}</StateText>
    <FontIcon name="jinru" size={getPixel(16)} color={colors.arrow} />
  </Pressable>
);

/**
 * With flex 1 and no minimum width, a long text is cut short and doesn't push the state and the
 * arrow out of the row.
 */
const styles = StyleSheet.create({
  row: { gap: getPixel(10) },
  name: { flex: 1, minWidth: 0 },
});
