import type { AreaRoutes } from "@/core/navigation/routeEntry";

declare module "@/core/navigation/navigation" {
  interface RouteParams {
    /** `from` "init": a new user completes the profile and can't leave before. */
    UserInfo: { from?: string; pageType?: string } | undefined;
  }
}

export const routes: AreaRoutes<"account"> = {
  UserInfo: { screen: () => import("./UserInfo"), title: "我的信息" },
};
