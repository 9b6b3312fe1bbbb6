/*
 * Declares the screens for attendance groups twice over: as types, which say what params each
 * route takes, and as a table, which says how each screen is loaded. The types are merged into the
 * app's navigation types, and the table is keyed by the same names, so the two have to change
 * together. Screens are imported by functions, thus not before one is called.
 */
import type { RouteEntries } from "@/core/navigation/routeEntry";
import type { GroupParams } from "./params/groupParams";

interface GroupsRoutes {
  /** Without an id: a new group. */
  CreateAttendanceGroup: { id?: string } | undefined;
  AttendanceGroupDetail: { id: string };
  /**
   * One route for several pages; the `type` in its params tells them apart. It has no title in the
   * table below, as the pages set their own.
   */
  AttendanceGroupParams: GroupParams;
  SearchGroup: undefined;
  Map: { longitude: number | string; latitude: number | string };
  /** `cb` runs once a face is enrolled. */
  StaffFace: { faceUrl?: string | null; cb: () => void };
  /** The common phone, if there is one. */
  GroupDevice: { deviceId?: string | null; deviceName?: string | null };
}

/**
 * Declaration merging: this adds the routes to the shared RouteParams, from which
 * ScreenProps<"Map"> and the like take their params.
 */
declare module "@/core/navigation/navigation" {
  interface RouteParams extends GroupsRoutes {}
}

export const groupsRoutes: RouteEntries<keyof GroupsRoutes> = {
  CreateAttendanceGroup: { screen: () => import("./edit/CreateAttendanceGroup") },
  AttendanceGroupDetail: {
    screen: () => import("./list/AttendanceGroupDetail"),
    title: "查看考勤组",
  },
  AttendanceGroupParams: { screen: () => import("./params/AttendanceGroupParams") },
  SearchGroup: { screen: () => import("./list/SearchGroup"), header: false },
  Map: { screen: () => import("./places/Map"), title: "位置" },
  StaffFace: { screen: () => import("./settings/StaffFace"), title: "人脸录入" },
  GroupDevice: { screen: () => import("./settings/GroupDevice"), title: "我的考勤常用手机" },
};
