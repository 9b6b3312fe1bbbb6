import type { RouteEntries } from "@/core/navigation/routeEntry";
import type { Answer } from "@/core/navigation/useHandOver";
import type { OpenFolder } from "@/screens/cloud/FolderBreadcrumb";
import type { AcceptStart } from "./acceptance/acceptFields";
import type { WorkBoard } from "./work/workTab";
import type { PickedWork } from "./works/DangerousWorksStore";

/** A chosen dangerous work, what it is called, and the works of its kind. */
export interface ChosenWork {
  engineer: PickedWork;
  label: string;
  dangerType: { typeName: string; engineers: readonly PickedWork[] };
}

interface DangerousRoutes {
  Dangerous: undefined;
  DangerousList:
    | {
        /** Whose works are shown; the current project's when left out. */
        projectId?: string;
        /** Only the works on this unit project. */
        unitId?: string;
      }
    | undefined;
  CreateDangerousList:
    | {
        /** The work to change; none for a new one. */
        id?: string;
        projectId?: string;
      }
    | undefined;
  DangerousItemDetail: {
    id: string;
    /** The work's project; the current one when left out. */
    projectId?: string;
  };
  DangerousMaterial:
    | {
        /** The folder shown; the top of the cabinet when left out. */
        boxId?: string;
        boxName?: string;
        /** The pages that lead to it. */
        above?: readonly OpenFolder[];
      }
    | undefined;
  SearchDangerousMaterial: {
    /** The folder below which to look. */
    parentId: string;
  };
  MutateDangerous: { id?: string } | undefined;
  DangerousFlow: { processNames?: readonly string[]; cb: (names: string[]) => void };
  /** `id`: the document to change; none for new ones. */
  DangerousDocCreate: { id?: string } | undefined;
  DangerousDetail: {
    id: string;
    /** The work's project; the current one when left out. */
    projectId?: string;
    board?: WorkBoard;
  };
  DangerousSchema: { id: string };
  MutateFlow: {
    /** The work and its stage. */
    id: string;
    processId: string;
    /** What is recorded already. */
    checkTime?: string;
    remark?: string;
    isEdit?: boolean;
  };
  DangerousAccept: undefined;
  DangerousAcceptDetail: { id: string };
  CreateDangerousAccept:
    | (AcceptStart & {
        /** The acceptance to open again; none for a new one. */
        id?: string;
      })
    | undefined;
  SelectDanger: undefined;
  SelectEngineer: {
    /** The work chosen before. */
    value?: string | null;
    projectId?: string;
    /** "DangerousPatrol" has each work bring its latest patrol along. */
    source?: string;
    confirm: (choice: ChosenWork) => Answer;
  };
}

declare module "@/core/navigation/navigation" {
  interface RouteParams extends DangerousRoutes {}
}

export const routes: RouteEntries<keyof DangerousRoutes> = {
  DangerousMaterial: { screen: () => import("./DangerousMaterial"), title: "危大工程资料" },
  SearchDangerousMaterial: { screen: () => import("./SearchDangerousMaterial") },
  MutateDangerous: { screen: () => import("./fullForm/MutateDangerous") },
  DangerousFlow: { screen: () => import("./fullForm/DangerousFlow"), title: "流程设置" },
  DangerousDocCreate: { screen: () => import("./documents/DangerousDocCreate") },
  DangerousDetail: { screen: () => import("./work/DangerousDetail") },
  DangerousSchema: { screen: () => import("./work/DangerousSchema"), title: "危大工程详情" },
  MutateFlow: { screen: () => import("./work/MutateFlow") },
  DangerousAccept: { screen: () => import("./acceptance/DangerousAccept"), title: "验收" },
  DangerousAcceptDetail: {
    screen: () => import("./acceptance/DangerousAcceptDetail"),
    title: "危大验收",
  },
  CreateDangerousAccept: {
    screen: () => import("./acceptance/CreateDangerousAccept"),
    title: "危大验收",
  },
  Dangerous: { screen: () => import("./home/Dangerous"), title: "危大工程" },
  DangerousList: { screen: () => import("./works/DangerousList"), title: "危大清单" },
  CreateDangerousList: { screen: () => import("./works/CreateDangerousList") },
  DangerousItemDetail: { screen: () => import("./works/DangerousItemDetail"), title: "详情" },
  SelectDanger: { screen: () => import("./works/SelectDanger"), title: "选择危大工程" },
  SelectEngineer: { screen: () => import("./works/SelectEngineer"), title: "选择危大工程" },
};
