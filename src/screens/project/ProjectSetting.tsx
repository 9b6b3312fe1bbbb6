/*
 * Gathers the settings of one project and works out who may see and change what. The project is
 * read once for the banner and for its status; the other entries need just its id and the rights,
 * and so can be used before the answer arrives or after it has failed. Rights are worked out here
 * and passed on as isManager to the banner's neighbours and the screens they open. The journal
 * entry has a stricter condition, and the lifecycle entries appear when the screen was opened with
 * from set to "manage".
 */
import { ScrollView } from "react-native";
import { PanelDivider, PanelTitle } from "@/components/form";
import { SettingItem } from "@/components/list/SettingItem";
import { useFreshLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { colors } from "@/core/utils/colors";
import { ProjectBanner } from "./ProjectBanner";
import { ProjectBasics } from "./ProjectBasics";
import { ProjectLifecycle } from "./ProjectLifecycle";
import projectSetting from "./ProjectSettingStore";

/**
 * The thin divider between entries of the same group.
 */
const Line = () => <PanelDivider height={1} color={colors.line} />;

/** Where a project is set up: its data, people, units, breakdown and journals. */
export default function ProjectSetting({ navigation, params }: ScreenProps<"ProjectSetting">) {
  // The current project of the app stands in when projectId is left out. The default applies to
  // undefined alone, so an empty string would be used as it is.
  const { projectId = appStore.projectId, from } = params;
  // project is undefined until the read succeeds, hence the optional chaining below. The banner
  // gets reload only when failed is set, and this turns its address line into the retry.
  const {
    data: project,
    failed,
    reload,
  } = useFreshLoad(() => projectSetting.pullProject(projectId));

  // Either the role of project manager or the right P_0100 is enough. Both come from the app's
  // store, not from the params.
  const maySetJournals = appStore.project.isProjectManager || appStore.getAuth("P_0100");
  // The caller can grant management through the params, but not the journal settings. With neither
  // role nor right and params.isManager true, isManager is true while the journal entry stays
  // hidden. An absent value counts as false.
  const isManager = maySetJournals || params.isManager === true;
  // The same entry opens the form for managers and the plain view for the others.
  const openInfo = () =>
    isManager
      ? navigation.navigate("EditProject", { projectId })
      : navigation.navigate("ProjectDetail", { projectId });

  return (
    <>
      <ProjectBanner
        name={project?.name}
        address={project?.location?.address}
        aerialView={project?.aerialView}
        onRetry={failed ? reload : undefined}
        onCode={() => navigation.navigate("Qrcode", { codeType: "project", projectId })}
      />
      <ScrollView>
        <ProjectBasics
          navigation={navigation}
          projectId={projectId}
          isManager={isManager}
          openInfo={openInfo}
        />
        <Line />
        <SettingItem
          icon="s_xiangmushezhi_danwei"
          color={colors.green}
          title="参建单位"
          brief="各参建单位信息维护"
          onPress={() => navigation.navigate("ParticipationUnits", { projectId, isManager })}
        />
        <Line />
        <SettingItem
          icon="s_jichushuju1"
          color={colors.deepOrange}
          title="工程分解"
          brief="按单位工程、分部分项、检验批分解工程"
          onPress={() => navigation.navigate("UnitProject", { projectId, isManager })}
        />
        {maySetJournals && (
          <>
            <PanelTitle text="项目日志相关" />
            <SettingItem
              icon="s_xiangmushezhi7"
              color={colors.accent}
              title="项目日志"
              brief="设置项目日志生成时间及归档目录"
              onPress={() => navigation.navigate("JournalSettingList", { projectId })}
            />
          </>
        )}
        {from === "manage" && (
          <ProjectLifecycle
            navigation={navigation}
            projectId={projectId}
            isArchived={project?.sysStatus === "Archived"}
          />
        )}
      </ScrollView>
    </>
  );
}
