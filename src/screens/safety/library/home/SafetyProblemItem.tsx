import { ProblemItem } from "@/components/list";
import { itemsOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import type { SafetyProblem } from "./SafetyHomeStore";

/** A safety problem in a list, under the danger source that it comes from. */
export function SafetyProblemItem({ problem }: { problem: SafetyProblem }) {
  const navigation = useNavigation();
  return (
    <ProblemItem
      {...problem}
      // Where no danger source is named, the row says what type of problem it is.
      hiddenDangerLevelName={problem.hiddenTypeName ? problem.hiddenDangerLevelName : undefined}
      title={problem.desc?.replace(/[\r\n]+/g, " ")}
      pics={itemsOf(problem.pics)}
      content={problem.unitEngineer?.name}
      discoverPerson={problem.discoverPerson?.name}
      time={problem.discoveryTime}
      press={() => navigation.navigate("IssueDetail", { id: problem.id })}
    />
  );
}
