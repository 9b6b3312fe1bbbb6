/*
 * Joins both route tables; a name in both would take the quality entry.
 */
import { libraryRoutes } from "./library/routes";
import { qualityRoutes } from "./quality/routes";

export const routes = { ...libraryRoutes, ...qualityRoutes };
