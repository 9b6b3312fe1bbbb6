import type { AreaRoutes, RouteEntries } from "@/core/navigation/routeEntry";

export const routes: AreaRoutes<"home"> = {};

/** The first screen of the home tab. */
export const homeRoutes: RouteEntries<"Index"> = {
  Index: { screen: () => import("./HomePage"), header: false },
};

/** The first screen of the mine tab. */
export const mineRoutes: RouteEntries<"Index"> = {
  Index: { screen: () => import("./MinePage"), header: false },
};

/** Screens that open inside the home tab. */
export const tabRoutes: RouteEntries<
  "AllApplications" | "ToggleCompany" | "ApplicationSetting" | "EditCard" | "CoverList" | "AddCover"
> = {};
