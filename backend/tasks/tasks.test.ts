/*
 * Runs tasks, triggers, meetings and plans through the real API as different users, checking who
 * is told, who may read or publish, and which records a task accepts. Notices are caught by a mock
 * instead of being sent. Tests look up seeded rows of project "1" and often alter them directly in
 * the database to set up a case. Users 1 and 2 are members of that project, user 3 is not.
 */
import { notify } from "../messaging/notify";
import type { SiteRow } from "../side-station/records";
import { askAs, testBackend } from "../testing";

// Only notify is replaced; the rest of the module stays real for the code that imports it.
jest.mock("../messaging/notify", () => ({
  ...jest.requireActual("../messaging/notify"),
  notify: jest.fn(),
}));

const backend = testBackend();
// Otherwise the notices of one test would count in the next.
beforeEach(() => jest.mocked(notify).mockClear());

async function ask(query: string, userId = "1") {
  // Errors arrive inside the answer, so they are thrown here to let a test expect a rejection.
  const { errors } = await askAs(backend, userId, query);
  if (errors) throw new Error(errors[0].message);
}
const change = (operation: string, userId?: string) =>
  ask(`mutation { ${operation} { id } }`, userId);

/**
 * Tasks name people by their member id in a project, while requests and notices go by user id;
 * this leads from one to the other.
 */
const memberOf = (userId: string) => {
  const found = backend.db
    .of("members")
    .find((row) => row.projectId === "1" && row.userId === userId);
  if (!found) throw new Error("No such member");
  return found;
};
/**
 * Each call becomes a pair of user id and notice, leaving out the first argument.
 */
const told = () => jest.mocked(notify).mock.calls.map(([, userId, notice]) => [userId, notice]);

test("a new task reaches each of its people once, but not who published it", async () => {
  // The second member is both executor and participant and the publisher is a participant as well,
  // so the single notice proves both the removal of duplicates and the leaving out of the
  // publisher.
  const [me, other] = [memberOf("1").id, memberOf("2").id];
  await change(`projectTaskCreate(projectTask: { projectId: "1", title: "复查临边",
    publisherId: "${me}", executorId: "${other}", participantIds: ["${other}", "${me}"] })`);
  expect(told()).toEqual([["2", expect.objectContaining({ type: "Task", content: "复查临边" })]]);
});

test("a member whose post looks after the tasks may publish one", async () => {
  const post = backend.db.of("positions").get(memberOf("2").positionId);
  const publish = 'projectTaskCreate(projectTask: { projectId: "1", title: "清点" })';
  await expect(change(publish, "2")).rejects.toThrow();
  // The right comes from the member's post, so changing that row lets the same request through
  // that was refused just before.
  Object.assign(post ?? {}, { appCodes: [{ code: "P_0300", roleType: "Manage" }] });
  await change(publish, "2");
});

// The attendees are given as names joined by a comma. The one that matches a member is told, and
// the outsider's name is passed over without an error.
test("minutes reach the supervisors who attended", async () => {
  await change(`projectMeetingCreate(form: { projectId: "1", title: "防台风专题",
    logPersonId: "${memberOf("1").id}",
    joinPerson: [{ orgName: "监理", userNames: "外来人员,${memberOf("2").name}" }] })`);
  expect(told()).toEqual([["2", expect.objectContaining({ type: "MeetingCreate" })]]);
});

test.each([
  ["tasks", "getProjectTask"],
  ["taskTriggers", "getProjectTaskTrigger"],
  ["meetings", "getProjectMeetingLog"],
  ["buildPlans", "getProjectBuildPlan"],
] as const)("strangers to a project read none of its %s", async (kind, query) => {
  const row = backend.db.of(kind).find(({ projectId }) => projectId === "1");
  const read = `{ ${query}(id: "${row?.id}") { id } }`;
  // The member's read comes first, to show that the later refusal is due to the reader and not to
  // the query.
  await ask(read, "2");
  await expect(ask(read, "3")).rejects.toThrow();
});

test("a task that only its people see is shown to them and to who looks after the tasks", async () => {
  const own = { projectId: "1", isParticipantVisible: true, participantIds: [] };
  const task = backend.db.of("tasks").find(({ projectId }) => projectId === "1");
  Object.assign(task ?? {}, { ...own, publisherId: memberOf("1").id, executorId: "" });
  const read = `{ getProjectTask(id: "${task?.id}") { id } }`;
  // Without this, the second user could get in as one who looks after the tasks, and the refusal
  // below would prove nothing.
  Object.assign(backend.db.of("positions").get(memberOf("2").positionId) ?? {}, { appCodes: [] });
  await ask(read, "1");
  await expect(ask(read, "2")).rejects.toThrow();
  // Taking part is enough, even for a post without any rights.
  Object.assign(task ?? {}, { participantIds: [memberOf("2").id] });
  await ask(read, "2");
});

test("a task takes only a record of its own kind and project", async () => {
  const { db } = backend;
  const patrol = db.of("patrols").find((row) => row.projectId === "1");
  // A site of the right project but the wrong kind, so only the kind can cause its refusal.
  const site = { ...db.of("sites").find((row) => row.projectId === "1"), id: undefined };
  const task = db.of("tasks").insert({
    projectId: "1",
    taskTypeKey: "Patrol",
    publishTime: "",
    status: "Perform",
    logs: [],
  });
  const link = (id?: string) =>
    ask(`mutation { projectTaskCreateRelation(id: "${task.id}", relationId: "${id}") { title } }`);
  await link(patrol?.id);
  // The reverse case: a patrol, as the task asks for, but moved to another project. Its id is
  // dropped so that it goes in as a new row.
  const { id: _, ...other } = { ...patrol, projectId: "2" } as NonNullable<typeof patrol>;
  await expect(link(db.of("patrols").insert(other).id)).rejects.toThrow("该记录不属于此任务");
  await expect(link(db.of("sites").insert(site as unknown as SiteRow).id)).rejects.toThrow(
    "该记录不属于此任务",
  );
  // The refused attempts have left the first link as it was.
  expect(db.of("tasks").get(task.id)?.relationId).toBe(patrol?.id);
});
