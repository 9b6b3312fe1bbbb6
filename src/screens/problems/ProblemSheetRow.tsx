/*
 * Turns a problem record into the props of the shared list item: nested query values become plain
 * strings and arrays, and a press navigates to IssueDetail with the problem's id. It loads nothing
 * and keeps no state.
 */
import type { ComponentProps } from "react";
import { ProblemItem } from "@/components/list";
import { type ItemOf, itemsOf, type ResultOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import type { GetProblems } from "./problemGql";

type Sheet = ItemOf<NonNullable<ResultOf<typeof GetProblems>["getProjectProblemSheets"]>["items"]>;
type Kind = "hiddenTypeName" | "hiddenDangerLevelName" | "dangerousEngineer" | "qualityType";

interface Props {
  /** What its list asks for, it says. */
  problem: Pick<
    Sheet,
    "id" | "type" | "desc" | "discoveryTime" | "status" | "pics" | "unitEngineer"
  > &
    Partial<Pick<Sheet, "location" | "discoverPerson">> &
    Pick<ComponentProps<typeof ProblemItem>, Kind>;
}

/** A problem in a list; a press opens it. */
export function ProblemSheetRow({ problem }: Props) {
  const { desc, pics, unitEngineer, location, discoverPerson, discoveryTime } = problem;
  const navigation = useNavigation();
  // The spread has to come first. The props after it share names such as pics and discoverPerson
  // with the record and must win, or the item would get the query's nested shapes. Missing parts
  // of content are filtered out, so a lone location has no leading space.
  return (
    <ProblemItem
      {...problem}
      title={desc?.replace(/[\r\n]+/g, " ")}
      pics={itemsOf(pics)}
      content={[unitEngineer?.name, location].filter(Boolean).join(" ")}
      discoverPerson={discoverPerson?.name}
      time={discoveryTime}
      press={() => navigation.navigate("IssueDetail", { id: problem.id })}
    />
  );
}
