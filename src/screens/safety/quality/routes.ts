import type { AreaRoutes } from "@/core/navigation/routeEntry";

export const qualityRoutes: AreaRoutes<"safety"> = {};
