/*
 * Pressable row with a name, an optional badge and an arrow, shared by the lists of danger sources
 * and check items.
 */
import type { ReactNode } from "react";
import { Pressable, StyleSheet } from "react-native";
import { CustomText } from "@/components/basic";
import { RowArrow } from "@/components/form/FormRow";
import { rowStyles } from "@/components/form/rowStyles";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  name: string | null;
  /**
   * Placed between name and arrow; false or null, as CheckEntry may pass, renders nothing.
   */
  badge?: ReactNode;
  onPress: () => void;
}

/** An entry of the library that leads to what is in it. */
export const LibraryRow = ({ name, badge, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    style={[rowStyles.frame, rowStyles.line, styles.row]}
    onPress={onPress}
  >
    <CustomText selectable={false} style={[rowStyles.text, styles.name]}>
      {name}
    </CustomText>
    {badge}
    <RowArrow />
  </Pressable>
);

/**
 * The name takes up the spare width, which pushes badge and arrow to the right edge.
 */
const styles = StyleSheet.create({
  row: { gap: getPixel(8), paddingVertical: getPixel(8) },
  name: { flex: 1 },
});
