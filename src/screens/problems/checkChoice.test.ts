/*
 * Checks how marked points become a problem's text or a patrol's results, and which items and
 * points a search leaves.
 */
import { choiceOf, searchItems } from "./checkChoice";
import type { DangerCheckItem } from "./issueParams";

/**
 * A point's name doubles as its id, so the marks below can be keyed by the readable text.
 */
const item = (name: string, ...points: string[]) =>
  ({
    id: name,
    name,
    checkPoints: points.map((point) => ({ id: point, name: point })),
  }) as unknown as DangerCheckItem;
const items = [item("临边防护", "是否设置(栏杆)", "是否牢固，是否刷漆"), item("用电", "是否上锁")];
const on = (isPass: boolean) => ({ isOn: true, isPass });

it("says of a problem's points what isn't so", () => {
  const marks = { "是否牢固，是否刷漆": on(true), 是否上锁: on(true) };
  expect(choiceOf(items, marks, true)).toMatchObject({
    hiddenPoints: ["【临边防护】 是否牢固，是否刷漆", "【用电】 是否上锁"],
    desc: "未牢固，未刷漆\n未上锁",
  });
});

it("hands back only what was looked at, with its result", () => {
  // The second point has passed but is off, so it and its item must both be missing from the
  // result.
  const marks = { 是否上锁: on(false), "是否设置(栏杆)": { isOn: false, isPass: true } };
  expect(choiceOf(items, marks, false).checkPoint).toEqual([
    { name: "用电", point: [{ name: "是否上锁", isPass: false }] },
  ]);
});

// "(栏" would be a broken regular expression, so it proves that the text is matched literally. "临边"
// matches only the item's name, which keeps both of its points.
it.each([
  ["(栏", [["临边防护", 1]]],
  ["用电", [["用电", 1]]],
  ["临边", [["临边防护", 2]]],
  ["没有", []],
])("finds %s", (text, expected) => {
  const found = searchItems(items, text).map(({ item: { name }, points }) => [name, points.length]);
  expect(found).toEqual(expected);
});
