/*
 * Draws a row of actions above a message bubble, in a transparent modal whose full-size backdrop
 * closes it on a press. The caller holds the state: a measured place opens the menu, null closes
 * it. Position and width are computed on each render from the place, the number of entries and the
 * window's width.
 */
import { Pressable, StyleSheet, useWindowDimensions, View } from "react-native";
import { CustomText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { Modal } from "@/platform/modal";

/**
 * Window coordinates of the bubble. Its height is not needed, as the menu lies above the upper
 * edge.
 */
export interface Place {
  x: number;
  y: number;
  width: number;
}

interface Props {
  /** Where the bubble lies in the window; null closes the menu. */
  place: Place | null;
  /**
   * Labels are used as keys, so they must be unique within a menu.
   */
  entries: { label: string; press: () => void }[];
  close: () => void;
}

const ENTRY = getPixel(60);
const HEIGHT = getPixel(36);
/**
 * The smallest y used for placing, so that the menu of a bubble scrolled to or past the top edge
 * stays in the window.
 */
const TOP = 72;

/** What can be done with a message, above it. */
export function BubbleMenu({ place, entries, close }: Props) {
  const { width: screen } = useWindowDimensions();
  if (!place || entries.length === 0) return null;
  const width = entries.length * ENTRY;
  const middle = place.x + place.width / 2 - width / 2;
  // Centred on the bubble, then kept a margin away from both sides. With a scale of 1, a window of
  // 360 and three entries, the width is 180; a bubble at 300 that is 40 wide gives a middle of
  // 230, which is cut to 172.
  const left = Math.max(getPixel(8), Math.min(middle, screen - width - getPixel(8)));
  return (
    <Modal transparent visible onRequestClose={close}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="关闭菜单"
        style={StyleSheet.absoluteFill}
        onPress={close}
      />
      <View style={[styles.menu, { left, top: Math.max(place.y, TOP) - HEIGHT - getPixel(8) }]}>
        {entries.map(({ label, press }, at) => (
          <Pressable
            key={label}
            accessibilityRole="menuitem"
            style={[styles.entry, at > 0 && styles.divided]}
            onPress={() => {
              // Closing comes first, so it does not depend on how the action ends.
              close();
              press();
            }}
          >
            <CustomText selectable={false} style={styles.label}>
              {label}
            </CustomText>
          </Pressable>
        ))}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  menu: {
    position: "absolute",
    flexDirection: "row",
    borderRadius: getPixel(6),
    backgroundColor: "#050505",
  },
  entry: { width: ENTRY, height: HEIGHT, alignItems: "center", justifyContent: "center" },
  divided: { borderLeftWidth: StyleSheet.hairlineWidth, borderColor: "#555" },
  label: { fontSize: getPixel(14), color: colors.white },
});
