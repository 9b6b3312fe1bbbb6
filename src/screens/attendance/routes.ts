/*
 * Joins the route tables of the attendance areas; a name used twice would keep its later entry.
 */
import { clockRoutes } from "./clock/routes";
import { facesRoutes } from "./faces/routes";
import { groupsRoutes } from "./groups/routes";
import { statisticsRoutes } from "./statistics/routes";

export const routes = {
  ...clockRoutes,
  ...facesRoutes,
  ...groupsRoutes,
  ...statisticsRoutes,
};
