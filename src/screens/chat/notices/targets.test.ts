/*
 * Checks where notices lead by running them through the real parser and then calling the resulting
 * action on a fake navigation. Only the recorded calls are compared, so no screen is needed.
 */
import type { Navigation } from "@/core/navigation/navigation";
import { noticeOf, rowsOf } from "./notice";
import { actionOf, todoActionOf } from "./targets";

/**
 * Shared by the tests, so it has to be cleared before each action whose call is read.
 */
const navigate = jest.fn();
const navigation = { navigate } as unknown as Navigation;
/**
 * The notice is put into JSON twice, because noticeOf expects an outer object whose msg is itself
 * a JSON text.
 */
const received = (notice: object) =>
  noticeOf({ content: JSON.stringify({ msg: JSON.stringify(notice) }) });
/**
 * Returns the arguments of the first navigate call, or undefined when the notice has no action.
 */
const open = (notice: object) => {
  navigate.mockClear();
  actionOf(navigation, received(notice))?.();
  return navigate.mock.calls[0];
};

// toEqual treats a key with the value undefined as absent, so { id: "7" } also matches params with
// an undefined companyId. The numeric keyId 7 shows that ids are turned into strings.
test.each([
  [
    { type: "CompanyWorkflow", keyId: "7", content: "加班申请已提交" },
    ["AuditSheet", { audit_id: "7", title: "加班" }],
  ],
  [
    { type: "CompanyWorkflow", keyId: "7", content: "请审批" },
    ["AuditSheet", { audit_id: "7", title: "" }],
  ],
  [{ type: "DayLog", keyId: "3" }, ["SupervisorJournal", { projectId: "3" }]],
  [
    { type: "CompanyInspectWarning", keyId: 7, companyId: "2", projectId: null },
    ["SIManageDetail", { id: "7", companyId: "2" }],
  ],
  [{ type: "CompanyInspectWarning", keyId: "7" }, ["SIManageDetail", { id: "7" }]],
  [{ type: "RequiredExamTask", keyId: "1", title: "考试取消提醒" }, undefined],
  [{ type: "RequiredExamTask", keyId: "1" }, undefined],
  [{ type: "Unheard" }, undefined],
])("%j leads to %j", (notice, call) => {
  expect(open(notice)).toEqual(call);
});

test("a to-do opens the member's own records; a notice that can't be read is empty", () => {
  const rows = [{ bizType: "DiscoverProblem" }, { bizType: "Other" }];
  const notice = received({ projectId: "1", memberId: "2", listContent: JSON.stringify(rows) });
  const [problems, others] = rowsOf(notice).map((row) => todoActionOf(navigation, notice, row));
  navigate.mockClear();
  problems?.();
  expect(navigate).toHaveBeenCalledWith("Issue", {
    board: { status: "Processing", projectId: "1", memberId: "2" },
  });
  // An unknown bizType must give no action at all, not one that does nothing, since the row is
  // disabled by its absence.
  expect(others).toBeUndefined();
  expect(noticeOf({ content: "{" })).toEqual(received({}));
  expect(rowsOf({ listContent: "[" })).toEqual([]);
});
