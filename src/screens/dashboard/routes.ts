import type { AreaRoutes } from "@/core/navigation/routeEntry";
import type { MemberScoreEntry, PersonScoreReport, ProjectScoreReport } from "./ExamineStore";

declare module "@/core/navigation/navigation" {
  interface RouteParams {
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
  }
}

export const routes: AreaRoutes<"dashboard"> = {
  CompanyPerformanceExamine: {
    screen: () => import("./CompanyPerformanceExamine"),
    title: "绩效管理",
  },
  MemberScore: { screen: () => import("./MemberScore"), title: "积分排名" },
  ScoreDetail: { screen: () => import("./ScoreDetail"), title: "个人积分排名" },
  RankRules: { screen: () => import("./RankRules"), title: "积分规则" },
};
