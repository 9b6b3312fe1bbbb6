/*
 * Works out navigation steps on plain nested states, with no navigator mounted. Small builders
 * nest stacks and tabs into a root state, a step answers with a new state or null, and `shown`
 * flattens that answer into a path to compare. The keys that builders take from names let a test
 * say which route a step starts from.
 */
import { changeStack, closeRoute, type OpenRoute, openRoute, type RouteState } from "./routeState";
import { treeWith } from "./tree";

const navigatorTree = treeWith([
  "Patrol",
  "Issue",
  "IssueDetail",
  "Draft",
  "Contact",
  "ContactSelected",
  "MulContact",
  "Join",
  "Settings",
  "MyCompany",
]);

/**
 * A string serves as both key and name, and the last route is the shown one; a second copy of a
 * name would share its key.
 */
const stack = (...routes: (string | OpenRoute)[]): RouteState => ({
  index: routes.length - 1,
  routes: routes.map((route) => (typeof route === "string" ? { key: route, name: route } : route)),
});

/**
 * All three tabs start with an Index, so their keys differ: `levelsTo` stops at the first match,
 * and a shared key would always mean the home tab.
 */
const tabs = (shown: string, home = stack("Index")): RouteState => {
  const names = ["HomeNavigator", "MessageNavigator", "MineNavigator"];
  return {
    index: names.indexOf(shown),
    routes: names.map((name) => ({
      key: name,
      name,
      state: name === "HomeNavigator" ? home : stack({ key: `${name}Index`, name: "Index" }),
    })),
  };
};

const main = (inTabs: RouteState, ...above: (string | OpenRoute)[]) =>
  stack({
    key: "Main",
    name: "Main",
    state: stack({ key: "Tabs", name: "Tabs", state: inTabs }, ...above),
  });

/** The names of the open routes from the root to the one on screen. */
const shown = (state?: RouteState | null): string => {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  const names = state?.routes.map((r) => r.name).join(",");
  // Goes down only through the shown route, so with Patrol above the tabs the path ends in
  // `Tabs,Patrol` and leaves the tab out.
  return route?.state ? `${route.name}/${shown(route.state)}` : (names ?? "nowhere");
};

const open = (state: RouteState, name: Parameters<typeof openRoute>[2], from?: string) =>
  openRoute(state, navigatorTree, name, { from });

// The home tab holds AllApplications itself, so that opens inside the tab; Patrol is found two
// levels further out, in the main stack.
test("a screen of the main stack opens above the tabs, wherever it was called from", () => {
  expect(shown(open(main(tabs("HomeNavigator")), "Patrol", "Index"))).toBe("Main/Tabs,Patrol");
  expect(shown(open(main(tabs("HomeNavigator")), "AllApplications", "Index"))).toBe(
    "Main/Tabs/HomeNavigator/Index,AllApplications",
  );
});

test("a route that is open already is returned to, its new params over the old ones", () => {
  const list = { key: "list", name: "Issue", params: { cb: "kept", id: 1 } };
  const state = main(tabs("HomeNavigator"), list, "IssueDetail", "Draft");
  const next = openRoute(state, navigatorTree, "Issue", { from: "Draft", params: { id: 2 } });
  expect(shown(next)).toBe("Main/Tabs,Issue");
  expect(next?.routes[0]?.state?.routes[1]).toMatchObject({
    key: "list",
    params: { cb: "kept", id: 2 },
  });
});

// Settings has no screens inside, so the search goes down through Tabs, where `wayTo` tries the
// shown tab before the home tab.
test("Index means the first screen of the selected tab", () => {
  const state = main(tabs("MineNavigator"), "Settings");
  expect(shown(open(state, "Index", "Settings"))).toBe("Main/Tabs/MineNavigator/Index");
});

// The caller sits in a tab that isn't selected, below two open screens; `shownAt` cuts the main
// stack back to Tabs and selects the caller's tab.
test("a tab's screen that is returned to closes what lies above the tabs", () => {
  const state = main(tabs("MineNavigator"), "MulContact", "ContactSelected");
  expect(shown(open(state, "Index", "MessageNavigatorIndex"))).toBe(
    "Main/Tabs/MessageNavigator/Index",
  );
});

test("from the no-company screens a route of the main stack opens above the tabs", () => {
  const state = stack({ key: "s", name: "SwitchRouter", state: stack("NewPerson", "Join") });
  expect(shown(open(state, "MyCompany", "Join"))).toBe("Main/Tabs,MyCompany");
  // Both the no-company stack and the main stack hold Join; SwitchRouter stands before Main in the
  // tree and wins, with NewPerson laid below as its first screen.
  expect(shown(open(stack("NewPerson"), "Join", "NewPerson"))).toBe("SwitchRouter/NewPerson,Join");
});

test("a name without a route leads nowhere", () => {
  expect(open(main(tabs("HomeNavigator")), "Home" as never, "Index")).toBeNull();
});

test("going back closes the caller's own route and what lies above, never a stack's first", () => {
  const state = main(tabs("HomeNavigator"), "Issue", "IssueDetail", "Draft");
  const back = (key: string) => closeRoute(state, navigatorTree, key);
  expect(shown(back("IssueDetail"))).toBe("Main/Tabs,Issue");
  expect(back("gone")).toBeNull();
  expect(back("Index")).toBeNull();
});

test("a second copy is opened only when it is pushed or has a key of its own", () => {
  const state = main(tabs("HomeNavigator"), "Contact");
  const from = "Contact";
  const again = openRoute(state, navigatorTree, "Contact", { from, push: true });
  expect(shown(again)).toBe("Main/Tabs,Contact,Contact");
  // With a key given, routes are matched by key instead of name, so the open Contact doesn't
  // count; closing `second` leads back to it at index 1.
  const keyed = openRoute(state, navigatorTree, "Contact", { from, key: "second" });
  expect(shown(keyed)).toBe("Main/Tabs,Contact,Contact");
  expect(closeRoute(keyed as RouteState, navigatorTree, "second")?.routes[0]?.state?.index).toBe(1);
});

test("a stack can be given other routes, but never none", () => {
  const state = main(tabs("HomeNavigator"), "Issue");
  const change = (to: (routes: OpenRoute[]) => OpenRoute[]) =>
    changeStack(state, navigatorTree, "Issue", to);
  expect(shown(change((routes) => routes.slice(0, 1)))).toBe("Main/Tabs/HomeNavigator/Index");
  expect(change(() => [])).toBeNull();
});
