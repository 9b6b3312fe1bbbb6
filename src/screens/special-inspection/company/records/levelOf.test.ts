/*
 * Checks levelOf at the borders between levels, without a score and below all levels.
 */
import { levelOf } from "./levelOf";

const levels = [
  { name: "差", min: 0, max: 60 },
  { name: "好", min: 60, max: 100 },
];

test.each([
  [59.5, "差"],
  [60, "好"],
  [100, "好"],
  [undefined, "好"],
  [-1, ""],
])("%p points reach %j", (score, level) => {
  expect(levelOf(score, levels)).toBe(level);
});
