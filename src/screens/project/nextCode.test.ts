/*
 * Checks that nextCode counts on from the number given, stops at 99 and passes over taken codes.
 */
import { nextCode } from "./nextCode";

// With 98 below and 99 taken, the search goes round to 01.
test.each<[string, number, string[], string]>([
  ["01", 0, [], "0101"],
  ["01", 8, [], "0109"],
  ["01", 9, [], "0110"],
  ["", 98, [], "99"],
  ["", 120, [], "99"],
  // The first was deleted.
  ["01", 1, ["0102"], "0103"],
  ["", 98, ["99"], "01"],
])("%s with %i below, of them %p, gets %s next", (prefix, count, taken, code) =>
  expect(nextCode(prefix, count, taken)).toBe(code),
);
