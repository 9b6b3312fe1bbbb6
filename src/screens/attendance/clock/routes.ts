import type { AreaRoutes } from "@/core/navigation/routeEntry";

export const clockRoutes: AreaRoutes<"attendance"> = {};
