/*
 * Draws an application as a pressable icon with its name, and optionally a small badge that tells
 * what a press does. Icon and colour come from applicationLogo by code; the name and the action
 * come from the caller.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { applicationLogo } from "@/core/screen/applicationLogo";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  code: string | null;
  name: string | null;
  onPress: () => void;
  /** What a press does, shown at the icon's corner. */
  badge?: "add" | "remove" | "chosen";
  style?: StyleProp<ViewStyle>;
}

/**
 * The label is put before the name for screen readers, so an "add" tile named 考勤 is announced as
 * 添加考勤.
 */
const badges = {
  add: { icon: "s_kapian_jia", color: colors.accent, label: "添加" },
  remove: { icon: "s_kapian_yichu", color: colors.red, label: "移除" },
  chosen: { icon: "gouxuan", color: colors.green, label: "已选" },
} as const;

/** An application's icon and name, four to a row. */
export function Application({ code, name, onPress, badge, style }: Props) {
  // A code without an entry still gets a tile, with the amber fallback icon.
  const logo = applicationLogo[code ?? ""];
  // Undefined without a badge, which leaves out both the corner icon and the prefix in the label.
  const mark = badge && badges[badge];
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={mark ? `${mark.label}${name}` : (name ?? undefined)}
      style={({ pressed }) => [styles.tile, pressed && styles.pressed, style]}
      onPress={onPress}
    >
      <View>
        <FontIcon
          name={logo?.iconName ?? "daigengxin"}
          size={getPixel(46)}
          color={logo?.color ?? colors.amber}
        />
        {mark && (
          <View style={styles.badge}>
            <FontIcon name={mark.icon} size={getPixel(18)} color={mark.color} />
          </View>
        )}
      </View>
      <CustomText style={styles.name} numberOfLines={1}>
        {name}
      </CustomText>
    </Pressable>
  );
}

/**
 * The quarter width makes four to a row only inside a parent that lays out in a row and wraps, as
 * the `tiles` styles do. The badge's negative offsets push it past the icon's corner, and its
 * radius of 9 is half the 18 of its icon, which makes the white backing round.
 */
const styles = StyleSheet.create({
  tile: { width: "25%", alignItems: "center", paddingVertical: getPixel(10) },
  pressed: { opacity: 0.6 },
  badge: {
    position: "absolute",
    top: getPixel(-6),
    right: getPixel(-8),
    borderRadius: getPixel(9),
    backgroundColor: colors.white,
  },
  name: { marginTop: getPixel(8), fontSize: getPixel(13), color: colors.text },
});
