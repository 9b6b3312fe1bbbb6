/*
 * Fills the database with sample inspections: templates for each company, then types, tasks and
 * records for its projects and for the company itself. seedInspections inserts the templates
 * first, because the other functions pick them by their position in templateIds. Dates are counted
 * from today, so some tasks are over and others still running whenever the data is made. Records
 * are judged at random, then submitted, and only then are finished tasks ended, through the same
 * functions that the project and company modules export.
 */
import type { FileInfo } from "../../src/components/media/uploadItem";
import type { Database } from "../core/database";
import { inDays } from "../core/days";
import { makeRandom } from "../core/random";
import { store } from "../files/store";
import { endTask as endCompanyTask, submitAtOnce } from "./company";
import { flatten, templates } from "./library";
import { addRecords, endTask, keepProblems } from "./project";
import { newRecord } from "./record";
import type {
  CheckRecordRow,
  CompanyRecordRow,
  CompanyTaskRow,
  ItemNode,
  ScoreLevel,
} from "./records";

/**
 * Shared by everything below that draws at random. A draw from 0 up to, but not including, the
 * given number is what its uses here rely on.
 */
const { upTo } = makeRandom(163);

/**
 * A negative number of days lies in the past: at(-1, "10:45:00") is yesterday morning.
 */
const at = (days: number, time: string) => `${inDays(days)} ${time}`;

/**
 * Counts weeks in sevens from the first of the month, whatever the weekday: for "2024-05-16", 16 /
 * 7 rounds up to 3, which gives "5月第3周".
 */
const weekName = (date: string) =>
  `${Number(date.slice(5, 7))}月第${Math.ceil(Number(date.slice(8)) / 7)}周`;

/**
 * Neighbouring levels share a bound, which belongs to the upper one: a score of 60 is "合格", not
 * "不合格".
 */
const levels: ScoreLevel[] = [
  { name: "不合格", min: 0, max: 60 },
  { name: "合格", min: 60, max: 80 },
  { name: "良好", min: 80, max: 90 },
  { name: "优秀", min: 90, max: 100 },
];

const remarks = ["现场已要求施工单位立即整改", "局部不符合要求", "已拍照留存，三日内复查"];

/**
 * Picks one of five existing cover pictures, default1 to default5.
 */
const sitePhoto = (fileName = "现场.png"): FileInfo => ({
  uri: store.urlOf(`company/cover/default${1 + upTo(5)}.png`),
  fileType: "Pic",
  size: 0,
  fileName,
});

/** Judges the first so many contents; about one in twelve fails. */
function judged(results: ItemNode[], count = Number.POSITIVE_INFINITY): ItemNode[] {
  // Counts down across all nodes, not per node: with 4 to judge and three contents in the first
  // node, one of the second node's is judged too. Infinity stays Infinity when reduced, so by
  // default there is no limit.
  let left = count;
  return results.map((node) => ({
    ...node,
    contents: node.contents.map((content) => {
      left -= 1;
      if (left < 0) return content;
      if (upTo(12) > 0) return { ...content, resultType: "Pass" as const };
      // Takes off 1 to 3 points, but no more than the content is worth.
      const points = Math.min(1 + upTo(3), content.originPoints);
      return { ...content, resultType: "NotPass" as const, points, desc: remarks[upTo(3)] };
    }),
  }));
}

/** What the first failed content amounts to. */
function problemOf({ results }: CheckRecordRow, time: string, inspectType: string) {
  const failed = results
    .flatMap(({ contents }) => contents)
    .find(({ resultType }) => resultType === "NotPass");
  // An empty list lets callers map over the outcome without a special case for records where
  // nothing failed.
  if (!failed) return [];
  // Problems have just these two types here, so an "Environment" or "Composite" inspection files
  // its problem under "Security".
  const type = inspectType === "Quality" ? "Quality" : "Security";
  const common = { type, severity: "Severe", status: "Processing", dealType: "Report" };
  // The time is cut to minutes: "2024-05-16 15:20:00" becomes "2024-05-16 15:20".
  return [
    {
      ...common,
      desc: `${failed.content}：不符合要求`,
      discoveryTime: time.slice(0, 16),
      hiddenDangerLevel: "General",
      hiddenTypeId: type === "Security" ? "高处作业" : "",
      qualityType: type === "Quality" ? "Crafts" : undefined,
      pics: [sitePhoto()],
    },
  ];
}

function seedProject(db: Database, projectId: string, templateIds: string[]) {
  const members = db.of("members").filter((member) => member.projectId === projectId);
  const accounts = members.filter(({ userId }) => userId);
  const others = members.filter(({ userId }) => !userId);
  // Members with an account come first, then at most two without. The loop at the end of this
  // function relies on that order to tell the two groups apart by index.
  const checkerIds = [...accounts, ...others.slice(0, 2)].map(({ id }) => id);
  // The template is given as a position in templateIds.
  const addType = (name: string, inspectType: string, template: number, remark: string) =>
    db.of("projectInspectTypes").insert({
      projectId,
      templateId: templateIds[template] ?? "",
      baseInfo: { name, inspectType, remark, checkerIds },
      levels,
      creator: members[0]?.name ?? "",
      createTime: at(-90, "09:00:00"),
    });
  // Takes days relative to today. The records are made by addRecords and then read back by the
  // task's id, so that the caller can fill them in.
  const start = (type: ReturnType<typeof addType>, from: number, until: number) => {
    const task = db.of("projectInspectTasks").insert({
      taskTypeId: type.id,
      baseInfo: { ...type.baseInfo },
      startDate: inDays(from),
      endDate: inDays(until),
      status: "Ongoing",
      projectId,
    });
    addRecords(db, task, type);
    return {
      task,
      records: db.of("projectInspectRecords").filter((record) => record.taskId === task.id),
    };
  };
  const submit = (record: CheckRecordRow, time: string, inspectType: string) => {
    // Judging has to come first, as problemOf looks for a failed content in these results.
    record.results = judged(record.results);
    record.pictures = [sitePhoto()];
    // These three fields describe one event and are set together, so that a submitted record also
    // has its time.
    record.status = "Submitted";
    record.isSubmitted = true;
    record.submitterTime = time;
    // The record's first checker is named as the one who found the problem.
    const discoverPersonId = record.checkerIds[0];
    const problems = problemOf(record, time, inspectType).map((row) => ({
      ...row,
      discoverPersonId,
    }));
    keepProblems(db, record, problems);
  };

  // No task is started for this type, so there is one that has yet to be used.
  addType("扬尘与污水专项检查", "Environment", 2, "重点检查裸土覆盖与出场车辆冲洗");
  const structure = start(addType("主体结构实体质量检查", "Quality", 1, ""), -24, -17);
  for (const record of structure.records) submit(record, at(-19, "15:20:00"), "Quality");
  // Ended after every record was submitted, on the last day of its period.
  endTask(db, structure.task, at(-17, "18:00:00"));
  const { records } = start(
    addType("安全文明施工月度检查", "Security", 0, "每月一次，检查后三日内完成整改"),
    -3,
    4,
  );
  // Shows a running task in several stages. With three accounts and two others, records 0 and 1
  // stay untouched, record 2 has its first four contents judged but isn't submitted, and records 3
  // and 4 are submitted.
  for (const [index, record] of records.entries()) {
    const isAccount = index < accounts.length;
    if (!isAccount) submit(record, at(-1, "10:45:00"), "Security");
    else if (index === accounts.length - 1) record.results = judged(record.results, 4);
  }
}

function seedCompany(db: Database, companyId: string, templateIds: string[]) {
  const staff = db.of("staffs").filter((row) => row.companyId === companyId);
  const accounts = staff.filter(({ userId }) => userId).map(({ id }) => id);
  const crew = staff.filter(({ userId }) => !userId).map(({ id }) => id);
  const projects = db.of("projects").filter((row) => row.companyId === companyId);
  const department = db
    .of("departments")
    .find((row) => row.companyId === companyId && row.name === "安全质量部");
  // Inserts a type with one task, and the records that go with it. The pairs are the kind and
  // period of the inspection, and its first and last day relative to today.
  const start = (
    name: string,
    [inspectType, cycleType, cycleValue]: [string, string, string],
    template: number,
    [from, until]: [number, number],
    fields: Partial<CompanyTaskRow> = {},
  ) => {
    const baseInfo = {
      departmentId: department?.id ?? "",
      departmentName: department?.name ?? "",
      remark: "请各检查人在截止日期前完成检查并提交。",
      name,
      inspectType,
      cycleType,
    };
    const templateId = templateIds[template] ?? "";
    const creator = staff[0]?.name ?? "";
    const createTime = at(from, "08:30:00");
    const type = db
      .of("companyInspectTypes")
      .insert({ companyId, templateId, baseInfo, levels, creator, createTime });
    // The given fields are spread last, so they can replace defaults such as the status. Each
    // project gets its own two people without an account: the first takes crew 0 and 1, the second
    // 2 and 3, the third 4 and 5.
    const task = db.of("companyInspectTasks").insert({
      taskTypeId: type.id,
      status: "Ongoing",
      makeUp: false,
      startDate: inDays(from),
      endDate: inDays(until),
      ranges: projects.slice(0, 3).map(({ id }, index) => ({
        projectId: id,
        // The last project is looked at by people without an account alone.
        checkerIds: [...(index < 2 ? accounts : []), ...crew.slice(index * 2, index * 2 + 2)],
      })),
      attaches: [],
      companyId,
      baseInfo,
      cycleValue,
      createTime,
      ...fields,
    });
    const items = db.of("inspectTemplates").get(templateId)?.items ?? [];
    // A draft hasn't begun, so it gets no records.
    const begun = task.status === "Draft" ? [] : task.ranges;
    // One record per checker and project: a range with two accounts and two others makes four.
    const records = begun.flatMap(({ projectId, checkerIds }) =>
      checkerIds.map((id) =>
        db.of("companyInspectRecords").insert({
          ...newRecord({ projectId, taskId: task.id, checkerIds: [id] }, items),
          problems: [],
        }),
      ),
    );
    return { task, records };
  };
  const submit = (record: CompanyRecordRow, time: string, inspectType: string) => {
    record.results = judged(record.results);
    record.pictures = [sitePhoto()];
    // Company problems are stored in the record, with ids made from the record's id and their
    // position. They are filled in before submitAtOnce is given the record.
    record.problems = problemOf(record, time, inspectType).map((problem, index) => ({
      ...problem,
      id: `${record.id}-${index}`,
      checkItem: "施工现场",
    }));
    submitAtOnce(db, record, time);
  };

  // Today's year and month, used to name the periods below. Month 5 gives quarter 2, since 5 / 3
  // rounds up to 2.
  const [year, month = 1] = inDays(0).split("-").map(Number);
  start(
    "季度环境保护检查",
    ["Environment", "Quarter", `${year}年第${Math.ceil(month / 3)}季度`],
    2,
    [0, 20],
    { status: "Draft" },
  );
  // Named after last year and marked as made up for afterwards.
  const yearly = start(
    "年度综合评比",
    ["Composite", "Year", `${(year ?? 1) - 1}年`],
    3,
    [-200, -190],
    { makeUp: true, attaches: [sitePhoto("评比现场.png")] },
  );
  // The period joins the week's name and its days with "@". If today is 2024-05-16, it reads
  // "5月第1周@05-03 至 05-09".
  const weekly = start(
    "每周质量巡查",
    [
      "Quality",
      "Week",
      `${weekName(inDays(-13))}@${inDays(-13).slice(5)} 至 ${inDays(-7).slice(5)}`,
    ],
    1,
    [-13, -7],
  );
  // Both tasks lie in the past: every record is handed in on the task's last day before the task
  // is ended.
  for (const { task, records } of [yearly, weekly]) {
    for (const record of records)
      submit(record, `${task.endDate} 16:10:00`, task.baseInfo.inspectType);
    endCompanyTask(db, task);
  }
  const started = start(
    "安全文明施工月度检查",
    ["Security", "Month", `${year}年${month}月`],
    0,
    [-5, 6],
  );
  // Records of people with an account stay open, so that there is something left to fill in after
  // signing in.
  for (const record of started.records) {
    if (!accounts.includes(record.checkerIds[0] ?? ""))
      submit(record, at(-1, "14:05:00"), "Security");
  }
}

/** Templates, and what the companies and their projects have checked with them. */
export function seedInspections(db: Database) {
  for (const { id: companyId } of db.of("companies").all()) {
    // Keeps the library's order, because the numbers passed as template in the functions above are
    // positions in this list.
    const templateIds = templates.map(
      ([name, isPublished, branches]) =>
        db.of("inspectTemplates").insert({
          items: flatten(branches),
          companyId,
          name,
          isPublished,
        }).id,
    );
    for (const project of db.of("projects").filter((row) => row.companyId === companyId)) {
      seedProject(db, project.id, templateIds);
    }
    seedCompany(db, companyId, templateIds);
  }
}
