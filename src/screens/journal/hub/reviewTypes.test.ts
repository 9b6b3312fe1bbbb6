/*
 * Checks the badge's count with its limit, and the letters by type.
 */
import { badgeOf, reviewLetter } from "./reviewTypes";

const rows = (count: number, type = "Day") => Array.from({ length: count }, () => ({ type }));

test.each([
  [0, null],
  [99, "99"],
  [100, "99+"],
])("%i waiting journals", (count, badge) => {
  // The three `PostDoc` rows added each time must not change the count.
  expect(badgeOf([...rows(count), ...rows(3, "PostDoc")])).toBe(badge);
});

test("what the app doesn't know has no letter", () => {
  const letters = ["Security", "PostDoc", "New"].map((type) => reviewLetter({ type }));
  expect(letters).toEqual(["安", "发", null]);
});
