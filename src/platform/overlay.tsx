import { type ReactNode, useEffect, useId, useSyncExternalStore } from "react";
import { StyleSheet, View } from "react-native";

/** What lies over everything, and the windows it can be drawn in, the uppermost last. */
interface Overlays {
  readonly layers: ReadonlyMap<string, ReactNode>;
  readonly windows: readonly string[];
}

let overlays: Overlays = { layers: new Map(), windows: [] };
const listeners = new Set<() => void>();

function change(next: Partial<Overlays>) {
  overlays = { ...overlays, ...next };
  for (const listener of listeners) listener();
}
function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** A layer over the whole screen; touches beside its content reach what lies under it. */
export function Overlay({ children }: { children: ReactNode }) {
  const id = useId();
  useEffect(() => change({ layers: new Map(overlays.layers).set(id, children) }), [id, children]);
  useEffect(
    () => () => change({ layers: new Map([...overlays.layers].filter(([key]) => key !== id)) }),
    [id],
  );
  return null;
}

/**
 * Draws the overlays in its window when that is the uppermost: on phones a modal window covers all
 * that the app draws in its own.
 */
export function OverlayHost() {
  const id = useId();
  const { layers, windows } = useSyncExternalStore(subscribe, () => overlays);
  useEffect(() => {
    change({ windows: [...overlays.windows, id] });
    return () => change({ windows: overlays.windows.filter((window) => window !== id) });
  }, [id]);
  if (windows.at(-1) !== id) return null;
  return [...layers].map(([key, layer]) => (
    <View key={key} style={styles.layer}>
      {layer}
    </View>
  ));
}

const styles = StyleSheet.create({
  layer: { position: "absolute", inset: 0, pointerEvents: "box-none" },
});
