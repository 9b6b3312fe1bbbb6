import { isMailAddress } from "./mailAddress";

test.each([
  ["ab@cd.com", true],
  ["a@cd.com", false],
  ["a.b@cd.com", false],
  ["ab@cd.com.cn", false],
  ["ab@cd.codes", false],
])("%s counts as a mail address: %s", (text, counts) => {
  expect(isMailAddress(text)).toBe(counts);
});
