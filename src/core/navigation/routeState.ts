import type { RouteName, RouteTarget } from "./navigation";
import type { NavigatorNode } from "./tree";

/**
 * Where the user is, as plain data: navigators and the routes open in them. These functions answer
 * each navigation step with the state after it, or with nothing when the step leads nowhere.
 */
export interface RouteState {
  key?: string;
  index?: number;
  routes: OpenRoute[];
  stale?: boolean;
}

export interface OpenRoute {
  key?: string;
  name: string;
  params?: object;
  state?: RouteState;
}

/** One navigator on the way from the root to a route: its state, and which of its routes leads on. */
interface Level {
  node: NavigatorNode;
  state: RouteState;
  at: number;
}

let made = 0;
const newKey = (name: string) => {
  made += 1;
  return `${name}-${made}`;
};

const activeIndex = (state: RouteState) => state.index ?? state.routes.length - 1;

/** The navigators around the route with this key, the root first; without a key, the shown ones. */
function levelsTo(key: string | undefined, node: NavigatorNode, state: RouteState): Level[] | null {
  const order = key === undefined ? [activeIndex(state)] : state.routes.map((_, at) => at);
  for (const at of order) {
    const route = state.routes[at];
    if (!route) continue;
    const level = { node, state, at };
    const child = node.routes[route.name as RouteName];
    const inner = child && route.state ? levelsTo(key, child, route.state) : null;
    if (inner) return [level, ...inner];
    if (key === undefined || route.key === key) return [level];
  }
  return null;
}

/** The root state after `state` has taken the place of the navigator at `depth`. */
function replaceAt(levels: Level[], depth: number, state: RouteState): RouteState {
  return levels.slice(0, depth).reduceRight((inner, level) => {
    const routes = level.state.routes.map((route, at) =>
      at === level.at ? { ...route, state: inner } : route,
    );
    return { ...level.state, routes };
  }, state);
}

/** The navigator with the route that leads on in front: in a stack, what lay above it is closed. */
const shownAt = (level: Level): Level => {
  const { node, state, at } = level;
  const routes = node.kind === "tabs" ? state.routes : state.routes.slice(0, at + 1);
  return { ...level, state: { ...state, routes, index: at } };
};

/** The way down from a navigator to a route it holds, directly or inside; the shown child first. */
function wayTo(name: RouteName, node: NavigatorNode, state?: RouteState): RouteName[] | null {
  if (name in node.routes) return [name];
  const shown = state?.routes[activeIndex(state)];
  const names = Object.keys(node.routes) as RouteName[];
  if (shown) names.sort((a, b) => Number(b === shown.name) - Number(a === shown.name));
  for (const child of names) {
    const inner = node.routes[child];
    const open = state?.routes.find((route) => route.name === child)?.state;
    const rest = inner && wayTo(name, inner, open);
    if (rest) return [child, ...rest];
  }
  return null;
}

interface Opening {
  params?: object;
  key?: string;
  /** Opens the last route even when it is open already. */
  push?: boolean;
}

const keep = (state: RouteState, count: number, top: OpenRoute): RouteState => ({
  ...state,
  index: count,
  routes: [...state.routes.slice(0, count), top],
});

/** A navigator's state once the way has been followed into it. */
function follow(
  way: RouteName[],
  node: NavigatorNode,
  state: RouteState | undefined,
  opening: Opening,
): RouteState {
  const [name, ...rest] = way as [RouteName, ...RouteName[]];
  const last = rest.length === 0;
  const child = node.routes[name];
  const inside = (open?: OpenRoute): OpenRoute => {
    if (last) return { name, ...open, params: { ...open?.params, ...opening.params } };
    return { name, ...open, state: child ? follow(rest, child, open?.state, opening) : undefined };
  };
  const fresh = (): OpenRoute => ({ ...inside(), key: (last && opening.key) || newKey(name) });

  if (!state) {
    const first = Object.keys(node.routes)[0] as RouteName;
    if (node.kind === "tabs") {
      const names = Object.keys(node.routes) as RouteName[];
      const routes = names.map((tab) => (tab === name ? inside() : { name: tab }));
      return { routes, index: names.indexOf(name) };
    }
    const below = node.kind === "switch" || first === name ? [] : [{ name: first }];
    return { routes: [...below, fresh()], index: below.length };
  }
  const sameRoute = (route: OpenRoute) =>
    last && opening.key ? route.key === opening.key : route.name === name;
  const at = last && opening.push ? -1 : state.routes.findLastIndex(sameRoute);
  const open = state.routes[at];
  if (node.kind === "tabs") {
    const routes = state.routes.map((route, i) => (i === at ? inside(route) : route));
    return { ...state, index: at, routes };
  }
  if (node.kind === "switch") return keep(state, 0, open ? inside(open) : fresh());
  return open ? keep(state, at, inside(open)) : keep(state, state.routes.length, fresh());
}

/**
 * Opens a route by name, looking from the caller's own navigator outwards. One that is open already
 * is returned to.
 */
export function openRoute(
  root: RouteState,
  tree: NavigatorNode,
  name: RouteName,
  opening: Opening & { from?: string } = {},
): RouteState | null {
  const levels = levelsTo(opening.from, tree, root) ?? levelsTo(undefined, tree, root) ?? [];
  for (let depth = levels.length - 1; depth >= 0; depth -= 1) {
    const { node, state } = levels[depth] as Level;
    const way = wayTo(name, node, state);
    if (way) return replaceAt(levels.map(shownAt), depth, follow(way, node, state, opening));
  }
  return null;
}

/** The shown route, or the one with this key, and the screens below it on the way back. */
export function shownRoute(root: RouteState, tree: NavigatorNode, key?: string) {
  const levels = levelsTo(key, tree, root) ?? [];
  const stacks = levels.filter(({ node }) => node.kind === "stack");
  const last = levels.at(-1);
  const below = stacks.flatMap(({ state, at }) => state.routes.slice(0, at));
  return { route: last?.state.routes[last.at], below };
}

/** Closes the route with this key and all above it; the first screen of a stack stays. */
export function closeRoute(root: RouteState, tree: NavigatorNode, key: string): RouteState | null {
  const levels = levelsTo(key, tree, root);
  const own = levels?.at(-1);
  if (!levels || !own || own.node.kind !== "stack" || own.at === 0) return null;
  const routes = own.state.routes.slice(0, own.at);
  return replaceAt(levels, levels.length - 1, { ...own.state, routes, index: own.at - 1 });
}

/** Gives the stack around a route other routes, worked out from those it has. */
export function changeStack(
  root: RouteState,
  tree: NavigatorNode,
  key: string | undefined,
  change: (routes: OpenRoute[], own: number) => OpenRoute[],
): RouteState | null {
  const levels = levelsTo(key, tree, root);
  const depth = levels?.findLastIndex((level) => level.node.kind === "stack") ?? -1;
  const own = levels?.[depth];
  if (!levels || !own) return null;
  const routes = change(own.state.routes, own.at);
  if (routes.length === 0) return null;
  return replaceAt(levels, depth, { ...own.state, routes, index: routes.length - 1 });
}

export const newRoute = ({ name, params }: RouteTarget): OpenRoute => ({
  key: newKey(name),
  name,
  params,
});
