import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Tabs } from "@/components/chrome";
import { colors } from "@/core/utils/colors";
import { CheckStatistics } from "./CheckStatistics";
import { ProblemAnalysis } from "./ProblemAnalysis";

/** The figures of the project's safety. */
export default function StatisticalAnalysis() {
  const [tab, setTab] = useState(0);
  /** Each press on "检查统计" counts anew. */
  const [round, setRound] = useState(0);
  const press = (index: number) => {
    setTab(index);
    setRound(round + 1);
  };
  return (
    <View style={styles.page}>
      <Tabs tab={["问题分析", "检查统计"]} onPress={press} />
      {tab === 0 ? <ProblemAnalysis /> : <CheckStatistics key={round} />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.page } });
