/*
 * Shows a count on the left and a button on the right, and keeps no state: the picker gives the
 * text and is told of both presses. The count acts as a button only when `pressText` is given;
 * otherwise it is plain text that takes no press. `disabled` touches the confirm button alone, so
 * what is chosen can still be looked at.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { CustomButton, CustomText } from "@/components/basic";
import { useWhiteFoot } from "@/core/screen/lowerEdge";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  /** How much is chosen. */
  text: string;
  /** Shows what is chosen. */
  pressText?: () => void;
  confirm: () => void;
  confirmText?: string;
  disabled?: boolean;
}

/** The foot of a picker in which several things are chosen. */
export function SelectionConfirmBar({ confirmText = "确定", ...props }: Props) {
  const { text, pressText, confirm, disabled } = props;
  useWhiteFoot();
  return (
    <View style={styles.bar}>
      <Pressable
        accessibilityRole={pressText && "button"}
        style={styles.text}
        disabled={!pressText}
        onPress={pressText}
      >
        <CustomText numberOfLines={1} selectable={false} style={styles.count}>
          {text}
        </CustomText>
      </Pressable>
      <CustomButton
        text={confirmText}
        disabled={disabled}
        containerStyle={styles.box}
        buttonStyle={styles.button}
        textStyle={styles.label}
        disableButtonStyle={[styles.button, styles.disabled]}
        disableTextStyle={styles.label}
        onPress={confirm}
      />
    </View>
  );
}

/**
 * `text` takes the width that the button's box leaves, and `minWidth: 0` lets a long count shrink
 * and be cut to its one line instead of pushing the button out.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    paddingVertical: getPixel(8),
    paddingHorizontal: getPixel(20),
    borderTopWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  text: { flex: 1, minWidth: 0, paddingVertical: getPixel(8) },
  count: { fontSize: getPixel(15), color: colors.accent },
  box: { width: getPixel(90) },
  button: { height: getPixel(36) },
  label: { fontSize: getPixel(15) },
  disabled: { opacity: 0.5 },
});
