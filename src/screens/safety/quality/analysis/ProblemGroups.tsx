/*
 * Loads the problems of a project for one grouping and period and draws each group as a coloured
 * bar with its figure. Choosing a period changes the state here, which starts a new load. The raw
 * answer is kept as it came, and problemBars turns it into names, shares, figures and colours at
 * drawing.
 */
import { useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { LocalLoading, useLoad } from "@/components/loading";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { firstPeriod, PeriodChoice } from "./PeriodChoice";
import { type Bar, type Grouping, problemBars } from "./problemBars";
import analysisStore from "./QualityAnalysisStore";

interface Props {
  projectId: string;
  /**
   * Picks the chart asked of the store, the way the bars are made and the room for their figures.
   */
  grouping: Grouping;
}

/** The problems of a period in groups, as bars. */
export function ProblemGroups({ projectId, grouping }: Props) {
  const [period, setPeriod] = useState(firstPeriod);
  // The period is the key of the load, so a new one fetches again. The grouping isn't part of it:
  // QualityAnalysis mounts a fresh component for each grouping instead.
  const { data = [], frame } = useLoad(
    () =>
      analysisStore.getProjectProblemChart({ chartType: grouping, cycleType: period, projectId }),
    period,
  );
  // Emptiness is judged by the raw answer, before bars are made of it. The index will do as a key
  // because the rows keep no state.
  return (
    <View style={styles.page}>
      <PeriodChoice period={period} onPeriod={setPeriod} />
      <LocalLoading {...frame} empty={data.length === 0}>
        <FlatList
          data={problemBars(grouping, data)}
          keyExtractor={(_, index) => String(index)}
          contentContainerStyle={styles.bars}
          renderItem={({ item }) => <BarRow bar={item} isRate={grouping === "Progress"} />}
        />
      </LocalLoading>
    </View>
  );
}

interface RowProps {
  bar: Bar;
  /** The figure is a text, not a mere number. */
  isRate: boolean;
}

/**
 * The band is two layers of one colour: a pale one over its full length and a strong one as wide
 * as the share. The share is a percentage, so 25 fills a quarter of the band.
 */
const BarRow = ({ bar: { name, share, figure, color }, isRate }: RowProps) => (
  <View>
    <CustomText style={styles.name}>{name}</CustomText>
    <View style={styles.line}>
      <View style={styles.band}>
        <View style={[StyleSheet.absoluteFill, styles.pale, { backgroundColor: color }]} />
        <View style={[styles.filled, { width: `${share}%`, backgroundColor: color }]} />
      </View>
      <CustomText numberOfLines={1} style={[styles.figure, isRate && styles.rate, { color }]}>
        {figure}
      </CustomText>
    </View>
  </View>
);

/**
 * The band cuts off what overhangs its round corners, which rounds both layers at once. The wider
 * minimum for rates replaces the usual one because it comes later in the style list.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  bars: { gap: getPixel(20), paddingHorizontal: getPixel(20), paddingBottom: getPixel(20) },
  name: { fontSize: getPixel(14), lineHeight: getPixel(21), color: colors.text },
  line: { flexDirection: "row", alignItems: "center", gap: getPixel(12), marginTop: getPixel(6) },
  band: { flex: 1, height: getPixel(10), borderRadius: getPixel(5), overflow: "hidden" },
  pale: { opacity: 0.4 },
  filled: { height: "100%" },
  // Bands are equally long, whatever stands behind them.
  figure: { minWidth: getPixel(38), fontSize: getPixel(14), fontWeight: "bold" },
  rate: { minWidth: getPixel(88) },
});
