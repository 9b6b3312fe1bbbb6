/*
 * Puts the spinner into a rounded white box that is as large as its content needs, for the page,
 * the modal cover and the reload mark alike. A missing or empty text leaves no line.
 */
import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { LoadingAnimated } from "./LoadingAnimated";

/** The spinner in its white box, with what is going on under it. */
export const LoadingBox = ({ text }: { text?: string }) => (
  <View style={styles.box}>
    <LoadingAnimated />
    {text ? <CustomText style={styles.text}>{text}</CustomText> : null}
  </View>
);

/**
 * The gap above the text belongs to the text, so it goes when there is none.
 */
const styles = StyleSheet.create({
  box: {
    alignItems: "center",
    paddingVertical: getPixel(10),
    paddingHorizontal: getPixel(13),
    borderRadius: getPixel(8),
    backgroundColor: colors.white,
    boxShadow: "0 2px 8px rgba(0, 0, 0, 0.05)",
  },
  text: { marginTop: getPixel(6), fontSize: getPixel(12), color: colors.note },
});
