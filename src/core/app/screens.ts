/*
 * Joins the route tables of the start, the tabs and the screens above them into one, and picks
 * from it the entries that a navigator's node names.
 */
import type { RouteName } from "@/core/navigation/navigation";
import type { RouteEntries } from "@/core/navigation/routeEntry";
import type { NavigatorNode } from "@/core/navigation/tree";
import { tabRoutes } from "@/screens/home/routes";
import { routes as startRoutes } from "@/screens/start/routes";
import { mainRoutes } from "./mainRoutes";

const all: Partial<RouteEntries<RouteName>> = { ...mainRoutes, ...tabRoutes, ...startRoutes };

/** The screens that a navigator holds. */
export const routesOf = ({ routes }: NavigatorNode): Partial<RouteEntries<RouteName>> =>
  Object.fromEntries(
    Object.keys(routes).flatMap((name) => {
      // A name without an entry is left out, so no caller meets an undefined one.
      const entry = all[name as RouteName];
      return entry ? [[name, entry]] : [];
    }),
  );
