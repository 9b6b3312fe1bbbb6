/*
 * Adds the face management screen to the app's routes; it takes no parameters and its module is
 * imported on demand.
 */
import type { RouteEntries } from "@/core/navigation/routeEntry";

interface FacesRoutes {
  GroupStaffsFace: undefined;
}

declare module "@/core/navigation/navigation" {
  interface RouteParams extends FacesRoutes {}
}

export const facesRoutes: RouteEntries<keyof FacesRoutes> = {
  GroupStaffsFace: { screen: () => import("./GroupStaffsFace"), title: "人脸录入管理" },
};
