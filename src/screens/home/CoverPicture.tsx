/*
 * Holds the look of a cover, shared by the carousel and the list of covers so that both show it
 * alike. CoverPicture lays the title and whatever children it is given over the picture, and
 * CornerButton is the small button for its top right corner.
 */
import type { ReactNode } from "react";
import { Image, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, type GlyphName, SmallPressable } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/**
 * The carousel gives this height to its Pager too; the two have to agree or a page is cut off or
 * leaves a gap.
 */
export const COVER_HEIGHT = getPixel(111);

interface Props {
  /** Left out, the app's own picture is shown. */
  uri?: string | null;
  title?: string | null;
  /**
   * Rendered last, so they lie over the picture and the title.
   */
  children?: ReactNode;
}

/** A cover as the home page shows it. */
export const CoverPicture = ({ uri, title, children }: Props) => (
  <View style={styles.cover}>
    <Image
      source={uri ? { uri } : require("@/assets/brl/images/home/default1.png")}
      style={styles.picture}
    />
    <CustomText style={styles.title} numberOfLines={2}>
      {title}
    </CustomText>
    {children}
  </View>
);

/** The small button in a cover's corner. */
export const CornerButton = (props: { icon: GlyphName; text: string; onPress: () => void }) => (
  <SmallPressable style={styles.button} onPress={props.onPress}>
    <FontIcon name={props.icon} size={getPixel(12)} color={colors.white} />
    <CustomText style={styles.buttonText}>{props.text}</CustomText>
  </SmallPressable>
);

/**
 * The picture is positioned absolutely and takes no room, which leaves the title to be centred by
 * the cover. Hidden overflow cuts the picture to the round corners. The button is placed against
 * its parent, so it works in a cover as well as in the carousel's area.
 */
const styles = StyleSheet.create({
  cover: {
    height: COVER_HEIGHT,
    justifyContent: "center",
    borderRadius: getPixel(10),
    overflow: "hidden",
  },
  picture: { position: "absolute", width: "100%", height: COVER_HEIGHT, resizeMode: "cover" },
  title: {
    width: "62%",
    marginLeft: getPixel(18),
    fontSize: getPixel(18),
    fontWeight: "bold",
    color: colors.white,
  },
  button: {
    position: "absolute",
    top: getPixel(8),
    right: getPixel(8),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(4),
    paddingHorizontal: getPixel(8),
    paddingVertical: getPixel(4),
    borderRadius: getPixel(11),
    backgroundColor: "rgba(0, 0, 0, 0.4)",
  },
  buttonText: { fontSize: getPixel(12), color: colors.white },
});
