import type { AreaRoutes } from "@/core/navigation/routeEntry";
import type { CategoryKey } from "./categories";

declare module "@/core/navigation/navigation" {
  interface RouteParams {
    RealTimeDetails: undefined;
    WeekMonthCarditems:
      | {
          key?: CategoryKey;
          /** The back end's name for the category; none takes everybody in. */
          type?: string;
        }
      | undefined;
  }
}

export const statisticsRoutes: AreaRoutes<"attendance"> = {
  RealTimeDetails: { screen: () => import("./RealTimeDetails"), title: "实时统计明细" },
  WeekMonthCarditems: { screen: () => import("./WeekMonthCarditems") },
};
