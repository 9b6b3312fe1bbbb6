import { useEffect, useRef } from "react";
import { Animated, Easing, StyleSheet } from "react-native";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/** The line that runs down the scanner's window, over and over. */
export function ScanLine({ height }: { height: number }) {
  const place = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const run = Animated.loop(
      Animated.timing(place, {
        toValue: height,
        duration: 1500,
        easing: Easing.linear,
        useNativeDriver: true,
        // Lists draw no further rows while an interaction runs, and this one never ends.
        isInteraction: false,
      }),
    );
    run.start();
    return () => run.stop();
  }, [place, height]);
  return <Animated.View style={[styles.line, { transform: [{ translateY: place }] }]} />;
}

const styles = StyleSheet.create({
  line: { width: "100%", height: getPixel(2), backgroundColor: colors.accent },
});
