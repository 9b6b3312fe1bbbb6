/*
 * Checks that names are joined by commas, with 等 from three on.
 */
import { labelText } from "./labelText";

test.each([
  [[], ""],
  [["质量", "安全"], "质量,安全"],
  [["质量", "安全", "进度"], "质量,安全,进度等"],
])("%j reads %s", (names, text) => {
  expect(labelText(names)).toBe(text);
});
