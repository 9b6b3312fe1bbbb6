/*
 * Draws the reset and confirm buttons at the foot of a filter panel. It keeps no state: what is
 * reset or confirmed is up to the two callbacks.
 */
import { StyleSheet, View } from "react-native";
import { PressableText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/**
 * Before scaling, the text's 36 and a room of 7 above and below add up to the bar's 50, so a
 * change to either height carries over to room.
 */
const HEIGHT = getPixel(50);
const TEXT_HEIGHT = getPixel(36);

/** As high as the bar. */
const room = (HEIGHT - TEXT_HEIGHT) / 2;

/** The end of a panel whose choice has to be confirmed. */
export const PanelEnd = ({
  onReset,
  onConfirm,
}: {
  onReset: () => void;
  onConfirm: () => void;
}) => (
  <View style={styles.bar}>
    <PressableText room={room} textStyle={[styles.text, styles.reset]} onPress={onReset}>
      重置
    </PressableText>
    <PressableText
      room={room}
      style={styles.confirm}
      textStyle={[styles.text, styles.confirmText]}
      onPress={onConfirm}
    >
      确定
    </PressableText>
  </View>
);

/**
 * TEXT_HEIGHT has to be the line height here too, as room is worked out from it.
 */
const styles = StyleSheet.create({
  bar: {
    height: HEIGHT,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: getPixel(20),
    borderTopWidth: 0.7,
    borderColor: "#f1f1f1",
  },
  text: { fontSize: getPixel(15), lineHeight: TEXT_HEIGHT },
  reset: { color: colors.accent },
  confirm: {
    width: getPixel(90),
    alignItems: "center",
    borderRadius: getPixel(3),
    backgroundColor: colors.accent,
  },
  confirmText: { color: colors.white },
});
