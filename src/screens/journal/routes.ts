import type { SignatureMode } from "@/components/media";
import { type RouteEntries, screenIn } from "@/core/navigation/routeEntry";
import type { JournalKind, Period, ProjectJournal } from "./kinds";
import type { PhaseWorkDoc } from "./phase/PhaseWorkDocStore";
import type { PhaseWork } from "./phase/SectionWorkStore";

interface JournalListParams {
  /** The current project where none is given. */
  projectId?: string;
  isFromManager?: boolean;
  /** Only what the user approves, or has approved. */
  byType?: boolean;
}

interface JournalRoutes {
  SelectAuditor: {
    projectId: string;
    /** "day", "week", "month", "patrol", "security", or "site" for side-station records. */
    logType: string;
    auditorId?: string;
    cb?: (auditor: { id: string; name: string }) => void;
  };
  Journal: { projectId?: string; isFromManager?: boolean } | undefined;
  MeReview: {
    projectId: string;
    /** "journal" leaves out everything else. */
    type?: "journal";
  };
  PersonalJournal: {
    projectId?: string;
    /** Whose logs are listed first; the user's own where nobody is named. */
    memberId?: string;
    isFromManager?: boolean;
  };
  CreatePersonalJournal: {
    projectId: string;
    memberId: string;
    /** The log to change; none for a new one. */
    id?: string;
    /** It may be saved again without being committed. */
    isSave?: boolean;
  };
  PersonalDetail: {
    id: string;
    projectId: string;
    memberId: string;
    /** Somebody else's log is only read. */
    isProject?: boolean;
  };
  SectionWork:
    | {
        parentId?: string;
        /** The phase whose parts are shown; none at the top. */
        parentItem?: PhaseWork;
        /** The open levels above this one. */
        above?: readonly { name: string; key: string }[];
        /** A dashboard's filter: its project counts. */
        board?: { projectId?: string };
      }
    | undefined;
  SectionWorkJournal: JournalListParams;
  SectionWorkLog: { id: string };
  SectionWorkLogDetail:
    | {
        type: "content";
        /** The page stays, with the opinion, when this resolves with false. */
        cb: (opinion: string) => Promise<boolean>;
      }
    | { type: "view"; detail: PhaseWorkDoc };
  JournalSettingList: { projectId: string };
  JournalSetting: {
    projectId: string;
    /** The kind by the back end's name, "Day" for one. */
    editType: string;
  };
  SupervisorJournal: JournalListParams;
  SiteJournal: JournalListParams;
  PatolJournal: JournalListParams;
  SafeJournal: JournalListParams;
  WeeklyNewspaper: JournalListParams;
  MonthlyMagazine: JournalListParams;
  CreateJournal: {
    projectId: string;
    type: "dayLog" | "tourLog" | "safeLog" | "weekLog" | "monthLog";
    /** Gets the new journal once this page is gone. */
    cb: (journal: Period & { id: string | null }) => void;
  };
  SupervisorJournalDetail: {
    id: string;
    /** A day's journal where nothing is said. */
    logType?: JournalKind;
    /** Seen from the company: nobody claims, commits or approves there. */
    isFromManager?: boolean;
  };
  JournalSignature: { cb: (address: string, mode: SignatureMode) => void };
}

declare module "@/core/navigation/navigation" {
  interface RouteParams extends JournalRoutes {}
}

const list = (kind: ProjectJournal) =>
  screenIn(
    () => import("./lists/journalList"),
    ({ journalList }) => journalList(kind),
  );

export const routes: RouteEntries<keyof JournalRoutes> = {
  SelectAuditor: { screen: () => import("./SelectAuditor"), title: "选择人员" },
  Journal: { screen: () => import("./hub/Journal"), title: "项目日志" },
  MeReview: { screen: () => import("./hub/MeReview"), title: "待我审核" },
  PersonalJournal: {
    screen: () => import("./personal/PersonalJournal"),
    title: "个人日志",
  },
  CreatePersonalJournal: { screen: () => import("./personal/CreatePersonalJournal") },
  PersonalDetail: { screen: () => import("./personal/PersonalDetail"), title: "个人日志" },
  SectionWork: { screen: () => import("./phase/SectionWork"), title: "阶段工作" },
  SectionWorkJournal: {
    screen: () => import("./phase/SectionWorkJournal"),
    title: "阶段工作资料审核",
  },
  SectionWorkLog: { screen: () => import("./phase/SectionWorkLog"), title: "文件预览" },
  SectionWorkLogDetail: {
    screen: () => import("./phase/SectionWorkLogDetail"),
    title: "文件预览",
  },
  JournalSettingList: {
    screen: () => import("./settings/JournalSettingList"),
    title: "项目日志设置",
  },
  JournalSetting: { screen: () => import("./settings/JournalSetting") },
  CreateJournal: { screen: () => import("./create/CreateJournal"), title: "生成日志" },
  SupervisorJournal: { screen: list("day"), title: "监理日志" },
  SiteJournal: { screen: list("site"), title: "旁站记录" },
  PatolJournal: { screen: list("patrol"), title: "巡视日志" },
  SafeJournal: { screen: list("security"), title: "安全日志" },
  WeeklyNewspaper: { screen: list("week"), title: "监理周报" },
  MonthlyMagazine: { screen: list("month"), title: "监理月报" },
  SupervisorJournalDetail: { screen: () => import("./document/SupervisorJournalDetail") },
  JournalSignature: { screen: () => import("./JournalSignature"), title: "签名" },
};
