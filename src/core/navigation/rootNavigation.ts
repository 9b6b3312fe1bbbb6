import { CommonActions, createNavigationContainerRef } from "@react-navigation/native";
import type { HeaderParams, Navigation, RouteName } from "./navigation";
import {
  changeStack,
  closeRoute,
  newRoute,
  type OpenRoute,
  openRoute,
  type RouteState,
  shownRoute,
} from "./routeState";
import { type NavigatorNode, treeWith } from "./tree";

export const navigationRef = createNavigationContainerRef();

let navigatorTree: NavigatorNode = treeWith([]);

/** Learns which screens the areas have; other names lead nowhere. */
export const setScreens = (areas: readonly RouteName[]) => {
  navigatorTree = treeWith(areas);
};

type FocusEvents = Pick<Navigation, "isFocused" | "addListener">;

const currentState = () => navigationRef.getRootState() as RouteState | undefined;

/** Takes a step worked out on the plain state; a step that leads nowhere changes nothing. */
function step(next: (root: RouteState) => RouteState | null) {
  if (!navigationRef.isReady()) {
    // The first screen may lead on before the navigators stand.
    const stop = navigationRef.addListener("ready", () => {
      stop();
      step(next);
    });
    return;
  }
  const root = currentState();
  const state = root && next(root);
  if (state) navigationRef.dispatch({ ...CommonActions.reset(state as never), target: root.key });
}

const withParams = (route: OpenRoute, params: object): OpenRoute => ({
  ...route,
  params: { ...route.params, ...params },
});

/** The handle of the screen whose route has this key; without one, of whatever is shown. */
export function createNavigation(ownKey: string | undefined, events: FocusEvents): Navigation {
  const open =
    (push: boolean) =>
    (name: RouteName, ...[params, key]: [params?: object, key?: string]) =>
      step((root) => openRoute(root, navigatorTree, name, { from: ownKey, params, key, push }));
  const change = (to: (routes: OpenRoute[], own: number) => OpenRoute[]) =>
    step((root) => changeStack(root, navigatorTree, ownKey, to));

  return {
    key: ownKey ?? "",
    navigate: open(false),
    push: open(true),
    replace: (name, ...[params]) =>
      change((routes, own) => routes.with(own, newRoute({ name, params }))),
    pop: (count = 1) => change((routes) => routes.slice(0, Math.max(1, routes.length - count))),
    goBack: (key = ownKey) => {
      if (key) step((root) => closeRoute(root, navigatorTree, key));
      else change((routes) => routes.slice(0, Math.max(1, routes.length - 1)));
    },
    reset: (routes) => change(() => routes.map(newRoute)),
    setParams: (params) =>
      change((routes, own) => routes.map((r, at) => (at === own ? withParams(r, params) : r))),
    ...events,
  };
}

/** The app's own handle, for what belongs to no screen. */
export const rootNavigation = createNavigation(undefined, {
  isFocused: () => true,
  addListener: () => () => {},
});

const shown = (key?: string) => {
  const root = currentState();
  return root && shownRoute(root, navigatorTree, key);
};

/**
 * With what the screen was opened that has this key, less what its header shows, and the screens
 * below it; null when it isn't open, undefined while the app isn't drawn at all.
 */
export function openedWith(key: string) {
  if (!navigationRef.isReady()) return undefined;
  const { route, below = [] } = shown(key) ?? {};
  if (!route) return null;
  const { title: _, headerRight: __, back: ___, ...given } = (route.params ?? {}) as HeaderParams;
  return { name: route.name, given, below };
}

/** How many screens the way back leads through. */
export const openScreens = () => shown()?.below.length ?? 0;

/** Does what the shown screen's own way back does. */
export function pressBack() {
  const { back } = (shown()?.route?.params ?? {}) as HeaderParams;
  if (back) back();
  else rootNavigation.goBack();
}

/** Leaves everything that is open and shows one screen of the no-company stack alone. */
export function showAlone(name: RouteName, params: object) {
  step((root) => ({
    ...root,
    index: 0,
    routes: [
      { ...newRoute({ name: "SwitchRouter" }), state: { routes: [newRoute({ name, params })] } },
    ],
  }));
}
