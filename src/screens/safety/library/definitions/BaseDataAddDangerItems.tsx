/*
 * Edits one danger item in a form and gives the result to the screen that opened it. The opener
 * passes callbacks in the route's parameters: `cb` receives the saved item, and `del`, if given,
 * removes it. Nothing is sent to the back end from here, so keeping the item is up to those
 * callbacks.
 */
import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import { ActionSheet, type ActionSheetRef, useHeaderMenu } from "@/components/chrome";
import { PanelButton, PanelInput, PanelSelect, PanelTextArea, PanelTitle } from "@/components/form";
import { CheckRadio } from "@/components/list";
import { FormScroll, passes } from "@/components/record";
import { useForm } from "@/components/record/useForm";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getListLabel } from "@/core/utils/lists";
import { controlMeasures, type DangerItem, DangerLevel } from "./dangerItems";

/**
 * Its empty name and level fail both checks in `save`, so an untouched new item can't be saved.
 * The object is shared by every opening of the screen and must not be mutated.
 */
const newItem: DangerItem = { name: "", dangerLevel: "" };

/** One thing that may happen through a danger source, and what is done against it. */
export default function BaseDataAddDangerItems({
  navigation,
  params,
}: ScreenProps<"BaseDataAddDangerItems">) {
  const { item: initial = newItem, cb, del } = params;
  const [item, change] = useForm(navigation, initial);
  const sheet = useRef<ActionSheetRef>(null);
  const remove = () => {
    del?.();
    navigation.goBack();
  };
  // Deleting is offered only when the opener passed `del`.
  useHeaderMenu(navigation, del ? { 删除: remove } : null);

  const chosen = item.controlMeasures ?? [];
  // Builds a new array rather than changing the old one, which may belong to the opener's item.
  // With A and B chosen, pressing A leaves B, and pressing C gives A, B, C in order of choice.
  const toggle = (measure: string) =>
    change({
      controlMeasures: chosen.includes(measure)
        ? chosen.filter((other) => other !== measure)
        : [...chosen, measure],
    });
  const save = () => {
    // Each pair holds a condition that means something is missing and the message for it. A name
    // of spaces alone counts as missing, but `cb` gets the name as typed, untrimmed.
    const isComplete = passes([
      [!item.dangerLevel, "请选择危险源等级"],
      [!item.name.trim(), "请填写危险源名称"],
    ]);
    // Stays on the screen, with what was entered still in the form.
    if (!isComplete) return;
    cb(item);
    navigation.goBack();
  };
  return (
    <>
      <FormScroll>
        <PanelInput
          title="安全隐患名称"
          required
          placeholder="请填写安全隐患名称"
          value={item.name}
          onChangeText={(name) => change({ name })}
        />
        <PanelInput
          title="可能导致事故"
          placeholder="请填写可能导致事故"
          value={item.possibleAccident}
          onChangeText={(possibleAccident) => change({ possibleAccident })}
        />
        <PanelSelect
          title="危险等级"
          required
          value={getListLabel(item.dangerLevel, DangerLevel)}
          onPress={() => sheet.current?.show()}
        />
        <PanelTitle text="控制措施" />
        <View style={styles.measures}>
          {controlMeasures.map((measure) => (
            <CheckRadio
              key={measure}
              title={measure}
              checked={chosen.includes(measure)}
              onPress={() => toggle(measure)}
            />
          ))}
        </View>
        <PanelTextArea
          title="描述"
          placeholder="请输入描述信息"
          value={item.remark}
          onChangeText={(remark) => change({ remark })}
        />
      </FormScroll>
      <PanelButton btnText="保存" onSubmit={save} />
      <ActionSheet
        ref={sheet}
        title="请选择"
        options={[...DangerLevel.map(({ label }) => label), "取消"]}
        cancelIndex={DangerLevel.length}
        onPress={(index) => {
          // "取消" comes after the levels, so with three levels its index would be 3, where
          // `DangerLevel` has no entry and the level stays as it was.
          const level = DangerLevel[index];
          if (level) change({ dangerLevel: level.value });
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  measures: { backgroundColor: colors.white },
});
