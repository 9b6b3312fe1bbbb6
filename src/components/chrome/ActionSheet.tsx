/*
 * Shows options in a panel at the lower edge of the screen and reports the index of the one
 * chosen. The sheet keeps its own visibility: a parent opens it through the ref, and a press on an
 * entry, a press on the veil and a close request all go through `choose`, which hides it before
 * reporting. The entry at `cancelIndex` is drawn below the scrolling list, so it stays in view
 * however long the list is.
 */
import { isValidElement, type ReactNode, type Ref, useImperativeHandle, useState } from "react";
import { Platform, Pressable, ScrollView, StyleSheet, View } from "react-native";
import { CustomText, Veil } from "@/components/basic";
import { sheetClosed } from "@/core/device/sheetClosed";
import { useLowerEdge } from "@/core/screen/lowerEdge";
import { colors } from "@/core/utils/colors";
import { deviceHeight, getPixel } from "@/core/utils/metrics";
import { Modal } from "@/platform/modal";

export interface ActionSheetRef {
  show(): void;
}

interface Props {
  title?: ReactNode;
  options: readonly ReactNode[];
  /** The entry that a touch beside the sheet stands for; it may be absent. */
  cancelIndex?: number;
  /**
   * Gets the position in `options`, for the cancelling entry too. Without a `cancelIndex` a touch
   * beside the sheet only closes it.
   */
  onPress: (index: number) => void;
  ref?: Ref<ActionSheetRef>;
}

/**
 * An element is shown as it comes, with its own style; a string or number is wrapped, since React
 * Native needs a text around it.
 */
const content = (option: ReactNode, style: object) =>
  isValidElement(option) ? option : <CustomText style={style}>{option}</CustomText>;

/** A choice of actions from below. */
export function ActionSheet({ title, options, cancelIndex, onPress, ref }: Props) {
  const [visible, setVisible] = useState(false);
  const bottom = useLowerEdge();
  useImperativeHandle(ref, () => ({ show: () => setVisible(true) }), []);

  // An undefined index closes the sheet without a report. On iOS `onPress` runs only after
  // `sheetClosed` resolves, elsewhere still within the press.
  const choose = async (index?: number) => {
    setVisible(false);
    // What opens over a sheet that still closes is closed with it there.
    if (Platform.OS === "ios") await sheetClosed();
    if (index !== undefined) onPress(index);
  };
  // The index counts through all `options`, though the list skips one: with three options and
  // `cancelIndex` 2, the list holds 0 and 1, and 2 stands below.
  const entry = (option: ReactNode, index: number) => (
    <Pressable
      key={index}
      accessibilityRole="button"
      style={({ pressed }) => [styles.entry, pressed && styles.pressed]}
      onPress={() => choose(index)}
    >
      {content(option, index === cancelIndex ? styles.cancel : styles.text)}
    </Pressable>
  );
  const cancel = cancelIndex === undefined ? undefined : options[cancelIndex];
  return (
    <Modal
      transparent
      visible={visible}
      animationType="fade"
      onRequestClose={() => choose(cancelIndex)}
    >
      <View style={styles.screen}>
        <Veil onPress={() => choose(cancelIndex)} />
        <View style={[styles.sheet, { paddingBottom: bottom }]}>
          {title ? <View style={styles.title}>{content(title, styles.titleText)}</View> : null}
          <ScrollView style={styles.list}>
            {options.map((option, index) => index !== cancelIndex && entry(option, index))}
          </ScrollView>
          {cancelIndex !== undefined && (
            <View style={styles.last}>{entry(cancel, cancelIndex)}</View>
          )}
        </View>
      </View>
    </Modal>
  );
}

/**
 * The sheet takes at most 70% of the device's height; `flexGrow: 0` keeps a short list from
 * stretching, and a long one scrolls.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: "flex-end" },
  sheet: {
    maxHeight: deviceHeight * 0.7,
    overflow: "hidden",
    borderTopLeftRadius: getPixel(12),
    borderTopRightRadius: getPixel(12),
    backgroundColor: colors.white,
  },
  title: { padding: getPixel(12), alignItems: "center" },
  titleText: { fontSize: getPixel(13), color: colors.textSecond },
  list: { flexGrow: 0 },
  entry: {
    minHeight: getPixel(50),
    alignItems: "center",
    justifyContent: "center",
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  pressed: { backgroundColor: colors.field },
  text: { fontSize: getPixel(17), color: colors.text },
  last: { borderTopWidth: getPixel(6), borderColor: colors.field },
  cancel: { fontSize: getPixel(17), color: "#616161" },
});
