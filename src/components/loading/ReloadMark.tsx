import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { getPixel } from "@/core/utils/metrics";
import { LoadingBox } from "./LoadingBox";

/** Quick lines need no mark. */
const PATIENCE = 800;

/** Lies over the upper edge of what is there already while it is read again: on a slow line that may be out of date. */
export function ReloadMark({ reloading = false }: { reloading?: boolean }) {
  const [isSlow, setSlow] = useState(false);
  useEffect(() => {
    if (!reloading) return;
    const timer = setTimeout(() => setSlow(true), PATIENCE);
    return () => {
      clearTimeout(timer);
      setSlow(false);
    };
  }, [reloading]);
  if (!isSlow) return null;
  return (
    <View style={styles.edge}>
      <View style={styles.mark}>
        <LoadingBox />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  /** Takes no room, so that nothing moves. */
  edge: { height: 0, zIndex: 1, alignItems: "center", pointerEvents: "none" },
  mark: { position: "absolute", top: getPixel(10) },
});
