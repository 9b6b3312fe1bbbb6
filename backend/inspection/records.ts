/** Samples that are inspected, goods that come to the site, and works that are accepted. */

/** What the three kinds of records share. */
interface SheetRow {
  id: string;
  projectId: string;
  buildOrgId: string;
  remark: string;
  isCommit: boolean;
  /** The member who made it; a draft is that member's. */
  authorId: string;
  createTime: string;
  commitTime: string;
  /** Opens the shared page without an account. */
  shareKey: string;
}

export interface GoodsModel {
  name?: string | null;
  quantity?: number | null;
  unit?: string | null;
  batchNumber?: string | null;
}

export interface InspectObject {
  name?: string | null;
  brandName?: string | null;
  unit?: string | null;
  unitEngineerId?: string | null;
  location?: string | null;
  models?: GoodsModel[] | null;
}

export interface InspectRow extends SheetRow {
  inspectType: string;
  targetType: string;
  inspectObject: InspectObject;
  witnessItem: string;
  /** Ids here and below are those of project members. */
  witnessUserId: string;
  otherWitness: string;
  sampleTime: string;
  submissionTime: string;
  finishTime: string;
  sampleInfo: string;
  testNo: string;
  testAgency: string;
  testFiles: object[];
  fileList: object[];
  status: string;
  isComplete: boolean;
  /** The acceptance of goods that it came with; "" for one made by itself. */
  sourceId: string;
}

interface SiteGoods {
  name?: string | null;
  goodsType?: string | null;
  supplier?: string | null;
  brandName?: string | null;
  location?: string | null;
  deliveryNumber?: string | null;
  tradingNumber?: string | null;
  models?: GoodsModel[] | null;
}

export interface SiteAcceptRow extends SheetRow {
  goods: SiteGoods;
  enterTime: string;
  enterStatus: string;
  acceptPersonIds: string[];
  otherAcceptPerson: string;
  isInspection: boolean;
  isWitness: boolean;
  isParallel: boolean;
  files: object[];
  attaches: object[];
}

interface LotCheckItem {
  name: string;
  isMaster?: boolean | null;
  isPass?: boolean | null;
  desc?: string | null;
}

export interface LotAcceptRow extends SheetRow {
  unitEngineerId: string;
  type: string;
  content: string;
  divisionEngineer: string;
  location: string;
  isHidden: boolean | null;
  supervisorIds: string[];
  otherAcceptPerson: string;
  checkItems: LotCheckItem[];
  isPass: boolean;
  acceptTime: string;
  files: object[];
}

export interface DesignateMaterialRow {
  id: string;
  projectId: string;
  name: string;
  brands: string[];
  remark: string;
}

declare module "../core/database" {
  interface Records {
    inspects: InspectRow;
    siteAccepts: SiteAcceptRow;
    lotAccepts: LotAcceptRow;
    designateMaterials: DesignateMaterialRow;
  }
}
