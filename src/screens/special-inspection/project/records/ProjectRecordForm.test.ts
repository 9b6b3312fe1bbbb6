/*
 * Opens a stored record and sends it back unchanged, to check that missing ids go out as empty
 * strings.
 */
import { ProjectRecordForm } from "./ProjectRecordForm";
import store, { type RecordToEdit } from "./ProjectSIRecordEditStore";

// Mocked so that the test doesn't reach the platform's own toast and splash code.
jest.mock("@/platform/toast", () => ({ showToast: () => {} }));
jest.mock("@/platform/splash", () => ({ hideSplash: () => {} }));

test("a stored problem without a builder or a danger goes back with both empty, not left out", async () => {
  const problems = [{ desc: "通道堵塞", hiddenDangerLevel: "General", hiddenTypeName: null }];
  // Holds only a few of the record's fields, hence the cast.
  const record = { id: "7", results: [], problems, pictures: [] } as unknown as RecordToEdit;
  jest.spyOn(store, "getProjectSpecialInspectTaskRecord").mockResolvedValue(record);
  const edit = jest
    .spyOn(store, "specialInspectTaskRecordEdit")
    .mockResolvedValue({ projectSpecialInspectTaskRecordEdit: { id: "7" } });
  const form = new ProjectRecordForm("7");
  await form.open();
  // With false the form is saved and not submitted, so the edit mutation is the one to be called.
  await form.submit(false);
  expect(edit.mock.calls[0]?.[0].form?.problems).toEqual([
    expect.objectContaining({ desc: "通道堵塞", buildOrgId: "", hiddenTypeId: "" }),
  ]);
});
