/*
 * Composes a project's page from a banner, its basics and its lifecycle. The page itself loads the
 * project through `pullProject` for the address, the picture and the archived flag, while the two
 * sections get the bare `projectId` and the navigation object.
 */
import { ScrollView } from "react-native";
import { useFreshLoad } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";
import { ProjectBanner } from "@/screens/project/ProjectBanner";
import { ProjectBasics } from "@/screens/project/ProjectBasics";
import { ProjectLifecycle } from "@/screens/project/ProjectLifecycle";
import projectSetting from "@/screens/project/ProjectSettingStore";

/** A project's card, from which its data, posts and members are looked at. */
export default function ProjectInfo({ navigation, params }: ScreenProps<"ProjectInfo">) {
  // The name comes from the route instead of the loaded project, so the banner has it on the first
  // render if the caller passed it.
  const { projectId, projectName } = params;
  // While `project` is undefined the banner gets no address or picture, and `isArchived` is false
  // because undefined differs from "Archived".
  const { data: project } = useFreshLoad(() => projectSetting.pullProject(projectId));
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
