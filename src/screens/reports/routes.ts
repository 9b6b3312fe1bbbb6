/*
 * Registers the report screens with their parameters; each screen's module is imported when its
 * entry's function is called.
 */
import type { RouteEntries } from "@/core/navigation/routeEntry";
import type { ReportParams } from "./ReportForm";

interface ReportRoutes {
  Report: undefined;
  ReportDetail: { id: string };
  CreateReport: ReportParams | undefined;
}

/**
 * Merges these names into the app-wide RouteParams, so `navigate` can check their parameters.
 */
declare module "@/core/navigation/navigation" {
  interface RouteParams extends ReportRoutes {}
}

export const routes: RouteEntries<keyof ReportRoutes> = {
  Report: { screen: () => import("./Report") },
  ReportDetail: { screen: () => import("./ReportDetail"), title: "工作汇报" },
  CreateReport: { screen: () => import("./CreateReport") },
};
