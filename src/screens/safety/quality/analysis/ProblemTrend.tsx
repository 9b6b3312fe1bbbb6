/*
 * Draws a line chart of the quality problems of one organisation or unit project over a chosen
 * period. The period is kept here, while the subject comes from the caller, which is asked through
 * onChoose to change it. Either change loads the figures again. Without a subject nothing is asked
 * of the store, and a hint to choose takes the place of the name.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { CustomText, PressableText } from "@/components/basic";
import { Echarts } from "@/components/chart";
import { trendLine } from "@/components/chart/trendLine";
import { LocalLoading, useLoad } from "@/components/loading";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { firstPeriod, PeriodChoice } from "./PeriodChoice";
import analysisStore, { type ChartQuery } from "./QualityAnalysisStore";

interface Props {
  projectId: string;
  chartType: ChartQuery["chartType"];
  /** Whose problems they are; none where the project has nobody to choose. */
  of?: { id: string | null; name: string | null };
  /** Chooses somebody else. */
  onChoose: () => void;
}

/** How many problems one organisation or unit project had from day to day. */
export function ProblemTrend({ projectId, chartType, of, onChoose }: Props) {
  const [period, setPeriod] = useState(firstPeriod);
  // A missing subject and one without an id both become "", which stands for nobody chosen in the
  // load and in the styling below.
  const condition = of?.id ?? "";
  // The key joins both things that may change, such as "12 Week", so choosing another subject or
  // another period loads anew.
  const { data, frame } = useLoad(async () => {
    // Null is a finished load without figures, so no chart is drawn.
    if (!condition) return null;
    const query = { projectId, chartType, cycleType: period, condition };
    // The chart option is made within the load, once for each answer, and not at every drawing.
    return trendLine("质量问题", await analysisStore.getProjectProblemChart(query));
  }, `${condition} ${period}`);
  // The chart's frame has the same height as the chart, so the page doesn't jump while figures
  // load or are missing.
  return (
    <View style={styles.section}>
      <PeriodChoice period={period} onPeriod={setPeriod} />
      <View style={styles.line}>
        <CustomText numberOfLines={1} style={[styles.name, !condition && styles.none]}>
          {of?.name || "请选择"}
        </CustomText>
        <PressableText textStyle={styles.choose} onPress={onChoose}>
          选择
        </PressableText>
      </View>
      <View style={styles.chart}>
        <LocalLoading {...frame}>
          {data && <Echarts option={data} height={getPixel(180)} />}
        </LocalLoading>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: getPixel(10), backgroundColor: colors.white },
  line: { flexDirection: "row", alignItems: "center", paddingHorizontal: getPixel(20) },
  name: { flex: 1, minWidth: 0, fontSize: getPixel(15), color: colors.title },
  none: { color: colors.placeholder },
  choose: { padding: getPixel(8), fontSize: getPixel(15), color: colors.accent },
  chart: { height: getPixel(180), marginBottom: getPixel(14) },
});
