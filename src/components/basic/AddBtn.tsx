/*
 * Draws a floating add button and lets it be dragged within the window. `place` keeps the offset
 * where the last drag ended, while `position` is the animated value that follows the finger. A
 * move adds the finger's way to `place`; letting go limits the sum, stores it and springs the
 * button there. Neither needs a new render.
 */
import { observer } from "mobx-react";
import { useMemo, useRef } from "react";
import { Animated, PanResponder, Pressable, StyleSheet } from "react-native";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { deviceHeight, deviceWidth, getPixel } from "@/core/utils/metrics";
import { FontIcon } from "./FontIcon";
import { useFloating } from "./Foot";
import { veiledScreens } from "./veiledScreens";

const SIZE = getPixel(56);
const EDGE = 8;
const HEADER = 100;
/** Less than this far, a touch is a press. */
const DRAG = 6;

interface Props {
  onPress?: () => void;
  /** How far above the window's bottom the button first lies. */
  offsetY?: number;
}

const FROM_RIGHT = 80;

/**
 * If the limits cross, `most` wins, as it is applied last.
 */
const within = (value: number, least: number, most: number) =>
  Math.min(Math.max(value, least), most);

/** The round button that adds something; it can be dragged out of the way. */
export const AddBtn = observer(({ onPress, offsetY = 260 }: Props) => {
  const { key } = useNavigation();
  // How far it has been dragged from its first place.
  const place = useRef({ x: 0, y: 0 });
  const position = useRef(new Animated.ValueXY(place.current)).current;
  const drag = useMemo(
    () =>
      PanResponder.create({
        // Capturing takes the touch away from the `Pressable` inside. A move of 3 and 4 is 5 far
        // and stays a press; 6 and 8 make 10, a drag.
        onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => Math.hypot(dx, dy) > DRAG,
        onPanResponderMove: (_, { dx, dy }) =>
          position.setValue({ x: place.current.x + dx, y: place.current.y + dy }),
        onPanResponderRelease: (_, { dx, dy }) => {
          // The limits are offsets from the first place. The left edge starts 80 from the window's
          // right, so `88 - deviceWidth` puts it 8 from the left. Upwards the button stops 100
          // below the top, and at the right and the bottom 8 from the edge.
          place.current = {
            x: within(
              place.current.x + dx,
              FROM_RIGHT + EDGE - deviceWidth,
              FROM_RIGHT - SIZE - EDGE,
            ),
            y: within(place.current.y + dy, offsetY + HEADER - deviceHeight, offsetY - SIZE - EDGE),
          };
          Animated.spring(position, { toValue: place.current, useNativeDriver: false }).start();
        },
      }),
    [position, offsetY],
  );
  useFloating(offsetY);
  // Comes after all the hooks, which have to run in the same order on each render.
  if (veiledScreens.has(key)) return null;
  // Subtracting `SIZE` makes `offsetY` the height of the button's top edge, and 80 the distance of
  // its left edge from the right.
  const first = { right: FROM_RIGHT - SIZE, bottom: offsetY - SIZE };
  return (
    <Animated.View
      style={[styles.place, first, { transform: position.getTranslateTransform() }]}
      {...drag.panHandlers}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="添加"
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        onPress={onPress}
      >
        <FontIcon name="jia" size={22} color={colors.white} />
      </Pressable>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  place: { position: "absolute" },
  button: {
    width: SIZE,
    height: SIZE,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: SIZE / 2,
    backgroundColor: colors.accent,
    boxShadow: "0 10px 5px rgba(53, 178, 255, 0.1)",
  },
  pressed: { opacity: 0.8 },
});
