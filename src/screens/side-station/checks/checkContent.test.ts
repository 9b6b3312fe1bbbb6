/*
 * Checks how blanks are filled, when a point counts as checked and how failed questions become a
 * finding, using plain objects as points.
 */
import { failedTexts, findingOf, isChecked, pointText, valuesOf, withValue } from "./checkContent";

/**
 * Two blanks, so that the state between empty and complete can be tested too.
 */
const template = { contentType: "Record", name: "坍落度[[]]mm，实测[[]]mm" };

test("a text is complete once every blank has a value, taken as typed", () => {
  const half = withValue(template, 0, "180");
  expect(half).toMatchObject({ isPass: null, sourceName: "" });
  // "$&" has a meaning in replacement strings and "[[]]" marks a blank, so this value shows that
  // input is neither expanded nor split.
  const full = withValue(half, 1, " $&[[]] ");
  expect(full).toMatchObject({ isPass: true, sourceName: "坍落度(180)mm，实测( $&[[]] )mm" });
  expect(valuesOf(full)).toEqual(["180", " $&[[]] "]);
  // Spaces alone count as empty and take a complete text back to unchecked.
  expect(withValue(full, 0, " ")).toMatchObject({ isPass: null, sourceName: "" });
});

test.each([
  [false, { content: [{ contentType: "Check" }] }],
  [true, { content: [{ contentType: "Check", isPass: false }] }],
  [false, { content: [template] }],
  [true, { isCustom: true, content: [template] }],
  [false, { isCustom: true, content: [{ contentType: "Check", isPass: null }] }],
])("a point counts as checked: %s", (checked, point) => expect(isChecked(point)).toBe(checked));

test("what failed reads as a finding; a point names its filled texts", () => {
  const content = [
    { contentType: "Check", name: "模板内杂物是否清理干净", isPass: false },
    { contentType: "Record", name: "孔深[[]]m", sourceName: "孔深(12)m", isPass: true },
  ];
  expect(findingOf(failedTexts([{ content }, { content }]))).toBe(
    "模板内杂物未清理干净\n模板内杂物未清理干净",
  );
  expect(pointText({ content })).toBe("模板内杂物是否清理干净,孔深(12)m");
});
