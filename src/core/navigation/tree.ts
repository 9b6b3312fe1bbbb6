import type { RouteName } from "./navigation";

export interface NavigatorNode {
  kind: "switch" | "stack" | "tabs";
  /** The routes it holds, its first screen first; a route that is a navigator itself has a node. */
  routes: Partial<Record<RouteName, NavigatorNode | null>>;
}

const screens = (...names: RouteName[]): NavigatorNode["routes"] =>
  Object.fromEntries(names.map((name) => [name, null]));

const messageTab: NavigatorNode = { kind: "stack", routes: screens("Index") };
const mineTab: NavigatorNode = { kind: "stack", routes: screens("Index") };
export const homeTab: NavigatorNode = {
  kind: "stack",
  routes: screens(
    "Index",
    "AllApplications",
    "ToggleCompany",
    "ApplicationSetting",
    "EditCard",
    "CoverList",
    "DocumentList",
    "AddCover",
  ),
};

const tabs: NavigatorNode = {
  kind: "tabs",
  routes: { HomeNavigator: homeTab, MessageNavigator: messageTab, MineNavigator: mineTab },
};

/** What a signed-in user without a company can reach. */
export const newPersonStack: NavigatorNode = {
  kind: "stack",
  routes: screens(
    "NewPerson",
    "CompanyWeWhat",
    "CreateCompany",
    "ApplyList",
    "CompanyApplyHistory",
    "ApplyDetail",
    "Sweep",
    "KepLogin",
    "PCSignature",
    "Join",
    "ApplyJoin",
    "UserInfo",
    "CommonPage",
  ),
};

export const auth: NavigatorNode = { kind: "stack", routes: screens("Login", "CommonPage") };

/** Every navigator of the app and what it holds; above the tabs lie the areas' own screens. */
export const treeWith = (areas: readonly RouteName[]): NavigatorNode => ({
  kind: "switch",
  routes: {
    AuthLoading: null,
    NewPerson: null,
    SwitchRouter: newPersonStack,
    Auth: auth,
    Main: { kind: "stack", routes: { Tabs: tabs, ...screens(...areas) } },
  },
});
