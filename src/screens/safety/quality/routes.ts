/*
 * Ties the quality screens to the app's navigation. One interface says which parameters each route
 * takes, the module declaration merges it into the app-wide route types, and the table gives each
 * route its screen and mostly a title. The type of the table is built from the keys of that
 * interface, so a route is added, renamed or removed in both places.
 */
import type { QualityCategory } from "@/components/quality/QualityInspectionStore";
import type { RouteEntries } from "@/core/navigation/routeEntry";
import type { PointKind } from "./KindTabs";
import type { PickerParams } from "./pickedPoints";

/**
 * Carries the picker's parameters through the search, so that points found by a word can be handed
 * to the same form as those from the tree.
 */
interface SearchParams extends PickerParams {
  /** Check points, or common defects. */
  qualityType: "Inspection" | "Common";
  projectId: string;
  /** The kind of check point to begin with. */
  inspectionType?: PointKind;
  /** Leaves the search while choosing. */
  goBack?: () => void;
}

interface QualityRoutes {
  Quality: undefined;
  QualityProblem: undefined;
  Inspection:
    | (PickerParams & {
        /** Whose library it is; left out, the current project's. */
        projectId?: string;
      })
    | undefined;
  InspectionList: PickerParams & {
    category: QualityCategory;
    projectId: string;
    type: PointKind;
    /** Where in the tree the points are. */
    heading: string;
  };
  /**
   * Null and undefined are allowed, so a caller can pass on an id that may be missing.
   */
  CheckCriteria: { id: string | null | undefined };
  ReferLawDetail: { id: string | null | undefined };
  SearchInspection: SearchParams;
  /**
   * The parameters of the search with the word added; the search screen passes its own on
   * unchanged apart from that.
   */
  SearchInspectionResult: SearchParams & { name: string };
  QualityCommonProblem: undefined;
  QualityCommonList: { point?: QualityCategory } | undefined;
  CommonProblemDetail: { id: string };
  InspectDeploy: {
    type: PointKind;
    /** "0" for no particular one. */
    categoryId: string;
  };
  InspectImport: { type: PointKind };
  /**
   * Serves both changing and adding: InspectDeploy sends an id for an existing point, but the kind
   * and isMaster for a new one.
   */
  InspectionCheckPoint: {
    /** The point to change; none for a new one. */
    id?: string;
    /** "" while none is chosen. */
    categoryId: string;
    /** What a new one begins with. */
    type?: PointKind;
    isMaster?: boolean;
  };
  StandardLib: undefined;
  QualityAnalysis: { projectId?: string } | undefined;
}

/**
 * Interface merging makes these routes known wherever navigation is typed. A route name that
 * another area declares with different parameters is a type error.
 */
declare module "@/core/navigation/navigation" {
  interface RouteParams extends QualityRoutes {}
}

/**
 * Each screen is wrapped in a function, so its module is loaded only when that function is called.
 * SearchInspectionResult has no title here because it sets one itself, according to what was
 * searched.
 */
export const qualityRoutes: RouteEntries<keyof QualityRoutes> = {
  Quality: { screen: () => import("./Quality"), title: "质量管理" },
  QualityProblem: { screen: () => import("./QualityProblem"), title: "质量问题" },
  Inspection: { screen: () => import("./standards/Inspection"), title: "检查标准" },
  InspectionList: { screen: () => import("./standards/InspectionList"), title: "检查标准" },
  CheckCriteria: { screen: () => import("./standards/CheckCriteria"), title: "检查标准" },
  ReferLawDetail: { screen: () => import("./standards/ReferLawDetail"), title: "详情" },
  SearchInspection: { screen: () => import("./search/SearchInspection"), title: "搜索" },
  SearchInspectionResult: { screen: () => import("./search/SearchInspectionResult") },
  QualityCommonProblem: {
    screen: () => import("./defects/QualityCommonProblem"),
    title: "质量通病",
  },
  QualityCommonList: { screen: () => import("./defects/QualityCommonList"), title: "质量通病" },
  InspectDeploy: { screen: () => import("./setup/InspectDeploy"), title: "配置" },
  InspectImport: { screen: () => import("./setup/InspectImport"), title: "导入" },
  InspectionCheckPoint: { screen: () => import("./setup/InspectionCheckPoint") },
  StandardLib: { screen: () => import("./StandardLib"), title: "规范库" },
  QualityAnalysis: { screen: () => import("./analysis/QualityAnalysis") },
  CommonProblemDetail: { screen: () => import("./defects/CommonProblemDetail"), title: "详情" },
};
