import type { AreaRoutes } from "@/core/navigation/routeEntry";

export const routes: AreaRoutes<"dashboard"> = {};
