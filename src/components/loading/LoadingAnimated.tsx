/*
 * Draws four coloured dots and turns them as one block, a full turn every two seconds, for as long
 * as it is mounted.
 */
import { useEffect, useRef } from "react";
import { Animated, Easing, StyleSheet, View } from "react-native";
import { getPixel } from "@/core/utils/metrics";

/**
 * The colours serve as the React keys too, so they have to differ from each other.
 */
const dots = ["#FC4444", "#FF9C2D", "#338CFF", "#05DC89"];

/** The four-dot spinner. */
export function LoadingAnimated() {
  // Kept in a ref so that a new render goes on with the same turn.
  const turn = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const spin = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 2000,
        easing: Easing.linear,
        useNativeDriver: true,
        // Lists draw no further rows while an interaction runs, and this one never ends.
        isInteraction: false,
      }),
    );
    spin.start();
    return () => spin.stop();
  }, [turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ["0deg", "360deg"] });
  return (
    <Animated.View
      accessibilityRole="progressbar"
      accessibilityLabel="加载中"
      style={[styles.block, { transform: [{ rotate }] }]}
    >
      {dots.map((backgroundColor) => (
        <View key={backgroundColor} style={[styles.dot, { backgroundColor }]} />
      ))}
    </Animated.View>
  );
}

/**
 * A dot takes 8 + 2 × 1.5 = 11 of the block's 22, so the four wrap into two rows of two. A wider
 * margin would break them into one column.
 */
const styles = StyleSheet.create({
  block: { width: getPixel(22), flexDirection: "row", flexWrap: "wrap", rowGap: getPixel(1) },
  dot: {
    width: getPixel(8),
    height: getPixel(8),
    marginHorizontal: getPixel(1.5),
    borderRadius: getPixel(4),
  },
});
