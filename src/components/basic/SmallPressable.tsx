import type { ReactNode } from "react";
import { type Insets, Platform, Pressable, type PressableProps, View } from "react-native";
import { getPixel } from "@/core/utils/metrics";

interface Props extends Omit<PressableProps, "hitSlop" | "children"> {
  /** How far around it presses count: further than a neighbour allows isn't of use. */
  room?: number | Insets;
  children?: ReactNode;
}

const ROOM = getPixel(12);

/** For what follows something else to press on one line: none towards that. */
export const roomAfter: Insets = { top: ROOM, right: ROOM, bottom: ROOM };

// A browser knows no `hitSlop`; there a clear view under the control reaches as far.
const RoomInBrowser = ({ room }: { room: number | Insets }) => {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof room === "number" ? { top: room, right: room, bottom: room, left: room } : room;
  return (
    <View
      style={{ position: "absolute", top: -top, right: -right, bottom: -bottom, left: -left }}
    />
  );
};

/** A small control, with room around it for a gloved finger. */
export const SmallPressable = ({ room = ROOM, children, ...props }: Props) => (
  <Pressable accessibilityRole="button" hitSlop={room} {...props}>
    {Platform.OS === "web" && <RoomInBrowser room={room} />}
    {children}
  </Pressable>
);
