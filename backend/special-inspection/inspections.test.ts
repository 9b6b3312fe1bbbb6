/*
 * Calls the mutations of both kinds of inspection directly, with a new Database for each test, and
 * reads the rows back. The first test follows a project's own inspection from its type to the
 * summary, the second a company's from two submissions to the issued problem. Each step builds on
 * what the earlier ones left behind, so the order of calls within a test matters.
 */
import type { AreaPart } from "../core/area";
import { Database } from "../core/database";
import { companyInspections } from "./company";
import { projectInspections } from "./project";
import type { CheckRecordRow, CompanyRecordRow, ItemNode } from "./records";

/**
 * One leaf of 10 points, split into 6 and 4; answers refer to it by its id "1".
 */
const tree: ItemNode[] = [
  {
    id: "1",
    name: "防护",
    score: 10,
    originScore: 10,
    parentId: "0",
    isLeaf: true,
    contents: [
      { content: "栏杆", points: 6, originPoints: 6 },
      { content: "安全网", points: 4, originPoints: 4 },
    ],
  },
];
const levels = [
  { name: "差", min: 0, max: 60 },
  { name: "好", min: 60, max: 100 },
];
/**
 * Answers meet the tree's contents by position, so an empty object leaves that content unjudged.
 */
const judged = (...contents: object[]) => [{ id: "1", contents }];
const pass = { resultType: "Pass" };
const fail = (points: number) => ({ resultType: "NotPass", points });
const problem = { desc: "无栏杆", discoveryTime: "2026-01-05 09:00", pics: [{ uri: "a" }] };

/** Project "p" of company "c": its manager "m", and "a" and "b", who check. */
function begin(part: AreaPart) {
  const db = new Database();
  db.of("companies").insert({ id: "c", ownerUserId: "m" } as never);
  db.of("projects").insert({ id: "p", companyId: "c" } as never);
  // One id serves as user, member and staff, so the checker ids in the records are also the users
  // that act.
  for (const id of ["m", "a", "b"]) {
    const person = { id, userId: id, name: id, companyId: "c", projectId: "p", isActive: true };
    db.of("members").insert({ ...person, manager: id === "m" } as never);
    db.of("staffs").insert(person as never);
  }
  // The template has to be published, or creating a type on it would be refused.
  db.of("inspectTemplates").insert({
    id: "t",
    companyId: "c",
    name: "安全",
    isPublished: true,
    items: tree,
  });
  // Gives a caller bound to one user. A mutation name that the part doesn't have yields undefined,
  // not an error.
  const as = (userId: string) => (name: string, args: object) =>
    part.mutation?.[name]?.(args, { db, userId, origin: "" }) as { id: string };
  return { db, as };
}

test("a project's task ends in one summary of what was submitted", () => {
  const { db, as } = begin(projectInspections);
  const form = {
    projectId: "p",
    templateId: "t",
    baseInfo: { name: "月检", inspectType: "Security", checkerIds: [] },
    levels,
  };
  // The form is complete, so the refusal can only come from the missing right: "a" doesn't manage
  // the project.
  expect(() => as("a")("projectSpecialInspectTaskTypeCreate", { form })).toThrow("没有权限");
  const { id: taskTypeId } = as("m")("projectSpecialInspectTaskTypeCreate", { form });
  const start = { taskTypeId, startDate: "2026-01-05", checkerIds: ["a", "b"] };
  const task = as("m")("projectSpecialInspectTaskStart", { form: start });
  // Relies on records being added in the order of checkerIds, "a" before "b".
  const [a, b] = db.of("projectInspectRecords").all() as [CheckRecordRow, CheckRecordRow];

  // The first content is worth 6 points, so a deduction of 99 has to be cut down.
  const sent = { results: judged(fail(99), pass), problems: [problem] };
  expect(() => as("b")("projectSpecialInspectTaskRecordSubmit", { id: a.id, form: sent })).toThrow(
    "没有权限",
  );
  as("a")("projectSpecialInspectTaskRecordSubmit", { id: a.id, form: sent });
  // A failure costs what the template says at most.
  expect(a.results[0]?.contents[0]?.points).toBe(6);

  // What the project has done about a problem outlives another save of its record.
  const [issued] = db.of("problems").all();
  if (issued) issued.traces = [{ time: "", checkStatus: "", checkUserId: "m", desc: "", pics: [] }];
  // The first problem returns without an id and finds its row by time and text. The second has the
  // same time, but that row is taken by then, so it becomes a new one.
  as("a")("projectSpecialInspectTaskRecordEdit", {
    id: a.id,
    form: { ...sent, problems: [problem, { ...problem, desc: "无安全网" }] },
  });
  expect(db.of("problems").all()).toMatchObject([{ traces: [{}] }, { desc: "无安全网" }]);

  // "b" hasn't submitted, so that record is closed and stays out of the summary.
  as("m")("projectSpecialInspectTaskEndCheck", { id: task.id });
  expect(b.status).toBe("Finish");
  const summary = db.of("projectInspectRecords").find(({ sumRecord }) => sumRecord);
  expect(summary).toMatchObject({ checkerIds: ["a"], status: "Submitted" });
  expect(() => as("b")("projectSpecialInspectTaskRecordEdit", { id: b.id, form: {} })).toThrow(
    "任务已结束",
  );
});

test("whoever submits second settles the summary, and is open until then", () => {
  const { db, as } = begin(companyInspections);
  db.of("companyInspectTasks").insert({
    id: "k",
    companyId: "c",
    status: "Ongoing",
    ranges: [{ projectId: "p", checkerIds: ["a", "b"] }],
  } as never);
  const recordOf = (id: string) =>
    db.of("companyInspectRecords").insert({
      projectId: "p",
      taskId: "k",
      checkerIds: [id],
      sumRecord: false,
      status: "ToBeSubmit",
      isSubmitted: false,
      submitterTime: "",
      remark: "",
      pictures: [],
      results: tree,
      problems: [],
    });
  const first = recordOf("a");
  const second = recordOf("b");
  const submit = (record: CompanyRecordRow, ...contents: object[]) =>
    as(record.checkerIds[0] ?? "")("specialInspectTaskRecordSubmit", {
      id: record.id,
      form: { results: judged(...contents), problems: [problem] },
    }) as unknown as { needConfirm: boolean; sumTaskRecord: CompanyRecordRow };

  // There is no summary yet, so the first submission becomes it without a question.
  expect(submit(first, pass, pass).needConfirm).toBe(false);
  // Fails the first content by 2 and leaves the second open. Merged with two passes, the failure
  // wins and the open content keeps its pass.
  const { needConfirm, sumTaskRecord } = submit(second, fail(2), {});
  expect([needConfirm, second.status]).toEqual([true, "ToBeSubmit"]);
  expect(sumTaskRecord.results[0]?.contents).toMatchObject([fail(2), pass]);
  // Both have seen the same problem.
  expect(sumTaskRecord.problems).toHaveLength(1);

  // Sends the preview back unchanged, which commits the second record and settles the summary.
  as("b")("specialInspectTaskSumRecordConfirm", {
    recordId: second.id,
    sumRecordId: sumTaskRecord.id,
    form: { results: sumTaskRecord.results, problems: sumTaskRecord.problems },
  });
  expect(second.status).toBe("Submitted");

  expect(() => as("a")("specialInspectTaskEndCheck", { id: "k" })).toThrow("没有权限");
  // The company has "a" look after its inspections now.
  db.of("applicationSettings").insert({ id: "c/0/C_2100", manageStaffIds: ["a"] } as never);
  as("a")("specialInspectTaskEndCheck", { id: "k" });
  const issued = db.of("problems").all();
  expect(issued).toMatchObject([{ sourceType: "CompanyInspect", projectId: "p" }]);
  // Two records and the summary hold the problem; it was issued once, and all three must carry
  // that one id.
  for (const { problems } of db.of("companyInspectRecords").all()) {
    expect(problems).toMatchObject([{ problemId: issued[0]?.id }]);
  }
});
