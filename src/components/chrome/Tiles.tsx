/*
 * Draws a row of equally wide tiles, each a large icon above its label, and runs a tile's `press`
 * when it is pressed. The tiles don't wrap, so more of them make each one narrower.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, type GlyphName } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Tile {
  /**
   * Also the React key, so it has to be unique within the row.
   */
  label: string;
  icon: GlyphName;
  /**
   * Colours the icon alone and falls back to the accent colour.
   */
  color?: string;
  press: () => void;
}

/** What an application's home leads to, side by side. */
export const Tiles = ({ tiles }: { tiles: readonly Tile[] }) => (
  <View style={styles.tiles}>
    {tiles.map(({ label, icon, color = colors.accent, press }) => (
      <Pressable
        key={label}
        accessibilityRole="button"
        style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
        onPress={press}
      >
        <FontIcon name={icon} size={getPixel(40)} color={color} />
        <CustomText selectable={false} style={styles.label}>
          {label}
        </CustomText>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  tiles: { flexDirection: "row", marginBottom: getPixel(10), backgroundColor: colors.white },
  tile: { flex: 1, alignItems: "center", gap: getPixel(8), paddingVertical: getPixel(18) },
  pressed: { backgroundColor: colors.field },
  label: { fontSize: getPixel(14), color: colors.title },
});
