export interface FlowInputDef {
  inputType: string;
  title: string;
  tip?: string;
  required?: boolean;
  isBuildIn?: boolean;
  options?: string[];
  isDateTime?: boolean;
  isSingleSelect?: boolean;
  explainAddress?: string;
  explainSheetShow?: boolean;
  projectInputType?: string;
}

export interface NodeDef {
  name: string;
  auditType: "And" | "Or";
  nodeType: "Audit" | "Route";
  auditPersonType: "AssignPerson" | "AssignRole" | "DeptManager" | "ProjectPosition";
  directorType?: "Submitter";
  staffIds?: string[];
  copyIds?: string[];
  /** Takes part only when the number under this title is at least so high. */
  when?: { title: string; atLeast: number };
}

export interface FlowAppRow {
  id: string;
  companyId: string;
  group: string;
  name: string;
  icon: string;
  appType: string | null;
  isEnabled: boolean;
  isCustom: boolean;
  needSignature: boolean;
  allowCancel: boolean;
  isFree: boolean;
  inputs: FlowInputDef[];
  nodeDefs: NodeDef[];
}

/** One step of a submitted sheet, with the people that it has led to. */
export interface SheetNode {
  name: string;
  auditType: "And" | "Or";
  /** Who still has to decide. */
  todoIds: string[];
  copyIds: string[];
  /** Everybody who was asked, whether or not they still have to decide. */
  askedIds: string[];
}

export interface SheetValue {
  title: string;
  value: string;
  inputType: string;
}

export interface AuditLog {
  status: "Apply" | "Approved" | "Rejected" | "Canceled" | "ReApply" | "Transfer";
  auditTime: string;
  auditorId: string;
  comment?: string | null;
  attaches?: object[] | null;
  signatureUrl?: string | null;
  /** "Horizontal": written sideways. */
  signatureMode?: string | null;
}

export interface FlowSheetRow {
  id: string;
  companyId: string;
  flowAppId: string;
  sheetNumber: string;
  staffId: string;
  departmentId: string;
  submitTime: string;
  status: "Approving" | "Approved" | "Reject" | "Cancel";
  /** The approvers that the submitter chose, in a free flow. */
  chosenIds: string[];
  copyIds: string[];
  sheetData: SheetValue[];
  nodes: SheetNode[];
  /** The step that waits now. */
  at: number;
  auditLogs: AuditLog[];
}

/** What the sheet says under a title. */
export const textOf = ({ sheetData }: FlowSheetRow, title: string) =>
  sheetData.find((item) => item.title === title)?.value ?? "";

declare module "../core/database" {
  interface Records {
    flowApps: FlowAppRow;
    flowSheets: FlowSheetRow;
  }
}
