/*
 * Runs document mutations against a test back end as different users, and checks who is notified
 * and what the office files say. One back end serves all tests, so rows made by one remain for the
 * next; only the record of notifications is cleared in between.
 */
import { wordFile } from "../console/wordFile";
import { wordText } from "../console/wordText";
import { store } from "../files/store";
import { notify } from "../messaging/notify";
import { askAs, testBackend } from "../testing";

// Replaces notify alone and keeps the rest of the module, so the calls can be read without
// anything being delivered.
jest.mock("../messaging/notify", () => ({
  ...jest.requireActual("../messaging/notify"),
  notify: jest.fn(),
}));

const backend = testBackend();
beforeEach(() => jest.mocked(notify).mockClear());

async function change(operation: string, userId: string): Promise<string> {
  // The alias lets the id be read in the same way whatever the mutation is called.
  const query = `mutation { made: ${operation} { id } }`;
  const { data, errors } = await askAs(backend, userId, query);
  // Throws the first message so that a test can expect a refusal by its text.
  if (errors) throw new Error(errors[0].message);
  return data.made.id;
}

/**
 * Letters refer to members of a project, not to users, so the ids have to be translated.
 */
const memberOf = (userId: string) =>
  backend.db.of("members").find((row) => row.projectId === "1" && row.userId === userId)?.id;
const told = () =>
  jest.mocked(notify).mock.calls.map(([, userId, notice]) => [userId, notice] as const);

test("a company document is announced to whoever gets it, but not to its sender", async () => {
  const id = await change(
    `officialDocCreate(doc: { companyId: "1", title: "放假安排", type: "Notice",
      targetStaffIds: [], targetDeptIds: ["0"] })`,
    "1",
  );
  const notice = expect.objectContaining({ type: "CompanyDocument", keyId: id });
  expect(told()).toContainEqual(["2", notice]);
  expect(told().map(([userId]) => userId)).not.toContain("1");
});

test("an office file follows its letter until somebody writes into it", async () => {
  const form = (code: string, id = "") => `(form: { ${id} projectId: "1", postTypeId: "1",
    code: "${code}", postTime: "2026-01-05 08:00:00" })`;
  const id = await change(`projectPostDocumentCreate${form("LX-7")}`, "2");
  // Looks the address up at each call, because an edit can give the letter a new file.
  const fileOf = () => store.get(backend.db.of("postDocs").get(id)?.fileUrl ?? "");
  const correct = (code: string) =>
    change(`projectPostDocumentEdit${form(code, `id: "${id}"`)}`, "2");
  await correct("LX-8");
  expect(wordText(fileOf()?.content as Buffer)).toContain("LX-8");
  // Stands for somebody writing into the file: the stored content no longer equals what the letter
  // would produce.
  Object.assign(fileOf() as object, { content: wordFile(["请复核"]) });
  await correct("LX-9");
  // The code is now LX-9, yet the written text must survive.
  expect(wordText(fileOf()?.content as Buffer)).toBe("请复核");
});

test("a letter calls its auditor, and the verdict its submitter", async () => {
  const [auditor, submitter] = [memberOf("1"), memberOf("2")];
  const id = await change(
    `projectPostDocumentCreate(form: { projectId: "1", postTypeId: "1", code: "LX-9",
      postTime: "2026-01-05 08:00:00", submitterId: "${submitter}" })`,
    "2",
  );
  await change(`projectPostDocumentCommit(id: "${id}", auditorId: "${auditor}")`, "2");
  await change(
    `projectPostDocumentAudit(id: "${id}", auditorId: "${auditor}", isPass: false)`,
    "1",
  );
  // Compares the whole list, which also shows that creating the letter told nobody.
  expect(told()).toEqual([
    ["1", expect.objectContaining({ type: "ProjectPostDocCommit", keyId: id })],
    ["2", expect.objectContaining({ type: "ProjectPostDocAudit", keyId: id })],
  ]);

  const again = `projectPostDocumentReCommit(form: { id: "${id}", projectId: "1",
    postTypeId: "1", code: "LX-9", postTime: "2026-01-05 08:00:00" })`;
  await change(again, "2");
  // No auditor is given this time; the one from the first round is asked again.
  expect(told().at(-1)).toEqual(["1", expect.objectContaining({ type: "ProjectPostDocCommit" })]);
  // The letter is waiting for its audit again, so a second resubmission must be refused.
  await expect(change(again, "2")).rejects.toThrow("只有已拒绝的发文可以重新提交");
});
