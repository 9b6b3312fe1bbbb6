/**
 * Declares the row of an application to join a company and merges it into the database's Records,
 * which gives the table its type. The same merging adds optional fields to the staff and
 * department rows declared elsewhere.
 */
export interface JoinApplyRow {
  id: string;
  companyId: string;
  userId: string;
  name: string;
  mobile: string;
  status: string;
  applyTime: string;
  auditTime?: string;
  reason: string;
  auditOpinion?: string;
  position?: string;
  departmentId?: string;
  auditPersonId?: string;
}

declare module "../core/database" {
  interface Records {
    joinApplies: JoinApplyRow;
  }
}

/** What only the staff form knows of a person. */
interface StaffDetails {
  code?: string;
  fireType?: string;
  promotionType?: string;
  professional?: string;
  workSite?: string;
  remark?: string;
}

declare module "../people/records" {
  interface StaffRow extends StaffDetails {}
  interface DepartmentRow {
    /** "Dept", "Branch" or "Office". */
    deptType?: string;
    location?: object | null;
  }
}
