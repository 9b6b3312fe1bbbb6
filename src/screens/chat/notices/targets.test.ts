import type { Navigation } from "@/core/navigation/navigation";
import { noticeOf, rowsOf } from "./notice";
import { actionOf, todoActionOf } from "./targets";

const navigate = jest.fn();
const navigation = { navigate } as unknown as Navigation;
const open = (notice: object) => {
  navigate.mockClear();
  actionOf(navigation, notice)?.();
  return navigate.mock.calls[0];
};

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
    { type: "ProjectSpecialInspectCreate", keyId: "1", projectId: "3" },
    ["ProjectSpecialInspection", { companyId: "1", projectId: "3" }],
  ],
  [{ type: "RequiredExamTask", keyId: "1", title: "考试取消提醒" }, undefined],
  [{ type: "RequiredExamTask", keyId: "1" }, undefined],
  [{ type: "Unheard" }, undefined],
])("%j leads to %j", (notice, call) => {
  expect(open(notice)).toEqual(call);
});

test("a to-do opens the member's own records; a notice that can't be read is empty", () => {
  const notice = { projectId: "1", memberId: "2" };
  navigate.mockClear();
  todoActionOf(navigation, notice, { bizType: "DiscoverProblem" })?.();
  expect(navigate).toHaveBeenCalledWith("Issue", {
    board: { status: "Processing", projectId: "1", memberId: "2" },
  });
  expect(todoActionOf(navigation, notice, { bizType: "Other" })).toBeUndefined();
  expect(noticeOf({ content: "{" })).toEqual({});
  expect(rowsOf({ listContent: "[" })).toEqual([]);
});
