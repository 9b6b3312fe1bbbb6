import type { RouteEntries } from "@/core/navigation/routeEntry";
import type { DangerItem } from "./definitions/dangerItems";

interface LibraryRoutes {
  Security: undefined;
  SecurityPatrol: undefined;
  /** What the statistics have narrowed the list to. */
  SecurityProblem:
    | {
        /** "Processing": still open; "danger": of the danger source `name`; "unit": of the unit project `id`. */
        type?: "all" | "Processing" | "danger" | "unit";
        id?: string;
        name?: string;
      }
    | undefined;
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
  BaseData: { projectId?: string } | undefined;
  BaseDataDangerous: { projectId?: string } | undefined;
  BaseDataDangerousDetail: { id: string };
  BaseDataAddDangerous: {
    /** The danger source to change; none for a new one. */
    id?: string;
    projectId?: string;
  };
  BaseDataPotential: {
    items: readonly DangerItem[];
    /** Takes every change; without it they are only read. */
    cb?: (items: readonly DangerItem[]) => void;
  };
  BaseDataAddDangerItems: {
    /** None for a new one. */
    item?: DangerItem;
    cb: (item: DangerItem) => void;
    del?: () => void;
  };
}

declare module "@/core/navigation/navigation" {
  interface RouteParams extends LibraryRoutes {}
}

export const libraryRoutes: RouteEntries<keyof LibraryRoutes> = {
  Security: { screen: () => import("./home/Security"), title: "安全管理" },
  SecurityPatrol: { screen: () => import("./home/SecurityPatrol"), title: "安全巡视" },
  SecurityProblem: { screen: () => import("./home/SecurityProblem"), title: "安全问题" },
  HiddenDanger: { screen: () => import("./viewer/HiddenDanger"), title: "危险源" },
  CheckBasis: { screen: () => import("./viewer/CheckBasis"), title: "查看检查依据" },
  ViewReferenceRules: {
    screen: () => import("./viewer/ViewReferenceRules"),
    title: "查看参考法规",
  },
  SetDangerSource: { screen: () => import("./settings/SetDangerSource"), title: "配置危险源" },
  SetGroup: { screen: () => import("./settings/SetGroup"), title: "设置分组" },
  AddOrEditGroup: { screen: () => import("./settings/AddOrEditGroup") },
  DangerType: { screen: () => import("./settings/DangerType") },
  CheckEntry: { screen: () => import("./settings/CheckEntry") },
  AddOrEditCheckEntry: { screen: () => import("./settings/AddOrEditCheckEntry") },
  DangerCheckPoint: { screen: () => import("./settings/DangerCheckPoint") },
  AddOrEditCheckPoint: { screen: () => import("./settings/AddOrEditCheckPoint") },
  StatisticalAnalysis: {
    screen: () => import("./statistics/StatisticalAnalysis"),
    title: "安全统计分析",
  },
  BaseData: { screen: () => import("./definitions/BaseData"), title: "基础数据" },
  BaseDataDangerous: {
    screen: () => import("./definitions/BaseDataDangerous"),
    title: "危险源定义",
  },
  BaseDataDangerousDetail: {
    screen: () => import("./definitions/BaseDataDangerousDetail"),
    title: "危险源详情",
  },
  BaseDataAddDangerous: { screen: () => import("./definitions/BaseDataAddDangerous") },
  BaseDataPotential: {
    screen: () => import("./definitions/BaseDataPotential"),
    title: "安全隐患项",
  },
  BaseDataAddDangerItems: {
    screen: () => import("./definitions/BaseDataAddDangerItems"),
    title: "添加安全隐患",
  },
};
