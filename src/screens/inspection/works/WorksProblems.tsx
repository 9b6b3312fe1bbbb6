/*
 * Lists the problems of one works form and opens the problem editor for a new one, a stored one or
 * the suggested one. These ways in share one navigation, which gives the editor record.putProblem
 * as its callback. Deleting needs no editor and replaces the form's array.
 */
import { observer } from "mobx-react";
import { FoundProblems } from "@/components/detail";
import { useNavigation } from "@/core/navigation/context";
import type { PatrolProblem } from "@/screens/patrol/problems";
import type { WorksForm } from "./WorksForm";
import { nextProblemRules, startProblem, suggestProblem } from "./worksFields";

/** The problems found in the works; while there are none, what failed is offered as one. */
export const WorksProblems = observer(({ record }: { record: WorksForm }) => {
  const navigation = useNavigation();
  const { form, scope } = record;
  const { problems } = form;
  const suggested = suggestProblem(form, scope.memberId);

  // Without an index the problem is a new one. The rules hang on how many problems the form has at
  // the press: none yet asks for the builder, one or more for a picture.
  const openForm = (problemItem: PatrolProblem, problemIndex?: number) =>
    navigation.navigate("IssueCreateAndEdit", {
      sourceType: "LotAccept",
      projectId: scope.projectId,
      discoverPersonName: problemItem.backupName?.discoverPersonName,
      ...nextProblemRules(form),
      cb: record.putProblem,
      problemItem,
      problemIndex,
    });

  return (
    <FoundProblems
      problems={problems}
      offer={suggested && { text: "存在不通过检查项", onPress: () => openForm(suggested) }}
      onAdd={() => openForm(startProblem(form, scope.memberId))}
      onEdit={openForm}
      onDelete={(index) => record.set({ problems: problems.filter((_, at) => at !== index) })}
    />
  );
});
