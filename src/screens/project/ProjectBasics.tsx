/*
 * Draws the entries for a project's basic data, its posts and its members. The first calls back to
 * the parent, while the other two navigate by themselves. Both take the rest object, projectId and
 * isManager, as their params, so a prop added to Props would also reach those screens unless it is
 * taken out by name.
 */
import { PanelDivider, PanelTitle } from "@/components/form";
import { SettingItem } from "@/components/list/SettingItem";
import type { Navigation } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";

interface Props {
  navigation: Navigation;
  projectId: string;
  isManager?: boolean;
  /**
   * The caller decides between the editing and the reading screen, so no check of isManager is
   * needed here.
   */
  openInfo: () => void;
}

/** The ways to a project's data, posts and members. */
export const ProjectBasics = ({ navigation, openInfo, ...project }: Props) => (
  <>
    <PanelTitle text="基本信息" />
    <SettingItem
      icon="s_xiangmushezhi5"
      color={colors.accent}
      title="基本信息"
      brief="项目基本信息维护"
      onPress={openInfo}
    />
    <PanelTitle text="岗位及项目成员" />
    <SettingItem
      icon="s_xiangmugangwei"
      color={colors.amber}
      title="项目岗位"
      brief="项目可自定义岗位及权限维护"
      onPress={() => navigation.navigate("ProjectPost", project)}
    />
    <PanelDivider height={1} color={colors.line} />
    <SettingItem
      icon="s_xiangmuchengyuan"
      color={colors.accent}
      title="项目成员"
      brief="可从企业直接添加项目成员及手工创建项目成员"
      onPress={() => navigation.navigate("ProjectMember", project)}
    />
  </>
);
