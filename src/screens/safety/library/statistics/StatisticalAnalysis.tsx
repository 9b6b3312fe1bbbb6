import { useState } from "react";
import { Tabs } from "@/components/chrome";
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
    <>
      <Tabs tab={["问题分析", "检查统计"]} onPress={press} />
      {tab === 0 ? <ProblemAnalysis /> : <CheckStatistics key={round} />}
    </>
  );
}
