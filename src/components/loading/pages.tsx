import { Modal, StyleSheet, View } from "react-native";
import { colors } from "@/core/utils/colors";
import { LoadingBox } from "./LoadingBox";

/** A whole page that is still loading. */
export const LoadingForPage = ({ text }: { text?: string }) => (
  <View style={styles.page}>
    <LoadingBox text={text} />
  </View>
);

/** Covers the screen and takes its touches while something is under way. */
export const LoadingForModal = ({ visible, text }: { visible: boolean; text?: string }) => (
  <Modal transparent visible={visible}>
    <View style={styles.layer}>
      <LoadingBox text={text} />
    </View>
  </Modal>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", backgroundColor: colors.page },
  layer: { flex: 1, alignItems: "center", justifyContent: "center" },
});
