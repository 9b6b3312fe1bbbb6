import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

/** A layer over the whole screen; touches beside its content reach what lies under it. */
export const Overlay = ({ children }: { children: ReactNode }) => (
  <View style={styles.layer}>{children}</View>
);

const styles = StyleSheet.create({
  layer: { position: "absolute", inset: 0, pointerEvents: "box-none" },
});
