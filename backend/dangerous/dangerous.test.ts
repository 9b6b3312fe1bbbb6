/*
 * Calls the functions for works, acceptances and the overview directly on one test back end.
 * `enter` picks the first project, one of its members and one of its works, and builds the context
 * in which that member acts. The tests that count take a number beforehand and compare with it, so
 * they don't depend on how many rows the records already hold.
 */
import type { Context } from "../core/area";
import { testBackend } from "../testing";
import { listAcceptances, saveAcceptance } from "./acceptances";
import { overviewOf } from "./overview";
import { checkStage, createWork, deleteWork, editWork } from "./works";

const backend = testBackend();

/** The first project as its manager sees it, or as another member does. */
function enter(manager = true) {
  const { db } = backend;
  const projectId = db.of("projects").all()[0]?.id ?? "";
  const member = db
    .of("members")
    .find((row) => row.projectId === projectId && row.manager === manager);
  const work = db.of("dangerousWorks").find((row) => row.projectId === projectId);
  if (!member || !work) throw new Error("The demonstration lacks a member or a work");
  const context: Context = { db, userId: member.userId, origin: "" };
  return { projectId, member, work, context };
}

test("only who manages the project registers its dangerous works", () => {
  // This context belongs to a member who isn't the manager; the same form then succeeds with the
  // manager's context from a second `enter()`.
  const { projectId, work, context } = enter(false);
  const form = { projectId, dangerTypeId: work.typeId, unitEngineerIds: work.unitEngineerIds };
  expect(() => createWork(form, context)).toThrow("您没有权限进行此操作");
  const created = createWork(form, enter().context);
  expect(created.typeId).toBe(work.typeId);
  expect(created.processes[0]?.name).toBe("编制施工方案");
});

test("a work that records name stays", () => {
  const { projectId, work, context } = enter();
  const form = { projectId, dangerTypeId: work.typeId, unitEngineerIds: work.unitEngineerIds };
  // The work from `enter` is already named by other records, while the one created in the next
  // line has none yet and can go.
  expect(() => deleteWork(work.id, context)).toThrow("不能删除");
  expect(deleteWork(createWork(form, context).id, context)).toBe(true);
});

test("a work's name says what it is and where, until somebody names it", () => {
  const { projectId, work, context } = enter();
  const form = { projectId, dangerTypeId: work.typeId, unitEngineerIds: work.unitEngineerIds };
  const { id, name } = createWork({ ...form, location: "东侧" }, context);
  expect(name).toBe("深基坑工程 地下车库 东侧");
  // The full form sends the name along.
  expect(editWork({ id, name, location: "西侧" }, context).name).toBe("深基坑工程 地下车库 西侧");
  editWork({ id, name: "二期基坑" }, context);
  // Once a different name was given, a change of location leaves it alone.
  expect(editWork({ id, location: "北侧" }, context).name).toBe("二期基坑");
});

test("today's overview counts every open problem, whenever it was found", () => {
  const { projectId, work, context } = enter();
  const { db } = context;
  const open = () => overviewOf(db, projectId).todayOverview.unResolvedProblemNum;
  const before = open();
  const [sample] = db.of("problems").filter(({ hiddenTypeId }) => hiddenTypeId === work.id);
  if (!sample) throw new Error("The work has no problem");
  const discoveryTime = "2020-01-05 09:00";
  // `id: undefined` keeps the copy from carrying the sample's id. The discovery time lies years
  // back to show that the date doesn't keep an open problem out of today's number.
  db.of("problems").insert({ ...sample, id: undefined, status: "Processing", discoveryTime });
  expect(open()).toBe(before + 1);
});

test("signed-off stages last until the stages themselves change", () => {
  const { work, member, context } = enter();
  const { id } = work;
  checkStage({ id, processId: "1", checkTime: "2026-12-01 08:00", remark: "已编制" }, context);
  const processNames = work.processes.map(({ name }) => name);
  // Sending the same stage names again, as a full form does, must keep who signed off.
  expect(editWork({ id, processNames }, context).processes[0]?.checkMemberId).toBe(member.id);
  const fewer = processNames.slice(1);
  // Without the first stage the former second one moves up and takes id "1". The sign-off made
  // under that id must not pass to it, so nothing but id and name may be left.
  expect(editWork({ id, processNames: fewer }, context).processes[0]).toEqual({
    id: "1",
    name: fewer[0],
  });
});

test("an acceptance is listed once it is submitted, and then belongs to who accepted", () => {
  const { projectId, member, work, context } = enter();
  const count = () => listAcceptances(context.db, { projectId }).items.length;
  const before = count();
  const form = {
    projectId,
    dangerEngineerId: work.id,
    checkItems: [{ name: "立杆间距", isPass: true }],
    supervisorIds: [member.id],
    acceptTime: "2026-12-01 08:00",
  };
  const { id } = saveAcceptance(form, false, context);
  expect(count()).toBe(before);
  // The draft's id makes this a submission of the same row, so the count grows by one.
  saveAcceptance({ ...form, id }, true, context);
  expect(count()).toBe(before + 1);
  // The form is complete and the member belongs to the project, so the refusal comes from not
  // being among the stored supervisors.
  const change = () => saveAcceptance({ ...form, id }, true, enter(false).context);
  expect(change).toThrow("您没有权限进行此操作");
});
