import { formatDate } from "@/core/utils/dates";

/** The journals that the back end writes from a project's records. */
export type ProjectJournal = "day" | "week" | "month" | "site" | "patrol" | "security";
export type JournalKind = ProjectJournal | "personal";

interface Kind {
  name: string;
  /** Stands on the badge in front of a journal. */
  letter: string;
}

export const journalKinds: Record<ProjectJournal, Kind> = {
  day: { name: "监理日志", letter: "监" },
  site: { name: "旁站记录", letter: "旁" },
  patrol: { name: "巡视日志", letter: "巡" },
  security: { name: "安全日志", letter: "安" },
  week: { name: "监理周报", letter: "周" },
  month: { name: "监理月报", letter: "月" },
};

/** What a journal tells of: a day, a month, or a week of a month. */
export interface Period {
  date?: string | null;
  /** "yyyyMM". */
  month?: string | null;
  week?: number | null;
  /** Of a record sheet. */
  createTime?: string | null;
}

export function journalTitle(kind: ProjectJournal, period: Period): string {
  const { name } = journalKinds[kind];
  const month = (period.month ?? "").replace(/^(\d{4})-?/, "$1-");
  if (kind === "week") return `${month} 第${period.week ?? ""}周 ${name}`;
  if (kind === "month") return `${month} ${name}`;
  return `${formatDate(period.date ?? period.createTime, "yyyy-MM-dd")} ${name}`;
}
