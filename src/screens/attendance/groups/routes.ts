import type { AreaRoutes } from "@/core/navigation/routeEntry";

export const groupsRoutes: AreaRoutes<"attendance"> = {};
