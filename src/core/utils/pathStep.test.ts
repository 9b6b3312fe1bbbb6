/*
 * Checks that a name from outside becomes one harmless step of a path, short enough for a file
 * system, and that an address yields the same folders whatever query or fragment follows it.
 */
import { foldersOf, pathStep } from "./pathStep";

test.each([
  ["../../AppStore", "AppStore"],
  ["..\\方案.docx", "方案.docx"],
  ["..", ""],
  ["/", ""],
  ["a\u0000b\n.pdf", "ab.pdf"],
  [undefined, ""],
])("a name from outside, %j, never leaves its folder", (name, step) => {
  expect(pathStep(name)).toBe(step);
});

test("a name keeps no sign that Android can't read in an address", () => {
  expect(pathStep("川建发[2023]12号|附件.pdf")).toBe("川建发［2023］12号｜附件.pdf");
});

test.each([
  ["深基坑".repeat(40), ".docx"],
  ["🏗".repeat(200), ".pdf"],
  ["a".repeat(900), ""],
])("a name that no file system takes is cut before its ending", (long, ending) => {
  const step = pathStep(long + ending);
  const bytes = Buffer.byteLength(`${step}.part`);
  expect(bytes).toBeLessThanOrEqual(255);
  // The lower bound shows that no more is cut than needed: 81 signs of three bytes and ".docx"
  // make 248 bytes, 253 with ".part"; the plain letters reach 255 exactly.
  expect(bytes).toBeGreaterThan(251);
  expect(step.endsWith(ending)).toBe(true);
  expect(long.startsWith(step.slice(0, step.length - ending.length))).toBe(true);
});

test("a stored file has folders of its own, however its address is signed", () => {
  const folders = ["https:", "files.example.com", "2026", "a.pdf"];
  expect(foldersOf("https://files.example.com/2026/a.pdf?Expires=1&at=/b")).toEqual(folders);
  expect(foldersOf("https://files.example.com/2026/a.pdf#toolbar=0")).toEqual(folders);
});
