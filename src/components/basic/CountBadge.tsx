/*
 * Draws a small round mark with a count in it. Text such as "99+" is shown as it stands, while 0,
 * an empty string and null draw nothing at all.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { CustomText } from "./CustomText";

interface Props {
  count?: number | string | null;
  style?: StyleProp<ViewStyle>;
}

/** How many there are of what waits; nothing where there are none. */
export const CountBadge = ({ count, style }: Props) =>
  count ? (
    <View style={[styles.badge, style]}>
      <CustomText selectable={false} style={styles.count}>
        {count}
      </CustomText>
    </View>
  ) : null;

/**
 * The radius is given as half the height, 9 to 18, so one digit sits in a circle and a longer
 * count stretches it into a pill.
 */
const styles = StyleSheet.create({
  badge: {
    minWidth: getPixel(18),
    height: getPixel(18),
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: getPixel(5),
    borderRadius: getPixel(9),
    backgroundColor: colors.badge,
    pointerEvents: "none",
  },
  count: { fontSize: getPixel(11), color: colors.white },
});
