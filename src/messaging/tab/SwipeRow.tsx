import { memo, useEffect, useRef, useState } from "react";
import { Animated, PanResponder, Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { Session } from "@/platform/messaging/types";
import { SessionRow } from "./SessionRow";

const ACTION_WIDTH = getPixel(75);

interface Props {
  session: Session;
  /** Changes when everything is to be read again. */
  round: number;
  isOpen: boolean;
  /** A row is open, this one or another: a tap anywhere closes it first. */
  isAnyOpen: boolean;
  /** At most one row is open; null closes it. */
  setOpenId: (id: string | null) => void;
  deleteSession: (session: Session) => void;
}

/** A session's row, which a swipe to the left pushes aside to delete it. */
export const SwipeRow = memo((props: Props) => {
  const { session, round, isOpen, isAnyOpen, setOpenId, deleteSession } = props;
  const offset = useRef(new Animated.Value(0)).current;
  const latest = useRef(props);
  latest.current = props;

  const settle = (opens: boolean) =>
    Animated.spring(offset, {
      toValue: opens ? -ACTION_WIDTH : 0,
      bounciness: 0,
      useNativeDriver: true,
    }).start();
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the row's state moves it
  useEffect(() => settle(isOpen), [isOpen]);

  // Browsers also take the end of a drag for a press: the cover then lies over the row.
  const [isDragged, setDragged] = useState(false);
  const [drag] = useState(() =>
    PanResponder.create({
      onPanResponderGrant: () => setDragged(true),
      onMoveShouldSetPanResponder: (_, { dx, dy }) =>
        Math.abs(dx) > 8 && Math.abs(dx) > Math.abs(dy) * 2 && (dx < 0 || latest.current.isOpen),
      onPanResponderMove: (_, { dx }) => {
        const start = latest.current.isOpen ? -ACTION_WIDTH : 0;
        offset.setValue(Math.min(0, Math.max(start + dx, -ACTION_WIDTH * 1.2)));
      },
      onPanResponderRelease: (_, { dx }) => {
        setDragged(false);
        const opens = dx < -ACTION_WIDTH / 3;
        settle(opens);
        latest.current.setOpenId(opens ? latest.current.session.id : null);
      },
      onPanResponderTerminate: () => {
        setDragged(false);
        settle(latest.current.isOpen);
      },
      onPanResponderTerminationRequest: () => false,
    }),
  );

  const remove = () => {
    setOpenId(null);
    deleteSession(session);
  };

  return (
    <View>
      <Pressable
        accessibilityRole="button"
        aria-hidden={!isOpen}
        disabled={!isOpen}
        style={styles.action}
        onPress={remove}
      >
        <CustomText style={styles.actionText}>删除</CustomText>
      </Pressable>
      <Animated.View
        style={[styles.row, { transform: [{ translateX: offset }] }]}
        {...drag.panHandlers}
      >
        <SessionRow session={session} round={round} onDelete={remove} />
        {(isAnyOpen || isDragged) && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="收起"
            style={StyleSheet.absoluteFill}
            onPress={() => setOpenId(null)}
          />
        )}
      </Animated.View>
    </View>
  );
});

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
  // A mouse would select the row's text, and drag that at the next swipe.
  row: { backgroundColor: colors.white, userSelect: "none" },
});
