/*
 * Charts the safety problems of the current project over a range of days that the user can change.
 * The range is the one piece of state: picking days or the start of a new day replaces it, and the
 * load is keyed by it. The answer is then shaped into a trend line and two sets of bars, by danger
 * type and by unit project. A press on a bar opens the problem screen narrowed to what the bar
 * stands for.
 */
import { type ReactNode, useMemo, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { FontIcon } from "@/components/basic";
import { Echarts } from "@/components/chart";
import { trendLine } from "@/components/chart/trendLine";
import { TitleLine } from "@/components/chrome";
import { DateRangeBar } from "@/components/filter/DateRangeBar";
import { LocalLoading, useLoad } from "@/components/loading";
import { useNavigation } from "@/core/navigation/context";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getDayTime } from "@/core/utils/dates";
import { getPixel } from "@/core/utils/metrics";
import { useNewDay } from "@/core/utils/useNewDay";
import { BarRows } from "./BarRows";
import safetyStatisticsStore from "./SafetyStatisticsStore";

/** The safety problems found in a range of days; at first the last thirty. */
export function ProblemAnalysis() {
  const navigation = useNavigation();
  // Passed as a function so that the two days are worked out at mount and not on each render.
  const [range, setRange] = useState(() => ({ start: getDayTime(-30), end: getDayTime(0) }));
  const { start, end } = range;
  // Moves the end alone; the start stays where it was, so the range grows longer.
  useNewDay(end, (today) => setRange({ start, end: today }));
  // The string names the range being loaded, so it must hold both days: a change of either one
  // then makes it differ.
  const { data, frame } = useLoad(
    () => safetyStatisticsStore.getProblemAnalysisTrend(appStore.projectId, start, end),
    `${start} ${end}`,
  );
  // Keeps the same option object until new data arrives, so that other renders don't hand the
  // chart a new one. It stays undefined before the first answer.
  const chart = useMemo(() => data && trendLine("安全问题", data.days), [data]);
  const dangers = (data?.dangers ?? []).map(({ name, count }) => ({
    name: name ?? "",
    count: count ?? 0,
    // The query gives a danger type no id, so the name is what the problem screen gets to filter
    // by.
    onPress: () => navigation.navigate("SecurityProblem", { type: "danger", name: name ?? "" }),
  }));
  const units = (data?.units ?? []).map(({ unitEngineer, count }) => ({
    name: unitEngineer?.name ?? "",
    count: count ?? 0,
    // Unit projects do have an id, so two of the same name still lead to different lists.
    onPress: () =>
      navigation.navigate("SecurityProblem", { type: "unit", id: unitEngineer?.id ?? "" }),
  }));
  return (
    <View style={styles.page}>
      <DateRangeBar
        {...range}
        labels={["开始时间", "结束时间"]}
        faceOf={(date, label) => [label, date]}
        onSelect={(first, last) => setRange({ start: first, end: last })}
      >
        <FontIcon name="l_next" size={getPixel(16)} color={colors.textHint} />
      </DateRangeBar>
      <LocalLoading {...frame}>
        <ScrollView>
          <Section title="隐患趋势分析" note="每日安全问题总数">
            <Echarts option={chart} height={200} />
          </Section>
          <Section title="隐患类型分析" note="各隐患类型累计安全问题数">
            <BarRows rows={dangers} />
          </Section>
          <Section title="隐患分布分析" note="各单位工程累计安全问题数">
            <BarRows rows={units} />
          </Section>
        </ScrollView>
      </LocalLoading>
    </View>
  );
}

interface SectionProps {
  title: string;
  /**
   * Says what the figures below count.
   */
  note: string;
  children: ReactNode;
}

const Section = ({ title, note, children }: SectionProps) => (
  <View style={styles.section}>
    <TitleLine label={title} labelItem={note} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  section: { marginBottom: getPixel(10), backgroundColor: colors.white },
});
