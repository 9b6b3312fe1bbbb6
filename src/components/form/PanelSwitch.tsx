/*
 * Builds a labelled switch in two forms, one framed as a form row and one bare. Both put the same
 * content inside a Pressable whose props come from `turns`, and both give that helper the same
 * `value` and `onPress` as the switch itself. No state is kept, so a change lasts only when the
 * parent answers it with a new `value`.
 */
import type { ReactNode } from "react";
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { CustomText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { FormSwitch, turns } from "./FormSwitch";
import { rowStyles } from "./rowStyles";

interface Props {
  label: string;
  beforTitle?: ReactNode;
  /**
   * Null and undefined show as off.
   */
  value?: boolean | null;
  /**
   * Receives the state asked for, not an event.
   */
  onPress: (on: boolean) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The switch shows what the screen says, also when a change wasn't taken. */
const Labelled = ({ label, beforTitle, value, onPress }: Props) => (
  <>
    {beforTitle}
    <CustomText style={styles.label}>{label}</CustomText>
    <FormSwitch
      accessibilityLabel={label}
      trackColor={{ true: colors.accent }}
      style={styles.switch}
      value={value ?? false}
      onValueChange={onPress}
    />
  </>
);

/**
 * `style` follows the spread of `turns`, so it would win over a style coming from there.
 */
export const PanelSwitch = ({ containerStyle, ...props }: Props) => (
  <Pressable
    {...turns(props.value, props.onPress)}
    style={[rowStyles.frame, rowStyles.line, containerStyle]}
  >
    <Labelled {...props} />
  </Pressable>
);

/** A switch without a row's frame, for a place inside another. */
export const PanelSwitchBind = ({ containerStyle, ...props }: Omit<Props, "beforTitle">) => (
  <Pressable {...turns(props.value, props.onPress)} style={[styles.bare, containerStyle]}>
    <Labelled {...props} />
  </Pressable>
);

/**
 * `flex: 1` on the label pushes the switch to the right end. The scale enlarges the drawing only,
 * so the switch takes no more room in the layout.
 */
const styles = StyleSheet.create({
  label: { flex: 1, marginRight: getPixel(12), fontSize: getPixel(15), color: colors.textSecond },
  switch: { transform: [{ scale: 1.1 }] },
  bare: { flexDirection: "row", alignItems: "center" },
});
