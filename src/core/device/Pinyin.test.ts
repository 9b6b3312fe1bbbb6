/*
 * Covers joining with and without a separator, ü as v, and blank or null text.
 */
import { Pinyin } from "./Pinyin";

test.each([
  ["监理日志.pdf", "", "jianlirizhi.pdf"],
  ["AB 绿", "", "AB lv"],
  ["安全", undefined, "an quan"],
  ["ab", undefined, "a b"],
  ["   ", undefined, ""],
  [null, undefined, ""],
])("%s", (text, separator, expected) => {
  expect(Pinyin(text, separator)).toBe(expected);
});
