import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { InspectionHome } from "../shared/InspectionHome";
import { ProjectSIMyTaskList } from "./records/ProjectSIMyTaskList";
import { InspectTypeList } from "./types/InspectTypeList";

/** A project's own inspections. */
export default function ProjectSpecialInspection({
  params: { board, projectId = appStore.projectId },
}: ScreenProps<"ProjectSpecialInspection">) {
  return (
    <InspectionHome
      first="manage"
      isTodo={board?.type === "todo"}
      manage={<InspectTypeList projectId={projectId} />}
      mine={<ProjectSIMyTaskList projectId={projectId} />}
    />
  );
}
