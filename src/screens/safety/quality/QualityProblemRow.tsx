/*
 * Fits a quality problem to the shared list item and opens its details when pressed.
 */
import { ProblemItem } from "@/components/list";
import { itemsOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import type { QualityProblemSheet } from "./QualityStore";

export function QualityProblemRow({ problem }: { problem: QualityProblemSheet }) {
  const navigation = useNavigation();
  // Missing parts are dropped before joining, so a problem with the location "Roof" and no unit
  // engineer reads "Roof", without a leading space.
  return (
    <ProblemItem
      type={problem.type}
      qualityType={problem.qualityType}
      pics={itemsOf(problem.pics)}
      title={problem.desc}
      content={[problem.unitEngineer?.name, problem.location].filter(Boolean).join(" ")}
      status={problem.status}
      time={problem.discoveryTime}
      press={() => navigation.navigate("IssueDetail", { id: problem.id })}
    />
  );
}
