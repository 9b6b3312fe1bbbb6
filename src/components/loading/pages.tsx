import { StyleSheet, View } from "react-native";
import { colors } from "@/core/utils/colors";
import { Cover } from "@/platform/cover";
import { LoadingBox } from "./LoadingBox";

/** A whole page that is still loading. */
export const LoadingForPage = ({ text }: { text?: string }) => (
  <View style={styles.page}>
    <LoadingBox text={text} />
  </View>
);

/** Covers the screen and takes its touches while something is under way. */
export const LoadingForModal = ({ visible, text }: { visible: boolean; text?: string }) => (
  <Cover visible={visible}>
    <LoadingBox text={text} />
  </Cover>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", backgroundColor: colors.page },
});
