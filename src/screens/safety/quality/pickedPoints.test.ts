/*
 * Pins which points a picker hands back, in which order, and how its parameters decide the mode.
 */
import { mastersFirst, pickedPoints, pickModeOf } from "./pickedPoints";

const point = (id: string, isMaster = false) => ({
  name: `名${id}`,
  project: null,
  pointId: "1",
  checkMethod: "",
  type: "Model",
  materialType: "",
  referLaws: [],
  isMaster,
  id,
});

test("what is handed back is in the list's order, and unanswered where nobody has answered", () => {
  // The marks name the points in another order on purpose: the result has to follow the list, here
  // 2, 1, 3.
  const points = mastersFirst([point("1"), point("2", true), point("3")]);
  const picked = pickedPoints(points, { "3": { isPass: true }, "1": {}, "2": { isPass: false } });
  expect(picked.map(({ id, isPass }) => [id, isPass])).toEqual([
    ["2", false],
    ["1", undefined],
    ["3", true],
  ]);
  // toEqual takes a missing key and an undefined one as equal, so the absence is checked apart.
  expect(picked[1]).not.toHaveProperty("isPass");
});

test.each([
  [{ selectType: ["chk"] }, null],
  [{ selectType: ["single", "chk"], checkSelect: () => {} }, "chk"],
  [{ selectType: ["select"], checkSelect: () => {} }, "select"],
  [{ checkSelect: () => {} }, "select"],
])("%j chooses by %s", (params, mode) => expect(pickModeOf(params)).toBe(mode));
