import { type StyleProp, StyleSheet, type TextStyle } from "react-native";
import { type EnumEntry, getListColor, getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import { CustomText } from "./CustomText";

interface Props {
  color?: string;
  children?: string | null;
  style?: StyleProp<TextStyle>;
}

/** What has become of a record, in the colour of its state. */
export const StateText = ({ color, children, style }: Props) => (
  <CustomText selectable={false} style={[styles.state, color !== undefined && { color }, style]}>
    {children}
  </CustomText>
);

/** The state that a value stands for in its enumeration map. */
export const StateOf = ({ value, map }: { value: unknown; map: readonly EnumEntry[] }) => (
  <StateText color={getListColor(value, map)}>{getListLabel(value, map)}</StateText>
);

const styles = StyleSheet.create({
  state: { flexShrink: 0, fontSize: getPixel(13), fontWeight: "600" },
});
