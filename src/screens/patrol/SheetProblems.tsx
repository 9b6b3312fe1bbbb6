/*
 * Shows the problems of a patrol and opens the problem form for a new or an existing one. The list
 * is not changed here: the form is given patrol.putProblem as its callback, and deleting or taking
 * the suggestions goes through patrol as well. The component is an observer, so it renders again
 * when the patrol state it has read changes.
 */
import { observer } from "mobx-react";
import { FoundProblems } from "@/components/detail";
import pStore from "@/components/record/PStore";
import { useNavigation } from "@/core/navigation/context";
import type { PatrolForm } from "./PatrolForm";
import { atWork, type PatrolProblem } from "./problems";

/**
 * This order is also the order of the labels in the offer, and a suggested type without an entry
 * here is not named in it.
 */
const kinds = [
  { type: "Security", label: "安全检查" },
  { type: "Quality", label: "质量检查" },
  { type: "Personnel", label: "证书检查" },
];

/** What a new problem starts with: where the patrol is. */
function newProblem({ isDangerous, form, scope }: PatrolForm): PatrolProblem {
  // A dangerous work supplies the place itself, so no work face is read on this path; the engineer
  // is undefined while no work is chosen.
  if (isDangerous) {
    const problem: PatrolProblem = {
      type: "Security",
      hiddenDangerLevel: "SeveGreatre",
      severity: "Severe",
      discoverPersonId: scope.memberId,
      trackerId: scope.memberId,
    };
    return atWork(problem, form.danger?.engineer);
  }
  // With several work faces the first one still gives the unit, but the location starts empty
  // because it could be any of them. Without a face both the unit and a single patrol's location
  // are undefined.
  const [face] = form.workFace;
  const builder = pStore.orgOptions[0];
  return {
    type: "Security",
    hiddenDangerLevel: "General",
    unitEngineerId: face?.unitEngineerId,
    location: form.isSingle ? face?.location : "",
    buildOrgId: builder?.value ?? "",
    severity: "",
    discoverPersonId: scope.memberId,
    trackerId: scope.memberId,
    backupName: {
      discoverPersonName: scope.memberName,
      buildOrgName: builder?.label ?? "",
      unitEngineerName: face?.backupName.unitEngineerName ?? "",
    },
  };
}

/**
 * The problems found on a patrol. Each is edited in the problem form, which hands it back. While
 * there are none, those that failed checks amount to are offered.
 */
export const SheetProblems = observer(({ patrol }: { patrol: PatrolForm }) => {
  const navigation = useNavigation();
  const { form, suggested, isDangerous } = patrol;
  const { problems, danger } = form;

  // params is spread last, so a caller can add fields or replace the common ones.
  const openForm = (params: object) =>
    navigation.navigate("IssueCreateAndEdit", {
      cb: patrol.putProblem,
      sourceType: isDangerous ? "DangerEngineerPatrol" : "Patrol",
      projectId: patrol.scope.projectId,
      isDangerous,
      hiddenDanger: danger,
      engineerName: danger?.label ?? "",
      ...params,
    });
  // Only an edited problem carries its index; a new one goes to the form without it, which is how
  // the two differ for the callback's side.
  const edit = (problemItem: PatrolProblem, problemIndex: number) =>
    openForm({
      title: "编辑问题",
      problemItem,
      problemIndex,
      buildOrgName: danger?.engineer.buildOrg?.companyName ?? "",
      discoverPersonName: problemItem.backupName?.discoverPersonName,
    });

  // Goes through kinds and not through suggested, so repeated types count once: two Quality
  // problems and one Security problem give "安全检查、质量检查中存在异常".
  const found = kinds.filter(({ type }) => suggested.some((problem) => problem.type === type));
  return (
    <FoundProblems
      problems={problems}
      offer={
        found.length > 0
          ? {
              text: `${found.map(({ label }) => label).join("、")}中存在异常`,
              onPress: () => patrol.takeSuggestions(),
            }
          : null
      }
      onAdd={() => openForm({ problemItem: newProblem(patrol) })}
      onEdit={edit}
      onDelete={(index) => patrol.removeProblem(index)}
    />
  );
});
