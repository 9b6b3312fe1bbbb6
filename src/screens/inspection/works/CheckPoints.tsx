import { observer } from "mobx-react";
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CustomText, RemoveButton } from "@/components/basic";
import { Tabs } from "@/components/chrome";
import { PanelCaption } from "@/components/form";
import { RadioOptions } from "@/components/form/RadioOptions";
import { rowStyles } from "@/components/form/rowStyles";
import { AddLine, askFirst } from "@/components/record";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { passResults } from "@/screens/patrol/workFace";
import type { WorksForm } from "./WorksForm";
import { type CheckPoint, unjudged } from "./worksFields";

const groups = ["主控项", "一般项"];

/** What is checked of the works: main-control items and the others, each with its result. */
export const CheckPoints = observer(({ record }: { record: WorksForm }) => {
  const navigation = useNavigation();
  const [isShown, setShown] = useState(true);
  const [group, setGroup] = useState(0);
  const { form, scope, setPoints } = record;
  const isHere = (point: CheckPoint, at = group) => (point.isMaster === true) === (at === 0);
  const shown = form.checkItems.filter((point) => isHere(point));

  const toggle = (on: boolean) => {
    if (on || form.checkItems.length === 0) {
      setShown(on);
      return;
    }
    const clear = () => {
      setPoints(() => []);
      setShown(false);
    };
    askFirst("是否清除已添加的检查项?", clear, "确定");
  };
  const put = (index: number, point: CheckPoint) =>
    setPoints((points) => (index < 0 ? [...points, point] : points.with(index, point)));
  const edit = (point: CheckPoint, index: number) =>
    navigation.navigate("AcceptManualPoint", {
      form: point,
      projectId: scope.projectId,
      cb: (changed) => put(index, changed),
    });
  const openLibrary = () =>
    navigation.navigate("Inspection", {
      projectId: scope.projectId,
      selectType: ["select"],
      checkSelect: (chosen) => setPoints((points) => [...points, ...chosen.map(unjudged)]),
    });
  const caption = (name: string, at: number) => {
    const points = form.checkItems.filter((point) => isHere(point, at));
    const done = points.filter(({ isPass }) => typeof isPass === "boolean");
    return `${name}(${done.length}/${points.length})`;
  };

  return (
    <>
      <PanelCaption
        title="检查项"
        switch
        value={isShown}
        onValueChange={toggle}
        add
        addText="从标准选择"
        onPress={openLibrary}
      />
      {isShown && (
        <>
          <Tabs tab={groups.map(caption)} onPress={setGroup} />
          {shown.length === 0 && (
            <View style={styles.empty}>
              <CustomText style={styles.emptyText}>暂无内容</CustomText>
            </View>
          )}
          {shown.map((point) => {
            const index = form.checkItems.indexOf(point);
            const remove = () => setPoints((points) => points.filter((_, at) => at !== index));
            return (
              <View key={index} style={[rowStyles.frame, styles.item]}>
                <Pressable
                  accessibilityRole="button"
                  style={styles.line}
                  onPress={() => edit(point, index)}
                >
                  <RemoveButton
                    label="删除检查项"
                    onPress={() => askFirst("是否删除此检查项？", remove, "确定")}
                  />
                  <CustomText selectable={false} style={styles.name}>
                    {index + 1}. {point.name}
                  </CustomText>
                </Pressable>
                <RadioOptions
                  radioOptions={passResults}
                  value={point.isPass}
                  change={(isPass) => put(index, { ...point, isPass })}
                  style={styles.results}
                />
              </View>
            );
          })}
          <AddLine
            text="添加"
            onPress={() => edit({ name: "", isMaster: group === 0, isPass: null, desc: "" }, -1)}
          />
        </>
      )}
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
