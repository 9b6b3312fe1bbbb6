/*
 * Draws the outcome of a finished task for one project, either as a bare line with name and score
 * or as a card with people, time and problem counts that can be pressed. Both read the range's
 * sumRecord and cope with its absence. The line shows the record's score, the card the
 * percentageScore from countInfo.
 */
import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { rowStyles } from "@/components/form/rowStyles";
import { ProblemCounts, RecordNote, RecordRow } from "@/components/list";
import { itemsOf } from "@/core/data/graphql";
import { getPixel } from "@/core/utils/metrics";
import { ScoreLine } from "../../shared/ScoreLine";
import type { TaskRange } from "./SpecialInspectTaskStore";

interface Props {
  range: TaskRange;
  onPress: () => void;
}

/** What a project scored, where nothing else was recorded. */
export const ScoreRow = ({ range: { projectName, sumRecord } }: Pick<Props, "range">) => (
  <View style={[rowStyles.frame, rowStyles.line, styles.row]}>
    <CustomText numberOfLines={1} style={[rowStyles.text, styles.name]}>
      {projectName}
    </CustomText>
    {sumRecord && <ScoreLine score={sumRecord.score} level={sumRecord.level} />}
  </View>
);

/** What came of a project's check; nothing where nobody had checked before the task ended. */
export function ResultCard({ range: { projectName, sumRecord }, onPress }: Props) {
  // The card can still be pressed without a summary, and the page behind it then finds its own
  // record or shows its empty text.
  if (!sumRecord) {
    return <RecordRow title={projectName} people="暂未提交检查结果" onPress={onPress} />;
  }
  // The time is cut to 16 characters below, which in the form year-month-day hour:minute:second
  // drops the seconds.
  const { countInfo, level, submitterTime } = sumRecord;
  // A problem is open only in the status Processing: of five problems with two in that status, the
  // counts are 5 and 2.
  const problems = itemsOf(sumRecord.problems);
  const checkers = itemsOf(sumRecord.checkers).map(({ name }) => name);
  return (
    <RecordRow
      title={projectName}
      beside={<ScoreLine score={countInfo?.percentageScore} level={level} />}
      people={`参与人: ${checkers.join("、")}`}
      onPress={onPress}
    >
      <RecordNote text={`提交时间: ${submitterTime?.slice(0, 16) ?? ""}`} />
      <ProblemCounts
        all={problems.length}
        open={problems.filter(({ status }) => status === "Processing").length}
      />
    </RecordRow>
  );
}

const styles = StyleSheet.create({
  row: { gap: getPixel(6) },
  name: { flex: 1, minWidth: 0 },
});
