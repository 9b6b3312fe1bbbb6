/*
 * Tries one accepted address and four refused for their name, host or ending.
 */
import { isMailAddress } from "./mailAddress";

test.each([
  ["ab@example.com", true],
  ["a@example.com", false],
  ["a.b@example.com", false],
  ["ab@cd.example.com", false],
  ["ab@cd.example", false],
])("%s counts as a mail address: %s", (text, counts) => {
  expect(isMailAddress(text)).toBe(counts);
});
