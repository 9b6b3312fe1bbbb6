/*
 * Row with two separate touch targets, a remove button and a text that opens the entry; the
 * surrounding view does not react to presses.
 */
import { StyleSheet, View } from "react-native";
import { CustomText, RemoveButton } from "@/components/basic";
import { rowStyles } from "@/components/form/rowStyles";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  text: string;
  onPress: () => void;
  /**
   * Called at once, without a question. DangerCheckPoint therefore wraps it in a confirmation.
   */
  onRemove: () => void;
}

/** A text that opens to be changed, and can be taken out. */
export const RemovableRow = ({ text, onPress, onRemove }: Props) => (
  <View style={[rowStyles.frame, rowStyles.line, styles.row]}>
    <RemoveButton label={`移除${text}`} onPress={onRemove} />
    <CustomText
      accessibilityRole="button"
      selectable={false}
      style={[rowStyles.text, styles.text]}
      onPress={onPress}
    >
      {text}
    </CustomText>
  </View>
);

/**
 * The vertical padding sits on the text and not on the row, which makes it part of the area that
 * can be pressed.
 */
const styles = StyleSheet.create({
  row: { gap: getPixel(12) },
  text: { flex: 1, paddingVertical: getPixel(14), lineHeight: getPixel(21) },
});
