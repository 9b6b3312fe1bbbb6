/*
 * Draws a small menu in a transparent modal over the screen. Whether it is open is the parent's
 * state: a press on the veil, the system's request to close and the choice of an item all call
 * close, and the parent then has to turn visible off.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { CustomText, FontIcon, type GlyphName, Veil } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { Modal } from "@/platform/modal";

interface Props {
  visible: boolean;
  close: () => void;
  /**
   * The label also serves as the React key, so no two items may share one.
   */
  items: { icon: GlyphName; label: string; onPress: () => void }[];
}

/** What the tab's "+" offers. */
export function AddMenu({ visible, close, items }: Props) {
  // The modal covers the status bar's area too, so the inset plus the 48 of the tab's header bar
  // puts the menu just below that bar.
  const { top } = useSafeAreaInsets();
  return (
    <Modal transparent animationType="fade" visible={visible} onRequestClose={close}>
      <Veil label="关闭菜单" onPress={close} />
      <View style={[styles.menu, { marginTop: top + 48 }]}>
        {items.map(({ icon, label, onPress }) => (
          <Pressable
            key={label}
            accessibilityRole="button"
            style={styles.item}
            onPress={() => {
              // Closing comes first, so that the menu doesn't stay open over the screen that
              // onPress may lead to.
              close();
              onPress();
            }}
          >
            <FontIcon name={icon} size={getPixel(18)} color={colors.icon} />
            <CustomText style={styles.label}>{label}</CustomText>
          </Pressable>
        ))}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  menu: {
    alignSelf: "flex-end",
    marginRight: getPixel(10),
    paddingVertical: getPixel(4),
    borderRadius: getPixel(8),
    backgroundColor: colors.white,
  },
  item: {
    height: getPixel(48),
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: getPixel(18),
    gap: getPixel(10),
  },
  label: { fontSize: getPixel(15), color: colors.text },
});
