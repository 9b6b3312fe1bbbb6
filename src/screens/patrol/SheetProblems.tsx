import { observer } from "mobx-react";
import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { ProblemArea, ProblemCard } from "@/components/detail";
import { PanelCaption } from "@/components/form";
import pStore from "@/components/record/PStore";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { PatrolForm } from "./PatrolForm";
import type { PatrolProblem } from "./problems";

const kinds = [
  { type: "Security", label: "安全检查" },
  { type: "Quality", label: "质量检查" },
  { type: "Personnel", label: "证书检查" },
];

/** What a new problem starts with: where the patrol is. */
function newProblem({ isDangerous, form, scope }: PatrolForm): PatrolProblem {
  if (isDangerous) {
    const work = form.danger?.engineer;
    return {
      type: "Security",
      hiddenDangerLevel: "SeveGreatre",
      hiddenTypeId: work?.id,
      unitEngineerId: work?.unitEngineers?.[0]?.id,
      location: work?.location,
      buildOrgId: work?.buildOrg?.id,
      severity: "Severe",
      discoverPersonId: scope.memberId,
      trackerId: scope.memberId,
      backupName: { buildOrgName: work?.buildOrg?.companyName },
    };
  }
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
  const edit = (problemItem: PatrolProblem, problemIndex: number) =>
    openForm({
      title: "编辑问题",
      problemItem,
      problemIndex,
      buildOrgName: danger?.engineer.buildOrg?.companyName ?? "",
      discoverPersonName: problemItem.backupName?.discoverPersonName,
    });

  const found = kinds.filter(({ type }) => suggested.some((problem) => problem.type === type));
  return (
    <>
      <PanelCaption
        title="发现问题"
        add
        onPress={() => openForm({ problemItem: newProblem(patrol) })}
      />
      {problems.length === 0 && found.length > 0 ? (
        <View style={styles.offer}>
          <CustomText style={styles.text}>
            {found.map(({ label }) => label).join("、")}中存在异常
          </CustomText>
          <CustomText
            accessibilityRole="button"
            style={styles.link}
            onPress={() => patrol.takeSuggestions()}
          >
            点击自动生成
          </CustomText>
        </View>
      ) : (
        <ProblemArea isEmpty={problems.length === 0}>
          {problems.map((problem, index) => (
            <ProblemCard
              // biome-ignore lint/suspicious/noArrayIndexKey: new problems have no id yet
              key={index}
              problem={problem}
              isComplete={problem.isComplete === true}
              onPress={() => edit(problem, index)}
              onDelete={() => patrol.removeProblem(index)}
            />
          ))}
        </ProblemArea>
      )}
    </>
  );
});

const styles = StyleSheet.create({
  offer: {
    minHeight: getPixel(73),
    alignItems: "center",
    justifyContent: "center",
    gap: getPixel(8),
    backgroundColor: colors.white,
  },
  text: { fontSize: getPixel(14), color: colors.textSecond },
  link: { fontSize: getPixel(14), color: colors.accent },
});
