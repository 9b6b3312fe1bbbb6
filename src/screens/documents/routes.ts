import type { AreaRoutes } from "@/core/navigation/routeEntry";
import type { DocumentClass } from "./company/OfficailStore";

declare module "@/core/navigation/navigation" {
  interface RouteParams {
    Announcement:
      | {
          /** "todo" shows only what the user hasn't read. */
          board?: { type?: string };
        }
      | undefined;
    CreateAnnouncement: { pageType?: "edit"; id?: string } | undefined;
    SelectDocClassify: { value?: string; confirm: (chosen: DocumentClass) => void };
    ViewAnnouncement: {
      id?: string | null;
      /** "receive": as its receiver, who can't change it. */
      type?: "post" | "receive";
      /** Runs once the document has been read. */
      cb?: () => unknown;
    };
    AnnouncementReciveList: { documentId: string };
    DocumentList: { cb?: (document: { id: string; title: string }) => void } | undefined;
  }
}

export const routes: AreaRoutes<"documents"> = {
  Announcement: { screen: () => import("./company/Announcement"), title: "企业发文" },
  CreateAnnouncement: { screen: () => import("./company/CreateAnnouncement"), title: "发文" },
  SelectDocClassify: { screen: () => import("./company/SelectDocClassify"), title: "选择分类" },
  ViewAnnouncement: { screen: () => import("./company/ViewAnnouncement"), title: "查看" },
  AnnouncementReciveList: {
    screen: () => import("./company/AnnouncementReciveList"),
    title: "发文接收列表",
  },
  DocumentList: { screen: () => import("./company/DocumentList"), title: "选择发文" },
};
