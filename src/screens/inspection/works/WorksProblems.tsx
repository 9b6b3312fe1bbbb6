import { observer } from "mobx-react";
import { StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { ProblemArea, ProblemCard } from "@/components/detail";
import { PanelCaption } from "@/components/form";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { PatrolProblem } from "@/screens/patrol/problems";
import type { WorksForm } from "./WorksForm";
import { startProblem, suggestProblem } from "./worksFields";

/** The problems found in the works; while there are none, what failed is offered as one. */
export const WorksProblems = observer(({ record }: { record: WorksForm }) => {
  const navigation = useNavigation();
  const { form, scope } = record;
  const { problems } = form;
  const suggested = suggestProblem(form);

  const openForm = (problemItem: PatrolProblem, problemIndex?: number) =>
    navigation.navigate("IssueCreateAndEdit", {
      sourceType: "LotAccept",
      projectId: scope.projectId,
      discoverPersonName: problemItem.backupName?.discoverPersonName,
      cb: record.putProblem,
      problemItem,
      problemIndex,
    });

  return (
    <>
      <PanelCaption title="发现问题" add onPress={() => openForm(startProblem(form))} />
      {problems.length === 0 && suggested ? (
        <View style={styles.offer}>
          <CustomText style={styles.text}>存在不通过检查项</CustomText>
          <CustomText
            accessibilityRole="button"
            style={styles.link}
            onPress={() => openForm(suggested)}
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
              onPress={() => openForm(problem, index)}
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
