/*
 * Checks how a kept value becomes an answer, how it is written back, and when two forms say the
 * same. Values pass through `readAnswer` and `writeAnswer` by input type, and whatever a type
 * doesn't fill stays as in `noAnswer`. `formats` decides what is written of a picture, a file or a
 * department.
 */
import {
  type Answer,
  answerText,
  isBlank,
  noAnswer,
  readAnswer,
  saysSame,
  writeAnswer,
} from "./answers";

const formats = {
  picture: ({ uri }: { uri: string }) => ({ uri }),
  file: ({ fileName, uri }: { fileName: string; uri: string }) => ({ name: fileName, uri }),
  department: ({ id }: { id: string }) => id,
};
const person = { id: "3", name: "王伟" };
const picture = { fileType: "Pic", fileName: "", uri: "/a.jpg" };
/**
 * Still to be stored: its address is a local one, so it must not be written.
 */
const waiting = { ...picture, uri: "blob:1", status: "ready" as const };

test.each<[string, string, Partial<Answer>]>([
  ["Digital", "007", { text: "007" }],
  ["MultiSelect", '["质量","安全"]', { choices: ["质量", "安全"] }],
  ["ReportStaff", '[{"id":"3","name":"王伟"}]', { refs: [person] }],
  [
    "File",
    '[{"name":"合同.pdf","uri":"/a.pdf"}]',
    { files: [{ fileName: "合同.pdf", uri: "/a.pdf" }] },
  ],
])("a %s is kept as it was read", (inputType, kept, answer) => {
  expect(readAnswer(inputType, kept)).toEqual({ ...noAnswer, ...answer });
  // Compared as text, so the order of keys counts: `formats.file` puts `name` before `uri`.
  expect(writeAnswer(inputType, readAnswer(inputType, kept), formats)).toBe(kept);
});

test("pictures come as addresses or whole, and count once they are stored", () => {
  // The same picture as a JSON list of addresses and as an array of records; both must read alike.
  for (const kept of ['["/a.jpg"]', [picture]]) {
    const { files } = readAnswer("Picture", kept);
    expect(files).toEqual([picture]);
    const answer = { ...noAnswer, files: [...files, waiting] };
    expect(writeAnswer("Picture", answer, formats)).toBe('[{"uri":"/a.jpg"}]');
  }
});

test("what can't be read as a list starts empty, save a choice that was the only one", () => {
  expect(isBlank(readAnswer("StaffSelect", "王伟"))).toBe(true);
  expect(isBlank(readAnswer("DepartSelect", '["7"]'))).toBe(true);
  expect(readAnswer("MultiSelect", "质量").choices).toEqual(["质量"]);
  // "3" is valid JSON but no list, so it is kept as the choice's text.
  expect(readAnswer("MultiSelect", "3").choices).toEqual(["3"]);
  expect(isBlank(readAnswer("MultiSelect", ""))).toBe(true);
  expect(isBlank(readAnswer("Digital", "0"))).toBe(false);
});

test("lists are read out by name", () => {
  const refs = [person, { id: "4", name: "李娜" }];
  expect(answerText({ ...noAnswer, refs }, "、")).toBe("王伟、李娜");
});

test("a form that was stored is known again by what it says", () => {
  // Sent pictures carry a type and a size that the stored list lacks, so only the address can
  // match; /b.jpg or another note makes the forms differ.
  const sent = (photo: string, note: string) => [
    { inputType: "Picture", value: JSON.stringify([{ ...picture, uri: photo, size: 70 }]) },
    { inputType: "SingleText", value: note },
  ];
  const stored = [
    { inputType: "Picture", value: '["/a.jpg"]' },
    { inputType: "SingleText", value: "临边防护" },
  ];
  expect(saysSame(stored, sent("/a.jpg", "临边防护"))).toBe(true);
  expect(saysSame(stored, sent("/b.jpg", "临边防护"))).toBe(false);
  expect(saysSame(stored, sent("/a.jpg", "洞口防护"))).toBe(false);
});
