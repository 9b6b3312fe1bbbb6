import pStore from "@/components/record/PStore";
import { useNavigation } from "@/core/navigation/context";
import { dealSysError } from "@/core/screen/session";
import type { EnumEntry } from "@/core/utils/lists";
import { showToast } from "@/platform/toast";
import type { ChosenWork } from "@/screens/patrol/dangerousWork";
import { describePoints, fromWork, type Problem } from "./problemFields";

export interface ProblemEditing {
  problem: Problem;
  set: (fields: Partial<Problem>) => void;
  projectId: string;
}

/** The pages on which the fields of a problem are chosen. */
export function useProblemPickers({ problem, set, projectId }: ProblemEditing) {
  const navigation = useNavigation();
  const { backupName } = problem;
  /** Closes the pickers above the form. */
  const returnHere = () => navigation.navigate("IssueCreateAndEdit", undefined, navigation.key);

  const choose = <V extends string>(
    title: string,
    datasource: readonly EnumEntry<V>[],
    value: string | null | undefined,
    pick: (value: V) => void,
  ) =>
    navigation.navigate("CommonPage", {
      title,
      type: "selectSingleType",
      value,
      datasource,
      onPress: (option: { value: V }) => pick(option.value),
    });

  const chooseWork = () =>
    navigation.push("SelectEngineer", {
      value: problem.hiddenTypeId,
      projectId,
      confirm: ({ engineer, label }: ChosenWork) => {
        const fields = fromWork(engineer, label);
        set({ ...fields, backupName: { ...backupName, ...fields.backupName } });
        returnHere();
      },
    });

  const chooseUnit = () =>
    navigation.navigate("ChooseBreakdownEngineer", {
      projectId,
      value: problem.unitEngineerId,
      onPress: ({ id, name }) =>
        set({ unitEngineerId: id, backupName: { ...backupName, unitEngineerName: name } }),
    });

  const chooseBuilder = async () => {
    await pStore.needProjectInfo(projectId).catch(dealSysError);
    navigation.navigate("CommonPage", {
      title: "施工单位",
      type: "selectSingleType",
      value: problem.buildOrgId,
      datasource: pStore.orgOptions,
      onPress: ({ value, label }: { value: string; label: string }) =>
        set({ buildOrgId: value, backupName: { ...backupName, buildOrgName: label } }),
    });
  };

  const chooseFinder = () =>
    navigation.push("RadioProjectContact", {
      projectId,
      memberValue: problem.discoverPersonId ? [{ id: problem.discoverPersonId }] : [],
      confirm: ([finder]) => {
        if (!finder?.id) {
          showToast("必须选择一位成员");
          return;
        }
        const names = { ...backupName, discoverPersonName: finder.name };
        set({ discoverPersonId: finder.id, backupName: names });
        returnHere();
      },
    });

  const choosePoints = async () => {
    const { hiddenTypeId, hiddenDangerLevel = "" } = problem;
    if (problem.type === "Quality") {
      navigation.navigate("Inspection", {
        selectType: ["select"],
        checkSelect: (points: { name: string }[], qualityType: string) => {
          if (points.length === 0) return;
          const desc = points.map(({ name }, at) => `${at + 1}.${name}\n`).join("");
          set({ qualityType, desc });
        },
      });
      return;
    }
    const isGeneral = hiddenDangerLevel === "General";
    if (!isGeneral && !hiddenTypeId) {
      showToast("请先选择危险源");
      return;
    }
    try {
      if (isGeneral) await pStore.needHiddenDangers(projectId);
      else await pStore.needDangerousEngineers(projectId);
    } catch (failure) {
      dealSysError(failure);
      return;
    }
    const danger = isGeneral
      ? pStore.hiddenDangers.find(({ name }) => name === hiddenTypeId)
      : pStore.dangerousEngineers.find((work) => work.hiddenDangerId === hiddenTypeId);
    navigation.navigate("SelectIssueCheckItems", {
      dangerousEngineerType: danger,
      onChange: (points) => set({ desc: describePoints(points.map(({ name }) => name)) }),
    });
  };

  const chooseSource = () =>
    navigation.navigate("IssueDangerSource", {
      title: "选择危险源",
      projectId,
      onPress: ({ name }) => set({ hiddenTypeId: name }),
    });

  return {
    choose,
    chooseWork,
    chooseUnit,
    chooseBuilder,
    chooseFinder,
    choosePoints,
    chooseSource,
  };
}
