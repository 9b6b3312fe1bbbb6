/*
 * Edits one score level as a draft and hands it to the opening page through the `onPress` route
 * parameter. Typing changes the draft: the name as it stands, the upper bound by way of typedMax,
 * while the lower bound is shown as plain text. Submitting runs levelChecks, calls `onPress` and
 * goes back; nothing is sent to the server from here.
 */
import { StyleSheet, View } from "react-native";
import { CustomInput, CustomText } from "@/components/basic";
import { useTitle } from "@/components/chrome";
import { PanelCaption, PanelInput } from "@/components/form";
import { EditorPage, passes } from "@/components/record";
import { useForm } from "@/components/record/useForm";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { levelChecks, typedMax } from "./levels";

/** One band of scores, handed back to the type that it grades. */
export default function ProjectSIMutationLevel({
  navigation,
  params,
}: ScreenProps<"ProjectSIMutationLevel">) {
  // `isEdit` picks the title and nothing else. Whether the level replaces one or is appended is
  // settled by the `onPress` that the opener passes.
  const { isEdit, current, minNum, onPress } = params;
  // `current` wins over `minNum`, so an edited level keeps its own lower bound. A new one with
  // `minNum` 60 begins as 60 up to an empty text, which levelChecks refuses until a number is
  // typed.
  const [level, change] = useForm(navigation, current ?? { name: "", min: minNum ?? 0, max: "" });
  useTitle(isEdit ? "编辑评分等级" : "新增评分等级");
  const submit = () => {
    // A blank name, an empty upper bound or one below the lower bound keeps the page open with the
    // draft untouched.
    if (!passes(levelChecks(level))) return;
    onPress(level);
    navigation.goBack();
  };
  return (
    <EditorPage text="确定" onSubmit={submit}>
      <PanelInput
        title="等级名称"
        required
        placeholder="请输入"
        value={level.name}
        onChangeText={(name) => change({ name })}
      />
      <PanelCaption title="分数区间范围" />
      <View style={styles.range}>
        <CustomText style={styles.min}>{level.min}</CustomText>
        <CustomText style={styles.sign}>{"<="}</CustomText>
        <CustomText style={styles.word}> 分数 </CustomText>
        <CustomText style={styles.sign}>{"<"}</CustomText>
        <CustomInput
          style={styles.max}
          accessibilityLabel="最高分数"
          keyboardType="numeric"
          placeholder="请输入"
          value={String(level.max)}
          onChangeText={(text) => change({ max: typedMax(text) })}
        />
      </View>
    </EditorPage>
  );
}

const styles = StyleSheet.create({
  range: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: getPixel(20),
    paddingVertical: getPixel(14),
    backgroundColor: colors.white,
  },
  min: { width: getPixel(80), fontSize: getPixel(17), textAlign: "center", color: colors.title },
  sign: { fontSize: getPixel(15), color: colors.textSecond },
  word: { fontSize: getPixel(15), color: colors.textSecond },
  max: {
    width: getPixel(80),
    height: getPixel(40),
    padding: 0,
    borderRadius: getPixel(4),
    fontSize: getPixel(17),
    textAlign: "center",
    color: colors.title,
    backgroundColor: colors.field,
  },
});
