/*
 * Declares the dashboard's screens twice over: once as types, giving the params of each route, and
 * once as values, giving its loader and mostly a title. Both halves share the same keys, since the
 * table is typed by `keyof DashboardRoutes`, so a new screen needs an entry in each. The types are
 * then merged into the app-wide `RouteParams`.
 */
import type { RouteEntries } from "@/core/navigation/routeEntry";
import type { WorkFaceRecord } from "./board/ProjectKanbanStore";
import type { MemberScoreEntry, PersonScoreReport, ProjectScoreReport } from "./ExamineStore";

interface DashboardRoutes {
  CompanyPerformanceExamine: undefined;
  MemberScore: {
    projectId: string;
    projectName?: string | null;
    /** This month's first and last day, unless they say otherwise. */
    monthStart?: string;
    monthEnd?: string;
    /** The project's points for that time, where the caller has them. */
    form?: ProjectScoreReport | null;
  };
  ScoreDetail: { projectId?: string; form: MemberScoreEntry | PersonScoreReport };
  RankRules: undefined;
  ProjectBulletinBoard: { projectId?: string } | undefined;
  SelectDateBoard: {
    title: string;
    /** The chosen entry's; "" stands for the days. */
    value?: string;
    datasource?: readonly { label: string; value: string; date?: readonly string[] }[];
    confirm?: (period: { value: string; startDate: string; endDate: string }) => void;
  };
  SelectWorkFace: { projectId: string; time: string };
  CheckWrokFaceList: { list?: readonly WorkFaceRecord[]; projectId?: string };
}

/**
 * The import and export statements make this a module, so the block adds to the existing
 * `RouteParams` interface and doesn't replace it.
 */
declare module "@/core/navigation/navigation" {
  interface RouteParams extends DashboardRoutes {}
}

export const routes: RouteEntries<keyof DashboardRoutes> = {
  CompanyPerformanceExamine: {
    // The import stands inside a function, so the screen's module is loaded when that function is
    // called and not along with this table.
    screen: () => import("./CompanyPerformanceExamine"),
    title: "绩效管理",
  },
  MemberScore: { screen: () => import("./MemberScore"), title: "积分排名" },
  ScoreDetail: { screen: () => import("./ScoreDetail"), title: "个人积分排名" },
  ProjectBulletinBoard: {
    screen: () => import("./board/ProjectBulletinBoard"),
    title: "项目看板",
  },
  SelectDateBoard: { screen: () => import("./board/SelectDateBoard") },
  SelectWorkFace: { screen: () => import("./board/SelectWorkFace"), title: "施工作业面" },
  CheckWrokFaceList: { screen: () => import("./board/CheckWrokFaceList"), title: "检查记录" },
  RankRules: { screen: () => import("./RankRules"), title: "积分规则" },
};
