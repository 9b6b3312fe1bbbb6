/*
 * Fills each project with log configurations and with past journals and personal logs in different
 * states. The loops run from the oldest period to the newest and pass an age to add, which derives
 * the status, the people and the times from it. Documents are written after the rows are inserted.
 * Members and projects must exist beforehand, as they are read here and not created.
 */
import type { Database } from "../core/database";
import { localTime } from "../core/localTime";
import { makeRandom } from "../core/random";
import { writeJournal, writePersonLog } from "./documents";
import { configId, type JournalKind } from "./records";
import { newJournal } from "./rules";

const DAY = 86_400_000;
const { pick, upTo } = makeRandom(12);

const logTypes = ["Day", "Week", "Month", "Patrol", "Person", "Security"];

function seedConfigs(db: Database, projectId: string) {
  // The project's configuration is inserted only when there is none yet.
  if (!db.of("projectConfigs").get(projectId)) db.of("projectConfigs").insert({ id: projectId });
  for (const logType of logTypes) {
    db.of("logConfigs").insert({
      id: configId(projectId, logType),
      projectId,
      logType,
      logSwitchFlag: true,
      logAutoCreate: logType !== "Person",
      logFileUrl: "",
      logSignature: logType === "Day",
      logRule: logType === "Person" ? "" : "Project",
      logMember: {},
      statusList: ["Build"],
      isAssignAuditor: false,
      auditorIds: [],
      logAutoAudit: false,
      logAutoAuditTime: "18:00",
      personLogAutoCommit: false,
      personLogAutoCommitTime: "20:00",
    });
  }
}

const done = [
  "巡查各施工面，检查钢筋绑扎质量",
  "旁站混凝土浇筑，检查坍落度",
  "核查进场材料，参加监理例会",
];

/** Journals since some weeks ago: the newest wait to be claimed, written or approved. */
export function seedJournals(db: Database) {
  for (const { id: projectId } of db.of("projects").all()) {
    seedConfigs(db, projectId);
    const members = db.of("members").filter((row) => row.projectId === projectId && row.dutyFlag);
    // Without a manager the first member on duty takes the part of the auditor and is left out of
    // the staff.
    const manager = members.find((member) => member.manager) ?? members[0];
    const staff = members.filter((member) => member !== manager);
    const [supervisor] = staff;
    // A project with fewer than two members on duty keeps its configurations but gets no journals.
    if (!manager || !supervisor) continue;

    const add = (kind: JournalKind, period: object, age: number, time: number) => {
      // Age counts periods back from the newest: 0 waits for a claim, 1 for its commit, 2 for the
      // audit, and from 3 on the lookup gives undefined and the journal is published.
      const status = ["WaitAccept", "WaitCommit", "WaitAudit"][age] ?? "Published";
      // The journal that waits for a commit goes to the same member for every kind, so that one
      // person has work of each kind open.
      const member = age === 1 ? supervisor.id : pick(staff).id;
      // Hours after creation: a journal made at 18:00 is accepted at 19:00, committed at 20:00 and
      // audited at 21:00, as far as its status has come.
      const moment = (hours: number) => localTime(time + hours * 3_600_000);
      const isWith = (...states: string[]) => states.includes(status);
      const journal = db.of("journals").insert({
        ...newJournal(kind, { projectId, ...period }),
        createTime: moment(0),
        status,
        ...(!isWith("WaitAccept") && { acceptMemberId: member, acceptTime: moment(1) }),
        ...(isWith("WaitAudit", "Published") && {
          commitMemberId: member,
          commitTime: moment(2),
          auditMemberId: manager.id,
        }),
        ...(isWith("Published") && { auditTime: moment(3) }),
      });
      Object.assign(journal, writeJournal(db, journal));
    };

    const evening = new Date().setHours(18, 0, 0, 0);
    for (let age = 20; age >= 0; age -= 1) {
      // Age 0 is yesterday and age 20 is 21 days ago, so no journal is dated today.
      const time = evening - (age + 1) * DAY;
      const date = localTime(time).slice(0, 10);
      add("Day", { date }, age, time);
      // Halving turns days into steps of this kind: ages 0, 2 and 4 become 0, 1 and 2, so the
      // newest patrols also pass through the three waiting states.
      if (age % 2 === 0) add("Patrol", { date }, age / 2, time);
      if (age % 3 === 0) add("Security", { date }, age / 3, time);
      // Ages 1, 8 and 15 go to the supervisor, who thus has a log in each of the three weeks.
      const member = age % 7 === 1 ? supervisor : pick(staff);
      const log = db.of("personLogs").insert({
        projectId,
        memberId: member.id,
        date,
        isCommit: true,
        createTime: localTime(time),
        commitTime: localTime(time),
        workContent: pick(done),
        workSummary: "现场施工正常",
        tomorrowPlan: done[upTo(done.length)] ?? "",
        files: [],
        key: "",
        fileName: "",
      });
      // The oldest ones were written as texts on the phone.
      if (age < 14) Object.assign(log, writePersonLog(db, log));
    }
    const today = new Date();
    for (let age = 3; age >= 0; age -= 1) {
      // Age 0 is last month. In January the month index becomes -1, which Date turns into December
      // of the year before.
      const first = new Date(today.getFullYear(), today.getMonth() - age - 1, 1);
      // Day 0 of the following month is the last day of this one, here at 18:00.
      const end = new Date(first.getFullYear(), first.getMonth() + 1, 0, 18);
      add("Month", { month: localTime(first.getTime()).slice(0, 7) }, age, end.getTime());
    }
    for (let age = 6; age >= 0; age -= 1) {
      // The first part counts the days since Monday: 0 on a Monday, 6 on a Sunday. On a Wednesday
      // it is 2, so age 0 goes back 9 days, to the Monday of last week.
      const back = ((today.getDay() + 6) % 7) + 7 * (age + 1);
      const monday = new Date(evening - back * DAY);
      const month = localTime(monday.getTime()).slice(0, 7);
      // A week belongs to the month of its Monday: one that begins on the 15th gives 15 / 7,
      // rounded up to week 3.
      const week = Math.ceil(monday.getDate() / 7);
      // The journal is created six days after the Monday, on Sunday evening.
      add("Week", { month, week }, age, monday.getTime() + 6 * DAY);
    }
  }
}
