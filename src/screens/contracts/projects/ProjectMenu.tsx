/*
 * Shows the entry points to one project: its settings, its documents and its statistics. Nothing
 * is loaded here; the id and name come with the row that was tapped in the list and are handed on
 * to the next screen.
 */
import { ScrollView } from "react-native";
import { useTitle } from "@/components/chrome";
import { PanelTitle } from "@/components/form";
import { SettingItem } from "@/components/list/SettingItem";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";

/** What the company can look after in one of its projects. */
export default function ProjectMenu({ navigation, params }: ScreenProps<"ProjectMenu">) {
  // Both may be null in the route's type; the empty text keeps the params of the following screens
  // plain strings.
  const projectId = params.project.id ?? "";
  const projectName = params.project.name ?? "";
  useTitle(projectName);
  // `from` and `isManager` are the same for each project opened from this menu; only the id and
  // the name vary.
  const openSettings = () =>
    navigation.navigate("ProjectSetting", {
      projectId,
      projectName,
      from: "manage",
      isManager: true,
    });
  return (
    <ScrollView>
      <PanelTitle text="基础设置" />
      <SettingItem
        icon="xiangmuxinxi"
        color={colors.deepOrange}
        title="项目设置"
        brief="项目基本信息、参建单位、项目岗位、监理人员等设置"
        onPress={openSettings}
      />
      <PanelTitle text="计划管理" />
      <SettingItem
        icon="workZiliaoguanli"
        color={colors.red}
        title="项目资料柜"
        brief="项目资料目录维护、资料上传及查看"
        onPress={() => navigation.navigate("CloudStorageManage", { projectId, projectName })}
      />
      <PanelTitle text="工作统计" />
      <SettingItem
        icon="workXiangmutongji"
        color={colors.green}
        title="项目看板"
        brief="项目工作统计及现场动态信息查看"
        onPress={() => navigation.navigate("ProjectBulletinBoard", { projectId })}
      />
    </ScrollView>
  );
}
