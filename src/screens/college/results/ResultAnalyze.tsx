/*
 * Leads through a list of reviewed questions, showing for each the answer given, the right one and
 * the explanation, with the points in the screen's header. The list comes ready in the params, so
 * nothing is loaded here. The index in state is what the bar moves, and question, analysis and
 * header all follow from it.
 */
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { CustomText, FontIcon } from "@/components/basic";
import { PanelDivider } from "@/components/form";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { QuestionBar } from "../questions/QuestionBar";
import { QuestionView } from "../questions/QuestionView";
import { isRight, type ReviewItem, rightAnswerOf } from "./reviewItems";

/** What would have been right, and why. */
const AnswerAnalysisView = ({ item }: { item: ReviewItem }) => (
  <View style={styles.analysis}>
    <PanelDivider />
    <View style={styles.line}>
      <CustomText style={styles.label}>正确答案</CustomText>
      <CustomText style={styles.right}>{rightAnswerOf(item)}</CustomText>
    </View>
    <View style={styles.line}>
      <CustomText style={styles.label}>答案解析</CustomText>
      <CustomText style={styles.text}>{item.question.answerAnalysis}</CustomText>
    </View>
  </View>
);

/**
 * The verdict comes from isRight, which also colours the card and counts the wrong answers on the
 * result screen, so the three agree.
 */
function Points({ item }: { item: ReviewItem }) {
  const color = isRight(item) ? colors.green : colors.red;
  return (
    <View style={styles.points}>
      <CustomText style={[styles.score, { color }]}>{item.score}分</CustomText>
      <FontIcon
        name={isRight(item) ? "zhengque" : "cuo"}
        accessibilityLabel={isRight(item) ? "正确" : "错误"}
        size={getPixel(18)}
        color={color}
      />
    </View>
  );
}

/** The questions of a marked exam, one at a time. */
export default function ResultAnalyze({ navigation, params }: ScreenProps<"ResultAnalyze">) {
  // May be just the wrong questions of one type; the bar then counts those and not the whole exam.
  const { items } = params;
  // The param is read on mount only. Later changes to it wouldn't move the screen, so the card has
  // to open a new one.
  const [index, setIndex] = useState(params.index ?? 0);
  // Undefined for an empty list or an index outside it; header and content are then left out.
  const item = items[index];
  // The header lies outside this component's output, so it is set anew whenever another question
  // is shown. The effect hangs on item and not on the params, which it changes itself.
  useEffect(() => {
    if (item) navigation.setParams({ title: " ", headerRight: <Points item={item} /> });
  }, [navigation, item]);

  // The index as key makes a new scroll view for each question, so the next one starts at the top
  // instead of where the last was left.
  return (
    <View style={styles.page}>
      <ScrollView key={index} style={styles.page}>
        {item && (
          <>
            <QuestionView question={item.question} value={item.result} />
            <AnswerAnalysisView item={item} />
          </>
        )}
      </ScrollView>
      <QuestionBar
        index={index}
        count={items.length}
        onMove={setIndex}
        openCard={() => navigation.navigate("ResultCard", { questions: items })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  analysis: { backgroundColor: colors.white },
  line: {
    gap: getPixel(8),
    marginHorizontal: getPixel(16),
    paddingVertical: getPixel(14),
    borderBottomWidth: 1,
    borderStyle: "dotted",
    borderColor: colors.placeholder,
  },
  label: { fontSize: getPixel(15), fontWeight: "600", color: colors.title },
  right: { fontSize: getPixel(16), lineHeight: getPixel(24), color: colors.green },
  text: { fontSize: getPixel(15), lineHeight: getPixel(24), color: colors.textSecond },
  points: { flexDirection: "row", alignItems: "center", gap: getPixel(4) },
  score: { fontSize: getPixel(16) },
});
