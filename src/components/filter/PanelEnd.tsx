import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, PressableText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/** The end of a panel whose choice has to be confirmed. */
export const PanelEnd = ({
  onReset,
  onConfirm,
}: {
  onReset: () => void;
  onConfirm: () => void;
}) => (
  <View style={styles.bar}>
    <PressableText textStyle={styles.reset} onPress={onReset}>
      重置
    </PressableText>
    <Pressable accessibilityRole="button" style={styles.confirm} onPress={onConfirm}>
      <CustomText selectable={false} style={styles.confirmText}>
        确定
      </CustomText>
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    height: getPixel(50),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: getPixel(20),
    borderTopWidth: 0.7,
    borderColor: "#f1f1f1",
  },
  reset: { paddingVertical: getPixel(10), fontSize: getPixel(15), color: colors.accent },
  confirm: {
    width: getPixel(90),
    height: getPixel(36),
    alignItems: "center",
    justifyContent: "center",
    borderRadius: getPixel(3),
    backgroundColor: colors.accent,
  },
  confirmText: { fontSize: getPixel(15), color: colors.white },
});
