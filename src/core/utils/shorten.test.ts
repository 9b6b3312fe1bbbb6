/*
 * Checks that cutting counts whole characters, though 𬭎 is two units long.
 */
import { lastSigns, shorten } from "./shorten";

test("no character is cut in half", () => {
  expect(lastSigns("李𬭎明", 2)).toBe("𬭎明");
  expect(lastSigns("李", 2)).toBe("李");
  expect(shorten("李𬭎明", 2)).toBe("李𬭎...");
  expect(shorten("李𬭎明", 3)).toBe("李𬭎明");
});
