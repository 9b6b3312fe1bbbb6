import type { AreaRoutes } from "@/core/navigation/routeEntry";
import { libraryRoutes } from "./library/routes";
import { qualityRoutes } from "./quality/routes";

export const routes: AreaRoutes<"safety"> = { ...libraryRoutes, ...qualityRoutes };
