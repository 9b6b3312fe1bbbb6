/*
 * Draws a pressable block with a label and an arrow on its first line and a description under
 * them; a press anywhere in it goes to `onPress`.
 */
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { CustomText } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { RowArrow } from "./FormRow";
import { rowStyles } from "./rowStyles";

interface Props {
  label: string;
  desc: string;
  /**
   * Called without the press event. When it is left out, a press does nothing.
   */
  onPress?: () => void;
  /**
   * Like the other two style props, this is placed last in its style array, so it overrides the
   * row's own values.
   */
  labelStyle?: StyleProp<TextStyle>;
  descStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A way to something, with a line about it. */
export const PanelRowDesc = ({ label, desc, onPress, ...props }: Props) => (
  <Pressable
    accessibilityRole="button"
    style={[rowStyles.frame, styles.row, props.containerStyle]}
    onPress={() => onPress?.()}
  >
    <View style={styles.head}>
      <CustomText style={[rowStyles.title, props.labelStyle]}>{label}</CustomText>
      <RowArrow />
    </View>
    <CustomText style={[styles.desc, props.descStyle]}>{desc}</CustomText>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { paddingVertical: getPixel(15) },
  head: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  desc: { marginTop: getPixel(9), fontSize: getPixel(13), color: colors.textHint },
});
