/*
 * Stacks a picture and any children in a centred white card; `contain` keeps the whole picture
 * visible within its 120 by 90 box, whatever its proportions, and without children the picture
 * stands alone.
 */
import type { ReactNode } from "react";
import { Image, type ImageSourcePropType, StyleSheet, View } from "react-native";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/** The head of a page on which something grave happens to a company. */
export const PictureCard = (props: { source: ImageSourcePropType; children?: ReactNode }) => (
  <View style={styles.card}>
    <Image source={props.source} style={styles.picture} />
    {props.children}
  </View>
);

const styles = StyleSheet.create({
  card: {
    alignItems: "center",
    gap: getPixel(14),
    padding: getPixel(24),
    backgroundColor: colors.white,
  },
  picture: { width: getPixel(120), height: getPixel(90), resizeMode: "contain" },
});
