import { nextCode } from "./nextCode";

test.each([
  ["01", 0, "0101"],
  ["01", 8, "0109"],
  ["01", 9, "0110"],
  ["", 98, "99"],
  ["", 120, "99"],
])("%s with %i below gets %s next", (prefix, count, code) =>
  expect(nextCode(prefix, count)).toBe(code),
);
