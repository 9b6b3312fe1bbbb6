/*
 * Draws a bar with two equally wide ways to get help, parted by a thin line. The left one
 * navigates to a page, the right one hands the hotline number to `callNumber` together with a
 * question to ask.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, type GlyphName } from "@/components/basic";
import { hotline } from "@/core/config/sites";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { callNumber } from "@/platform/link";

/**
 * Half of the bar: `flex: 1` lets both halves share what the one-unit divider leaves. Icon and
 * text lie inside one Pressable, so a press on either counts.
 */
function Way({ icon, text, onPress }: { icon: GlyphName; text: string; onPress: () => void }) {
  return (
    <Pressable accessibilityRole="button" style={styles.way} onPress={onPress}>
      <FontIcon name={icon} size={getPixel(18)} color={colors.textSecond} />
      <CustomText style={styles.text}>{text}</CustomText>
    </Pressable>
  );
}

/** The foot of pages for people without a company: whom they can ask. */
export function HelpBar() {
  const { navigate } = useNavigation();
  // The question goes along as `ask`; this component shows no dialog of its own.
  const call = () => callNumber(hotline, { ask: "是否拨打客服电话？" });
  return (
    <View style={styles.bar}>
      <Way icon="weixin-" text="产品顾问" onPress={() => navigate("CompanyWeWhat")} />
      <View style={styles.divider} />
      <Way icon="zaixianzixun" text="服务热线" onPress={call} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: getPixel(52),
    flexDirection: "row",
    borderTopWidth: 1,
    borderColor: "#f0f2f5",
    backgroundColor: colors.white,
  },
  divider: { width: 1, backgroundColor: "#f0f2f5" },
  way: { flex: 1, flexDirection: "row", alignItems: "center", justifyContent: "center" },
  text: { marginLeft: getPixel(10), fontSize: getPixel(14), color: colors.textSecond },
});
