/*
 * Registers the two statistics pages, each loaded through a dynamic import. One interface supplies
 * both the parameter types merged into the app's RouteParams and the names that the table below is
 * typed by.
 */
import type { RouteEntries } from "@/core/navigation/routeEntry";
import type { CategoryKey } from "./categories";

interface StatisticsRoutes {
  RealTimeDetails: undefined;
  WeekMonthCarditems:
    | {
        key?: CategoryKey;
        /** The back end's name for the category; none takes everybody in. */
        type?: string;
      }
    | undefined;
}

declare module "@/core/navigation/navigation" {
  interface RouteParams extends StatisticsRoutes {}
}

export const statisticsRoutes: RouteEntries<keyof StatisticsRoutes> = {
  RealTimeDetails: { screen: () => import("./RealTimeDetails"), title: "实时统计明细" },
  WeekMonthCarditems: { screen: () => import("./WeekMonthCarditems") },
};
