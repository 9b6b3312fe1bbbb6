import type { AreaRoutes } from "@/core/navigation/routeEntry";

declare module "@/core/navigation/navigation" {
  interface RouteParams {
    /** "mine" starts with what the user has yet to do. */
    TaskPlaza: { type?: string } | undefined;
    UpdateTaskPlaza:
      | {
          /** The task to change or to open again; none for a new one. */
          id?: string;
          type?: "edit" | "active";
        }
      | undefined;
    TaskDetaill: { id: string };
    CloseTask: { id: string; type: "close" | "reply" };
  }
}

export const routes: AreaRoutes<"tasks"> = {
  TaskPlaza: { screen: () => import("./plaza/TaskPlaza"), header: false },
  UpdateTaskPlaza: { screen: () => import("./plaza/UpdateTaskPlaza") },
  TaskDetaill: { screen: () => import("./plaza/TaskDetaill"), title: "任务详情" },
  CloseTask: { screen: () => import("./plaza/CloseTask") },
};
