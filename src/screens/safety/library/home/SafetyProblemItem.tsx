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
      title={problem.desc?.replace(/[\r\n]+/g, " ")}
      pics={itemsOf(problem.pics)}
      content={problem.unitEngineer?.name}
      discoverPerson={problem.discoverPerson?.name}
      time={problem.discoveryTime}
      press={() => navigation.navigate("IssueDetail", { id: problem.id })}
    />
  );
}
