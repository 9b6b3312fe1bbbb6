/*
 * Lists the unit projects of a project and lets the user narrow them to one contract section. The
 * sections are loaded first-hand for the filter, and the id of the chosen one goes into the query
 * for the list. A press on a row leads to that unit's breakdown, and a manager also gets a button
 * to add a unit project. Refreshing reloads both the list and the sections.
 */
import { useCallback, useState } from "react";
import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { CustomText } from "@/components/basic";
import { useHeaderAction } from "@/components/chrome";
import { type FilterTab, FiltrateModal } from "@/components/filter";
import { PanelButton, PanelButtonCell } from "@/components/form";
import { rowStyles } from "@/components/form/rowStyles";
import { LocalLoading, useLoad } from "@/components/loading";
import { ContractSectionStatusMap } from "@/components/maps";
import decomposition, { type BreakdownNode } from "@/components/record/ProjectDecompositionStore";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getListColor, getListLabel } from "@/core/utils/lists";
import { getPixel } from "@/core/utils/metrics";
import contractSections from "./ContractSectionStore";

/**
 * The names of the sections are joined by spaces on one line. A unit without a list of sections
 * shows just the caption, and an empty place in the list adds only a space.
 */
const UnitRow = ({ unit, onPress }: { unit: BreakdownNode; onPress: () => void }) => (
  <Pressable accessibilityRole="button" style={[rowStyles.frame, styles.row]} onPress={onPress}>
    <CustomText numberOfLines={1} selectable={false} style={styles.name}>
      {unit.name}
    </CustomText>
    <View style={styles.line}>
      <CustomText numberOfLines={1} selectable={false} style={styles.section}>
        标段:{unit.conContractSections?.map((section) => section?.sectionName).join(" ")}
      </CustomText>
      <PanelButtonCell
        text={getListLabel(unit.status, ContractSectionStatusMap)}
        color={getListColor(unit.status, ContractSectionStatusMap)}
      />
    </View>
  </Pressable>
);

/** The unit projects of a project, by contract section. */
export default function UnitProject({ navigation, params }: ScreenProps<"UnitProject">) {
  // isManager shows the add button and is also handed on to ProjectDecomposition with the pressed
  // unit.
  const { projectId, isManager } = params;
  // Holds just the id, so that the section itself is taken from the latest load.
  const [chosenId, setChosenId] = useState("");
  const sections = useLoad(() => contractSections.getConContractSectionList(projectId));
  // An id that the loaded sections don't have gives undefined here and "" as sectionId. The list
  // then follows what is loaded and not a choice that is gone.
  const section = sections.data?.find(({ id }) => id === chosenId);
  const sectionId = section?.id ?? "";
  // sectionId stands both in the query and as the second argument of useLoad; keep the two the
  // same, so that the load is tied to the section it asks for.
  const { data, reload, frame } = useLoad(
    () => decomposition.getBreakdownEngineersList({ projectId, sectionId }),
    sectionId,
  );
  const { reload: reloadSections } = sections;
  // The rows show section names and the filter offers them, so both are loaded again together. The
  // callback stays the same as long as the two reload functions do.
  const refresh = useCallback(() => {
    reload();
    reloadSections();
  }, [reload, reloadSections]);

  const openSections = () => navigation.navigate("ConContractSectionSetting", { projectId });
  useHeaderAction(navigation, "标段", openSections, { icon: "setting", hideText: false });

  // The value is sectionId and not chosenId, so the filter shows the section that is in effect.
  // Until the sections are loaded, data is undefined and there are no options.
  const tab: FilterTab = {
    name: "标段",
    key: "sectionId",
    type: "single",
    value: sectionId,
    data: sections.data?.map(({ id, sectionName }) => ({
      value: id ?? "",
      label: sectionName ?? "",
    })),
  };
  // The whole section goes along, or undefined when none is chosen.
  const add = () => navigation.navigate("CreateUnitProject", { projectId, section });

  return (
    <>
      <FiltrateModal
        // What was chosen may be gone.
        key={tab.data?.map(({ value }) => value).join()}
        dataSource={[tab]}
        isFailed={sections.failed}
        onRetry={reloadSections}
        submit={([chosen]) => setChosenId(String(chosen?.value ?? ""))}
      />
      <LocalLoading {...frame} reload={refresh} empty={data?.length === 0} text="暂无单位工程">
        <FlatList
          data={data}
          keyExtractor={(unit) => unit.id ?? ""}
          renderItem={({ item }) => (
            <UnitRow
              unit={item}
              onPress={() =>
                navigation.navigate("ProjectDecomposition", {
                  title: item.name ?? "",
                  engineer: { projectId, id: item.id ?? "", isManager },
                })
              }
            />
          )}
        />
      </LocalLoading>
      {isManager && <PanelButton btnText="添加单位工程" onSubmit={add} />}
    </>
  );
}

/**
 * The section names take the free width, and minWidth 0 lets them shrink below their text, so a
 * long line is cut and the status beside it keeps its place.
 */
const styles = StyleSheet.create({
  row: { gap: getPixel(8), paddingVertical: getPixel(14) },
  name: { fontSize: getPixel(16), color: colors.title },
  line: { flexDirection: "row", alignItems: "center", gap: getPixel(10) },
  section: { flex: 1, minWidth: 0, fontSize: getPixel(13), color: colors.textSecond },
});
