/*
 * Shows its children in a sheet that slides up inside a modal, driven through a ref instead of a
 * prop. `show` mounts the modal and slides the sheet in; `hide`, a press on the veil and the
 * modal's own close request all slide it out and unmount the modal afterwards. One animated
 * offset, shared by both directions, moves the sheet.
 */
import {
  type ReactNode,
  type Ref,
  useCallback,
  useImperativeHandle,
  useRef,
  useState,
} from "react";
import { Animated, Easing, StyleSheet, View } from "react-native";
import { Veil } from "@/components/basic";
import { useLowerEdge } from "@/core/screen/lowerEdge";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { Modal } from "@/platform/modal";

export interface PopMenuRef {
  /** Slides the sheet in; `shown` runs when it has arrived. */
  show(shown?: () => void): void;
  hide(): void;
}

interface Props {
  /** Design length. */
  height: number;
  children?: ReactNode;
  ref?: Ref<PopMenuRef>;
}

/** A sheet from below over the dimmed screen. */
export function PopMenu({ height, children, ref }: Props) {
  const [visible, setVisible] = useState(false);
  const bottom = useLowerEdge();
  // The sheet's full height and also the offset that puts it just out of sight. If
  // `getPixel(height)` is 300 and the lower edge 34, both are 334.
  const below = getPixel(height) + bottom;
  const offset = useRef(new Animated.Value(below)).current;

  // The end callback doesn't look at whether the slide finished, so `done` also runs when the
  // slide is cut short.
  const slide = useCallback(
    (toValue: number, duration: number, easing: (value: number) => number, done?: () => void) =>
      Animated.timing(offset, { toValue, duration, easing, useNativeDriver: true }).start(() =>
        done?.(),
      ),
    [offset],
  );
  // `visible` turns false in the end callback; set any earlier, it would take the modal away
  // before the slide could be seen.
  const hide = useCallback(
    () => slide(below, 200, Easing.inOut(Easing.ease), () => setVisible(false)),
    [slide, below],
  );
  useImperativeHandle(
    ref,
    () => ({
      // The order matters: `setValue` stops a hide still under way, whose callback sets `visible`
      // to false, and `setVisible(true)` then has the last word. It also starts the sheet from the
      // present `below`.
      show: (shown) => {
        offset.setValue(below);
        setVisible(true);
        slide(0, 250, Easing.out(Easing.ease), shown);
      },
      hide,
    }),
    [offset, below, slide, hide],
  );

  return (
    <Modal transparent visible={visible} onRequestClose={hide}>
      <View style={styles.screen}>
        <Veil onPress={hide} />
        <Animated.View
          style={[
            styles.sheet,
            { height: below, paddingBottom: bottom, transform: [{ translateY: offset }] },
          ]}
        >
          {children}
        </Animated.View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: "flex-end", overflow: "hidden" },
  sheet: {
    width: "100%",
    overflow: "hidden",
    borderTopLeftRadius: getPixel(16),
    borderTopRightRadius: getPixel(16),
    backgroundColor: colors.white,
  },
});
