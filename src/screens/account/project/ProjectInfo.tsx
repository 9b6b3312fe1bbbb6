import { ScrollView } from "react-native";
import { PanelDivider, PanelTitle } from "@/components/form";
import { SettingItem } from "@/components/list/SettingItem";
import { useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { ProjectBanner } from "@/screens/project/ProjectBanner";
import { ProjectLifecycle } from "@/screens/project/ProjectLifecycle";
import projectSetting from "@/screens/project/ProjectSettingStore";

/** A project's card, from which its data, posts and members are looked at. */
export default function ProjectInfo({ navigation, params }: ScreenProps<"ProjectInfo">) {
  const { projectId, projectName } = params;
  const { data: project, reload } = useLoad(() => projectSetting.pullProject(projectId));
  return (
    <>
      <ProjectBanner
        name={projectName}
        address={project?.region?.fullName}
        aerialView={project?.aerialView}
        onCode={() => navigation.navigate("Qrcode", { codeType: "project", projectId })}
      />
      <ScrollView>
        <PanelTitle text="基本信息" />
        <SettingItem
          icon="s_xiangmushezhi5"
          color={colors.accent}
          title="基本信息"
          brief="项目基本信息维护"
          onPress={() => navigation.navigate("EditProject", { projectId })}
        />
        <PanelTitle text="岗位及项目成员" />
        <SettingItem
          icon="s_xiangmugangwei"
          color={colors.amber}
          title="项目岗位"
          brief="项目可自定义岗位及权限维护"
          onPress={() => navigation.navigate("ProjectPost", { projectId })}
        />
        <PanelDivider height={1} color={colors.line} />
        <SettingItem
          icon="s_xiangmuchengyuan"
          color={colors.accent}
          title="项目成员"
          brief="可从企业直接添加项目成员及手工创建项目成员"
          onPress={() => navigation.navigate("ProjectMember", { projectId })}
        />
        <ProjectLifecycle
          navigation={navigation}
          projectId={projectId}
          isArchived={project?.sysStatus === "Archived"}
          reload={reload}
        />
      </ScrollView>
    </>
  );
}
