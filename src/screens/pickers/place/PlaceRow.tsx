/*
 * Draws a place as two single lines of text, with a tick when it is chosen. Only a row with
 * onPress acts as a radio button; without it the row is disabled and has no role, and serves as
 * plain information. An address that isn't a string is shown as an empty line.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { rowStyles } from "@/components/form/rowStyles";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  name: string;
  /** The map service answers an empty list where it has no text. */
  address: unknown;
  /**
   * Decides on the tick in either case, but is announced as checked only where the row can be
   * pressed.
   */
  chosen?: boolean;
  onPress?: () => void;
}

/** A place by name, with where it lies. */
export const PlaceRow = ({ name, address, chosen = false, onPress }: Props) => (
  <Pressable
    accessibilityRole={onPress && "radio"}
    aria-checked={onPress && chosen}
    style={[rowStyles.frame, styles.row]}
    disabled={!onPress}
    onPress={onPress}
  >
    <View style={styles.texts}>
      <CustomText numberOfLines={1} selectable={false} style={rowStyles.text}>
        {name}
      </CustomText>
      <CustomText numberOfLines={1} selectable={false} style={styles.address}>
        {typeof address === "string" ? address : ""}
      </CustomText>
    </View>
    {chosen && <FontIcon name="duigou" size={getPixel(20)} color={colors.accent} />}
  </Pressable>
);

/**
 * Without minWidth 0 a long name could refuse to shrink and push the tick out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", paddingVertical: getPixel(9) },
  texts: { flex: 1, minWidth: 0, gap: getPixel(3) },
  address: { fontSize: getPixel(13), color: colors.textSecond },
});
