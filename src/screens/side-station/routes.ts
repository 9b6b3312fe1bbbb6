import type { ProblemForm } from "@/components/detail/problemForms";
import type { RouteEntries } from "@/core/navigation/routeEntry";
import type { ProjectScope } from "@/core/session/scope";
import type { CheckContent, SitePoint, Stage } from "./checks/checkContent";
import type { CustomContent } from "./checks/SiteCustomPoint";
import type { MachineType } from "./machinery/AddAndEditMachinery";
import type { QuestionParams } from "./older/CreatQuestion";
import type { PreCheckRecord } from "./older/PreCheckItems";
import type { ProcessCheckEntry } from "./older/ProcessChecks";
import type { SiteStart } from "./record/siteFields";
import type { SiteBoard } from "./siteFilter";
import type { SpotCheck } from "./types/SiteTypeStore";

/** Of a dashboard's filter only the project counts: machines stay for months. */
interface MachineBoard {
  projectId?: string;
}

type SiteListParams =
  | {
      board?: SiteBoard;
      /** Only the user's own unfinished records. */
      byType?: boolean;
    }
  | undefined;

interface SideStationRoutes {
  SiteStation: SiteListParams;
  SiteStationTaskPlaza: SiteListParams;
  SiteAdd:
    | {
        /** Takes the record that was stored. */
        onSaved?: (id: string) => void;
      }
    | undefined;
  SiteEdit: {
    /** The record to open again; none for a new one. */
    id?: string;
    /** The type that a new one begins with. */
    workSupervise?: SiteStart;
    /** Runs after a save or a submit. */
    cb?: () => void;
    /** Takes the record that was stored. */
    onSaved?: (id: string) => void;
    /** Closes what showed the record that was deleted. */
    onDeleted?: () => void;
  };
  SiteDetail: {
    id: string;
    /** A dashboard's filter: the record sheet isn't offered. */
    board?: object;
  };
  EditSiteLog: {
    id: string;
    /** The sheet's address, or with `isPreview` that of a page that shows it. */
    uri: string;
    /** Submits as it is or to an auditor, or decides as the auditor; none to read. */
    type?: "submit" | "waitSubmit" | "auditor";
    submit?: (auditMemberId?: string) => Promise<void>;
    /** The record's project, and the member that the user is there; else the current one's. */
    projectId?: string;
    memberId?: string;
    isPreview?: boolean;
  };
  SiteCheckInfo: { check: SitePoint; cb: (check: SitePoint) => void };
  CheckStand: { stand?: string | null };
  SiteCustomPoint: {
    item?: CheckContent & { type?: Stage };
    cb: (content: CustomContent) => void;
  };
  SiteCreate:
    | {
        name?: string;
        /** Takes the record that was stored for a task. */
        onSaved?: (id: string) => void;
      }
    | undefined;
  SiteSetting: undefined;
  BaseDataSiteStationType: { projectId?: string } | undefined;
  BaseDataAddSiteStationType: {
    /** The type to change; none for a new one. */
    id?: string;
    projectId?: string;
  };
  BaseDataAddSpotCheck: {
    /** None for a new one. */
    checkPoint?: SpotCheck;
    cb: (checkPoint: SpotCheck) => void;
    del?: () => void;
  };
  BaseDataImpSiteStationType: { projectId?: string } | undefined;
  PreCheckItems: { preCheck?: PreCheckRecord; cb?: (record: PreCheckRecord) => void };
  ProcessChecks: {
    processChecks?: readonly ProcessCheckEntry[];
    cb?: (checks: readonly ProcessCheckEntry[]) => void;
  };
  NewProcessCheck: { cb?: (check: ProcessCheckEntry) => void };
  SiteLogAuditor: { auditorId?: string; cb?: (memberId: string) => void };
  CreatQuestion: QuestionParams;
  MachineryHome: { board?: MachineBoard } | undefined;
  MachineryList: { machineType?: MachineType; board?: MachineBoard };
  MachineCategory: undefined;
  EditCategory: { id: string; name: string } | undefined;
  AddAndEditMachinery:
    | {
        /** The entry to change; none for a new one. */
        id?: string;
        /** What a new one begins with. */
        machineType?: MachineType;
        projectId?: string;
      }
    | undefined;
  MachineryDetail: {
    id: string;
    /** A dashboard's filter: the entry is only read. */
    board?: object;
  };
  ExitAcceptanceDetails: {
    id: string;
    /** Who the user is in the machines' project. */
    scope?: ProjectScope;
  };
  CheckProblemItem: {
    /** The questions that were answered with "不符合". */
    point: readonly string[];
    problemItem: ProblemForm;
    projectId?: string;
    cb: (problem: ProblemForm) => void;
  };
}

declare module "@/core/navigation/navigation" {
  interface RouteParams extends SideStationRoutes {}
}

const siteStation = () => import("./SiteStation");

export const routes: RouteEntries<keyof SideStationRoutes> = {
  SiteStation: { screen: siteStation, title: "旁站" },
  SiteStationTaskPlaza: { screen: siteStation, title: "旁站" },
  SiteAdd: { screen: () => import("./SiteAdd"), title: "创建旁站" },
  SiteEdit: { screen: () => import("./record/SiteEdit"), title: "旁站" },
  SiteDetail: { screen: () => import("./SiteDetail"), title: "旁站" },
  EditSiteLog: { screen: () => import("./record/EditSiteLog") },
  SiteCheckInfo: { screen: () => import("./checks/SiteCheckInfo"), title: "检查内容" },
  CheckStand: { screen: () => import("./checks/CheckStand"), title: "检查标准" },
  SiteCustomPoint: { screen: () => import("./checks/SiteCustomPoint"), title: "检查内容" },
  CheckProblemItem: { screen: () => import("./checks/CheckProblemItem"), title: "选择问题点" },
  MachineryHome: { screen: () => import("./machinery/MachineryHome"), title: "施工机械管理" },
  MachineryList: { screen: () => import("./machinery/MachineryList"), title: "施工机械清单" },
  MachineCategory: { screen: () => import("./machinery/MachineCategory"), title: "类别维护" },
  EditCategory: { screen: () => import("./machinery/EditCategory") },
  AddAndEditMachinery: {
    screen: () => import("./machinery/AddAndEditMachinery"),
    title: "施工机械进场记录",
  },
  MachineryDetail: { screen: () => import("./machinery/MachineryDetail"), title: "机械设备详情" },
  ExitAcceptanceDetails: {
    screen: () => import("./machinery/ExitAcceptanceDetails"),
    title: "设备进退场验收详情",
  },
  SiteCreate: { screen: () => import("./SiteCreate") },
  SiteSetting: { screen: () => import("./SiteSetting"), title: "旁站配置" },
  BaseDataSiteStationType: {
    screen: () => import("./types/BaseDataSiteStationType"),
    title: "旁站类型",
  },
  BaseDataAddSiteStationType: { screen: () => import("./types/BaseDataAddSiteStationType") },
  BaseDataAddSpotCheck: { screen: () => import("./types/BaseDataAddSpotCheck") },
  BaseDataImpSiteStationType: { screen: () => import("./types/BaseDataImpSiteStationType") },
  PreCheckItems: { screen: () => import("./older/PreCheckItems"), title: "施工现场情况" },
  ProcessChecks: { screen: () => import("./older/ProcessChecks"), title: "监理抽检数据" },
  NewProcessCheck: { screen: () => import("./older/NewProcessCheck"), title: "新建抽检数据项" },
  SiteLogAuditor: { screen: () => import("./older/SiteLogAuditor"), title: "选择人员" },
  CreatQuestion: { screen: () => import("./older/CreatQuestion") },
};
