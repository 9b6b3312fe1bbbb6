/*
 * Draws texts as wrapping buttons and reports the pressed one by its text, keeping no state.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/** Short texts to press, side by side. */
export const Tags = ({
  texts,
  onPress,
}: {
  /**
   * Each text is also the React key, so the list must not hold the same text twice.
   */
  texts: readonly string[];
  onPress: (text: string) => void;
}) => (
  <View style={styles.tags}>
    {texts.map((text) => (
      <Pressable
        key={text}
        accessibilityRole="button"
        style={({ pressed }) => [styles.tag, pressed && styles.pressed]}
        onPress={() => onPress(text)}
      >
        <CustomText numberOfLines={1} selectable={false} style={styles.text}>
          {text}
        </CustomText>
      </Pressable>
    ))}
  </View>
);

/**
 * Tags wrap onto further lines. A short text still gets 56 units of width to press, while a long
 * one stops at the full row and is cut to its single line.
 */
const styles = StyleSheet.create({
  tags: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: getPixel(10),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(10),
  },
  tag: {
    maxWidth: "100%",
    minWidth: getPixel(56),
    height: getPixel(36),
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: getPixel(14),
    borderRadius: getPixel(4),
    backgroundColor: colors.field,
  },
  pressed: { opacity: 0.6 },
  text: { fontSize: getPixel(14), color: colors.text },
});
