/*
 * Tests how CompanyRecordForm submits when others have already submitted for the project, and how
 * failed items are put into words. The store's methods are replaced by spies, so each test decides
 * what the server answers and checks which calls the form makes. The two submit tests start from
 * submitted(), which leaves the form with a summary to settle.
 */
import { LoadingUtil } from "@/core/screen/LoadingUtil";
import { describeFailed as describeForProject } from "../../project/records/ProjectRecordForm";
import { CompanyRecordForm, describeFailed } from "./CompanyRecordForm";
import store, { type RecordToEdit } from "./SpecialInspectRecordEditStore";

jest.mock("@/platform/toast", () => ({ showToast: () => {} }));
jest.mock("@/platform/splash", () => ({ hideSplash: () => {} }));
// The store is one shared object, so a spy left in place would answer in the next test too.
afterEach(() => {
  LoadingUtil.hideLoading();
  jest.restoreAllMocks();
});

const record = (id: string, remark: string) =>
  ({ id, remark, results: [], problems: [], pictures: [] }) as unknown as RecordToEdit;

/**
 * Three ids are kept apart: "7" is the record opened, "8" the one the answer names as waiting, "9"
 * the summary.
 */
async function submitted() {
  jest.spyOn(store, "getSpecialInspectTaskRecord").mockResolvedValue(record("7", "own"));
  jest.spyOn(store, "specialInspectTaskRecordSubmit").mockResolvedValue({
    needConfirm: true,
    recordId: "8",
    sumTaskRecord: record("9", "joined"),
  });
  const form = new CompanyRecordForm("7");
  await form.open();
  return { form, sent: await form.submit(true) };
}

test("a submit that others came before stays open until the summary is settled", async () => {
  const confirm = jest
    .spyOn(store, "specialInspectTaskSumRecordConfirm")
    .mockResolvedValue({ specialInspectTaskSumRecordConfirm: { id: "9" } });
  const { form, sent } = await submitted();
  expect([sent, form.mode, form.form.remark]).toEqual([null, "合并", "joined"]);

  form.chooseMode("覆盖");
  // chooseMode reads the own record again without handing back a promise, so the test lets pending
  // promise steps run before it looks at the remark.
  await Promise.resolve();
  await Promise.resolve();
  expect(form.form.remark).toBe("own");
  // Whoever leaves now hasn't submitted yet, and is asked.
  expect(form.isChanged).toBe(true);
  // The result names the record opened, "7", while the confirmation carries "8" and "9".
  expect(await form.submit(true)).toEqual({ id: "7", isCommit: true });
  expect(confirm).toHaveBeenCalledWith(
    expect.objectContaining({ recordId: "8", sumRecordId: "9" }),
  );
});

test("a summary that somebody else has settled meanwhile is joined anew, and confirmed again", async () => {
  const confirm = jest
    .spyOn(store, "specialInspectTaskSumRecordConfirm")
    .mockResolvedValue({ specialInspectTaskSumRecordConfirm: { id: "9" } });
  const { form } = await submitted();
  // The first join saw no submitterTime. This one has a time, so the state compared before
  // confirming differs and the record is submitted again instead.
  const settled = { ...record("9", "theirs"), submitterTime: "2026-12-24 16:00:00" };
  const read = jest.spyOn(store, "getSpecialInspectTaskRecord").mockResolvedValue(settled);
  expect(await form.submit(true)).toBeNull();
  expect(confirm).not.toHaveBeenCalled();

  // The state now matches, so the confirmation is sent, but its answer is lost.
  confirm.mockRejectedValueOnce(new TypeError("Failed to fetch"));
  expect(await form.submit(true)).toBeNull();
  // A newer time would normally force another join. After a confirmation was tried it no longer
  // counts, so the submits stay at two.
  read.mockResolvedValue({ ...settled, submitterTime: "2026-12-24 16:05:00" });
  expect(await form.submit(true)).toEqual({ id: "7", isCommit: true });
  expect(store.specialInspectTaskRecordSubmit).toHaveBeenCalledTimes(2);
});

test("failures read as a sentence each", () => {
  const item = {
    name: "安全管理",
    contents: [{ content: "临边防护", desc: "已拍照" }, { content: "安全带" }],
  };
  expect(describeForProject(item)).toBe(
    "经安全管理，发现以下问题： 1、临边防护不合格，已拍照。\n 2、安全带不合格。\n",
  );
  expect(describeFailed(item)).toBe(" 临边防护：(不合格，已拍照。）\n 安全带：(不合格。）\n");
});
