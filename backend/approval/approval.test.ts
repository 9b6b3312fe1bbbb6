/*
 * Checks who may read, decide on and resubmit an approval sheet, and how long a leave, overtime or
 * trip takes. The first three tests send GraphQL requests as different users to one backend and
 * compare the error codes or the new status. They share its data, so what one test approves stays
 * approved for the next. The last two call the duration and calendar functions directly.
 */
import { askAs, testBackend } from "../testing";
import { dateType, durationOf } from "./attendance";

const backend = testBackend();

const ask = (userId: string) => (query: string) => askAs(backend, userId, query);
const [owner, supervisor, stranger] = [ask("1"), ask("2"), ask("3")] as const;

/**
 * Gives undefined when the request succeeded, so a request that should have been refused fails the
 * comparison.
 */
const codeOf = (answer: { errors?: { extensions: { code: string } }[] }) =>
  answer.errors?.[0]?.extensions.code;

test("only whose turn it is decides, in their own name and signed where that is asked", async () => {
  const seal = backend.db.of("flowApps").find(({ needSignature }) => needSignature);
  const sheet = backend.db
    .of("flowSheets")
    .find(({ flowAppId, status }) => flowAppId === seal?.id && status === "Approving");
  // The step names staff ids, while requests are sent under user ids; the sheet is one whose first
  // approver is the owner's staff record.
  const auditorId = sheet?.nodes[0]?.todoIds[0];
  const approve = (signature = "") =>
    `mutation { flowSheetApprove(id: "${sheet?.id}", auditorId: "${auditorId}", auditorName: "" ${signature}) { status } }`;

  expect(codeOf(await stranger(`{ getFlowSheet(id: "${sheet?.id}") { id } }`))).toBe(
    "NO_PERMISSION",
  );
  // The order of the refusals matters: the supervisor is turned away for the person before the
  // missing signature counts. The owner passes that check, is asked to sign, and after signing has
  // no second turn, though the sheet still waits for a later step.
  expect(codeOf(await supervisor(approve()))).toBe("NO_PERMISSION");
  expect(codeOf(await owner(approve()))).toBe("NOT_SIGNED");
  const signed = approve(', signatureUrl: "/a.jpg"');
  expect((await owner(signed)).data.flowSheetApprove.status).toBe("Approving");
  expect(codeOf(await owner(signed))).toBe("NOT_YOUR_TURN");
});

test("whoever was asked may still read a sheet that another has decided", async () => {
  const { db } = backend;
  const idOf = (userId: string) => db.of("staffs").find((staff) => staff.userId === userId)?.id;
  const [decider, asked] = [idOf("1"), idOf("2")];
  const [sample] = db.of("flowSheets").all();
  if (!decider || !asked || !sample) throw new Error("nobody is there");
  const step = { name: "", auditType: "Or" as const, copyIds: [] };
  // With "Or", one of the two is enough. As this is the only step, the decider's approval
  // completes the sheet, and the other must still be able to read it.
  const node = { ...step, todoIds: [decider, asked], askedIds: [decider, asked] };
  const sheet = { ...sample, id: "either", staffId: decider, copyIds: [], auditLogs: [] };
  db.of("flowSheets").insert({ ...sheet, status: "Approving", at: 0, nodes: [node] });
  await owner(
    `mutation { flowSheetApprove(id: "either", auditorId: "${decider}", auditorName: "", signatureUrl: "/a.jpg") { id } }`,
  );
  const answer = await supervisor(`{ getFlowSheet(id: "either") { status } }`);
  expect(answer.data.getFlowSheet.status).toBe("Approved");
});

test("nobody else sends a refused sheet again in its submitter's name", async () => {
  const sheet = backend.db.of("flowSheets").find(({ status }) => status === "Reject");
  const again = `mutation { flowSheetReApply(flowSheet: { id: "${sheet?.id}" }) { status } }`;
  expect(codeOf(await owner(again))).toBe("NO_PERMISSION");
  // The refusal must also leave the sheet untouched.
  expect(sheet?.status).toBe("Reject");
});

// 4 May 2026 is a Monday. The private leave takes 3.5 + 4.5 hours on the first day and 3.5 on the
// second, 11.5 in all. The annual leaves skip a weekend and the October holidays. The sick leave
// runs from an afternoon to the next morning, two halves. Overtime counts by the clock, and a trip
// counts every day that it touches.
test.each([
  ["Leave", "private", "2026-05-04 08:30", "2026-05-05 12:00", 11.5],
  ["Leave", "annual", "2026-05-08", "2026-05-11", 2],
  ["Leave", "annual", "2026-09-30", "2026-10-05", 2],
  ["Leave", "sick", "2026-05-04+1", "2026-05-05+0", 1],
  ["OverTime", null, "2026-05-04 19:00", "2026-05-04 21:30", 2.5],
  ["BusinessTrip", null, "2026-05-04 08:00", "2026-05-06 18:00", 3],
])("%s %s from %s to %s takes %s", (type, busId, startTime, endTime, result) => {
  expect(durationOf({ type, busId, startTime, endTime }).resultNum).toBe(result);
});

test("a public holiday is one, whichever weekday it falls on", () => {
  // 3 October is a Saturday and still counts as a holiday; the 4th is an ordinary Sunday.
  const days = ["2026-10-01", "2026-10-03", "2026-10-04", "2026-10-05"];
  expect(days.map(dateType)).toEqual(["Holiday", "Holiday", "Rest", "Work"]);
});
