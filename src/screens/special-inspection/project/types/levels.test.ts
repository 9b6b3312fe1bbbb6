/*
 * Pins down how typed bounds are cleaned, where a next level begins and which message a faulty
 * level gets.
 */
import { levelChecks, nextMin, typedMax } from "./levels";

test.each([
  ["150", "100"],
  ["100", "100"],
  ["62.5", "62.5"],
  ["", ""],
  ["abc", ""],
])("an upper bound typed as %j becomes %j", (typed, kept) => {
  expect(typedMax(typed)).toBe(kept);
});

// With 0–60 and 80–"90" left, the answer is the number 90: the gap is not filled.
test("the next level begins where the last one ends, whatever was taken out before it", () => {
  const level = (min: number, max: number | string) => ({ name: "", min, max });
  expect(nextMin([])).toBe(0);
  expect(nextMin([level(0, 60), level(80, "90")])).toBe(90);
});

test.each([
  [{ name: " ", min: 60, max: "80" }, "请输入等级名称！"],
  [{ name: "良", min: 60, max: "" }, "请输入分数！"],
  [{ name: "良", min: 60, max: "50" }, "分数最大值不能小于最小值"],
  [{ name: "良", min: 9, max: "60" }, undefined],
  [{ name: "良", min: 60, max: "60" }, undefined],
])("%j is refused with %j", (level, message) => {
  // Takes the first failing check, so their order matters; undefined means accepted.
  expect(levelChecks(level).find(([isMissing]) => isMissing)?.[1]).toBe(message);
});
