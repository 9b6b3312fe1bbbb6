import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { CustomText, PressableText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { RowLink } from "./PanelInputSelect";
import { rowStyles } from "./rowStyles";

interface TitleProps {
  text: string;
  afterEle?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The grey band with a small heading above a group of rows. */
export const PanelTitle = ({ text, afterEle, containerStyle }: TitleProps) => (
  <View style={[styles.band, containerStyle]}>
    <CustomText style={styles.heading}>{text}</CustomText>
    {afterEle}
  </View>
);

/** Up over the band that lies above, and down to the next row. */
const linkRoom = {
  top: getPixel(21),
  right: getPixel(12),
  bottom: getPixel(6),
  left: getPixel(12),
};

/** The grey band with links spread along it. */
export const PanelTitleBtn = ({
  selectOptions,
  ...props
}: TitleProps & { selectOptions: readonly RowLink[] }) => (
  <View style={[styles.band, styles.spread, props.containerStyle]}>
    <CustomText style={styles.heading}>{props.text}</CustomText>
    {props.afterEle}
    {selectOptions.map(({ label, press }) => (
      <PressableText key={label} room={linkRoom} textStyle={styles.link} onPress={press}>
        {label}
      </PressableText>
    ))}
  </View>
);

interface DividerProps {
  /** Design length. */
  height?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** The plain band between groups of rows. */
export const PanelDivider = ({ height, color = colors.page, style }: DividerProps) => (
  <View style={[{ height: getPixel(height || 10), backgroundColor: color }, style]} />
);

/** Stands where a list of the form has nothing yet. */
export const PanelNothing = () => (
  <View style={styles.nothing}>
    <CustomText style={styles.nothingText}>暂无内容</CustomText>
  </View>
);

interface MoreProps {
  title: string;
  onPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The grey band with a way to more. */
export const PanelMore = ({ title, onPress, containerStyle }: MoreProps) => (
  <View style={[styles.band, styles.more, containerStyle]}>
    <CustomText style={styles.moreTitle}>{title}</CustomText>
    <PressableText textStyle={rowStyles.link} onPress={() => onPress()}>
      更多 {">"}
    </PressableText>
  </View>
);

const styles = StyleSheet.create({
  band: {
    minHeight: getPixel(38),
    flexDirection: "row",
    alignItems: "flex-end",
    gap: getPixel(10),
    paddingHorizontal: getPixel(20),
    paddingTop: getPixel(6),
    paddingBottom: getPixel(6),
    backgroundColor: colors.page,
  },
  spread: { justifyContent: "space-between" },
  heading: { flexShrink: 1, fontSize: getPixel(12), color: colors.textHint },
  link: { fontSize: getPixel(12), color: colors.accent },
  nothing: {
    height: getPixel(73),
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.white,
  },
  nothingText: { fontSize: getPixel(14), color: colors.textSecond },
  more: { justifyContent: "space-between", alignItems: "center", paddingTop: 0, paddingBottom: 0 },
  moreTitle: { fontSize: getPixel(16), color: colors.title },
});
