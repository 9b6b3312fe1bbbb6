/*
 * Draws a row with a remove button, an optional badge, one line of text, an optional state and an
 * arrow. The row keeps no state of its own and reports a press or a removal to its caller, who has
 * to change the list.
 */
import { Pressable, StyleSheet } from "react-native";
import { CustomText, FontIcon, IconButton } from "@/components/basic";
import { PanelButtonCell } from "@/components/form";
import { rowStyles } from "@/components/form/rowStyles";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  /**
   * Left out together with its button cell when there is none.
   */
  badge?: { text: string; color: string };
  /**
   * Also names the remove button, as "移除" and the text, so it should tell one row from another.
   */
  text: string;
  state?: string;
  /**
   * Colours the state alone and has no effect without one.
   */
  stateColor?: string;
  onPress: () => void;
  onDelete: () => void;
}

/** A model of the goods, or an inspection of them; a press opens it. */
export const PartRow = ({ badge, text, state, stateColor, onPress, onDelete }: Props) => (
  <Pressable
    accessibilityRole="button"
    style={[rowStyles.frame, rowStyles.line, styles.row]}
    onPress={onPress}
  >
    <IconButton
      name="s_renwuguangchang_yichuguanlian"
      label={`移除${text}`}
      size={getPixel(19)}
      color={colors.red}
      onPress={onDelete}
    />
    {badge && <PanelButtonCell isSolid text={badge.text} color={badge.color} />}
    <CustomText numberOfLines={1} selectable={false} style={[rowStyles.text, styles.text]}>
      {text}
    </CustomText>
    {state && (
      <CustomText selectable={false} style={[styles.state, { color: stateColor }]}>
        {state}
      </CustomText>
    )}
    <FontIcon name="jinru" size={getPixel(16)} color={colors.arrow} />
  </Pressable>
);

/**
 * The text takes the free width, and minWidth 0 lets it shrink and be cut off at one line instead
 * of pushing the state and the arrow out.
 */
const styles = StyleSheet.create({
  row: { gap: getPixel(10) },
  text: { flex: 1, minWidth: 0 },
  state: { fontSize: getPixel(13) },
});
