/*
 * Sends stored values through readAnswer and toSheetEntry and compares what comes out, then checks
 * which answers count as blank and how a list of people is read out.
 */
import { answerText, isBlank, newAnswer, readAnswer, toSheetEntry } from "./answers";

/**
 * Strings go in untouched and everything else as JSON, as in the stored form.
 */
const entry = (inputType: string, value: unknown) => ({
  title: "一项",
  value: typeof value === "string" ? value : JSON.stringify(value),
  inputType,
});

test.each([
  ["SingleText", "临边防护"],
  ["MultiSelect", ["质量", "安全"]],
  ["ReportStaff", [{ id: "3", name: "王伟" }]],
])("a %s is sent as it was read", (inputType, value) => {
  const stored = entry(inputType, value);
  expect(toSheetEntry(readAnswer(stored))).toEqual(stored);
});

test("pictures come back as addresses and are sent whole", () => {
  const uri = "https://files.example.com/a.png";
  const sent = toSheetEntry(readAnswer(entry("Picture", [uri])));
  // The bare address has become a full record, so what is sent differs from what was stored.
  expect(JSON.parse(sent.value)).toEqual([{ fileType: "Pic", fileName: "", uri, size: 0 }]);
});

test("an emptied list counts as nothing, and so does one that can't be read", () => {
  expect(isBlank(newAnswer("附件", "File"))).toBe(true);
  // A bare name isn't a JSON array, so the list stays empty and is written as "[]".
  expect(isBlank(readAnswer(entry("StaffSelect", "王伟")))).toBe(true);
  expect(isBlank(readAnswer(entry("Digital", "0")))).toBe(false);
});

test("lists are read out by name", () => {
  const people = [
    { id: "3", name: "王伟" },
    { id: "4", name: "李娜" },
  ];
  expect(answerText(readAnswer(entry("StaffSelect", people)))).toBe("王伟、李娜");
});
