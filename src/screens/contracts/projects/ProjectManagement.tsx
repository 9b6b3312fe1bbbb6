/*
 * Lists the company's projects, searched by name and narrowed by filters. The typed text lives
 * here and goes both to the list and into each page request, while the chosen filters come back
 * from the list as `tabs`. A tap on a row opens that project's menu.
 */
import { useState } from "react";
import { Search, useHeaderAction } from "@/components/chrome";
import type { FilterTab } from "@/components/filter";
import { departmentTab } from "@/components/filter/filterTabs";
import { FilteredList } from "@/components/list";
import { ProjectStatusMap } from "@/components/maps";
import type { ScreenProps } from "@/core/navigation/navigation";
import projectList from "./ProjectListStore";
import { ProjectRow } from "./ProjectRow";

/**
 * `projectQuery` finds the status and the region by these keys, so renaming one here has to be
 * matched there. The department filter is added while rendering, because it needs `navigation`.
 */
const filters: readonly FilterTab[] = [
  { name: "时间", key: "date", type: "date", value: "" },
  { name: "项目状态", key: "status", type: "single", value: "", data: ProjectStatusMap },
  { name: "所属区域", key: "region", type: "region", value: "" },
];

/** The company's projects. */
export default function ProjectManagement({ navigation }: ScreenProps<"ProjectManagement">) {
  useHeaderAction(navigation, "创建项目", () => navigation.navigate("CreateProject"));
  const [text, setText] = useState("");
  return (
    <>
      <Search placeholder="请输入项目名称" value={text} onChangeText={setText} />
      <FilteredList
        search={text}
        filters={[...filters, departmentTab(navigation)]}
        loadPage={(page, tabs) => projectList.getProjectList(page, text, tabs)}
        emptyText="当前项目列表为空"
        renderItem={({ item }) => (
          <ProjectRow
            project={item}
            onPress={() => navigation.navigate("ProjectMenu", { project: item })}
          />
        )}
      />
    </>
  );
}
