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
