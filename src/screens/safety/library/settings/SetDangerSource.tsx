/*
 * Shows the project's danger sources in sections, one per group, and leads to the pages that
 * change them. It can also import from the company's danger sources: choose fetches them and opens
 * a selection page, whose callback hands the picked ids to takeOver, which sends the import. The
 * foot buttons lead to the groups and to a new danger source.
 */
import { useState } from "react";
import { SectionList, StyleSheet } from "react-native";
import { CustomButton, CustomButtonBorder, FootButtons } from "@/components/basic";
import { useHeaderAction } from "@/components/chrome";
import { PanelTitle } from "@/components/form";
import { LocalLoading, useLoad } from "@/components/loading";
import { useRequest } from "@/components/record";
import { useWrite } from "@/components/record/useWrite";
import { itemsOf } from "@/core/data/graphql";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { showToast } from "@/platform/toast";
import libraryStore from "../DangerSourceLibraryStore";
import { LibraryRow } from "./LibraryRow";

/** The project's danger sources by group, to be added to and changed. */
export default function SetDangerSource({ navigation }: ScreenProps<"SetDangerSource">) {
  // The state keeps the project from the first render, so the list, the company query and the
  // import stay with one project even if appStore moves to another while the page is open.
  const [projectId] = useState(appStore.projectId);
  const request = useRequest();
  const write = useWrite({ text: "导入中", isShown: true });
  const { data, frame } = useLoad(() => libraryStore.getHiddenDangerGroups(projectId));

  // Confirming with nothing picked ends here, with no request and no toast.
  const takeOver = async (ids: string[]) => {
    if (ids.length === 0) return;
    const send = () => libraryStore.hiddenDangerImport(projectId, ids);
    if (await write(send)) showToast("导入成功");
  };
  const choose = async () => {
    const dangers = await request.ask(() => libraryStore.getCompanyHiddenDangers(projectId));
    // Without a result there is nothing to choose from, so the selection page is not opened.
    if (!dangers) return;
    navigation.navigate("CommonPage", {
      type: "selectMultiType",
      title: "导入危险源",
      datasource: dangers.map(({ id, name }) => ({ value: id, label: name })),
      // The selection returns option objects; their values are the ids set in datasource, turned
      // back into the strings that the import takes.
      onPress: (items) => void takeOver(items.map(({ value }) => String(value))),
    });
  };
  useHeaderAction(navigation, "导入", choose);

  // SectionList expects the rows of a section under the key data, hence the renaming. A group
  // without danger sources still gets its heading. The empty text depends on the number of groups:
  // two groups with nothing in them count as not empty.
  const sections = data?.map(({ id, name, dangers }) => ({ id, name, data: itemsOf(dangers) }));
  return (
    <>
      <LocalLoading {...frame} empty={!data?.length} text="当前列表为空">
        <SectionList
          style={styles.list}
          sections={sections ?? []}
          stickySectionHeadersEnabled={false}
          keyExtractor={({ id }) => id ?? ""}
          renderSectionHeader={({ section }) => <PanelTitle text={section.name ?? ""} />}
          renderItem={({ item: { id, name } }) => (
            <LibraryRow
              name={name}
              onPress={() => navigation.navigate("CheckEntry", { id: id ?? "", title: name ?? "" })}
            />
          )}
        />
      </LocalLoading>
      <FootButtons>
        <CustomButtonBorder text="设置分组" onPress={() => navigation.navigate("SetGroup")} />
        <CustomButton text="添加隐患类型" onPress={() => navigation.navigate("DangerType")} />
      </FootButtons>
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
});
