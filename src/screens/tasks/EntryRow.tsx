/*
 * Lays out a pressable row: an optional delete button, the title with an optional note, an
 * optional state and an arrow. Giving onDelete adds both the button and a row action under the
 * same label. What rowActions returns is spread last and so wins over equally named props before
 * it.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, IconButton, rowActions, StateText } from "@/components/basic";
import { RowArrow } from "@/components/form/FormRow";
import { rowStyles } from "@/components/form/rowStyles";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  /**
   * Also goes into the delete label, so that rows can be told apart by it.
   */
  title: string;
  /** On a line of its own. */
  note?: string;
  /**
   * The color is required even where the label is missing.
   */
  state?: { label?: string; color: string };
  onPress: () => void;
  /** Without it the entry is only read. */
  onDelete?: () => void;
}

/** One entry of a record that has a page of its own. */
export const EntryRow = ({ title, note, state, onPress, onDelete }: Props) => (
  <Pressable
    accessibilityRole="button"
    style={[rowStyles.frame, rowStyles.line, styles.row]}
    onPress={onPress}
    {...rowActions({ [`删除${title}`]: onDelete })}
  >
    {onDelete && (
      <IconButton
        name="delete"
        label={`删除${title}`}
        size={getPixel(18)}
        color={colors.red}
        onPress={onDelete}
      />
    )}
    <View style={styles.texts}>
      <CustomText numberOfLines={1} selectable={false} style={rowStyles.text}>
        {title}
      </CustomText>
      {note ? (
        <CustomText selectable={false} style={styles.note}>
          {note}
        </CustomText>
      ) : null}
    </View>
    {state && <StateText color={state.color}>{state.label}</StateText>}
    <RowArrow />
  </Pressable>
);

/**
 * The texts take the room left over and may shrink, so a long title is cut off instead of pushing
 * the state and arrow out.
 */
const styles = StyleSheet.create({
  row: { gap: getPixel(10), paddingVertical: getPixel(10) },
  texts: { flex: 1, minWidth: 0, gap: getPixel(4) },
  note: { fontSize: getPixel(13), color: colors.textSecond },
});
