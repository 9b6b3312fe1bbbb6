import type { RouteName } from "@/core/navigation/navigation";
import type { RouteEntries } from "@/core/navigation/routeEntry";
import type { NavigatorNode } from "@/core/navigation/tree";
import { tabRoutes } from "@/screens/home/routes";
import { routes as startRoutes } from "@/screens/start/routes";
import { mainRoutes } from "./mainRoutes";

const built: RouteEntries<RouteName> = { ...mainRoutes, ...tabRoutes, ...startRoutes };

const navigators = ["Main", "Auth", "SwitchRouter", "Tabs", "Index"];
const tabNames = ["MessageNavigator", "HomeNavigator", "MineNavigator"];

/** A route that an area hasn't built yet is known by name, but nothing opens. */
export const hasScreen = (name: RouteName) =>
  name in built || navigators.includes(name) || tabNames.includes(name);

/** The routes that a navigator holds, as far as they have a screen. */
export function routesOf(node: NavigatorNode): RouteEntries<RouteName> {
  const names = Object.keys(node.routes) as RouteName[];
  return Object.fromEntries(names.flatMap((name) => (built[name] ? [[name, built[name]]] : [])));
}
