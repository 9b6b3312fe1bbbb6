/*
 * Checks the arithmetic of zooming and paging with worked numbers, on a screen of 400 by 800 whose
 * offsets are measured from its middle.
 */
import { onScreen, pageAfter, whole, zoomAt } from "./zoom";

const screen = { width: 400, height: 800 };

test("what lies under the fingers stays there while the picture grows", () => {
  const finger = { x: 100, y: -50 };
  // The scale doubles, so x is 100 - 100 * 2 = -100 and y is -50 + 50 * 2 = 50.
  expect(zoomAt(whole, 2, finger)).toEqual({ scale: 2, x: -100, y: 50 });
  // Growing on from there about the same point still holds it.
  expect(zoomAt(zoomAt(whole, 2, finger), 4, finger)).toEqual(zoomAt(whole, 4, finger));
});

test("a picture can't be made smaller than the screen or pulled off it", () => {
  expect(onScreen({ scale: 0.3, x: 40, y: 40 }, screen)).toEqual(whole);
  // At scale 2 the offsets may reach (2 - 1) * 400 / 2 = 200 sideways and (2 - 1) * 800 / 2 = 400
  // up or down.
  expect(onScreen({ scale: 2, x: 900, y: -900 }, screen)).toEqual({ scale: 2, x: 200, y: -400 });
});

// In the flick that turns, 0.05 is short of the 0.2 that turns by distance, but 0.8 is over 0.3 in
// the same direction, so page 1 gives way to 0.
test.each([
  ["a fifth of the screen turns the page", 1, { dx: -0.25, vx: 0 }, 2],
  ["a flick turns it too", 1, { dx: 0.05, vx: 0.8 }, 0],
  ["less goes back", 1, { dx: -0.1, vx: -0.1 }, 1],
  ["a flick against the pull goes back", 1, { dx: 0.1, vx: -0.8 }, 1],
  ["the last page is the last", 2, { dx: -0.9, vx: -1 }, 2],
  ["the first page is the first", 0, { dx: 0.9, vx: 1 }, 0],
])("%s", (_, page, pull, expected) => {
  expect(pageAfter(page, 3, pull)).toBe(expected);
});
