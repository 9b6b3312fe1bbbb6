import type { RouteEntries } from "@/core/navigation/routeEntry";
import type { MeetingJoinUnit, MeetingMatter } from "./meetings/meetingFields";
import type { MeetingBoard } from "./meetings/meetingFilter";
import type { Attendee } from "./meetings/SelMeetingJoinPerson";
import type { BuildTask } from "./plans/BuildPlansStore";
import type { PlanTask } from "./plans/planFields";

interface TasksRoutes {
  /** "mine" starts with what the user has yet to do. */
  TaskPlaza: { type?: string } | undefined;
  UpdateTaskPlaza:
    | {
        /** The task to change or to open again; none for a new one. */
        id?: string;
        /** Where that task is; otherwise in the current project. */
        projectId?: string;
        type?: "edit" | "active";
      }
    | undefined;
  /** The task doesn't name its project: without one it is in the current one. */
  TaskDetaill: { id: string; projectId?: string };
  CloseTask: { id: string; projectId?: string; type: "close" | "reply" };
  Trigger: undefined;
  /** Without an id a new one. */
  TriggerAdd: { id?: string } | undefined;
  TriggerDetail: { id: string };
  Meeting: { board?: MeetingBoard } | undefined;
  AllMeetingRecords: { board?: MeetingBoard } | undefined;
  AddMeetingRecord:
    | {
        /** The minutes to change; none for new ones. */
        sheetId?: string;
        /** What new ones begin with, unless the draft knows better. */
        meetingType?: string;
      }
    | undefined;
  AddMeetingMatter: {
    projectId: string;
    currentItem?: MeetingMatter;
    onOk: (matter: MeetingMatter) => void;
  };
  AddMeetingJoinPerson: {
    projectId: string;
    currentItem?: MeetingJoinUnit;
    onOk: (unit: MeetingJoinUnit) => void;
  };
  SelMeetingJoinPerson: {
    projectId: string;
    sel?: readonly Attendee[];
    onOk: (people: readonly Attendee[]) => void;
  };
  /** With a dashboard's filter the minutes are only read. */
  MeetingRecordDetail: { sheetId: string; board?: object };
  MeetingRecordMatterDetail: { matter: MeetingMatter };
  /** Without a member of the project nothing is added. */
  BuildPlan: { projectId: string; myMemberId?: string };
  AddBuildPlan:
    | {
        /** The plan to change; none for a new one. */
        id?: string;
        /** Where a new one belongs. */
        projectId?: string;
        planType?: "Week" | "Month";
      }
    | undefined;
  BuildPlanOtherContent: {
    /** None for a new one. */
    item?: PlanTask;
    onOk: (task: PlanTask) => void;
  };
  BuildPlanDetail: { id: string };
  BuildTaskDetail: { buildTask: BuildTask };
}

declare module "@/core/navigation/navigation" {
  interface RouteParams extends TasksRoutes {}
}

const meeting = () => import("./meetings/Meeting");

export const routes: RouteEntries<keyof TasksRoutes> = {
  TaskPlaza: { screen: () => import("./plaza/TaskPlaza"), header: false },
  UpdateTaskPlaza: { screen: () => import("./plaza/UpdateTaskPlaza") },
  TaskDetaill: { screen: () => import("./plaza/TaskDetaill"), title: "任务详情" },
  CloseTask: { screen: () => import("./plaza/CloseTask") },
  Trigger: { screen: () => import("./triggers/Trigger"), title: "触发器" },
  TriggerAdd: { screen: () => import("./triggers/TriggerAdd") },
  TriggerDetail: { screen: () => import("./triggers/TriggerDetail"), title: "查看触发器" },
  Meeting: { screen: meeting, title: "会议纪要" },
  AllMeetingRecords: { screen: meeting, title: "更多会议纪要" },
  AddMeetingRecord: { screen: () => import("./meetings/AddMeetingRecord") },
  AddMeetingMatter: { screen: () => import("./meetings/AddMeetingMatter"), title: "维护跟踪事项" },
  AddMeetingJoinPerson: {
    screen: () => import("./meetings/AddMeetingJoinPerson"),
    title: "维护参会人",
  },
  SelMeetingJoinPerson: {
    screen: () => import("./meetings/SelMeetingJoinPerson"),
    title: "维护参会人",
  },
  MeetingRecordDetail: {
    screen: () => import("./meetings/MeetingRecordDetail"),
    title: "查看会议纪要",
  },
  MeetingRecordMatterDetail: {
    screen: () => import("./meetings/MeetingRecordMatterDetail"),
    title: "跟踪事项详情",
  },
  BuildPlan: { screen: () => import("./plans/BuildPlan"), title: "施工计划" },
  AddBuildPlan: { screen: () => import("./plans/AddBuildPlan") },
  BuildPlanOtherContent: { screen: () => import("./plans/BuildPlanOtherContent") },
  BuildPlanDetail: { screen: () => import("./plans/BuildPlanDetail"), title: "查看计划" },
  BuildTaskDetail: { screen: () => import("./plans/BuildTaskDetail"), title: "作业详情" },
};
