import type { RouteEntries } from "@/core/navigation/routeEntry";
import type { InitialValue } from "./initialValue";

interface ApprovalRoutes {
  CompanyAudit:
    | {
        /** "attendance" leads on to the form of `workFlowItem`, about the record. */
        type?: string;
        workFlowItem?: { title: string; workFlowAppId: string };
        recordId?: string;
      }
    | undefined;
  CompanyAuditForm: {
    /** The application that the sheet is of. */
    id: string;
    /** The current company when left out. */
    companyId?: string;
    /** What the sheet is about, such as a missed clock-in. */
    recordId?: string;
    /** A rejected or cancelled sheet that is sent again. */
    sheetId?: string;
    initialValue?: readonly InitialValue[];
  };
  /** `title` chooses the list: "我的审批", "我发起的" or "抄送我的". */
  MineAudit: { companyId?: string; from?: string };
  /** `from` "copy": to be read only. */
  AuditSheet: { audit_id: string; from?: string };
  AuditReply: {
    audit_type: "Confirm" | "Reject" | "Shift";
    sheetId: string;
    /** The user's own staff record in the sheet's company. */
    staffId: string;
    staffName: string;
    /** Who takes over. */
    transferId?: string;
    needSignature?: boolean;
  };
  ScanAllFlow: { sheetId: string };
  /** The JSON text of a step of a chain. */
  AllPersonOrRole: { data: string };
  /** From a QR code of the web console: whose signature it waits for, and what for. */
  PCSignature: { userId?: string; type?: string };
}

declare module "@/core/navigation/navigation" {
  interface RouteParams extends ApprovalRoutes {}
}

export const routes: RouteEntries<keyof ApprovalRoutes> = {
  CompanyAudit: { screen: () => import("./centre/CompanyAudit"), title: "审批" },
  CompanyAuditForm: { screen: () => import("./form/CompanyAuditForm") },
  AllPersonOrRole: { screen: () => import("./form/AllPersonOrRole"), title: "查看全部" },
  MineAudit: { screen: () => import("./sheets/MineAudit") },
  AuditSheet: { screen: () => import("./sheets/AuditSheet") },
  AuditReply: { screen: () => import("./sheets/AuditReply"), header: false },
  ScanAllFlow: { screen: () => import("./sheets/ScanAllFlow"), title: "查看流程" },
  PCSignature: { screen: () => import("./PCSignature"), header: false },
};
