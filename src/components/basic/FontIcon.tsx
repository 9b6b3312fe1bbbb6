import { StyleSheet, Text, type TextProps } from "react-native";
import { colors } from "@/core/utils/colors";
import { type GlyphName, glyphs } from "@/core/utils/glyphs";
import { getPixel } from "@/core/utils/metrics";

export type { GlyphName } from "@/core/utils/glyphs";

interface Props extends TextProps {
  name: GlyphName;
  size?: number;
  color?: string;
}

/** Whether a name that came from outside is one of the icon font's. */
export const isGlyph = (name: string): name is GlyphName => name in glyphs;

/** One glyph of the icon font. An icon that is pressed carries an `accessibilityLabel`. */
export function FontIcon({ name, size = getPixel(16), color, style, ...rest }: Props) {
  const square = { width: size, fontSize: size, lineHeight: size };
  return (
    <Text
      allowFontScaling={false}
      selectable={false}
      accessibilityRole={rest.onPress ? "button" : undefined}
      aria-hidden={!rest.accessibilityLabel}
      style={[styles.icon, square, color !== undefined && { color }, style]}
      {...rest}
    >
      {String.fromCodePoint(glyphs[name])}
    </Text>
  );
}

const styles = StyleSheet.create({
  icon: {
    fontFamily: "iconfont-font",
    fontWeight: "normal",
    textAlign: "center",
    color: colors.textSecond,
  },
});
