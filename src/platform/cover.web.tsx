import type { ReactNode } from "react";
import { Modal, StyleSheet, View } from "react-native";

/** Covers the page and takes its touches and keys. */
export const Cover = ({ visible, children }: { visible: boolean; children: ReactNode }) => (
  <Modal transparent visible={visible}>
    <View style={styles.cover}>{children}</View>
  </Modal>
);

const styles = StyleSheet.create({
  cover: { flex: 1, alignItems: "center", justifyContent: "center" },
});
