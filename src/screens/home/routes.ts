/*
 * Ties route names to the screens of the home part and tells the navigation types which parameters
 * those routes take. Each table entry holds a function that imports its screen on call, so listing
 * a route here does not load the screen's module. The tables are split by where a screen opens,
 * and since both tabs call their first screen Index, those two entries need separate tables.
 */
import type { RouteEntries } from "@/core/navigation/routeEntry";

interface HomeRoutes {
  AllApplications: undefined;
  ApplicationSetting: undefined;
  EditCard: undefined;
  ToggleCompany: undefined;
  CoverList: undefined;
  /** Without an id a new cover. */
  AddCover: { id?: string } | undefined;
  AddCoverItem: { id?: string } | undefined;
  NeedDealt: { projectId?: string; isFromManager?: boolean } | undefined;
  TodoList: undefined;
}

/**
 * Merges these names into the shared RouteParams interface, so navigating to one of them is
 * checked against the parameters declared above.
 */
declare module "@/core/navigation/navigation" {
  interface RouteParams extends HomeRoutes {}
}

/**
 * Two routes share this loader: AddCoverItem in routes and AddCover in tabRoutes open the same
 * screen.
 */
const addCover = () => import("./AddCover");

export const routes: RouteEntries<"AddCoverItem" | "NeedDealt" | "TodoList"> = {
  AddCoverItem: { screen: addCover, title: "添加封面" },
  NeedDealt: { screen: () => import("./NeedDealt"), title: "项目待办" },
  TodoList: { screen: () => import("./TodoList"), title: "企业待办" },
};

/** The first screen of the home tab. */
export const homeRoutes: RouteEntries<"Index"> = {
  Index: { screen: () => import("./HomeIndex"), header: false, edge: false },
};

/** The first screen of the mine tab. */
export const mineRoutes: RouteEntries<"Index"> = {
  Index: { screen: () => import("./MineIndex"), header: false, edge: false },
};

/** Screens that open inside the home tab. */
export const tabRoutes: RouteEntries<
  "AllApplications" | "ToggleCompany" | "ApplicationSetting" | "EditCard" | "CoverList" | "AddCover"
> = {
  AllApplications: { screen: () => import("./AllApplications"), title: "全部应用" },
  ToggleCompany: { screen: () => import("./ToggleCompany"), title: "切换企业项目" },
  ApplicationSetting: { screen: () => import("./ApplicationSetting"), title: "设置常用应用" },
  EditCard: { screen: () => import("./EditCard"), title: "卡片管理" },
  CoverList: { screen: () => import("./CoverList"), title: "设置封面" },
  AddCover: { screen: addCover, title: "添加封面" },
};
