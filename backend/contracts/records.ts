/*
 * Declares the rows that contracts, their payments, agreements and bids are kept in, and merges
 * them into the shared record types. Nothing here runs: the declarations let `db.of("contracts")`
 * and its like return typed collections. Rows refer to each other by plain ids, which the
 * collections don't check.
 */
import type { FileInfo } from "../../src/components/media/uploadItem";

export interface StoredFile extends Partial<FileInfo> {
  id?: string | null;
  ext?: string | null;
  creator?: string | null;
  createTime?: string | null;
}

/** Amounts are in yuan; `projectAmount` alone is in ten thousand. */
export interface ContractRow {
  id: string;
  companyId: string;
  type: string;
  status: string;
  signDeptId: string;
  /**
   * Set once the bid exists; the seed links every second contract to one.
   */
  bidId?: string;
  /** Who of the staff sees to it that it is paid. */
  recoveryId?: string;
  code?: string | null;
  customerName?: string | null;
  projectName?: string | null;
  funType?: string | null;
  tags?: string[] | null;
  moneyAmount?: number | null;
  projectAmount?: number | null;
  /**
   * In percent of `projectAmount`. The seed reckons 3000 (ten thousand yuan) × 1.2 × 100 = 360,000
   * yuan for `moneyAmount`.
   */
  rate?: number | null;
  supName?: string | null;
  signStaffName?: string | null;
  signDate?: string | null;
  startDate?: string | null;
  endDate?: string | null;
  remark?: string | null;
  attaches: StoredFile[];
}

export interface PlanRow {
  id: string;
  contractId: string;
  name: string;
  contractAmount: number;
  contractDate: string;
  remark?: string | null;
}

export interface ReturnRow {
  id: string;
  contractId: string;
  /**
   * The instalment that this payment settles, wholly or in part.
   */
  contractPlanId?: string | null;
  code?: string | null;
  moneyAmount: number;
  returnDate: string;
  type?: string | null;
  status?: string | null;
  invoiceAmount?: number | null;
  remark?: string | null;
  createdByName?: string | null;
  lastUpdatedByName?: string | null;
  attaches?: StoredFile[] | null;
}

export interface AgreementRow {
  id: string;
  contractId: string;
  name: string;
  code?: string | null;
  signStaffName?: string | null;
  signDeptId?: string | null;
  signDate?: string | null;
  remark?: string | null;
  attaches: StoredFile[];
}

export interface BidRow {
  id: string;
  companyId: string;
  /**
   * Held in the bid itself rather than looked up by id.
   */
  employer: { id: string; name: string };
  projectName: string;
  regionCode: string;
  projectAddress: string;
  chargeDepartmentId: string;
  chargeStaffId: string;
  agency: string;
  bidType: string;
  publicDate: string;
  openDate: string;
  openAddress: string;
  winDate: string;
  deposit: number;
  depositStatus: string;
  resultType: string;
  winMoney: number;
  winCompany: string;
  remark: string;
  files: StoredFile[];
}

/**
 * Each key is the name given to `db.of`, which makes the collection on first use.
 */
declare module "../core/database" {
  interface Records {
    contracts: ContractRow;
    contractPlans: PlanRow;
    contractReturns: ReturnRow;
    contractAgreements: AgreementRow;
    bids: BidRow;
  }
}

/**
 * These fields are all optional, so project rows made without them still fit the type.
 */
declare module "../people/records" {
  interface ProjectRow {
    /** "Archived" or "Recycled", once it is no longer worked on. */
    sysStatus?: string;
    /**
     * Passed to `store.addressOf` to become an address when a project is read.
     */
    aerialView?: string | null;
    desc?: string | null;
    scale?: string | null;
    totalCost?: string | null;
    tabs?: string[] | null;
    actualStart?: string | null;
    actualEnd?: string | null;
    cityCreditFlag?: boolean | null;
  }
}
