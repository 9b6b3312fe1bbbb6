/*
 * Shows the problems of the record and opens the pages on which they are added or edited. What
 * those pages hand back goes through one function, which marks whether the problem is complete and
 * gives it to the SiteForm. The list is therefore always drawn from the form.
 */
import { observer } from "mobx-react";
import { FoundProblems } from "@/components/detail";
import { isProblemComplete, type ProblemForm } from "@/components/detail/problemForms";
import { useNavigation } from "@/core/navigation/context";
import { failedTexts } from "../checks/checkContent";
import type { SiteForm } from "./SiteForm";
import type { SiteProblem } from "./siteFields";

/** The problems found beside the work; failed checks can be turned into one. */
export const SiteProblems = observer(({ site }: { site: SiteForm }) => {
  const navigation = useNavigation();
  const { problems, location, unitEngineerId, buildOrgId, backupName } = site.form;

  const take = (problem: ProblemForm, index?: number) => {
    // The mark is stored with the problem because siteChecks reads only that: a problem without it
    // holds up the record sheet. Here a picture is required, a building company isn't.
    const rules = { requireBuildOrg: false, requireImage: true };
    site.putProblem({ ...problem, isComplete: isProblemComplete(problem, rules) }, index);
  };
  const add = () => {
    const { projectId, memberId, memberName } = site.scope;
    // A new problem takes over the record's place, and the current member both as finder and as
    // tracker.
    const problemItem = {
      location,
      unitEngineerId,
      buildOrgId,
      discoverPersonId: memberId,
      trackerId: memberId,
      backupName: { ...backupName, discoverPersonName: memberName },
    };
    // Read when the button is pressed, so that checks answered just before count too.
    const { readyCheckPoints, processCheckPoints } = site.form;
    const point = failedTexts([...readyCheckPoints, ...processCheckPoints]);
    // With failed checks the user first gets their texts to choose from. With none, an empty
    // problem form opens directly.
    if (point.length > 0) {
      navigation.navigate("CheckProblemItem", { point, problemItem, projectId, cb: take });
    } else {
      navigation.navigate("IssueCreateAndEdit", {
        sourceType: "WorkSupervise",
        projectId,
        problemItem,
        cb: take,
      });
    }
  };
  const edit = (problemItem: SiteProblem, problemIndex: number) =>
    navigation.navigate("IssueCreateAndEdit", {
      title: "编辑问题",
      sourceType: "WorkSupervise",
      projectId: site.scope.projectId,
      problemItem,
      problemIndex,
      discoverPersonName: problemItem.backupName?.discoverPersonName,
      cb: take,
    });

  return (
    <FoundProblems
      problems={problems}
      onAdd={add}
      onEdit={edit}
      onDelete={(index) => site.set({ problems: problems.filter((_, at) => at !== index) })}
    />
  );
});
