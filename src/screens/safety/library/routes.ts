import type { AreaRoutes } from "@/core/navigation/routeEntry";
import type { ProblemPreset } from "./home/safetyFilter";

declare module "@/core/navigation/navigation" {
  interface RouteParams {
    Security: undefined;
    SecurityPatrol: undefined;
    SecurityProblem: ProblemPreset | undefined;
    HiddenDanger: { title?: string } | undefined;
    CheckBasis: { itemId: string };
    ViewReferenceRules: {
      itemId: string;
      /** The check point that refers to it. */
      checkId: string;
      /** The regulation. */
      childId: string;
    };
    SetDangerSource: undefined;
    SetGroup: undefined;
    /** None for a new one. */
    AddOrEditGroup: { id: string; name: string } | undefined;
    DangerType: { id?: string } | undefined;
    CheckEntry: { id: string };
    AddOrEditCheckEntry: {
      /** The danger source that a new check item belongs to. */
      dangerId?: string;
      /** The check item to change. */
      item?: { id: string; name: string; isEnsureProject: boolean };
    };
    DangerCheckPoint: { itemId: string };
    AddOrEditCheckPoint: {
      itemId: string;
      /** None for a new one. */
      point?: { id: string; name: string };
    };
    StatisticalAnalysis: undefined;
  }
}

export const libraryRoutes: AreaRoutes<"safety"> = {
  Security: { screen: () => import("./home/Security"), title: "安全管理" },
  SecurityPatrol: { screen: () => import("./home/SecurityPatrol"), title: "安全巡视" },
  SecurityProblem: { screen: () => import("./home/SecurityProblem"), title: "安全问题" },
  HiddenDanger: { screen: () => import("./viewer/HiddenDanger"), title: "危险源" },
  CheckBasis: { screen: () => import("./viewer/CheckBasis"), title: "查看检查依据" },
  ViewReferenceRules: {
    screen: () => import("./viewer/ViewReferenceRules"),
    title: "查看参考法规",
  },
};
