import { useRef } from "react";
import { StyleSheet, View } from "react-native";
import { Search, useHeaderAction } from "@/components/chrome";
import { type FilterTab, FiltrateModal, type FiltrateRef } from "@/components/filter";
import { RefreshListViewWrap } from "@/components/list";
import { ProjectStatusMap } from "@/components/maps";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { useNarrowing } from "../useNarrowing";
import projectList from "./ProjectListStore";
import { ProjectRow } from "./ProjectRow";

const DEPARTMENT = "dept";

const filters: readonly FilterTab[] = [
  { name: "时间", key: "date", type: "date", value: "" },
  { name: "项目状态", key: "status", type: "single", value: "", data: ProjectStatusMap },
  { name: "所属区域", key: "region", type: "region", value: "" },
];

/** The company's projects. */
export default function ProjectManagement({ navigation }: ScreenProps<"ProjectManagement">) {
  useHeaderAction(navigation, "创建项目", () => navigation.navigate("CreateProject"));
  const bar = useRef<FiltrateRef>(null);
  const department: FilterTab = {
    name: "所属部门",
    key: DEPARTMENT,
    type: "custom",
    icon: "s_bumen",
    value: "",
    press: () => chooseDepartment(),
  };
  const { list, text, latest, search, filter, load } = useNarrowing(
    [...filters, department],
    (page, narrowing) => projectList.getProjectList(page, narrowing),
  );
  const chooseDepartment = () => {
    const { tabs } = latest.current;
    const held = tabs.find((tab) => tab.key === DEPARTMENT)?.value;
    navigation.navigate("RadioCompanyContact", {
      type: "dept",
      deptValue: held ? [{ id: String(held) }] : [],
      confirm: ([chosen]) => {
        const value = chosen?.id ?? "";
        bar.current?.confirmCustomValue(DEPARTMENT, value);
        filter(tabs.map((tab) => (tab.key === DEPARTMENT ? { ...tab, value } : tab)));
      },
    });
  };

  return (
    <View style={styles.page}>
      <Search
        placeholder="请输入项目名称"
        value={text}
        onChangeText={search}
        onClear={() => search("")}
      />
      <View style={styles.content}>
        <FiltrateModal ref={bar} dataSource={latest.current.tabs} submit={filter} />
        <RefreshListViewWrap
          ref={list}
          loadDataList={load}
          emptyText="当前项目列表为空"
          renderItem={({ item }) => (
            <ProjectRow
              project={item}
              onPress={() => navigation.navigate("ProjectMenu", { project: item })}
            />
          )}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  content: { flex: 1 },
});
