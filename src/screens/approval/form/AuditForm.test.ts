/*
 * Opens forms through `AuditForm.open` with the back end mocked, and checks what survives from one
 * opening to the next. One case follows a sheet that is sent again up to the data handed over, the
 * other a draft kept between two openings. The app store is the real one, as the draft goes
 * through it.
 */
import appStore from "@/core/session/AppStore";
import { AuditForm } from "./AuditForm";
import auditFormStore from "./AuditFormStore";
import type { FlowApp, NodeDef } from "./auditFormGql";

jest.mock("./AuditFormStore", () => ({
  __esModule: true,
  default: {
    getCompany: jest.fn(),
    getFlowInputs: jest.fn(),
    flowSheetNodes: jest.fn(),
    flowSheetReApply: jest.fn(async () => ({})),
  },
}));

const store = jest.mocked(auditFormStore);

test("a sheet that is sent again keeps the project whose director approves", async () => {
  // A step like this makes the search for approvers turn on the question for the project.
  const node = { auditPersonType: "ProjectPosition", directorType: "Submitter" } as NodeDef;
  const reason = { title: "用途", inputType: "SingleText" };
  const photos = { title: "照片", inputType: "Picture" };
  const inputs = [reason, photos];
  const app = { id: "1", name: "设备领用", inputs, flowDefinition: { nodeDefs: [node] } };
  const submitter = { companyId: "1", staffId: "2", staffName: "", departmentId: "3" };
  store.getCompany.mockResolvedValue({ ...submitter, departmentName: "" });
  store.getFlowInputs.mockResolvedValue({ app: app as unknown as FlowApp, last: undefined });
  store.flowSheetNodes.mockResolvedValue([node]);
  const project = { id: "7", name: "二期工程" };
  // The project is answered here though `inputs` doesn't ask for it; the form adds that input
  // itself.
  const initialValue = [
    { title: "用途", value: "回弹检测" },
    { title: "所在项目", value: [project] },
  ];

  const form = await AuditForm.open({ id: "1", sheetId: "9", initialValue });
  expect(form?.inputs.map(({ title }) => title)).toEqual(["用途", "照片", "所在项目"]);
  expect(form?.answerTo("所在项目").refs).toEqual([project]);
  expect(form?.isUnkept).toBe(false);
  form?.set("用途", { text: "测厚" });
  expect(form?.isUnkept).toBe(true);

  await form?.submit();
  // The unanswered picture goes along as an empty list, and no entry has a `code`, because the
  // sheet is sent again.
  expect(store.flowSheetReApply.mock.calls[0]?.[0].sheetData).toEqual([
    { title: "用途", inputType: "SingleText", value: "测厚" },
    { title: "照片", inputType: "Picture", value: "[]" },
    { title: "所在项目", inputType: "ProjectSelect", value: JSON.stringify([project]) },
  ]);
});

test("a draft brings back the department that was chosen", async () => {
  // Neither opening names a company, so `open` falls back to this one.
  appStore.setCompany({ companyId: "1", name: "同济监理" });
  const inputs = [{ title: "用章部门", inputType: "DepartSelect" }];
  const submitter = { companyId: "1", staffId: "2", staffName: "", departmentId: "3" };
  store.getCompany.mockResolvedValue({ ...submitter, departmentName: "" });
  const app = { id: "2", name: "用章申请", inputs } as unknown as FlowApp;
  store.getFlowInputs.mockResolvedValue({ app, last: undefined });
  const refs = [{ id: "7", name: "总师办" }];
  const first = await AuditForm.open({ id: "2" });
  first?.set("用章部门", { refs });
  // Nothing is passed on from `first`: the answer can only come from the stored draft.
  const second = await AuditForm.open({ id: "2" });
  expect(second?.answerTo("用章部门").refs).toEqual(refs);
});
