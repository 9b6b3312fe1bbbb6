import { ScrollView } from "react-native";
import { useLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { useEvent } from "@/core/utils/useEvent";
import { ProjectBanner } from "@/screens/project/ProjectBanner";
import { ProjectBasics } from "@/screens/project/ProjectBasics";
import { ProjectLifecycle } from "@/screens/project/ProjectLifecycle";
import projectSetting from "@/screens/project/ProjectSettingStore";

/** A project's card, from which its data, posts and members are looked at. */
export default function ProjectInfo({ navigation, params }: ScreenProps<"ProjectInfo">) {
  const { projectId, projectName } = params;
  const { data: project, reload } = useLoad(() => projectSetting.pullProject(projectId));
  useEvent("refreshList", reload);
  return (
    <>
      <ProjectBanner
        name={projectName}
        address={project?.region?.fullName}
        aerialView={project?.aerialView}
        onCode={() => navigation.navigate("Qrcode", { codeType: "project", projectId })}
      />
      <ScrollView>
        <ProjectBasics
          navigation={navigation}
          projectId={projectId}
          openInfo={() => navigation.navigate("EditProject", { projectId })}
        />
        <ProjectLifecycle
          navigation={navigation}
          projectId={projectId}
          isArchived={project?.sysStatus === "Archived"}
        />
      </ScrollView>
    </>
  );
}
