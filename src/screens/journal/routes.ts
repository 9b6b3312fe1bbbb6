import type { SignatureMode } from "@/components/media";
import type { AreaRoutes } from "@/core/navigation/routeEntry";

declare module "@/core/navigation/navigation" {
  interface RouteParams {
    SelectAuditor: {
      projectId: string;
      /** "day", "week", "month", "patrol", "security", or "site" for side-station records. */
      logType: string;
      auditorId?: string;
      cb?: (auditor: { id: string; name: string }) => void;
    };
    JournalSignature: { cb: (address: string, mode: SignatureMode) => void };
  }
}

export const routes: AreaRoutes<"journal"> = {
  SelectAuditor: { screen: () => import("./SelectAuditor"), title: "选择人员" },
  JournalSignature: { screen: () => import("./JournalSignature"), title: "签名" },
};
