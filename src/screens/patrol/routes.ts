import type { UploadItem } from "@/components/media";
import type { RouteEntries } from "@/core/navigation/routeEntry";
import type { ProjectScope } from "@/core/session/scope";
import type { SingleChoice } from "@/screens/pickers/commonPageParams";
import type { DangerSource as ProjectDangerSource } from "@/screens/pickers/dangers/DangerSourcePickStore";
import type { ProgressItem } from "./CheckItemProgress";
import type { CheckedDanger } from "./detail/CheckResults";
import type { SearchedField } from "./PatrolFormSearch";
import type { PatrolParams } from "./patrolFields";
import type { PatrolBoard } from "./patrolFilter";
import type { Resident } from "./remodel/RemodelStore";
import type { CheckedEntry } from "./SafeChecking";
import type { CheckPoint, SafetyCheck } from "./safetyCheck";
import type { WorkFace } from "./workFace";

interface PatrolRoutes {
  Patrol: undefined;
  PatrolSheet:
    | (PatrolParams & {
        /** Runs after a save or a submit. */
        cb?: () => void;
        /** Takes the record that was stored. */
        onSaved?: (id: string) => void;
        /** Closes what showed the sheet that was deleted. */
        onDeleted?: () => void;
      })
    | undefined;
  AllPatrolRecord:
    | {
        board?: PatrolBoard;
        isDangerous?: boolean;
      }
    | undefined;
  PatrolSheetDetail: {
    sheetId?: string;
    /** What its opener takes a draft for; what is submitted says itself whether it is a dangerous work's patrol. */
    isDangerous?: boolean;
    /** A dashboard's filter: the sheet is only read. */
    board?: object;
    /** "viewCheckItem" shows only the verdicts in `dangers`. */
    pageType?: string;
    dangers?: readonly CheckedDanger[];
  };
  MultiScope: {
    itemForm: WorkFace;
    /** Its place in the patrol's list; none for a new one. */
    itemIndex?: number;
    scope: ProjectScope;
    quickPic?: readonly UploadItem[];
    cb: (face: WorkFace, index?: number) => void;
  };
  CheckItemSafety: {
    /** None for a new check. */
    checkItem?: SafetyCheck;
    checkItemIndex?: number;
    /** The page closes by itself once it has handed the check over. */
    isEdit?: boolean;
    scope?: ProjectScope;
    quickPic?: readonly UploadItem[];
    cb: (check: SafetyCheck, index?: number) => void;
  };
  CheckItemSafetySelect: SingleChoice & {
    /** Reads the choices anew after one was added elsewhere. */
    refList?: () => Promise<readonly object[]>;
  };
  CheckItemProgress: {
    /** None for a new check. */
    itemForm?: ProgressItem;
    index?: number;
    quickPic?: readonly UploadItem[];
    cb?: (item: ProgressItem, index?: number) => void;
  };
  DangerSource: { selectedId?: string; cb?: (source: ProjectDangerSource) => void };
  SafeChecking: {
    datasource?: readonly CheckedEntry[];
    cb?: (list: readonly CheckedEntry[]) => void;
  };
  PatrolFormSearch: {
    type: SearchedField;
    value?: string;
    confirm?: (text: string) => void;
  };
  QuickAdd: undefined;
  ContinueAdd: undefined;
  AddPoint: {
    checkItem: CheckPoint;
    /** Its place in the list; -1 for a new one. */
    checkIndex: number;
    /** Given for quality points: the kinds that they may be of. */
    typeList?: readonly { value: string; label: string }[];
    scope?: ProjectScope;
    cb: (point: CheckPoint, index: number) => void;
  };
  Remodel: { board?: object } | undefined;
  RemodelList: { board?: object } | undefined;
  RemodelAdd:
    | {
        /** Of a new record: "Device", "Pipe" or "SurgeBox". */
        installType?: string;
        /** The record to open again; none for a new one. */
        sheetId?: string;
        id?: string;
        /** Closes what showed the record that was deleted. */
        onDeleted?: () => void;
      }
    | undefined;
  RemodelSearch: {
    projectId: string;
    villageId: string;
    /** The id of the house chosen so far. */
    value?: string;
    emptyText?: string;
    onPress: (resident: Resident) => void;
  };
  RemodelDetail: {
    sheetId: string;
    /** A dashboard's filter: the record is only read. */
    board?: object;
    pageType?: string;
  };
  EditPhotos: { item: UploadItem; cb: (photo: UploadItem) => void };
}

declare module "@/core/navigation/navigation" {
  interface RouteParams extends PatrolRoutes {}
}

export const routes: RouteEntries<keyof PatrolRoutes> = {
  Patrol: { screen: () => import("./Patrol"), title: "巡视" },
  PatrolSheet: { screen: () => import("./PatrolSheet") },
  AllPatrolRecord: { screen: () => import("./AllPatrolRecord"), title: "更多巡视记录" },
  PatrolSheetDetail: {
    screen: () => import("./detail/PatrolSheetDetail"),
    title: "巡视记录详情",
  },
  MultiScope: { screen: () => import("./MultiScope"), title: "作业面" },
  CheckItemSafety: { screen: () => import("./CheckItemSafety"), title: "安全检查" },
  CheckItemSafetySelect: { screen: () => import("./CheckItemSafetySelect") },
  Remodel: { screen: () => import("./remodel/Remodel"), title: "双代改造" },
  RemodelList: { screen: () => import("./remodel/RemodelList"), title: "双代改造" },
  RemodelAdd: { screen: () => import("./remodel/RemodelAdd"), title: "编辑安装" },
  RemodelSearch: { screen: () => import("./remodel/RemodelSearch") },
  RemodelDetail: { screen: () => import("./remodel/RemodelDetail"), title: "安装详情" },
  CheckItemProgress: { screen: () => import("./CheckItemProgress"), title: "进度检查" },
  DangerSource: { screen: () => import("./DangerSource"), title: "危险源" },
  SafeChecking: { screen: () => import("./SafeChecking"), title: "安全检查项" },
  PatrolFormSearch: { screen: () => import("./PatrolFormSearch"), header: false },
  QuickAdd: { screen: () => import("./quickAdd/QuickAdd"), header: false, edge: "#000" },
  ContinueAdd: { screen: () => import("./quickAdd/ContinueAdd"), title: "快速添加" },
  AddPoint: { screen: () => import("./AddPoint"), title: "添加检查点" },
  EditPhotos: { screen: () => import("./EditPhotos"), title: "编辑信息" },
};
