/*
 * Draws a check item as a folding block and a check point as a row with a tick mark. Whether a
 * block is unfolded is its own state, while ticks come in as props and presses go out through
 * callbacks, so whoever uses these components keeps the marks.
 */
import { type ReactNode, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, IconButton, rowActions } from "@/components/basic";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";

/**
 * Only a picture: the press and the checked state announced to screen readers belong to the
 * Pressable around it.
 */
const Mark = ({ isOn }: { isOn: boolean }) => (
  <FontIcon
    name={isOn ? "select" : "unselect"}
    size={getPixel(18)}
    color={isOn ? colors.accent : colors.arrow}
  />
);

interface Props {
  name?: string | null;
  /** How many check points it has. */
  count: number;
  /** Whether all of its points are ticked; without it they can't be ticked at once. */
  isFull?: boolean;
  /**
   * Its presence decides whether the tick box is drawn at all. The caller works out what a press
   * turns on or off; while `isFull` is left out, the box shows as unticked.
   */
  onTick?: () => void;
  /**
   * Read at the first render only: changing it later neither opens nor closes a block that is
   * already mounted.
   */
  startsOpen?: boolean;
  /** Drawn only while the item is unfolded. */
  children: () => ReactNode;
}

/** A check item, under which its check points fold away. */
export function CheckItemBlock({
  name,
  count,
  isFull,
  onTick,
  startsOpen = false,
  children,
}: Props) {
  // Folding unmounts what `children` drew, so anything that must outlast it, such as ticks, has to
  // be kept outside the block.
  const [isOpen, setOpen] = useState(startsOpen);
  // The tick box and the heading are separate Pressables side by side, so ticking the whole item
  // doesn't fold or unfold it.
  return (
    <View style={styles.item}>
      <View style={styles.line}>
        {onTick && (
          <Pressable
            accessibilityRole="checkbox"
            accessibilityLabel={`全选${name ?? ""}`}
            aria-checked={isFull}
            style={styles.tick}
            onPress={onTick}
          >
            <Mark isOn={isFull === true} />
          </Pressable>
        )}
        <Pressable
          accessibilityRole="button"
          aria-expanded={isOpen}
          style={styles.head}
          onPress={() => setOpen(!isOpen)}
        >
          <CustomText numberOfLines={1} selectable={false} style={styles.name}>
            {name}
          </CustomText>
          <CustomText selectable={false} style={styles.count}>
            {count}个检查点
          </CustomText>
          <FontIcon
            name={isOpen ? "jinrusvg__copy" : "arrow_down"}
            size={getPixel(12)}
            color={colors.arrow}
          />
        </Pressable>
      </View>
      {isOpen && children()}
    </View>
  );
}

interface PointProps {
  name?: string | null;
  /**
   * Held by the caller: a press only calls `onPress`, and the mark stays the same until this prop
   * changes.
   */
  isOn: boolean;
  onPress: () => void;
  /** Opens the standard that the point is checked by. */
  onStandard?: () => void;
}

/** A check point to tick. */
export const TickedPoint = ({ name, isOn, onPress, onStandard }: PointProps) => (
  <Pressable
    accessibilityRole="checkbox"
    aria-checked={isOn}
    style={styles.point}
    onPress={onPress}
    {...rowActions({ 检查标准: onStandard })}
  >
    <Mark isOn={isOn} />
    <CustomText selectable={false} style={styles.pointText}>
      {name}
    </CustomText>
    {onStandard && (
      <IconButton
        name="jinrusvg__copy"
        label={`${name ?? ""}的检查标准`}
        size={getPixel(12)}
        color={colors.arrow}
        onPress={onStandard}
      />
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  item: { marginBottom: getPixel(8), backgroundColor: colors.white },
  line: { flexDirection: "row", paddingHorizontal: getPixel(20) },
  tick: { width: getPixel(30), justifyContent: "center" },
  head: {
    flex: 1,
    minHeight: getPixel(50),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(8),
  },
  name: { flex: 1, fontSize: getPixel(15), fontWeight: "bold", color: colors.title },
  count: { fontSize: getPixel(13), color: colors.textSecond },
  point: {
    minHeight: getPixel(44),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(10),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(8),
  },
  pointText: {
    flex: 1,
    fontSize: getPixel(14),
    lineHeight: getPixel(20),
    color: colors.textSecond,
  },
});
