/*
 * Declares the parameters of the document screens and maps their route names to the modules that
 * hold them. The parameter types are merged into the app-wide `RouteParams`, so that navigating to
 * one of these names is checked against them. Screens are loaded through `import()` and the stores
 * are imported as types alone, so reading this table doesn't pull in their code.
 */
import { type RouteEntries, screenIn } from "@/core/navigation/routeEntry";
import type { Answer } from "@/core/navigation/useHandOver";
import type { DocumentClass } from "./company/OfficailStore";
import type { DocBoard } from "./project/docBoard";
import type { PostDocSummary } from "./project/PostDocStore";
import type { DocStart } from "./project/postDocFields";
import type { RcvDocSummary } from "./project/RcvDocStore";

/**
 * Shared by the details of outgoing and received documents; the latter add `from`.
 */
interface DocParams {
  id: string;
  /** A dashboard's filter: the document is only read. */
  board?: DocBoard;
}

/**
 * A route whose type includes `undefined` can be opened without parameters; the others need an
 * object, even where its properties are optional.
 */
interface DocumentsRoutes {
  Announcement:
    | {
        /** "todo" shows only what the user hasn't read. */
        board?: { type?: string };
      }
    | undefined;
  CreateAnnouncement: { pageType?: "edit"; id?: string } | undefined;
  /**
   * The choice comes back through `confirm`, as a function can be passed in the parameters;
   * `value` is the earlier choice.
   */
  SelectDocClassify: { value?: string; confirm: (chosen: DocumentClass) => void };
  ViewAnnouncement: {
    id?: string | null;
    /** "receive": as its receiver, who can't change it. */
    type?: "post" | "receive";
    /** The company that has sent it; the current one when left out. */
    companyId?: string;
  };
  AnnouncementReciveList: { documentId: string };
  ProjectDocs:
    | {
        board?: DocBoard;
        /** What the user has to approve. */
        byType?: boolean;
        projectId?: string;
      }
    | undefined;
  /**
   * Calling it with neither `id` nor `form` is allowed and stands for an empty new document.
   */
  CreatePostDoc:
    | {
        /** The document to correct; none for a new one. */
        id?: string;
        /** "reCommit" submits a rejected one again. */
        type?: string;
        projectId?: string;
        /** What a new one begins with. */
        form?: DocStart;
      }
    | undefined;
  PostDocFile: { id?: string };
  PostDocFileList: { id: string };
  PostDocDetail: DocParams;
  ReceiveDocDetail: DocParams & {
    /** The letter that lies beneath. */
    from?: string | null;
  };
  CreateReceiveDoc: { id?: string } | undefined;
  /**
   * Answers with a list, so several documents can be taken at once. `RelatedRows` opens this route
   * or `SelectReceiveList` with the same parameters, so the two must stay alike in shape.
   */
  SelectPostList: { projectId?: string; cb?: (documents: readonly PostDocSummary[]) => void };
  SelectReceiveList: { projectId?: string; cb?: (documents: readonly RcvDocSummary[]) => void };
  SelectPostDocs: {
    projectId?: string;
    value?: string;
    /**
     * Takes one document, unlike `cb` above. Its result is passed on to `handOver` by the screen,
     * hence the `Answer` type.
     */
    confirm: (document: PostDocSummary) => Answer;
  };
  /**
   * The callback gets an id and a title, not a whole document.
   */
  DocumentList: { cb?: (document: { id: string; title: string }) => void } | undefined;
}

/**
 * Declaration merging: this adds to the existing interface and replaces nothing, so a route name
 * must not clash with a differently typed one declared elsewhere.
 */
declare module "@/core/navigation/navigation" {
  interface RouteParams extends DocumentsRoutes {}
}

/**
 * Two routes share this module. `screenIn` picks the named export for each, while the other
 * entries import a module without picking.
 */
const picker = () => import("./project/DocPicker");

/**
 * The key type ties this table to `DocumentsRoutes`, so a route is added in both places. Entries
 * without a `title` leave it to be set elsewhere.
 */
export const routes: RouteEntries<keyof DocumentsRoutes> = {
  ProjectDocs: { screen: () => import("./project/ProjectDocs") },
  CreatePostDoc: { screen: () => import("./project/CreatePostDoc") },
  PostDocFile: { screen: () => import("./project/PostDocFile"), title: "发文详情" },
  PostDocFileList: { screen: () => import("./project/PostDocFileList"), title: "附件" },
  PostDocDetail: { screen: () => import("./project/PostDocDetail"), title: "发文详情" },
  ReceiveDocDetail: { screen: () => import("./project/ReceiveDocDetail"), title: "详情" },
  CreateReceiveDoc: { screen: () => import("./project/CreateReceiveDoc") },
  SelectPostList: {
    screen: screenIn(picker, (file) => file.SelectPostList),
    title: "选择发文",
  },
  SelectReceiveList: {
    screen: screenIn(picker, (file) => file.SelectReceiveList),
    title: "选择收文",
  },
  SelectPostDocs: { screen: () => import("./project/SelectPostDocs"), title: "选择收文来源" },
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
