/*
 * Draws a titled group of check points that a tap on the title folds or unfolds. Each group holds
 * its own open state, whereas PointSections keeps that of all its sections in one place. Rows of a
 * folded group aren't rendered at all, while the count in the title still covers every point.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { rowStyles } from "@/components/form/rowStyles";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { type Choice, type ChosenPoint, PointRow } from "./PointRow";

interface Props {
  title: string;
  points: readonly ChosenPoint[];
  opened?: boolean;
  choice?: Choice;
}

/** Check points that belong together, folded away by a tap on their title. */
export function PointGroup({ title, points, opened = false, choice }: Props) {
  // opened is read at mount only; a later change of the prop doesn't move the group.
  const [isOpen, setOpen] = useState(opened);
  return (
    <View>
      <Pressable
        accessibilityRole="button"
        accessibilityState={{ expanded: isOpen }}
        style={[rowStyles.frame, rowStyles.line, styles.title]}
        onPress={() => setOpen(!isOpen)}
      >
        <CustomText numberOfLines={1} selectable={false} style={styles.name}>
          {title}
        </CustomText>
        <CustomText selectable={false} style={styles.count}>
          {points.length}个检查点
        </CustomText>
        <FontIcon
          name={isOpen ? "s_zhankai" : "s_shouqi"}
          size={getPixel(16)}
          color={colors.textHint}
        />
      </Pressable>
      {isOpen &&
        points.map((point) => <PointRow key={point.id} point={point} choice={choice} lines={2} />)}
    </View>
  );
}

/**
 * minWidth 0 lets a long title shrink to one cut line instead of pushing the count and the arrow
 * out of the row.
 */
const styles = StyleSheet.create({
  title: { gap: getPixel(10), backgroundColor: "#FAFAFA" },
  name: { flex: 1, minWidth: 0, fontSize: getPixel(15), fontWeight: "600", color: colors.title },
  count: { fontSize: getPixel(13), color: colors.textHint },
});
