import type { CompanyRow } from "../people/records";

/** An application to join a project. */
export interface ProjectApplyRow {
  id: string;
  projectId: string;
  userId: string;
  name: string;
  mobile: string;
  reason: string;
  status: string;
  applyTime: string;
  auditTime?: string;
  rejectDesc?: string;
}

/** How one organisation of a company uses an application; its id names both. */
interface ApplicationSettingRow {
  id: string;
  enable?: boolean | null;
  allVisibleFlag?: boolean | null;
  staffIds?: string[] | null;
  deptIds?: string[] | null;
  manageStaffIds?: string[] | null;
  manageDeptIds?: string[] | null;
}

/** What somebody has said of the company that they ask for. */
interface CompanyRequestRow
  extends Pick<CompanyRow, "name" | "regionCode" | "staffSize" | "funType" | "ownerUserId"> {
  id: string;
}

declare module "../core/database" {
  interface Records {
    projectApplies: ProjectApplyRow;
    applicationSettings: ApplicationSettingRow;
    companyRequests: CompanyRequestRow;
  }
}

declare module "../people/records" {
  interface CompanyRow {
    staffSize?: string;
    funType?: string[];
  }
  interface PositionRow {
    /** What the post may do, where somebody has said so. */
    appCodes?: { code: string; roleType: string }[];
  }
  interface MemberRow {
    /** Lent to another project for now. */
    transferFlag?: boolean;
    inOutRecords?: { inDate?: string | null; outDate?: string | null }[];
  }
}
