import appStore from "@/core/session/AppStore";
import { projectScope } from "@/core/session/scope";
import myRecordsStore from "./records/ProjectSIMyRecordsStore";

/** Who the user is where the inspections live: a notice leads to other projects than the current. */
export const readScope = async (projectId = appStore.projectId) =>
  projectScope(
    projectId === appStore.projectId ? null : await myRecordsStore.getProjectInfo(projectId),
  );
