/*
 * Lets the keepers of the library add, change and delete the check points of a category. The
 * category chosen in the picker decides which points are loaded, and these are split into
 * main-control and general items. Adding and changing happen on a screen of their own; deleting is
 * asked about first and then written from here.
 */
import { useState } from "react";
import { SectionList, StyleSheet } from "react-native";
import { RemoveButton } from "@/components/basic";
import { useHeaderAction } from "@/components/chrome";
import { PanelCaption } from "@/components/form";
import { LocalLoading, useLoad } from "@/components/loading";
import { QualityCategoryPicker } from "@/components/quality";
import type { QualityPoint } from "@/components/quality/QualityInspectionStore";
import { askToDelete } from "@/components/record";
import { useWrite } from "@/components/record/useWrite";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import { QualityRow } from "../QualityRow";
import qualityPointStore from "../standards/QualityPointStore";

/** The check points of a category as their keepers see them. */
export default function InspectDeploy({ navigation, params }: ScreenProps<"InspectDeploy">) {
  const { type } = params;
  // Fixed for as long as the screen is mounted, so the picker and the list can't drift to
  // different projects.
  const [projectId] = useState(appStore.projectId);
  const write = useWrite({ text: "删除中", isShown: true });
  /** "" until one is chosen: then the points of the whole library are listed. */
  const [categoryId, setCategoryId] = useState("");
  // The picker's choice wins over the category of the route. With "0" from the route and nothing
  // chosen, "0" is asked for; once "17" is chosen, "17" is.
  const listed = categoryId || params.categoryId;
  const { data = [], frame } = useLoad(
    () => qualityPointStore.getProjectQualityInspectionList(projectId, type, listed),
    listed,
  );
  useHeaderAction(navigation, "导入", () => navigation.push("InspectImport", { type }));

  // The outer callback is handed to the question and the inner one to the writing, so the deletion
  // isn't sent by the tap itself.
  const remove = ({ id }: QualityPoint) =>
    askToDelete(() => write(() => qualityPointStore.projectQualityInspectionDelete(id ?? "")));
  // Tests the chosen category and not the listed one: that may be "0", which counts as true but
  // names no category a new point could belong to.
  const add = (isMaster: boolean) => {
    if (categoryId) {
      navigation.push("InspectionCheckPoint", { categoryId, type, isMaster });
    } else showToast("请选择分部分项");
  };
  // Both sections stay even when they are empty, because their captions carry the buttons for
  // adding. A point whose isMaster is null goes with the general items.
  const sections = [
    { title: "主控项", isMaster: true, data: data.filter((point) => point.isMaster) },
    { title: "一般项", isMaster: false, data: data.filter((point) => !point.isMaster) },
  ];
  return (
    <>
      <QualityCategoryPicker
        projectId={projectId}
        name="inspection-deploy"
        first={params.categoryId === "0" ? undefined : params.categoryId}
        onSelect={({ id }) => setCategoryId(id ?? "")}
      />
      <LocalLoading {...frame}>
        <SectionList
          sections={sections}
          stickySectionHeadersEnabled={false}
          keyExtractor={(point) => point.id ?? ""}
          renderSectionHeader={({ section: { title, isMaster } }) => (
            <PanelCaption
              title={title}
              add
              onPress={() => add(isMaster)}
              containerStyle={styles.caption}
            />
          )}
          renderItem={({ item: point }) => (
            <QualityRow
              leadsOn
              text={point.name}
              mark={<RemoveButton label={`删除${point.name}`} onPress={() => remove(point)} />}
              onPress={() =>
                navigation.push("InspectionCheckPoint", { id: point.id ?? "", categoryId })
              }
            />
          )}
        />
      </LocalLoading>
    </>
  );
}

const styles = StyleSheet.create({
  caption: { marginTop: getPixel(10) },
});
