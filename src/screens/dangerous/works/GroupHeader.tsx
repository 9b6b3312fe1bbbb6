/*
 * Draws the pressable head of a group: an arrow and a title. It keeps no state, so the caller has
 * to flip isOpen in onPress, or a press changes nothing on the screen.
 */
import { Pressable, StyleSheet } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  title: string;
  /**
   * Sets the arrow and aria-expanded alike, so that a screen reader is told the same as the eye.
   */
  isOpen: boolean;
  onPress: () => void;
}

/** The head of a group of works, which opens and closes it. */
export const GroupHeader = ({ title, isOpen, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    aria-expanded={isOpen}
    style={styles.header}
    onPress={onPress}
  >
    <FontIcon
      name={isOpen ? "arrow-down-filling" : "arrow-up-filling"}
      size={getPixel(14)}
      color={colors.textHint}
    />
    <CustomText numberOfLines={1} selectable={false} style={styles.title}>
      {title}
    </CustomText>
  </Pressable>
);

/**
 * With flex 1 and a single line, a long title is cut short instead of pushing the arrow aside.
 */
const styles = StyleSheet.create({
  header: {
    minHeight: getPixel(48),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(8),
    paddingHorizontal: getPixel(16),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  title: { flex: 1, fontSize: getPixel(16), fontWeight: "bold", color: colors.title },
});
