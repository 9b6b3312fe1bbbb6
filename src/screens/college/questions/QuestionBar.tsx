/*
 * Offers a step back, a step forward and a button with the current place that opens the answer
 * card. The position belongs to the parent: the bar only asks for a new index through onMove and
 * shows whatever index comes back. At either end it shows a toast and leaves the index alone.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { useWhiteFoot } from "@/core/screen/lowerEdge";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";

interface Props {
  /**
   * Counts from 0, while the bar shows it from 1: index 4 of 20 reads 5/20.
   */
  index: number;
  /**
   * May be 0; the bar then reads 0/0, and at index 0 both steps end in their toasts.
   */
  count: number;
  /**
   * Gets an index within the list as long as the current one is, so the parent can store it
   * unchecked.
   */
  onMove: (index: number) => void;
  openCard: () => void;
}

/** Leads through the questions one by one, or over the answer card. */
export function QuestionBar({ index, count, onMove, openCard }: Props) {
  useWhiteFoot();
  const back = () => (index > 0 ? onMove(index - 1) : showToast("已切换至第一题"));
  // With 20 questions, index 18 still moves on to 19, and 19 is the last.
  const next = () => (index < count - 1 ? onMove(index + 1) : showToast("已切换至最后一题"));
  return (
    <View style={styles.bar}>
      <Pressable accessibilityRole="button" style={styles.step} onPress={back}>
        <FontIcon name="s_kaoqin_arrow_zuo" size={getPixel(16)} color={colors.accent} />
        <CustomText selectable={false} style={styles.text}>
          上一题
        </CustomText>
      </Pressable>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="答题卡"
        style={styles.step}
        onPress={openCard}
      >
        <CustomText selectable={false} style={styles.place}>
          {count === 0 ? 0 : index + 1}/{count}
        </CustomText>
        <FontIcon name="datika" size={getPixel(18)} color={colors.accent} />
      </Pressable>
      <Pressable accessibilityRole="button" style={styles.step} onPress={next}>
        <CustomText selectable={false} style={styles.text}>
          下一题
        </CustomText>
        <FontIcon name="s_kaoqin_arrow_you" size={getPixel(16)} color={colors.accent} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    justifyContent: "space-between",
    paddingHorizontal: getPixel(8),
    borderTopWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  step: {
    height: getPixel(52),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(6),
    paddingHorizontal: getPixel(10),
  },
  text: { fontSize: getPixel(16), color: colors.accent },
  place: { fontSize: getPixel(16), color: colors.title },
});
