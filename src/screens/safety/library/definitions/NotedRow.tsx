/*
 * Draws a pressable row with a name above a smaller note, for the lists of danger sources and of
 * danger items. Whether `onPress` is given decides everything else: the button role, the arrow at
 * the end and whether the row reacts at all.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { RowArrow } from "@/components/form/FormRow";
import { rowStyles } from "@/components/form/rowStyles";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/**
 * `name` may be null because list rows pass on what the query returned, and React draws nothing
 * for null.
 */
interface Props {
  name: string | null;
  note?: string;
  /** Without it the row is only read. */
  onPress?: () => void;
}

/** A name with a word on how grave it is. */
export const NotedRow = ({ name, note, onPress }: Props) => (
  <Pressable
    accessibilityRole={onPress && "button"}
    disabled={!onPress}
    style={[rowStyles.frame, styles.row]}
    onPress={onPress}
  >
    <View style={styles.texts}>
      <CustomText selectable={false} style={rowStyles.text}>
        {name}
      </CustomText>
      <CustomText selectable={false} style={styles.note}>
        {note}
      </CustomText>
    </View>
    {onPress && <RowArrow />}
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", paddingVertical: getPixel(12) },
  texts: { flex: 1, gap: getPixel(6) },
  note: { fontSize: getPixel(13), color: colors.textSecond },
});
