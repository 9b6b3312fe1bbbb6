import type { AreaRoutes } from "@/core/navigation/routeEntry";

declare module "@/core/navigation/navigation" {
  interface RouteParams {
    ProjectManagement: undefined;
    ProjectMenu: { project: { id?: string | null; name?: string | null } };
    CreateProject: { projectId?: undefined; cb?: () => void } | undefined;
    EditProject: { projectId: string; cb?: () => void };
    SelectProjectTabs: {
      /** The current one when left out. */
      companyId?: string;
      selected?: readonly string[];
      confirm: (tabs: string[]) => void;
    };
  }
}

const projectForm = () => import("./projects/ProjectForm");

export const routes: AreaRoutes<"contracts"> = {
  ProjectManagement: { screen: () => import("./projects/ProjectManagement"), title: "项目管理" },
  ProjectMenu: { screen: () => import("./projects/ProjectMenu") },
  CreateProject: { screen: projectForm },
  EditProject: { screen: projectForm },
  SelectProjectTabs: { screen: () => import("./projects/SelectProjectTabs"), title: "标签" },
};
