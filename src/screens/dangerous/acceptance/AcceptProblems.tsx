/*
 * Lists the problems of an acceptance and opens the problem form to add or edit one. Results come
 * back through the record's putProblem, and the list is drawn from the record again. When judged
 * checks have failed, an offer is passed along that lets the record make the problem itself.
 */
import { observer } from "mobx-react";
import { FoundProblems } from "@/components/detail";
import { useNavigation } from "@/core/navigation/context";
import type { PatrolProblem } from "@/screens/patrol/problems";
import type { AcceptForm } from "./AcceptForm";
import { workText } from "./acceptFields";

/** The problems found at an acceptance; while there are none, what failed is offered as one. */
export const AcceptProblems = observer(({ record }: { record: AcceptForm }) => {
  const navigation = useNavigation();
  const { form, scope } = record;
  const { problems, work } = form;

  // Adding and editing share the project, the work and the callback; what differs is spread in
  // last.
  const openForm = (params: object) =>
    navigation.navigate("IssueCreateAndEdit", {
      sourceType: "DangerAccept",
      isDangerous: true,
      projectId: scope.projectId,
      hiddenDanger: work,
      engineerName: workText(work),
      buildOrgName: work?.buildOrg?.companyName,
      cb: record.putProblem,
      ...params,
    });
  // A new problem takes its place, builder and first unit project from the chosen work. Without a
  // work these stay undefined, and the member is still set as finder and tracker.
  const add = () =>
    openForm({
      problemItem: {
        type: "Security",
        hiddenDangerLevel: "SeveGreatre",
        severity: "Severe",
        discoverPersonId: scope.memberId,
        trackerId: scope.memberId,
        hiddenTypeId: work?.id,
        location: work?.location,
        buildOrgId: work?.buildOrg?.id,
        unitEngineerId: work?.unitEngineers?.[0]?.id,
      },
    });
  // The index tells which entry is being edited, so that the answer can replace it.
  const edit = (problemItem: PatrolProblem, problemIndex: number) =>
    openForm({
      title: "编辑问题",
      discoverPersonName: problemItem.backupName?.discoverPersonName,
      problemItem,
      problemIndex,
    });

  return (
    <FoundProblems
      problems={problems}
      offer={
        record.hasFailure
          ? { text: "安全检查中存在异常", onPress: () => record.generateProblem() }
          : null
      }
      onAdd={add}
      onEdit={edit}
      onDelete={(index) => record.set({ problems: problems.filter((_, at) => at !== index) })}
    />
  );
});
