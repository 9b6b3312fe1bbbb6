/*
 * Draws a caption and one removable row for each check point, and writes changes back through the
 * `set` it is given, so it keeps no state of its own. Adding resolves the chosen danger source
 * first and then opens the picker page, whose callback merges its answer into the problem.
 * Removing asks for confirmation before it filters the point out.
 */
import { StyleSheet, View } from "react-native";
import { CustomText, RemoveButton } from "@/components/basic";
import { PanelCaption } from "@/components/form";
import { rowStyles } from "@/components/form/rowStyles";
import { askFirst } from "@/components/record";
import { useNavigation } from "@/core/navigation/context";
import { dealSysError } from "@/core/screen/session";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import { findDanger } from "./findDanger";
import type { ProblemEditing } from "./useProblemPickers";

/** The check points that a safety problem is made of. */
export function HiddenPointRows({ problem, set, projectId }: ProblemEditing) {
  const navigation = useNavigation();
  // Null entries become empty strings, so keys, labels and comparisons below work on strings
  // alone.
  const points = (problem.hiddenPoints ?? []).map((point) => point ?? "");

  const add = async () => {
    if (!problem.hiddenTypeId) {
      showToast("请先选择危险源");
      return;
    }
    try {
      const hiddenDangers = await findDanger(problem, projectId);
      if (!hiddenDangers) {
        showToast("危险源不存在，请先选择危险源");
        return;
      }
      navigation.navigate("CheckPointAdd", {
        type: "select",
        hiddenDangers,
        // The Set drops a point that is picked again: A, B joined with B, C gives A, B, C. An
        // empty description is left out before joining, so it brings no stray space.
        cb: ({ hiddenPoints, desc }) =>
          set({
            hiddenPoints: [...new Set([...points, ...hiddenPoints])],
            desc: [problem.desc, desc].filter(Boolean).join(" "),
          }),
      });
    } catch (failure) {
      dealSysError(failure);
    }
  };
  const remove = (point: string) =>
    askFirst("确定删除 ？", () => set({ hiddenPoints: points.filter((other) => other !== point) }));
  return (
    <>
      <PanelCaption title="隐患点" unBold required add onPress={add} />
      {points.map((point) => (
        <View key={point} style={[rowStyles.frame, rowStyles.line]}>
          <CustomText style={styles.text}>{point}</CustomText>
          <RemoveButton label={`删除${point}`} onPress={() => remove(point)} />
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  text: { flex: 1, fontSize: getPixel(14), lineHeight: getPixel(20), color: colors.textSecond },
});
