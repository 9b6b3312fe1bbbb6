/*
 * Draws a row of equally wide buttons from a list, in the list's order, and runs an entry's
 * `press` when its button is pressed. It keeps no state; the pressed look comes from the Pressable
 * itself.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, type GlyphName } from "@/components/basic";
import { useWhiteFoot } from "@/core/screen/lowerEdge";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Action {
  /**
   * Serves as the React key too, so no two actions of one bar may share a text.
   */
  text: string;
  icon: GlyphName;
  press: () => void;
}

/** The actions at the foot of a page, each an icon above its name. */
export function IconBar({ actions }: { actions: readonly Action[] }) {
  // A hook, so it has to stay at the top level of the component, outside conditions and loops.
  useWhiteFoot();
  return (
    <View style={styles.bar}>
      {actions.map(({ text, icon, press }) => (
        <Pressable
          key={text}
          accessibilityRole="button"
          style={({ pressed }) => [styles.action, pressed && styles.pressed]}
          onPress={press}
        >
          <FontIcon name={icon} size={getPixel(20)} color={colors.accent} />
          <CustomText selectable={false} style={styles.text}>
            {text}
          </CustomText>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    borderTopWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  action: {
    flex: 1,
    height: getPixel(56),
    alignItems: "center",
    justifyContent: "center",
    gap: getPixel(4),
  },
  pressed: { backgroundColor: colors.field },
  text: { fontSize: getPixel(13), color: colors.textSecond },
});
