/*
 * Lays out the home cards that are built round a chart. Each takes its ECharts option from a
 * function in `charts` and its frame from `Card`, with figures or a legend added where the chart
 * needs them. The quality, safety and work face cards read `appStore.projectId` while rendering,
 * so they are observers and swap their content for a tip when there is no project. The payment and
 * contract cards draw on their props alone.
 */
import { observer } from "mobx-react";
import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { Echarts } from "@/components/chart";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { StatisticPanel } from "@/screens/dashboard/StatisticPanel";
import type { CardData } from "../homeGql";
import { Card, NO_PROJECT } from "./Card";
import { contractChart, paymentChart, problemChart, workFaceChart } from "./charts";

interface ProblemProps {
  name: string;
  card: CardData<"ProblemAnalysis">;
}

/**
 * A missing or null count shows as 0, so a card without data gives three zeros rather than blanks.
 */
const ProblemFigures = ({ card }: Pick<ProblemProps, "card">) => (
  <StatisticPanel
    data={[
      { label: "总数", num: card.totalNum ?? 0, color: "#35B2FF" },
      { label: "已解决", num: card.resolvedNum ?? 0, color: "#07D8CA" },
      { label: "未解决", num: card.unResolveNum ?? 0, color: "#FF836F" },
    ]}
  />
);

/**
 * The chart option is built even when the tip is shown, because children are evaluated before
 * `Card` picks between them. `problemChart` therefore has to cope with an empty card.
 */
export const QualityIssue = observer(({ name, card }: ProblemProps) => (
  <Card name={name} tip={!appStore.projectId && NO_PROJECT}>
    <Echarts option={problemChart(card)} height={300} />
    <ProblemFigures card={card} />
  </Card>
));

/**
 * The same parts as in `QualityIssue`, with the figures above the chart instead of below it.
 */
export const SafetyIssue = observer(({ name, card }: ProblemProps) => (
  <Card name={name} tip={!appStore.projectId && NO_PROJECT}>
    <ProblemFigures card={card} />
    <Echarts option={problemChart(card)} height={300} />
  </Card>
));

interface WorkfaceProps {
  name: string;
  card: CardData<"TodayConstructWork">;
}

export const TodayWorkface = observer(({ name, card }: WorkfaceProps) => (
  <Card name={name} tip={!appStore.projectId && NO_PROJECT}>
    <Echarts option={workFaceChart(card)} height={230} />
  </Card>
));

interface PaymentProps {
  name: string;
  card: CardData<"PaymentAnalysis">;
}

export function PaymentAnalysisCard({ name, card }: PaymentProps) {
  // These colours repeat the ones that `paymentChart` gives its slices, and the chart shows no
  // labels of its own. A colour changed in one place has to change in the other.
  const amounts = [
    { label: "合同总价", amount: card.totalAmt, color: "#35B2FF" },
    { label: "回款金额", amount: card.paymentAmt, color: "#07D8CA" },
    { label: "未回款金额", amount: card.unpaidAmt, color: "#FFB00C" },
  ];
  // The legend lies over the right part of the chart, which the rings leave free. With
  // `pointerEvents="none"` touches pass through it to the chart beneath.
  return (
    <Card name={name}>
      <CustomText style={styles.contracts}>合同份数:{card.totalNum ?? 0}份</CustomText>
      <Echarts option={paymentChart(card)} height={180} />
      <View style={styles.legend} pointerEvents="none">
        {amounts.map(({ label, amount, color }) => (
          <View key={label} style={styles.line}>
            <View style={[styles.mark, { backgroundColor: color }]} />
            <View>
              <CustomText style={styles.label}>{label}</CustomText>
              <CustomText style={styles.amount}>{amount ?? 0}元</CustomText>
            </View>
          </View>
        ))}
      </View>
    </Card>
  );
}

interface ContractProps {
  name: string;
  card: CardData<"ContractAnalysis">;
}

export const ContractAnalysisCard = ({ name, card }: ContractProps) => (
  <Card name={name}>
    <Echarts option={contractChart(card)} height={320} />
  </Card>
);

/**
 * `legend` is anchored to the card's bottom and has the chart's number, 180, as its height, so its
 * lines are centred beside the rings. If the chart's height changes, this one must follow.
 */
const styles = StyleSheet.create({
  contracts: {
    marginHorizontal: getPixel(16),
    marginTop: getPixel(12),
    paddingVertical: getPixel(8),
    borderRadius: getPixel(4),
    textAlign: "center",
    color: colors.accent,
    backgroundColor: "#EEF8FF",
  },
  legend: {
    position: "absolute",
    right: getPixel(16),
    bottom: 0,
    width: "45%",
    height: 180,
    justifyContent: "center",
    gap: getPixel(12),
  },
  line: { flexDirection: "row", gap: getPixel(8) },
  mark: { width: getPixel(10), height: getPixel(10), marginTop: getPixel(4) },
  label: { fontSize: getPixel(13), color: colors.textSecond },
  amount: { marginTop: getPixel(2), fontSize: getPixel(14), color: colors.title },
});
