import type { AreaRoutes } from "@/core/navigation/routeEntry";

declare module "@/core/navigation/navigation" {
  interface RouteParams {
    GroupStaffsFace: undefined;
  }
}

export const facesRoutes: AreaRoutes<"attendance"> = {
  GroupStaffsFace: { screen: () => import("./GroupStaffsFace"), title: "人脸录入管理" },
};
