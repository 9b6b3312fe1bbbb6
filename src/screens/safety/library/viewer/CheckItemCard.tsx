/*
 * Draws a check item as a card with its name, a link to its basis and a count that opens and
 * closes the list of check points. The card holds no state: the parent says whether it is open and
 * is told of presses through onToggle. The points arrive with the item, so opening the card loads
 * nothing. A press beside a point hands that point to onProblem, and the parent turns it into a
 * new problem.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, PressableText } from "@/components/basic";
import { itemsOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { CheckItem, CheckPoint } from "./HiddenDangerStore";
import { KeyBadge } from "./KeyBadge";

/** Above and below, the words end where the next point's begin. */
const beside = { left: getPixel(12), right: getPixel(14) };

interface Props {
  item: CheckItem;
  /**
   * Owned by the parent, so a row that the list unmounts while scrolling doesn't lose it.
   */
  isOpen: boolean;
  /**
   * Asks for a change; the card looks different only after the parent passes a new isOpen.
   */
  onToggle: () => void;
  /** Writes a problem about a point that has failed. */
  onProblem: (point: CheckPoint) => void;
}

/** One check item of a danger source; it opens to its check points. */
export function CheckItemCard({ item, isOpen, onToggle, onProblem }: Props) {
  const navigation = useNavigation();
  const { id, name, checkBasis, isEnsureProject, pointNum } = item;
  // The title uses || and not ??, so that an empty title is also passed as undefined, just like a
  // missing basis.
  const openBasis = () =>
    navigation.navigate("CheckBasis", {
      itemId: id ?? "",
      title: checkBasis?.title || undefined,
    });
  // The count is the item's own pointNum and not the length of checkPoints, so it can be shown
  // while the card is closed; null reads as 0. The points are left out of the tree altogether
  // until the card is open.
  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <CustomText numberOfLines={1} selectable={false} style={styles.name}>
          {name}
        </CustomText>
        {isEnsureProject && <KeyBadge />}
      </View>
      <View style={[styles.line, styles.apart]}>
        <PressableText textStyle={styles.link} onPress={openBasis}>
          检查依据
        </PressableText>
        <Pressable
          accessibilityRole="button"
          aria-expanded={isOpen}
          style={styles.count}
          onPress={onToggle}
        >
          <CustomText selectable={false} style={styles.note}>
            {pointNum ?? 0}个检查点
          </CustomText>
          <FontIcon
            name={isOpen ? "jinrusvg__copy" : "arrow_down"}
            size={getPixel(12)}
            color={colors.textHint}
          />
        </Pressable>
      </View>
      {isOpen &&
        itemsOf(item.checkPoints).map((point) => (
          <View key={point.id} style={styles.point}>
            <CustomText style={styles.question}>{point.name}</CustomText>
            <PressableText
              room={beside}
              textStyle={styles.problem}
              onPress={() => onProblem(point)}
            >
              生成问题单
            </PressableText>
          </View>
        ))}
    </View>
  );
}

/**
 * The name may shrink but doesn't grow: a short one has the badge right after it, and a long one
 * is cut to one line while the badge keeps its width. The paddings around link, count and problem
 * text make up the height of their lines, so the rows need none of their own. The right side of
 * beside equals the card's side padding of 14; change the two together.
 */
const styles = StyleSheet.create({
  card: {
    paddingTop: getPixel(12),
    paddingHorizontal: getPixel(14),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  line: { flexDirection: "row", alignItems: "center", gap: getPixel(6) },
  apart: { justifyContent: "space-between" },
  name: { flexShrink: 1, fontSize: getPixel(15), fontWeight: "bold", color: colors.title },
  link: { paddingVertical: getPixel(12), fontSize: getPixel(13), color: colors.accent },
  count: {
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(4),
    paddingVertical: getPixel(12),
    paddingLeft: getPixel(20),
  },
  note: { fontSize: getPixel(13), color: colors.textSecond },
  point: {
    flexDirection: "row",
    alignItems: "center",
    borderTopWidth: 1,
    borderColor: colors.line,
  },
  question: {
    flex: 1,
    paddingVertical: getPixel(12),
    fontSize: getPixel(14),
    lineHeight: getPixel(20),
    color: colors.text,
  },
  problem: {
    paddingVertical: getPixel(12),
    paddingLeft: getPixel(14),
    fontSize: getPixel(13),
    color: colors.red,
  },
});
