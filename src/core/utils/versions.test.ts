/*
 * Checks that parts compare as numbers, so 10 follows 9, and missing parts as 0.
 */
import { isNewerVersion } from "./versions";

test.each([
  ["2.0.0", "1.9.9", true],
  ["1.10.0", "1.9.9", true],
  ["1.0.5", "1.1.0", false],
  ["1.9.9", "1.9.9", false],
  ["1.9.9.1", "1.9.9", true],
  ["1.9", "1.9.0", false],
])("%s after %s: %s", (version, than, newer) => {
  expect(isNewerVersion(version, than)).toBe(newer);
});
