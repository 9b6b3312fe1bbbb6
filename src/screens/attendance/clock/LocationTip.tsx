/*
 * Shows one line about the user's position, with an icon, a text and at most one link. `iconName`
 * picks the icon, the colour and the usual text, and together with `inRange` it decides which
 * action the link offers.
 */
import { StyleSheet, View } from "react-native";
import { CustomText, FontIcon, type GlyphName, PressableText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { TipState } from "./buttonLook";

const states: Record<TipState, { icon: GlyphName; color: string; text: string }> = {
  warn: { icon: "warnCircle", color: "#FEA032", text: "当前不在打卡范围：" },
  setting: { icon: "warnCircle", color: "#AE2F29", text: "定位服务未授权," },
  success: { icon: "successCircle", color: "#38CE86", text: "已进入考勤范围" },
  error: { icon: "warnCircle", color: "#AE2F29", text: "因部分原因，导致定位失败，无法打卡" },
  getting: { icon: "warnCircle", color: colors.accent, text: "正在定位，请稍后" },
};

interface Props {
  iconName?: TipState;
  /**
   * Replaces the state's usual text; an empty one leaves that in place.
   */
  text?: string;
  inRange: boolean;
  getLocationPermissions: () => void;
  refreshLocation: () => void;
}

/** What the app knows of where the user is, and how it would know more. */
export function LocationTip({ iconName = "warn", text, inRange, ...props }: Props) {
  const state = states[iconName];
  // These two states bring their own link, whatever `inRange` says.
  const links: Partial<Record<TipState, [string, () => void]>> = {
    setting: ["去设置", props.getLocationPermissions],
    error: ["刷新", props.refreshLocation],
  };
  // Inside the range there is no need to locate again, so no link is offered for it.
  const locate: [string, () => void] | undefined = inRange
    ? undefined
    : ["重新定位", props.refreshLocation];
  // The state's own link goes first: "setting" gives 去设置 even out of range, "warn" out of range
  // gives 重新定位, and "success" in range falls through to the empty list. `press` is then undefined
  // and the link is left out.
  const [label, press] = links[iconName] ?? locate ?? [];
  return (
    <View style={styles.line}>
      <FontIcon name={state.icon} size={getPixel(14)} color={state.color} />
      <CustomText selectable={false} style={styles.text}>
        {`${text || state.text}\u00a0`}
      </CustomText>
      {press && (
        <PressableText textStyle={styles.link} onPress={press}>
          {label}
        </PressableText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    // As high as with a link, which comes and goes.
    minHeight: getPixel(35),
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    alignContent: "center",
    justifyContent: "center",
    marginTop: getPixel(16),
  },
  text: { marginLeft: getPixel(4), fontSize: getPixel(13), color: colors.textSecond },
  link: { paddingVertical: getPixel(8), fontSize: getPixel(13), color: colors.accent },
});
