/*
 * Edits the tags and the remark of one photo and hands the result to cb when the user confirms.
 * Tags behave like checkboxes: a press adds the label to the photo's list or takes it out. The
 * caller hears of the changes only through cb.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { PanelDivider, PanelTextArea, PanelTitle } from "@/components/form";
import { FormPage } from "@/components/record";
import { useForm } from "@/components/record/useForm";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { deepClone } from "@/core/utils/deepClone";
import { getPixel } from "@/core/utils/metrics";

/**
 * The photo stores these texts themselves, so a reworded label would no longer match photos tagged
 * with the old one. They are React keys too and have to stay distinct.
 */
const labels = ["工程亮点", "问题图片", "形象进度"];

/** The tags and the remark of one photo. */
export default function EditPhotos({ navigation, params }: ScreenProps<"EditPhotos">) {
  // The form gets a clone, so editing can't touch the photo in the list that the page was opened
  // from.
  const [photo, change] = useForm(navigation, deepClone(params.item));
  const chosen = photo.label ?? [];
  // Builds a new array either way. A new label goes to the end: with [A, B], pressing A leaves
  // [B], and pressing it again gives [B, A].
  const toggle = (label: string) =>
    change({
      label: chosen.includes(label)
        ? chosen.filter((other) => other !== label)
        : [...chosen, label],
    });
  const submit = () => {
    params.cb(photo);
    navigation.goBack();
  };
  return (
    <FormPage btnText="确定" onSubmit={submit}>
      <PanelTitle text="标签" />
      <View style={styles.labels}>
        {labels.map((label) => {
          const isChosen = chosen.includes(label);
          return (
            <Pressable
              key={label}
              accessibilityRole="checkbox"
              aria-checked={isChosen}
              style={[styles.label, isChosen && styles.chosen]}
              onPress={() => toggle(label)}
            >
              <CustomText selectable={false} style={[styles.text, isChosen && styles.chosenText]}>
                {label}
              </CustomText>
            </Pressable>
          );
        })}
      </View>
      <PanelDivider />
      <PanelTextArea
        title="备注"
        placeholder="请输入"
        value={photo.remark}
        onChangeText={(remark) => change({ remark })}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  labels: {
    flexDirection: "row",
    gap: getPixel(12),
    padding: getPixel(16),
    backgroundColor: colors.white,
  },
  label: {
    flex: 1,
    height: getPixel(40),
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderColor: colors.arrow,
    borderRadius: getPixel(4),
  },
  chosen: { borderColor: colors.accent, backgroundColor: colors.accent },
  text: { fontSize: getPixel(14), color: "#000" },
  chosenText: { color: colors.white },
});
