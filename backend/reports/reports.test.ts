/*
 * Checks how work reports reach people and how they are counted by department. Both tests send
 * GraphQL through one shared backend and compare the answers with its database rows. The notifier
 * is replaced by a mock, so what would have been sent is read from its recorded calls.
 */
import { notify } from "../messaging/notify";
import { askAs, testBackend } from "../testing";

jest.mock("../messaging/notify", () => ({
  ...jest.requireActual("../messaging/notify"),
  notify: jest.fn(),
}));

const backend = testBackend();
// Calls recorded while the backend was being set up would otherwise count against the first test.
beforeAll(() => void jest.mocked(notify).mockClear());

async function ask(userId: string, query: string) {
  return (await askAs(backend, userId, query)).data;
}

test("who a report is for hears of it once it is submitted, and only once", async () => {
  const owner = backend.db.of("staffs").find((row) => row.companyId === "1" && row.userId === "1");
  // The inner stringify makes the JSON text that the field stores; the outer one quotes and
  // escapes it, so that it can stand as a string literal inside the mutation.
  const people = JSON.stringify(JSON.stringify([{ id: owner?.id, name: owner?.name }]));
  const { workReportCreate: report } = await ask(
    "2",
    `mutation { workReportCreate(workReport: { companyId: "1", workReportId: "1", isCommit: false,
      sheetData: [{ title: "汇报对象", inputType: "ReportStaff", value: ${people} }] }) { id } }`,
  );
  // Saving with isCommit false is a draft, which must tell nobody.
  expect(notify).not.toHaveBeenCalled();
  await ask("2", `mutation { workReportCommit(id: "${report.id}") { id } }`);
  // A second submission, this time by way of an edit, must not send another notice.
  await ask(
    "2",
    `mutation { workReportEdit(workReport: { id: "${report.id}", isCommit: true }) { id } }`,
  );
  // The form names a staff row, but the notice has to go to the user behind that row. The first
  // argument is left out of the comparison.
  expect(jest.mocked(notify).mock.calls.map(([, userId, notice]) => [userId, notice])).toEqual([
    ["1", expect.objectContaining({ type: "WorkReport", keyId: report.id })],
  ]);
});

test("a department's reports are those of the departments below it, too", async () => {
  const countIn = async (departmentId: string) => {
    const query = `{ companyId: "1", isCommit: true, departmentId: "${departmentId}" }`;
    const { getWorkReports } = await ask(
      "1",
      `{ getWorkReports(reportQuery: ${query}) { page { totalElements } } }`,
    );
    return getWorkReports.page.totalElements;
  };
  const all = backend.db.of("workReports").filter((row) => row.companyId === "1" && row.isCommit);
  const written = backend.db.of("departments").get(all[0]?.departmentId ?? "");
  expect(await countIn("0")).toBe(all.length);
  expect(await countIn(written?.id ?? "")).toBeGreaterThan(0);
  // An unknown department must match nothing instead of dropping the filter.
  expect(await countIn("nowhere")).toBe(0);
});
