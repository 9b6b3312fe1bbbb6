/*
 * Loads one exam's result and shows its score, its state and a row for each question type that
 * comes up in it. A type's row counts the wrong answers and opens just those; the last row opens
 * the questions of all rows together. Each way leads through review, which passes the chosen
 * questions to ResultAnalyze in the params, so that screen needs no request of its own.
 */
import { Image, Pressable, ScrollView, StyleSheet, View } from "react-native";
import { CustomText, FontIcon, type GlyphName } from "@/components/basic";
import { TimeLoadingForPage, useLoad } from "@/components/loading";
import { questionTypeMap } from "@/components/maps";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import { examStateOf } from "../exams/examState";
import resultStore from "./ExamResultStore";
import { isRight, type ReviewItem, reviewItemsOf } from "./reviewItems";

/** The types in the order of their rows. */
const groups: [type: (typeof questionTypeMap)[number]["value"], icon: GlyphName][] = [
  ["SingleChoice", "danxuan"],
  ["MultiChoice", "duoxuan"],
  ["ShortAnswer", "jiandan"],
  ["Judgment", "panduan"],
  ["Blank", "tiankong"],
];

interface RowProps {
  icon: GlyphName;
  color: string;
  label: string;
  /**
   * Left out, the row has no note, as with the one for all questions; 0 is still shown as a count.
   */
  wrong?: number;
  onPress: () => void;
}

const Row = ({ icon, color, label, wrong, onPress }: RowProps) => (
  <Pressable
    accessibilityRole="button"
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    onPress={onPress}
  >
    <FontIcon name={icon} size={getPixel(20)} color={color} />
    <CustomText selectable={false} style={styles.label}>
      {label}
    </CustomText>
    {wrong !== undefined && (
      <CustomText selectable={false} style={styles.note}>
        答错 <CustomText style={styles.wrong}>{wrong}</CustomText> 题
      </CustomText>
    )}
    <FontIcon name="jinru" size={getPixel(16)} color={colors.placeholder} />
  </Pressable>
);

/** How an exam went, and the way to its questions. */
export default function TestResult({ navigation, params: { id } }: ScreenProps<"TestResult">) {
  const { data, frame } = useLoad(() => resultStore.getCollegeRequiredExamTask(id));
  // Stays empty until the reply is there, so no type has a row before that.
  const all = data ? reviewItemsOf(data) : [];
  // Goes through the fixed list of types and not through the questions, so the rows keep their
  // order whatever the paper's. A type without questions gets no row. A question of a type missing
  // from the list shows up nowhere, not even under all questions, as those are gathered from the
  // rows.
  const rows = groups.flatMap(([type, icon]) => {
    const items = all.filter(({ question }) => question.type === type);
    const known = questionTypeMap.find(({ value }) => value === type);
    return known && items.length > 0 ? [{ ...known, icon, items }] : [];
  });
  // An empty list ends in a toast, so ResultAnalyze isn't opened without a question. Index 0 is
  // the first of the list passed on, whatever its number in the exam.
  const review = (items: ReviewItem[]) =>
    items.length === 0
      ? showToast("无错题记录")
      : navigation.navigate("ResultAnalyze", { items, index: 0 });
  // The rows are parted by type, so their questions have to be put back in the order of the paper:
  // single choices 1 and 5 and blank 2 join up as 1, 5, 2 and are shown as 1, 2, 5.
  const reviewAll = () =>
    review(rows.flatMap(({ items }) => items).toSorted((a, b) => a.number - b.number));

  // A missing score reads as 0, and a state that examStateOf doesn't know leaves its text empty
  // between the two stars.
  return (
    <TimeLoadingForPage {...frame}>
      <ScrollView>
        <Image
          source={require("@/assets/brl/images/college/test_result.jpg")}
          resizeMode="cover"
          style={styles.picture}
        />
        <View style={styles.panel}>
          <CustomText style={styles.score}>
            {data?.result?.score ?? 0}
            <CustomText style={styles.unit}>分</CustomText>
          </CustomText>
          <View style={styles.state}>
            <FontIcon name="xingxing" size={getPixel(14)} color={colors.orange} />
            <CustomText style={styles.stateText}>
              {examStateOf(data?.result?.status).label}
            </CustomText>
            <FontIcon name="xingxing" size={getPixel(14)} color={colors.orange} />
          </View>
        </View>
        {rows.map(({ value, label, color, icon, items }) => {
          // The same list gives the count and is what a press opens, so the number on the row is
          // the number of questions in the review.
          const wrong = items.filter((item) => !isRight(item));
          return (
            <Row
              key={value}
              icon={icon}
              color={color}
              label={label}
              wrong={wrong.length}
              onPress={() => review(wrong)}
            />
          );
        })}
        <Row icon="quanbushiti" color={colors.accent} label="全部试题" onPress={reviewAll} />
      </ScrollView>
    </TimeLoadingForPage>
  );
}

/**
 * The panel's negative top margin pulls it up over the lower part of the picture.
 */
const styles = StyleSheet.create({
  picture: { width: "100%", height: getPixel(277) },
  panel: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    marginTop: getPixel(-40),
    marginHorizontal: getPixel(16),
    marginBottom: getPixel(12),
    paddingHorizontal: getPixel(24),
    paddingVertical: getPixel(16),
    borderRadius: getPixel(8),
    backgroundColor: colors.white,
  },
  score: { fontSize: getPixel(40), fontWeight: "bold", color: colors.title },
  unit: { fontSize: getPixel(16), fontWeight: "normal" },
  state: { flexDirection: "row", alignItems: "center", gap: getPixel(8) },
  stateText: { fontSize: getPixel(18), color: colors.title },
  row: {
    height: getPixel(54),
    flexDirection: "row",
    alignItems: "center",
    gap: getPixel(12),
    paddingHorizontal: getPixel(20),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  pressed: { backgroundColor: colors.page },
  label: { flex: 1, fontSize: getPixel(16), color: colors.title },
  note: { fontSize: getPixel(14), color: colors.textSecond },
  wrong: { color: colors.red },
});
