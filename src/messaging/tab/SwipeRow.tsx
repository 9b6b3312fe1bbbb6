import { type ReactNode, useEffect, useRef } from "react";
import { Animated, PanResponder, Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

const ACTION_WIDTH = getPixel(75);

interface Props {
  isOpen: boolean;
  /** Says that this row is being opened, so that another one closes. */
  onOpen: () => void;
  onClose: () => void;
  onDelete: () => void;
  children: ReactNode;
}

/** A row that a swipe to the left pushes aside, to delete it. */
export function SwipeRow({ isOpen, onOpen, onClose, onDelete, children }: Props) {
  const offset = useRef(new Animated.Value(0)).current;
  const latest = useRef({ isOpen, onOpen, onClose });
  latest.current = { isOpen, onOpen, onClose };

  const settle = (opens: boolean) =>
    Animated.spring(offset, {
      toValue: opens ? -ACTION_WIDTH : 0,
      bounciness: 0,
      useNativeDriver: true,
    }).start();
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the row's state moves it
  useEffect(() => settle(isOpen), [isOpen]);

  const drag = useRef(
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) =>
        Math.abs(dx) > 8 && Math.abs(dx) > Math.abs(dy) * 2 && (dx < 0 || latest.current.isOpen),
      onPanResponderMove: (_, { dx }) => {
        const start = latest.current.isOpen ? -ACTION_WIDTH : 0;
        offset.setValue(Math.min(0, Math.max(start + dx, -ACTION_WIDTH * 1.2)));
      },
      onPanResponderRelease: (_, { dx }) => {
        const opens = dx < -ACTION_WIDTH / 3;
        settle(opens);
        if (opens) latest.current.onOpen();
        else latest.current.onClose();
      },
      onPanResponderTerminate: () => settle(latest.current.isOpen),
      onPanResponderTerminationRequest: () => false,
    }),
  ).current;

  return (
    <View>
      <Pressable
        accessibilityRole="button"
        aria-hidden={!isOpen}
        style={styles.action}
        onPress={onDelete}
      >
        <CustomText style={styles.actionText}>删除</CustomText>
      </Pressable>
      <Animated.View
        style={[styles.row, { transform: [{ translateX: offset }] }]}
        {...drag.panHandlers}
      >
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  action: {
    position: "absolute",
    top: 0,
    bottom: 0,
    right: 0,
    width: ACTION_WIDTH,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.red,
  },
  actionText: { fontSize: getPixel(15), color: colors.white },
  row: { backgroundColor: colors.white },
});
