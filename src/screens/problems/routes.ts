import type { UploadItem } from "@/components/media";
import type { RouteEntries } from "@/core/navigation/routeEntry";
import type { SafetyCheck } from "@/screens/patrol/safetyCheck";
import type { WorkFace } from "@/screens/patrol/workFace";
import type { CheckChoice } from "./checkChoice";
import type {
  CheckedDanger,
  ClassedDanger,
  PickedDanger,
  PickedPoint,
  PointedDanger,
} from "./issueParams";
import type { IssueParams } from "./problemFields";
import type { ProblemBoard } from "./problemFilter";
import type { QualityKind } from "./quality/QualityPointFinder";
import type { CheckPlace } from "./walk/safetyCheckOf";
import type { WalkRecord } from "./walk/walkRecord";

type CheckPointParams = {
  /** "select" picks the points that make a problem; otherwise each point gets a result. */
  type?: string;
  /** The danger whose points they are. */
  hiddenDangers?: CheckedDanger;
} & (
  | { goCheckPoint?: false; cb?(choice: CheckChoice): void }
  | {
      /** Leads on to the page of the safety check, whose check `cb` gets. */
      goCheckPoint: true;
      /** Where the check is made, as far as the danger doesn't say. */
      itemForm?: CheckPlace;
      quickPic?: readonly UploadItem[];
      cb?(check: SafetyCheck & CheckPlace): void;
    }
);

interface QualityCheckParams {
  /** What is being worked on; any name begins with the first category. */
  operation?: string;
  /** Gets the check of a work face, laid over `itemForm`; takes the place of `cb`. */
  jump?(item: Partial<WorkFace>): void;
  itemForm?: Partial<WorkFace>;
  cb?(check: { type: QualityKind; point: { name: string; isPass: boolean }[] }): void;
}

interface ProblemsRoutes {
  IssueCreateAndEdit: IssueParams | undefined;
  IssueFormEdit:
    | (Omit<IssueParams, "problemItem" | "form"> & {
        /** One problem of another record's list, to be handed back. */
        problemList?: IssueParams["problemItem"];
      })
    | undefined;
  IssueDangerSource: {
    projectId?: string;
    /** Dangerous works are listed for any level but "General". */
    hiddenDangerLevel?: string;
    onPress?(danger: PickedDanger): void;
    /** Takes the place of `onPress` when more pages follow; `done` closes them all. */
    jump?(danger: PickedDanger, done: () => void): void;
  };
  SelectIssueCheckItems: {
    /** What can be chosen from. */
    dangerousEngineerType?: PointedDanger;
    onChange: (points: PickedPoint[]) => void;
  };
  CheckPointAdd: CheckPointParams;
  CheckPointAddMore: CheckPointParams;
  quailtyCheck: QualityCheckParams;
  quailtyCheckAdd: QualityCheckParams;
  IsssuQuailtyCheckItem: {
    onChange?(problem: { qualityType: QualityKind; desc: string }): void;
  };
  CheckPoint: {
    /** What was found before. */
    checkPoint?: Partial<WalkRecord>;
    hiddenDangers?: CheckedDanger;
    /** Only to be read. */
    disabled?: boolean;
    cb?(walk: WalkRecord, danger?: CheckedDanger): void;
  };
  GetDangerClass: {
    datasource?: readonly ClassedDanger[];
    value?: unknown;
    idField?: string;
    label?: string;
    cb?(danger: ClassedDanger, choice: CheckChoice): void;
  };
  IssueStatistics: undefined;
  IssueDrafts: undefined;
  Issue:
    | {
        /** What a dashboard has narrowed the list to; it can only be read then. */
        board?: ProblemBoard;
        isDangerous?: boolean;
        isOverview?: boolean;
        /** "myTodo" starts with the open problems. */
        type?: string;
      }
    | undefined;
  IssueDetail: {
    id: string | null | undefined;
    board?: object;
    isDangerous?: boolean;
    /** Lets a problem be followed up in spite of a board. */
    isOverview?: boolean;
  };
  IssueCreateResult: {
    id: string;
    type?: string | null;
    /** The member that the user is in the problem's project. */
    checkUserId?: string;
  };
  Draft:
    | {
        draftType?: string;
        projectId?: string;
      }
    | undefined;
}

declare module "@/core/navigation/navigation" {
  interface RouteParams extends ProblemsRoutes {}
}

export const routes: RouteEntries<keyof ProblemsRoutes> = {
  Issue: { screen: () => import("./Issue"), title: "问题管理" },
  IssueDetail: { screen: () => import("./IssueDetail"), title: "问题详情" },
  IssueCreateResult: { screen: () => import("./IssueCreateResult"), title: "检查结果" },
  IssueCreateAndEdit: { screen: () => import("./IssueCreateAndEdit"), title: "创建问题" },
  IssueFormEdit: { screen: () => import("./IssueFormEdit"), title: "创建问题" },
  IssueDangerSource: { screen: () => import("./IssueDangerSource"), title: "选择危险源" },
  SelectIssueCheckItems: { screen: () => import("./SelectIssueCheckItems"), title: "选择检查点" },
  CheckPointAdd: { screen: () => import("./CheckPointAdd"), title: "检查点" },
  CheckPointAddMore: { screen: () => import("./CheckPointAdd"), title: "检查点" },
  CheckPoint: { screen: () => import("./walk/CheckPoint"), title: "检查点" },
  GetDangerClass: { screen: () => import("./walk/GetDangerClass"), title: "选择隐患类型" },
  quailtyCheck: { screen: () => import("./quality/QualityCheck"), title: "选择质量检查点" },
  quailtyCheckAdd: { screen: () => import("./quality/QualityCheck"), title: "选择质量检查点" },
  IsssuQuailtyCheckItem: {
    screen: () => import("./quality/QualityProblemPoints"),
    title: "选择质量检查点",
  },
  IssueStatistics: { screen: () => import("./statistics/IssueStatistics"), title: "问题统计" },
  IssueDrafts: { screen: () => import("./drafts/IssueDrafts"), title: "草稿箱" },
  Draft: { screen: () => import("./drafts/Draft"), title: "草稿箱" },
};
