/*
 * Lets the user tick categories of the company's quality library and import them into the project.
 * The load joins the company's categories with those the project has, so each row knows whether it
 * was imported before. Confirming checks that something is ticked, asks first if project data
 * would be replaced, then sends the ids and leaves without waiting for the answer. A refreshList
 * event follows once the request has settled.
 */
import { useState } from "react";
import { FlatList, StyleSheet } from "react-native";
import { CustomText } from "@/components/basic";
import { useHeaderAction } from "@/components/chrome";
import { LocalLoading, useLoad } from "@/components/loading";
import qualityInspectionStore from "@/components/quality/QualityInspectionStore";
import { askFirst, passes } from "@/components/record";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import { dealSysError } from "@/core/screen/session";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { emit } from "@/core/utils/events";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import { ChoiceRow } from "@/screens/pickers/ChoiceRow";
import qualityPointStore from "../standards/QualityPointStore";

/**
 * The company's categories need the project's funType and company id, so the project is read
 * first. The two libraries are matched by name, as their ids are not compared: with 钢筋 and 模板 in
 * the company's library and 钢筋 in the project, only 钢筋 gets isImported.
 */
async function readLibrary(projectId: string, type: string) {
  const project = await qualityPointStore.getProject(projectId);
  const categories = await qualityPointStore.getCompanyQualityInspectionCategory(
    project?.funType ?? "",
    project?.company?.id ?? "",
  );
  const answer = await qualityInspectionStore.getProjectQualityInspectionCategory({
    projectId,
    type,
  });
  const present = itemsOf(answer.getProjectQualityInspectionCategory).map(({ name }) => name);
  return categories.map(({ id, name }) => ({
    isImported: present.includes(name),
    id: id ?? "",
    name,
  }));
}

/** The company's library, to be taken into the project by category. */
export default function InspectImport({ navigation, params }: ScreenProps<"InspectImport">) {
  // Held in state so that the load and the import both use the project that was open when the
  // screen was mounted.
  const [projectId] = useState(appStore.projectId);
  const [ticked, setTicked] = useState<readonly string[]>([]);
  const { data = [], frame } = useLoad(() => readLibrary(projectId, params.type));

  const send = () => {
    // It takes the back end a while; the user needn't wait.
    qualityPointStore
      .projectQualityInspectionImport(projectId, [...ticked])
      .catch(dealSysError)
      // What seems to have failed may have got through all the same.
      .finally(() => emit("refreshList"));
    navigation.goBack();
    showToast("导入时间较长，请稍后查看");
  };
  useHeaderAction(navigation, "确定", () => {
    if (!passes([[ticked.length === 0, "请选择要导入的内容"]])) return;
    // Only a ticked category that the project already has calls for the question. A new one ticked
    // alone is sent straight away.
    const replaces = data.some(({ id, isImported }) => isImported && ticked.includes(id));
    if (replaces) askFirst("将替换原有数据，是否继续？", send, "继续");
    else send();
  });
  return (
    <LocalLoading {...frame} empty={data.length === 0}>
      <FlatList
        data={data}
        extraData={ticked}
        keyExtractor={({ id }) => id}
        renderItem={({ item: { id, name, isImported } }) => {
          const isTicked = ticked.includes(id);
          // Each press builds a new array instead of changing the old one, so React sees the
          // change and extraData tells the list to draw its rows again.
          const toggle = () =>
            setTicked(isTicked ? ticked.filter((other) => other !== id) : [...ticked, id]);
          return (
            <ChoiceRow text={name} mark="box" chosen={isTicked} onPress={toggle}>
              {!isImported && <CustomText style={styles.missing}>未导入</CustomText>}
            </ChoiceRow>
          );
        }}
      />
    </LocalLoading>
  );
}

const styles = StyleSheet.create({
  missing: { fontSize: getPixel(14), color: colors.orange },
});
