import { Pressable, StyleSheet } from "react-native";
import { CustomText, StateText } from "@/components/basic";
import { RowArrow } from "@/components/form/FormRow";
import { rowStyles } from "@/components/form/rowStyles";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  /** Of a checker or a project. */
  name?: string | null;
  state?: string;
  color?: string;
  /** Left out where there is nothing to see yet. */
  onPress?: () => void;
}

/** Who or what is checked, and how far that is. */
export const StateRow = ({ name, state, color, onPress }: Props) => (
  <Pressable
    accessibilityRole={onPress && "button"}
    disabled={!onPress}
    style={[rowStyles.frame, rowStyles.line, styles.row]}
    onPress={onPress}
  >
    <CustomText numberOfLines={1} selectable={false} style={[rowStyles.text, styles.name]}>
      {name}
    </CustomText>
    <StateText color={color}>{state}</StateText>
    {onPress && <RowArrow />}
  </Pressable>
);

const styles = StyleSheet.create({
  row: { gap: getPixel(6) },
  name: { flex: 1, minWidth: 0 },
});
