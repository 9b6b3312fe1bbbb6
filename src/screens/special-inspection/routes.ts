/*
 * Declares which parameters the special inspection pages take and which screen each route loads.
 * The pages form two families, one for a project's own inspections and one for a company's, which
 * meet in the shared tree pages. The parameter types are merged into the app's RouteParams, while
 * `routes` gives the loaders and fixed titles under the same names. A new page therefore belongs
 * in both places.
 */
import type { UploadItem } from "@/components/media/uploadItem";
import { type RouteEntries, screenIn } from "@/core/navigation/routeEntry";
import type { InspectBoard } from "./company/board";
import type { ChosenRecord } from "./company/records/SICheckerList";
import type { ProjectRecord } from "./company/records/SIManageCheckProject";
import type { RecordProblem } from "./company/records/SpecialInspectRecordStore";
import type { CompanyTask } from "./company/tasks/SpecialInspectTaskStore";
import type { ScoreLevel } from "./project/types/levels";
import type { InspectTemplate } from "./project/types/ProjectSpecialInspectStore";
import type { ContentParams, ContentsParams, JudgeParams, TreeParams } from "./shared/treePages";

/**
 * Left out means undefined, which triggers default parameters such as `projectId =
 * appStore.projectId` in the store. A null would not, so pass nothing rather than null.
 */
interface OfProject {
  /** The current one when left out. */
  projectId?: string;
}

/**
 * Several routes carry callbacks such as `onPress` and `cb`. Functions do not survive being
 * written to JSON or a URL, so these parameters have to stay in memory.
 */
interface SpecialInspectionRoutes {
  /**
   * The union with undefined lets the page be opened with no parameters at all, so its screen has
   * to cope with that.
   */
  ProjectSpecialInspection:
    | (OfProject & {
        /** "todo" shows the user's own records alone. */
        board?: { type?: string };
      })
    | undefined;
  ProjectSIMutation: OfProject & { isEdit: boolean; taskTypeId?: string };
  ProjectSIMutationLevel: {
    isEdit: boolean;
    /** The level to change; none for a new one, which begins at `minNum`. */
    current?: ScoreLevel;
    /**
     * ProjectSIMutationLevel falls back to 0 if this is missing as well, and ignores it when
     * `current` is given.
     */
    minNum?: number;
    /**
     * Called once the level has passed its checks and before the page closes. Its `max` may still
     * be a text such as "80".
     */
    onPress: (level: ScoreLevel) => void;
  };
  /**
   * Gets the whole template, not just its id, so the opener can show the name without asking
   * again.
   */
  ProjectSISelectTemplate: OfProject & { onPress: (template: InspectTemplate) => void };
  ProjectSIMutationNew: OfProject & {
    taskTypeId: string;
    isEdit: boolean;
    fromType?: "result";
  };
  ProjectSICheckProgress: OfProject & { taskTypeId: string };
  ProjectSICheckResult: OfProject & { id: string };
  ProjectSITaskResultCheckers: OfProject & { taskId: string };
  ProjectSITaskRecordDetail: { id: string; fromType: "Mine" | "Progress" | "Result" };
  ProjectSIRecordMutation: { id: string };

  SpecialInspection: { board?: InspectBoard; companyId?: string } | undefined;
  SIManageDetail: {
    id: string;
    /** The company that inspects; the current one when left out. */
    companyId?: string;
    /** "manage" from the list of tasks. */
    from?: string;
  };
  /**
   * The opener hands over the task it already holds, whereas SIManageDetail is given an id.
   */
  SIManageDetailBase: { detail: CompanyTask };
  SICheckerList: {
    taskId: string;
    projectId: string;
    companyId?: string;
    /** "mineDetail" hands the choice to `cb`; otherwise the chosen record opens. */
    from?: string;
    cb?: (chosen: ChosenRecord) => void;
  };
  /** Of the task `id`; without a `recorderId`, the project's summary. */
  SITaskRecords: { id: string; projectId: string; companyId?: string; recorderId?: string };
  SIMineCreate: { id: string; board?: InspectBoard };
  SIDetail: { id: string; board?: InspectBoard };
  SIDetailProblem: { detail?: RecordProblem; isSumRecord: boolean };
  SIManageCheckProject: {
    item?: readonly ProjectRecord[];
    /**
     * Both bounds are numbers here, unlike those of a ScoreLevel being edited, which may be texts.
     * Such levels need converting first, as toTypeForm does with Number.
     */
    levels?: readonly { name: string; min: number; max: number }[];
    board?: InspectBoard;
  };
  SIManageCheckProblemEdit: {
    /**
     * The problem's three fields may each be absent or null, so the page has to fill in for them
     * itself.
     */
    item: {
      problem: {
        desc?: string | null;
        pictures?: readonly UploadItem[] | null;
        isResolved?: boolean | null;
      };
    };
    /** Lets the state be changed. */
    edit?: boolean;
    cb?: (isResolved: boolean) => void;
    /** Of the header's "确定"; there is none without it. */
    singleEvent?: () => void;
  };

  /**
   * The project's and the company's tree pages take the same parameter types pairwise, because the
   * same files serve both. A change to TreeParams, JudgeParams, ContentsParams or ContentParams
   * thus reaches both families. The template preview opens this route with `edit: false` and
   * `detail: true`.
   */
  ProjectSICheckInfo: TreeParams;
  ProjectSICheckInfoEdit: JudgeParams;
  ProjectSICheckInfoDetail: ContentsParams;
  ProjectSICheckInfoEditDetail: ContentParams;
  SIManageCheckInfo: TreeParams;
  SIManageCheckInfoEdit: JudgeParams;
  SIManageCheckInfoDetail: ContentsParams;
  SIManageCheckInfoEditDetail: ContentParams;
}

/**
 * Declaration merging adds these routes to the app-wide RouteParams. Route names are therefore
 * shared with other features: the same name inherited with a different parameter type does not
 * compile.
 */
declare module "@/core/navigation/navigation" {
  interface RouteParams extends SpecialInspectionRoutes {}
}

/**
 * These loaders are functions, so a module is fetched when a route asks for it and not when the
 * routes are read. The project's and the company's routes use the same loader, and the second
 * import gets the module already loaded.
 */
const tree = () => import("./shared/CheckTree");
const judge = () => import("./shared/JudgeContents");
const read = () => import("./shared/ReadContents");
/**
 * Used as it stands by both EditDetail routes, without screenIn, so one screen serves the two
 * kinds of inspection alike.
 */
const content = () => import("./shared/ContentPage");

/**
 * A plain loader is for a file whose screen is its default export, as in ProjectSIMutationLevel;
 * screenIn picks a named export from a file that holds several. `title` is for fixed titles.
 * ProjectSIMutationLevel has none here because it sets its own, which depends on `isEdit`.
 */
export const routes: RouteEntries<keyof SpecialInspectionRoutes> = {
  ProjectSpecialInspection: {
    screen: () => import("./project/ProjectSpecialInspection"),
    title: "任务管理",
  },
  ProjectSIMutation: { screen: () => import("./project/types/ProjectSIMutation") },
  ProjectSIMutationLevel: { screen: () => import("./project/types/ProjectSIMutationLevel") },
  ProjectSISelectTemplate: {
    screen: () => import("./project/types/ProjectSISelectTemplate"),
    title: "模板选择",
  },
  ProjectSIMutationNew: { screen: () => import("./project/tasks/ProjectSIMutationNew") },
  ProjectSICheckProgress: { screen: () => import("./project/tasks/ProjectSICheckProgress") },
  ProjectSICheckResult: { screen: () => import("./project/tasks/ProjectSICheckResult") },
  ProjectSITaskResultCheckers: {
    screen: () => import("./project/tasks/ProjectSITaskResultCheckers"),
    title: "检查记录",
  },
  ProjectSITaskRecordDetail: {
    screen: () => import("./project/records/ProjectSITaskRecordDetail"),
    title: "个人检查记录",
  },
  ProjectSIRecordMutation: {
    screen: () => import("./project/records/ProjectSIRecordMutation"),
    title: "编辑任务",
  },

  SpecialInspection: { screen: () => import("./company/SpecialInspection"), title: "任务管理" },
  SIManageDetail: { screen: () => import("./company/tasks/SIManageDetail") },
  SIManageDetailBase: {
    screen: () => import("./company/tasks/SIManageDetailBase"),
    title: "基本信息",
  },
  SICheckerList: { screen: () => import("./company/records/SICheckerList"), title: "检查记录" },
  SITaskRecords: { screen: () => import("./company/records/SITaskRecords") },
  SIMineCreate: { screen: () => import("./company/records/SIMineCreate"), title: "编辑任务" },
  SIDetail: { screen: () => import("./company/records/SIDetail"), title: "专项检查" },
  SIDetailProblem: { screen: () => import("./company/records/SIDetailProblem"), title: "问题详情" },
  SIManageCheckProject: {
    screen: () => import("./company/records/SIManageCheckProject"),
    title: "项目",
  },
  SIManageCheckProblemEdit: {
    screen: () => import("./company/records/SIManageCheckProblemEdit"),
  },

  // Both kinds of inspection show their trees on the same pages.
  ProjectSICheckInfo: {
    screen: screenIn(tree, (file) => file.ProjectCheckTree),
    title: "检查内容",
  },
  ProjectSICheckInfoEdit: {
    screen: screenIn(judge, (file) => file.ProjectJudgeContents),
  },
  ProjectSICheckInfoDetail: {
    screen: screenIn(read, (file) => file.ProjectReadContents),
    title: "项目",
  },
  ProjectSICheckInfoEditDetail: { screen: content },
  SIManageCheckInfo: {
    screen: screenIn(tree, (file) => file.CompanyCheckTree),
    title: "检查内容",
  },
  SIManageCheckInfoEdit: {
    screen: screenIn(judge, (file) => file.CompanyJudgeContents),
  },
  SIManageCheckInfoDetail: {
    screen: screenIn(read, (file) => file.CompanyReadContents),
    title: "项目",
  },
  SIManageCheckInfoEditDetail: { screen: content },
};
