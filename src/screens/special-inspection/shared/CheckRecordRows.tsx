/*
 * Draws the rows of a check record that is being filled in and sends what is changed back to
 * `record`, which holds the form. Nothing is kept in local state: the component is a mobx
 * observer, so a change in an observable value that it reads draws the rows again. The tree page
 * and the problem page each receive a method of the record as `cb`, and their results come back
 * that way. Pictures and the remark go through `record.set`, while removing or generating problems
 * calls the record directly.
 */
import { observer } from "mobx-react";
import { StyleSheet, View } from "react-native";
import { CustomText, PressableText } from "@/components/basic";
import { PanelFormRow, ProblemArea, ProblemCard } from "@/components/detail";
import { PanelCaption, PanelDivider, PanelTextArea } from "@/components/form";
import { PanelMultiImage, photoList } from "@/components/media";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import type { CheckRecordForm, FoundProblemForm } from "./CheckRecordForm";
import { foundState } from "./results";
import { SectionTitle } from "./SectionTitle";
import { countTree } from "./tree";

interface Props {
  record: CheckRecordForm;
  /** What the task's own fact is called. */
  factLabel: string;
  tree: "ProjectSICheckInfo" | "SIManageCheckInfo";
  /** The kind of record, as the problem form knows it. */
  sourceType: "ProjectSpecialInspect" | "SpecialInspect";
  /** Several people's results are being joined: only what is there can be changed. */
  isJoining?: boolean;
}

/** The rows of a check record that is being filled in. */
export const CheckRecordRows = observer(({ record, isJoining = false, ...props }: Props) => {
  const navigation = useNavigation();
  const { form, scope, failed } = record;
  const { pictures, results, problems } = form;
  // The counts come from the results at each render, so the "judged/all" text follows the tree: 3
  // judged contents out of 8 read "3/8".
  const { judged, all } = countTree(results);

  // `edit: true` makes the tree open its judging pages instead of its reading ones. The tree page
  // hands back the whole new tree through `cb` each time an item is confirmed, so `putResults` can
  // be called several times during one visit.
  const openTree = () =>
    navigation.navigate(props.tree, { item: results, edit: true, cb: record.putResults });
  // Serves both new and existing problems. A row passes its position as `problemIndex`; the add
  // button leaves it undefined and passes a form that holds just the discoverer. The problems have
  // no ids here, so the position is what tells one from another.
  const openProblem = (problem: FoundProblemForm, problemIndex?: number) =>
    navigation.navigate("IssueCreateAndEdit", {
      cb: record.putProblem,
      sourceType: props.sourceType,
      projectId: form.projectId,
      form: problem,
      problemIndex,
    });
  // The change is applied to the pictures in the record at the time of the call, not to the
  // `pictures` of this render. With the rendered list, a second upload that ends before the next
  // render would overwrite the picture added by the first.
  const setPictures = (change: (now: typeof pictures) => typeof pictures) =>
    record.set({ pictures: change(record.form.pictures) });

  return (
    <>
      <PanelFormRow label="任务名称" value={form.taskName} valueMultiple />
      <PanelFormRow label="检查项目" value={form.projectName} valueMultiple />
      <PanelFormRow label={props.factLabel} value={form.taskFact} />
      <PanelDivider />
      <SectionTitle label="检查内容" text={`${judged}/${all}`} onPress={openTree} />
      <PanelDivider />
      <PanelMultiImage title="现场图片" hideInput {...photoList(pictures, setPictures)} />
      <PanelDivider />
      <PanelCaption
        title="发现问题"
        add={!isJoining}
        onPress={() =>
          openProblem({
            discoverPersonId: scope.memberId,
            backupName: { discoverPersonName: scope.memberName },
          })
        }
      />
      {failed.length > 0 && (
        <View style={styles.offer}>
          <CustomText style={styles.text}>检查中存在不合格项</CustomText>
          <PressableText textStyle={styles.link} onPress={() => record.generateProblems()}>
            点击自动生成
          </PressableText>
        </View>
      )}
      {problems.length > 0 && (
        <ProblemArea isEmpty={false}>
          {problems.map((problem, index) => (
            <ProblemCard
              // biome-ignore lint/suspicious/noArrayIndexKey: they have no ids here
              key={index}
              problem={problem}
              state={foundState(problem)}
              brackets="[]"
              numberOfLines={1}
              onPress={() => openProblem(problem, index)}
              onDelete={() => record.removeProblem(index)}
            />
          ))}
        </ProblemArea>
      )}
      {!isJoining && (
        <>
          <PanelDivider />
          <PanelCaption title="备注" />
          <PanelTextArea
            placeholder="请输入备注"
            value={form.remark}
            onChangeText={(remark) => record.set({ remark })}
          />
        </>
      )}
      <PanelDivider />
    </>
  );
});

const styles = StyleSheet.create({
  offer: {
    minHeight: getPixel(46),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: getPixel(20),
    borderBottomWidth: 1,
    borderColor: colors.line,
    backgroundColor: "#FFF7F0",
  },
  text: { fontSize: getPixel(14), color: colors.deepOrange },
  link: { fontSize: getPixel(14), color: colors.accent },
});
