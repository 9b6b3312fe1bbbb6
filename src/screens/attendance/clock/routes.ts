import type { RouteEntries } from "@/core/navigation/routeEntry";
import type { PunchTarget } from "./clockInGql";

interface ClockRoutes {
  Clock:
    | {
        /** The tab shown first. */
        screenName?: "attendance" | "statistics" | "settings";
        /** One staff member's statistics alone. */
        hideTab?: boolean;
        staffId?: string;
        /** Where to punch; the current company when left out. */
        companyId?: string;
      }
    | undefined;
  ClockMap: {
    card?: PunchTarget;
    /** Punches the card. */
    punchCard?: () => void;
  };
  /** Both are about the user's own face unless a `staffId` says whose. */
  EnterFace:
    | {
        staffId?: string;
        /** Runs with the face's address once it is stored. */
        cb?: (faceUrl: string) => void;
      }
    | undefined;
  CompareFace:
    | {
        staffId?: string;
        /** Runs when it is the right face. */
        cb?: () => void;
      }
    | undefined;
  AttendanceCalendar:
    | {
        /** The user's own records when left out. */
        staffId?: string;
        companyId?: string;
        /** The day to open: a date, or a date and time. */
        day?: string;
      }
    | undefined;
  ViewAttendanceGroup: { groupId?: string };
}

declare module "@/core/navigation/navigation" {
  interface RouteParams extends ClockRoutes {}
}

export const clockRoutes: RouteEntries<keyof ClockRoutes> = {
  Clock: { screen: () => import("./Clock"), title: "考勤" },
  ClockMap: { screen: () => import("./ClockMap"), title: "考勤打卡" },
  EnterFace: { screen: () => import("./EnterFace"), title: "人脸录入" },
  CompareFace: { screen: () => import("./CompareFace"), title: "考勤" },
  AttendanceCalendar: { screen: () => import("./AttendanceCalendar"), title: "考勤月历" },
  ViewAttendanceGroup: { screen: () => import("./ViewAttendanceGroup"), title: "考勤规则" },
};
