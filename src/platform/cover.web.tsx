/*
 * Centres its children in a transparent Modal, which gets the visibility and the close request
 * passed on and does the covering itself.
 */
import { StyleSheet, View } from "react-native";
import type { CoverProps } from "./cover";
import { Modal } from "./modal";

/** Covers the page and takes its touches and keys. */
export const Cover = ({ visible, onRequestClose, children }: CoverProps) => (
  <Modal transparent visible={visible} onRequestClose={onRequestClose}>
    <View style={styles.cover}>{children}</View>
  </Modal>
);

const styles = StyleSheet.create({
  cover: { flex: 1, alignItems: "center", justifyContent: "center" },
});
