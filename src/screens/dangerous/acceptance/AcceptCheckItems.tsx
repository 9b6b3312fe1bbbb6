import { observer } from "mobx-react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, PressableText, RemoveButton } from "@/components/basic";
import { PanelSlot } from "@/components/form";
import { RadioOptions } from "@/components/form/RadioOptions";
import { rowStyles } from "@/components/form/rowStyles";
import { AddLine, askFirst } from "@/components/record";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { passResults } from "@/screens/patrol/workFace";
import type { AcceptForm } from "./AcceptForm";
import type { CheckItem } from "./acceptFields";

/** What was looked at for an acceptance, and whether it passed. */
export const AcceptCheckItems = observer(({ record }: { record: AcceptForm }) => {
  const navigation = useNavigation();
  const { form, scope } = record;

  const openLibrary = () =>
    navigation.navigate("SelectIssueCheckItems", {
      dangerousEngineerType: form.work?.dangerousEngineerType ?? undefined,
      onChange: (points) =>
        record.setCheckItems((items) => [
          ...items,
          ...points.map(({ name }) => ({ name, isPass: true })),
        ]),
    });
  const put = (index: number, item: CheckItem) =>
    record.setCheckItems((items) => (index < 0 ? [...items, item] : items.with(index, item)));
  const edit = (checkItem: CheckItem, checkIndex: number) =>
    navigation.navigate("AddPoint", {
      checkItem,
      checkIndex,
      scope,
      cb: ({ name, isPass }, index) => put(index, { ...checkItem, name, isPass: isPass === true }),
    });
  const remove = (index: number) =>
    record.setCheckItems((items) => items.filter((_, at) => at !== index));

  return (
    <>
      <PanelSlot title="检查项" required>
        <PressableText textStyle={rowStyles.link} onPress={openLibrary}>
          从隐患库选择
        </PressableText>
      </PanelSlot>
      {form.checkItems.length === 0 && (
        <View style={styles.empty}>
          <CustomText style={styles.emptyText}>暂无内容</CustomText>
        </View>
      )}
      {form.checkItems.map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: items have no id and may repeat
        <View key={index} style={[rowStyles.frame, styles.item]}>
          <Pressable
            accessibilityRole="button"
            style={styles.line}
            onPress={() => edit(item, index)}
          >
            <RemoveButton
              label="删除检查项"
              onPress={() => askFirst("是否删除此检查项？", () => remove(index), "确定")}
            />
            <CustomText selectable={false} style={styles.name}>
              {item.name}
            </CustomText>
          </Pressable>
          <RadioOptions
            radioOptions={passResults}
            value={item.isPass}
            change={(isPass) => put(index, { ...item, isPass })}
            style={styles.results}
          />
        </View>
      ))}
      <AddLine text="自定义" onPress={() => edit({ name: "", isPass: false }, -1)} />
    </>
  );
});

const styles = StyleSheet.create({
  empty: {
    height: getPixel(60),
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.white,
  },
  emptyText: { fontSize: getPixel(14), color: colors.textSecond },
  item: { paddingVertical: getPixel(10) },
  line: { flexDirection: "row", alignItems: "center", gap: getPixel(10) },
  name: { flex: 1, fontSize: getPixel(15), lineHeight: getPixel(21), color: colors.title },
  results: { justifyContent: "flex-end", paddingTop: getPixel(8) },
});
