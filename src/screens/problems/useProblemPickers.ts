/*
 * Opens the pages on which a problem's work, unit, builder, finder, check points and danger source
 * are picked. Every function passes the current choice or project along with a callback, and the
 * callback turns the pick into a partial problem for `set`. Nothing is stored here, so the caller
 * owns the problem and has to render again with the new one before the next pick can see it.
 */
import { loadChoices } from "@/components/record/loadChoices";
import { offerBuilders } from "@/components/record/usePlacePickers";
import { useNavigation } from "@/core/navigation/context";
import { showToast } from "@/platform/toast";
import type { ChosenWork } from "@/screens/patrol/dangerousWork";
import { findDanger } from "./findDanger";
import { describePoints, fromWork, type Problem } from "./problemFields";

export interface ProblemEditing {
  problem: Problem;
  /** The names behind the ids are laid over those that are there. */
  set: (fields: Partial<Problem>) => void;
  projectId: string;
}

/** The pages on which the fields of a problem are chosen. */
export function useProblemPickers({ problem, set, projectId }: ProblemEditing) {
  const navigation = useNavigation();

  /** The work says where the problem is, unless that is asked for by itself. */
  const chooseWork = (location?: string) =>
    navigation.push("SelectEngineer", {
      value: problem.hiddenTypeId,
      projectId,
      // Picking the same work again changes nothing, so points already found stay. Another work
      // empties hiddenPoints, as they belonged to the one before.
      confirm: ({ engineer, label }: ChosenWork) => {
        if (engineer.id === problem.hiddenTypeId) return;
        const fields = fromWork(engineer, label);
        // Only undefined leaves the location to fromWork; an empty string passed in still replaces
        // it.
        if (location !== undefined) fields.location = location;
        set({ ...fields, hiddenPoints: [] });
      },
    });

  const chooseUnit = () =>
    navigation.navigate("ChooseBreakdownEngineer", {
      projectId,
      value: problem.unitEngineerId,
      onPress: ({ id, name }) =>
        set({ unitEngineerId: id, backupName: { unitEngineerName: name } }),
    });

  const chooseBuilder = () =>
    offerBuilders(navigation, projectId, problem.buildOrgId, ({ value, label }) =>
      set({ buildOrgId: value, backupName: { buildOrgName: label } }),
    );

  const chooseFinder = () =>
    navigation.push("RadioProjectContact", {
      projectId,
      memberValue: problem.discoverPersonId ? [{ id: problem.discoverPersonId }] : [],
      confirm: ([finder]) => {
        // Covers an empty list as well as a member without an id; either way the problem keeps the
        // finder it had.
        if (!finder?.id) {
          showToast("必须选择一位成员");
          return false;
        }
        set({ discoverPersonId: finder.id, backupName: { discoverPersonName: finder.name } });
      },
    });

  const choosePoints = async () => {
    const { hiddenTypeId, hiddenDangerLevel = "" } = problem;
    if (problem.type === "Quality") {
      navigation.push("Inspection", {
        projectId,
        selectType: ["select"],
        checkSelect: (points: { name: string }[], qualityType: string) => {
          if (points.length === 0) return;
          // Numbers from 1 with a line break after each: points A and B give "1.A\n2.B\n", which
          // replaces the earlier description.
          const desc = points.map(({ name }, at) => `${at + 1}.${name}\n`).join("");
          set({ qualityType, desc });
        },
      });
      return;
    }
    // A General danger may go on without a hiddenTypeId; with any other level, or none, the danger
    // has to be picked first.
    if (hiddenDangerLevel !== "General" && !hiddenTypeId) {
      showToast("请先选择危险源");
      return;
    }
    const danger = await loadChoices.ask(() => findDanger(problem, projectId));
    if (danger === null) return;
    navigation.navigate("SelectIssueCheckItems", {
      dangerousEngineerType: danger,
      onChange: (points) => {
        if (points.length === 0) return;
        set({ desc: describePoints(points.map(({ name }) => name)) });
      },
    });
  };

  const chooseSource = () =>
    navigation.navigate("IssueDangerSource", {
      title: "选择危险源",
      projectId,
      // The name itself is stored as hiddenTypeId here, the same form that safetyCheckOf uses for
      // a General danger.
      onPress: ({ name }) => {
        // The points were those of the danger before.
        if (name !== problem.hiddenTypeId) set({ hiddenTypeId: name, hiddenPoints: [] });
      },
    });

  return {
    chooseWork,
    chooseUnit,
    chooseBuilder,
    chooseFinder,
    choosePoints,
    chooseSource,
  };
}
