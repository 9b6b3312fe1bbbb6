/*
 * Shows tiles that lead to the inspection standards, the common defects and the analysis, and
 * below them the quality problems found today. The problems are loaded through the quality store,
 * and the whole result of the load goes to the list, which leads on to all problems of the
 * project.
 */
import { Tiles } from "@/components/chrome";
import { TodaysRecords } from "@/components/list";
import { useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { ProblemSheetRow } from "@/screens/problems/ProblemSheetRow";
import qualityStore from "./QualityStore";

/** Quality management: its libraries, the analysis, and what was found today. */
export default function Quality({ navigation }: ScreenProps<"Quality">) {
  // The store asks for page 0 with a size of 999 and today as both start and end, so no further
  // pages are fetched here.
  const problems = useLoad(() => qualityStore.getProblemToday());
  return (
    <>
      <Tiles
        tiles={[
          {
            label: "检查标准",
            icon: "zhiliang_biaozhun",
            press: () => navigation.navigate("Inspection"),
          },
          {
            label: "质量通病",
            icon: "zhiliang_tongbing",
            color: colors.red,
            press: () => navigation.navigate("QualityCommonProblem"),
          },
          {
            label: "质量分析",
            icon: "zhiliang_fenxi",
            color: colors.green,
            press: () => navigation.navigate("QualityAnalysis"),
          },
        ]}
      />
      <TodaysRecords
        of={problems}
        title="今日质量问题"
        onMore={() => navigation.navigate("QualityProblem")}
        emptyText="今日暂无质量问题"
        renderItem={({ item }) => <ProblemSheetRow problem={item} />}
      />
    </>
  );
}
