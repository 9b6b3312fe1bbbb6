import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

/** Long enough for the second tap of two. */
const SETTLE = 300;

/**
 * Takes the presses on a screen or window that has just come to the front: the second tap of two was
 * meant for what was there before.
 */
export function TapGuard({ isInFront = true }: { isInFront?: boolean }) {
  const [isSettled, setSettled] = useState(false);
  useEffect(() => {
    if (!isInFront) return;
    const timer = setTimeout(() => setSettled(true), SETTLE);
    return () => {
      clearTimeout(timer);
      setSettled(false);
    };
  }, [isInFront]);
  return isInFront && isSettled ? null : <View collapsable={false} style={styles.guard} />;
}

const styles = StyleSheet.create({
  // Above the panels that a screen lets down.
  guard: { position: "absolute", inset: 0, zIndex: 1000 },
});
