import type { AreaRoutes } from "@/core/navigation/routeEntry";

export const libraryRoutes: AreaRoutes<"safety"> = {};
