/*
 * Declares the calendar screens in two places: the parameters they take, and the module that opens
 * each, mostly with a title. The modules sit behind dynamic imports inside functions, so this
 * table doesn't load a screen until its function is called.
 */
import type { RouteEntries } from "@/core/navigation/routeEntry";
import type { DayKind } from "./dayKinds";

/** The record to change; none for a new one. */
type FormParams = { id?: string } | undefined;

interface CalendarRoutes {
  ProjectCalendar: undefined;
  /** Of the day picked in the calendar. */
  ProjectCalendarMore: { pageType: DayKind };
  ProjectPatrolDay: { sheetId: string };
  AddProjectPostDoc: FormParams;
  AddProjectReceiveDoc: FormParams;
  AddImportMeeters: FormParams;
  ProjectDocDetail: { id: string };
  ImportMettersDetail: { id: string };
}

/**
 * Declaration merging adds these screens to the app-wide RouteParams. The imports above make this
 * an addition to the existing module and not a new declaration of it.
 */
declare module "@/core/navigation/navigation" {
  interface RouteParams extends CalendarRoutes {}
}

/**
 * The keys come from CalendarRoutes, so a new screen belongs in both places.
 */
export const routes: RouteEntries<keyof CalendarRoutes> = {
  ProjectCalendar: { screen: () => import("./ProjectCalendar"), title: "工程日历" },
  ProjectCalendarMore: { screen: () => import("./day/ProjectCalendarMore") },
  ProjectPatrolDay: { screen: () => import("./day/ProjectPatrolDay"), title: "巡视记录详情" },
  AddProjectPostDoc: { screen: () => import("./papers/AddProjectPostDoc"), title: "发文" },
  AddProjectReceiveDoc: { screen: () => import("./papers/AddProjectReceiveDoc"), title: "收文" },
  AddImportMeeters: { screen: () => import("./papers/AddImportMeeters"), title: "重要记事" },
  ProjectDocDetail: { screen: () => import("./papers/ProjectDocDetail"), title: "详情" },
  ImportMettersDetail: { screen: () => import("./papers/ImportMettersDetail"), title: "详情" },
};
