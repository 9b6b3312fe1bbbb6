import type { ReactNode } from "react";
import { Pressable, StyleSheet } from "react-native";
import { CustomText, RemoveButton, rowActions, StateText } from "@/components/basic";
import { RowArrow } from "@/components/form/FormRow";
import { rowStyles } from "@/components/form/rowStyles";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  /** What the red mark does, for those who can't see it. */
  removeLabel: string;
  badge?: ReactNode;
  text: ReactNode;
  /** How many lines the text may take. */
  lines?: number;
  /** What came of it. */
  state?: string;
  color?: string;
  onPress: () => void;
  onDelete: () => void;
}

/** One part of a record, as a check point or a certificate; a press opens it. */
export const PartRow = ({ removeLabel, badge, text, lines = 1, state, ...props }: Props) => (
  <Pressable
    accessibilityRole="button"
    style={[rowStyles.frame, rowStyles.line, styles.row]}
    onPress={props.onPress}
    {...rowActions({ [removeLabel]: props.onDelete })}
  >
    <RemoveButton label={removeLabel} onPress={props.onDelete} />
    {badge}
    <CustomText numberOfLines={lines} selectable={false} style={[rowStyles.text, styles.text]}>
      {text}
    </CustomText>
    {state && <StateText color={props.color}>{state}</StateText>}
    <RowArrow />
  </Pressable>
);

const styles = StyleSheet.create({
  row: { gap: getPixel(10) },
  text: { flex: 1, minWidth: 0 },
});
