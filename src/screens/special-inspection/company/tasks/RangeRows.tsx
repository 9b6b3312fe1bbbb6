import { Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { rowStyles } from "@/components/form/rowStyles";
import { itemsOf } from "@/core/data/graphql";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { ScoreLine } from "../../shared/ScoreLine";
import type { TaskRange } from "./SpecialInspectTaskStore";

const BLANK = "\u00a0";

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
  const problems = itemsOf(sumRecord?.problems);
  const open = problems.filter(({ status }) => status === "Processing").length;
  const checkers = itemsOf(sumRecord?.checkers).map(({ name }) => name);
  return (
    <Pressable accessibilityRole="button" style={styles.card} onPress={onPress}>
      <View style={styles.row}>
        <CustomText numberOfLines={1} selectable={false} style={[styles.title, styles.name]}>
          {projectName}
        </CustomText>
        {sumRecord && (
          <ScoreLine score={sumRecord.countInfo?.percentageScore} level={sumRecord.level} />
        )}
      </View>
      {sumRecord ? (
        <>
          <CustomText selectable={false} style={styles.note}>
            参与人: {checkers.join("、")}
          </CustomText>
          <CustomText selectable={false} style={styles.note}>
            提交时间: {sumRecord.submitterTime?.slice(0, 16)}
          </CustomText>
          <CustomText selectable={false} style={styles.problems}>
            {["问题:", `总数(${problems.length})`, `未解决(${open})`].join(BLANK)}
          </CustomText>
        </>
      ) : (
        <CustomText selectable={false} style={styles.note}>
          暂未提交检查结果
        </CustomText>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: getPixel(6) },
  name: { flex: 1, minWidth: 0 },
  card: {
    gap: getPixel(8),
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(14),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
  title: { fontSize: getPixel(16), fontWeight: "bold", color: colors.title },
  note: { fontSize: getPixel(13), color: colors.textSecond },
  problems: {
    alignSelf: "flex-start",
    paddingHorizontal: getPixel(8),
    paddingVertical: getPixel(4),
    borderRadius: getPixel(2),
    fontSize: getPixel(12),
    color: colors.deepOrange,
    backgroundColor: "#FFF7F0",
  },
});
