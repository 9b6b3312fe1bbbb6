import type { AreaRoutes } from "@/core/navigation/routeEntry";

export const statisticsRoutes: AreaRoutes<"attendance"> = {};
