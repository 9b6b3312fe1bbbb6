import { pathStep } from "./pathStep";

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
