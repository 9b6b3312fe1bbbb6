/*
 * Turns database records into Word files for journals and personal logs. writeJournal takes the
 * days from periodOf, gathers the patrols, side-station records and problems of those days and
 * sets them out in titled sections; writePersonLog does the same for one member's day. Both end in
 * keep, which stores the file and returns its key and fileName for the caller to put on the row.
 */
import { randomUUID } from "node:crypto";
import { wordFile } from "../console/wordFile";
import type { Database } from "../core/database";
import { store } from "../files/store";
import { rangeOf } from "../patrol/records";
import type { JournalKind, JournalRow, PersonLogRow } from "./records";

export const kindNames: Record<JournalKind, string> = {
  Day: "监理日志",
  Week: "监理周报",
  Month: "监理月报",
  Patrol: "巡视日志",
  Security: "安全日志",
  Site: "旁站记录",
};

/**
 * The month comes as six digits without a dash: 202405 becomes 2024-05.
 */
const monthText = (month: string) => `${month.slice(0, 4)}-${month.slice(4)}`;

/**
 * Week 2 of 202405 gives "2024-05 第2周 监理周报". The daily kinds fall back on the day of creation when
 * they have no date.
 */
export function titleOf({ kind, date, month, week, createTime }: JournalRow) {
  const name = kindNames[kind];
  if (kind === "Week") return `${monthText(month)} 第${week}周 ${name}`;
  if (kind === "Month") return `${monthText(month)} ${name}`;
  return `${(date || createTime).slice(0, 10)} ${name}`;
}

const pad = (value: number) => String(value).padStart(2, "0");

/** The first and the last day that a journal tells of. A month's first week begins on its first Monday. */
export function periodOf({ date, month, week }: Pick<JournalRow, "date" | "month" | "week">) {
  if (date) return [date, date] as const;
  const prefix = monthText(month);
  // Days are compared as text, so 31 serves for shorter months too: 2024-04-31 still sorts before
  // 2024-05-01.
  if (!week) return [`${prefix}-01`, `${prefix}-31`] as const;
  const first = new Date(Number(month.slice(0, 4)), Number(month.slice(4)) - 1, 1);
  // May 2024 begins on a Wednesday, day 3, so the first Monday is 1 + (8 - 3) % 7 = 6, and week 2
  // starts on the 13th. A month that begins on a Monday gives 1.
  const monday = 1 + ((8 - first.getDay()) % 7) + (week - 1) * 7;
  // Date carries days past the month's end into the next month: week 4 of May 2024 runs from the
  // 27th to day 33, which is 2024-06-02.
  const day = (at: number) => {
    const time = new Date(first.getFullYear(), first.getMonth(), at);
    return `${time.getFullYear()}-${pad(time.getMonth() + 1)}-${pad(time.getDate())}`;
  };
  return [day(monday), day(monday + 6)] as const;
}

const section = (title: string, lines: string[]) => [title, ...(lines.length ? lines : ["无"])];

const numbered = (lines: string[]) => lines.map((line, at) => `${at + 1}. ${line}`);

/**
 * The random part of the key keeps files of the same name apart, so writing a journal again
 * doesn't overwrite its earlier file.
 */
function keep(folder: string, fileName: string, lines: string[]) {
  const key = `${folder}/${randomUUID()}/${fileName}`;
  store.put(key, wordFile(lines));
  return { key, fileName };
}

/** Writes what the project's records tell of the journal's days. */
export function writeJournal(db: Database, journal: JournalRow) {
  const { projectId, unitEngineerId: unit } = journal;
  const [first, last] = periodOf(journal);
  // Both ends of the period count. A missing time becomes an empty string, which sorts before any
  // first day, so that record is left out.
  const isMeant = (row: { projectId: string; unitEngineerId?: string | null }, time?: string) => {
    const day = (time ?? "").slice(0, 10);
    return row.projectId === projectId && day >= first && day <= last;
  };
  const unitName = (id?: string | null) => db.of("breakdown").get(id)?.name ?? "";
  const sites = db
    .of("sites")
    .filter((site) => isMeant(site, site.startTime) && (!unit || site.unitEngineerId === unit));
  // Drafts are left out, and a Security journal takes only problems of that type.
  const problems = db
    .of("problems")
    .filter((problem) => !problem.isDraft && isMeant(problem, problem.discoveryTime ?? ""))
    .filter((problem) => journal.kind !== "Security" || problem.type === "Security");
  const patrols = db.of("patrols").filter((patrol) => isMeant(patrol, patrol.startDate ?? ""));
  const title = titleOf(journal);
  const lines = [
    title,
    `工程名称：${db.of("projects").get(projectId)?.name ?? ""}`,
    ...(unit ? [`单位工程：${unitName(unit)}`] : []),
    ...section(
      "巡视情况",
      numbered(patrols.map((patrol) => `${patrol.startDate.slice(0, 16)} ${rangeOf(db, patrol)}`)),
    ),
    ...section(
      "旁站情况",
      numbered(
        sites.map((site) =>
          [
            site.startTime,
            unitName(site.unitEngineerId),
            site.location,
            site.workSuperviseType,
          ].join(" "),
        ),
      ),
    ),
    // Those made from checks number their points themselves.
    ...section(
      "发现问题及处理",
      problems.map((problem) => problem.desc ?? ""),
    ),
  ];
  return keep("journals", `${title.replaceAll(" ", "")}.docx`, lines);
}

/** What the records say that a member did on a day. */
function workOf(db: Database, { projectId, memberId, date }: PersonLogRow) {
  // A stored time begins with its day, so a prefix is enough; a missing time doesn't match.
  const isThen = (time?: string | null) => time?.startsWith(date) ?? false;
  const patrols = db
    .of("patrols")
    .filter((row) => row.projectId === projectId && row.patrolManId === memberId)
    .filter((row) => isThen(row.startDate));
  const sites = db
    .of("sites")
    .filter((row) => row.projectId === projectId && row.supervisorList.includes(memberId))
    .filter((row) => isThen(row.startTime))
    .map((row) => `${row.location}${row.workSuperviseType}旁站`);
  // Patrols are counted in one phrase while each side-station record gets its own; with neither,
  // the text is empty.
  return [...(patrols.length ? [`现场巡视${patrols.length}次`] : []), ...sites].join("；");
}

/**
 * What the member wrote as workContent goes first; the records are consulted only when it is
 * empty.
 */
export function writePersonLog(db: Database, log: PersonLogRow) {
  const name = db.of("members").get(log.memberId)?.name ?? "";
  return keep("personal", `${log.date}个人日志.docx`, [
    `${log.date} ${name} 个人日志`,
    `今日工作记录：${log.workContent || workOf(db, log)}`,
    `今日工作小结：${log.workSummary}`,
    `明日工作计划：${log.tomorrowPlan}`,
  ]);
}
