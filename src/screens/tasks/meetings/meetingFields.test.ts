/*
 * Checks the way of a draft through toDraft and fromDraft, and how withPeople merges typed names
 * with picked ones. Each table row gives the typed text, the names picked before, those picked now
 * and the text expected.
 */
import type { MeetingLog } from "./MeetingRecordStore";
import { fromDraft, fromRecord, toDraft, withPeople } from "./meetingFields";

test("a draft goes on in another project without its recorder", () => {
  const record = { title: "防台风专题", logPerson: { id: "7", name: "李晓东" } } as MeetingLog;
  const draft = toDraft(fromRecord(record), "1");
  expect(fromDraft(draft, "1")).toMatchObject({
    title: "防台风专题",
    logPersonId: "7",
    logPersonName: "李晓东",
  });
  const there = fromDraft(draft, "2");
  expect(there).toMatchObject({ title: "防台风专题", logPersonId: "", logPersonName: "" });
  // toDraft stores the project inside the form, so fromDraft has to take it out again.
  expect(there).not.toHaveProperty("projectId");
});

test.each([
  ["one more joins who was typed", "王工，刘工", [], ["李晓东"], "王工,刘工,李晓东"],
  ["who was typed and is picked stands once", "李晓东", [], ["李晓东"], "李晓东"],
  ["who is picked no more goes", "王工,李晓东", ["李晓东"], ["周建国"], "王工,周建国"],
  [
    "who was deleted by hand and is still picked comes back",
    "王工",
    ["李晓东"],
    ["李晓东"],
    "王工,李晓东",
  ],
])("%s", (_, names, before, after, result) => {
  expect(withPeople(names, before, after)).toBe(result);
});
