import { Pressable, StyleSheet } from "react-native";
import { CustomText, FontIcon, SmallPressable } from "@/components/basic";
import { rowStyles } from "@/components/form/rowStyles";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

interface Props {
  name: string | null;
  /** Draws the mark of a choice, filled or not. */
  chosen?: boolean;
  onPress: () => void;
  /** Opens what stands below; none for a leaf. */
  onOpen?: () => void;
}

/** A node of a tree in a picker: a press chooses it, its button leads one level down. */
export const NodeRow = ({ name, chosen, onPress, onOpen }: Props) => (
  <Pressable
    accessibilityRole="button"
    style={[rowStyles.frame, rowStyles.line, styles.row]}
    onPress={onPress}
  >
    {chosen !== undefined && (
      <FontIcon
        name={chosen ? "select" : "unselect"}
        size={getPixel(18)}
        color={chosen ? colors.accent : "#DBDBDB"}
      />
    )}
    <CustomText numberOfLines={1} selectable={false} style={[rowStyles.text, styles.name]}>
      {name}
    </CustomText>
    {onOpen && (
      <SmallPressable accessibilityLabel={`${name}的下级`} style={styles.below} onPress={onOpen}>
        <FontIcon name="xiaji" size={getPixel(16)} color={colors.accent} />
        <CustomText selectable={false} style={styles.belowText}>
          下级
        </CustomText>
      </SmallPressable>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  row: { gap: getPixel(10) },
  name: { flex: 1, minWidth: 0 },
  below: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(4),
    paddingLeft: getPixel(14),
    borderLeftWidth: 1,
    borderColor: colors.line,
  },
  belowText: { fontSize: getPixel(14), color: colors.accent },
});
