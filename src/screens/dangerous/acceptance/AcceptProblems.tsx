import { observer } from "mobx-react";
import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { ProblemArea, ProblemCard } from "@/components/detail";
import { PanelCaption } from "@/components/form";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { PatrolProblem } from "@/screens/patrol/problems";
import type { AcceptForm } from "./AcceptForm";
import { workText } from "./acceptFields";

/** The problems found at an acceptance; while there are none, what failed is offered as one. */
export const AcceptProblems = observer(({ record }: { record: AcceptForm }) => {
  const navigation = useNavigation();
  const { form, scope, suggested } = record;
  const { problems, work } = form;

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
  const add = () =>
    openForm({
      problemItem: {
        type: "Security",
        hiddenDangerLevel: "SeveGreatre",
        severity: "Severe",
        discoverPersonId: scope.memberId,
        hiddenTypeId: work?.id,
        location: work?.location,
        buildOrgId: work?.buildOrg?.id,
        unitEngineerId: work?.unitEngineers?.[0]?.id,
      },
    });
  const edit = (problemItem: PatrolProblem, problemIndex: number) =>
    openForm({
      title: "编辑问题",
      discoverPersonName: problemItem.backupName?.discoverPersonName,
      problemItem,
      problemIndex,
    });

  return (
    <>
      <PanelCaption title="发现问题" add onPress={add} />
      {problems.length === 0 && suggested.length > 0 ? (
        <View style={styles.offer}>
          <CustomText style={styles.text}>安全检查中存在异常</CustomText>
          <CustomText
            accessibilityRole="button"
            style={styles.link}
            onPress={() => record.set({ problems: suggested })}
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
              onDelete={() => record.set({ problems: problems.filter((_, at) => at !== index) })}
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
