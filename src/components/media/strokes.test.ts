/*
 * Checks that strokePath gives each stroke its own M and leaves out a touch of one point.
 */
import { strokePath } from "./strokes";

test("two strokes stay apart, also when they begin side by side", () => {
  const path = strokePath([
    [
      { x: 10, y: 0 },
      { x: 10, y: 20 },
    ],
    [{ x: 10, y: 5 }],
    [
      { x: 10, y: 40 },
      { x: 30, y: 40 },
    ],
  ]);
  expect(path).toBe("M10.0 0.0L10.0 20.0M10.0 40.0L30.0 40.0");
});
