import { type RouteEntries, screenIn } from "@/core/navigation/routeEntry";
import type { ProjectScope } from "@/core/session/scope";
import type { GoodsSubject } from "./goods/SiteAcceptStore";
import type { GoodsModel } from "./goodsModel";
import type { PointNode, PointParams } from "./points/pointParams";
import type { InspectFields } from "./samples/inspectFields";
import type { ParallelItem } from "./samples/ParallelCheckItem";
import type { SheetBoard } from "./sheetBoard";
import type { CheckPoint } from "./works/worksFields";

type ListParams = { board?: SheetBoard } | undefined;

type InspectParams =
  | {
      /** The sheet to go on with; none for a new one. */
      id?: string;
      /** What a new one begins with, and the project that it belongs to. */
      start?: InspectFields;
      scope?: ProjectScope;
      /** What the sample of a new one is taken of, as far as it is known. */
      targetType?: "Material" | "Piece";
      /** Takes the inspection of goods, which is stored with them. */
      handBack?: (inspect: InspectFields) => void;
      /** Takes the record that was stored. */
      onSaved?: (id: string) => void;
      /** Closes what showed the sheet that was deleted. */
      onDeleted?: () => void;
    }
  | undefined;

type SheetParams = {
  /** Either names the sheet. */
  sheetId?: string;
  id?: string;
  /** A dashboard's filter: the sheet is only read. */
  board?: object;
};

interface InspectionRoutes {
  Examine: { board?: object } | undefined;
  ExamineTaskList: ListParams;
  ExamineDetail: {
    id: string;
    /** A dashboard's filter: the sheet is only read. */
    board?: object | false;
    /** The kind of sheet, as far as it is known. */
    type?: string;
  };
  ExamineChangeStatus: { id: string };
  ExamineWitnessCreate: InspectParams;
  ExamineParallelCreate: InspectParams;
  LotAcceptance: ListParams;
  LotAcceptDetail: SheetParams;
  CreateAccept:
    | {
        /** The sheet to go on with; none for a new one. */
        id?: string;
        /** "copy" begins a new sheet like it. */
        type?: string;
        /** Takes the record that was stored. */
        onSaved?: (id: string) => void;
      }
    | undefined;
  AcceptManualPoint: { form: CheckPoint; projectId: string; cb: (point: CheckPoint) => void };
  AcceptLotCreate: { sheetId?: string; id?: string } | undefined;
  AcceptLotDetail: SheetParams;
  CheckItem: {
    checkItems: readonly CheckPoint[];
    cb: (items: readonly CheckPoint[]) => void;
  };
  Acceptance: undefined;
  AllAcceptSheets: ListParams;
  AcceptMaterialCreate:
    | {
        /** The kind of goods that a new sheet begins with. */
        acceptType?: string;
        /** Either names the sheet to go on with; none for a new one. */
        sheetId?: string;
        id?: string;
        /** Begins a new sheet like this one. */
        copySiteAcceptId?: string;
        /** Takes the record that was stored. */
        onSaved?: (id: string) => void;
      }
    | undefined;
  AcceptanceAddDetail: {
    form: GoodsModel;
    /** The goods that it is a model of. */
    subject: GoodsSubject;
    confirm: (model: GoodsModel) => void;
  };
  MaterialsRecordDetail: {
    sheetId: string;
    /** A dashboard's filter: the sheet is only read. */
    board?: object;
  };
  MaterialsRecordDetailModels: { sheet?: GoodsModel };
  CreateCheckItem: { cb: (item: CheckPoint) => void };
  ExamineItem: undefined;
  ParallelCheckItem: { item?: ParallelItem; cb: (item: ParallelItem) => void };
  ParallelInspectPoint: PointParams;
  ParallelEngineerNode: PointParams & { node: PointNode };
  ParallelSearchPoint: PointParams;
  BaseDataMaterials: { projectId?: string } | undefined;
  BaseDataMaterialsAcceptance: {
    /** The material to change; none for a new one. */
    id?: string;
    projectId?: string;
  };
}

declare module "@/core/navigation/navigation" {
  interface RouteParams extends InspectionRoutes {}
}

const worksDetail = () => import("./works/LotAcceptDetail");
const inspectPage = () => import("./samples/InspectPage");

export const routes: RouteEntries<keyof InspectionRoutes> = {
  Examine: { screen: () => import("./samples/Examine"), title: "检验" },
  ExamineTaskList: { screen: () => import("./samples/ExamineTaskList"), title: "检验" },
  ExamineDetail: { screen: () => import("./samples/ExamineDetail") },
  ExamineChangeStatus: { screen: () => import("./samples/ExamineChangeStatus") },
  ExamineWitnessCreate: {
    screen: screenIn(inspectPage, (file) => file.ExamineWitnessCreate),
    title: "见证检验",
  },
  ExamineParallelCreate: {
    screen: screenIn(inspectPage, (file) => file.ExamineParallelCreate),
    title: "平行检验",
  },
  LotAcceptance: { screen: () => import("./works/LotAcceptance"), title: "工程验收" },
  LotAcceptDetail: {
    screen: screenIn(worksDetail, (file) => file.LotAcceptDetail),
    title: "工程验收",
  },
  CreateAccept: { screen: () => import("./works/CreateAccept"), title: "工程验收" },
  AcceptManualPoint: { screen: () => import("./works/AcceptManualPoint"), title: "添加检查点" },
  AcceptLotCreate: { screen: () => import("./older/AcceptLotCreate"), title: "工程验收记录" },
  AcceptLotDetail: {
    screen: screenIn(worksDetail, (file) => file.AcceptLotDetail),
    title: "工程验收详情",
  },
  CheckItem: { screen: () => import("./older/CheckItem"), title: "检查项" },
  CreateCheckItem: { screen: () => import("./older/CreateCheckItem"), title: "新增检查项" },
  ExamineItem: { screen: () => import("./older/ExamineItem"), title: "检查项" },
  AllAcceptSheets: { screen: () => import("./goods/AllAcceptSheets"), title: "进场验收" },
  AcceptMaterialCreate: { screen: () => import("./goods/AcceptMaterialCreate") },
  AcceptanceAddDetail: {
    screen: () => import("./goods/AcceptanceAddDetail"),
    title: "添加/编辑材料",
  },
  MaterialsRecordDetail: { screen: () => import("./goods/MaterialsRecordDetail") },
  MaterialsRecordDetailModels: {
    screen: () => import("./goods/MaterialsRecordDetailModels"),
    title: "物料详情",
  },
  Acceptance: { screen: () => import("./goods/Acceptance"), title: "验收" },
  ParallelCheckItem: { screen: () => import("./samples/ParallelCheckItem"), title: "检查项目" },
  ParallelInspectPoint: {
    screen: () => import("./points/ParallelInspectPoint"),
    title: "检查点",
  },
  ParallelEngineerNode: { screen: () => import("./points/ParallelEngineerNode") },
  ParallelSearchPoint: { screen: () => import("./points/ParallelSearchPoint"), title: "检查点" },
  BaseDataMaterials: {
    screen: () => import("./materials/BaseDataMaterials"),
    title: "甲指材料列表",
  },
  BaseDataMaterialsAcceptance: {
    screen: () => import("./materials/BaseDataMaterialsAcceptance"),
    title: "新建甲指材料",
  },
};
