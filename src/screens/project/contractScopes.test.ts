/*
 * Runs putScope on a list of sections 1 and 2, and compares each result as section id and type, in
 * order.
 */
import { putScope, type Scope } from "./contractScopes";

const scope = (sectionId: string, conType = "OverAll"): Scope => ({
  sectionId,
  sectionName: `标段${sectionId}`,
  conType,
});

// Without a replaced scope, the new one is matched by its own section. In the last case 2 Branch
// takes the place of 1, and the old 2 OverAll then goes, which leaves one entry.
test.each<[string, Scope, Scope | undefined, string[]]>([
  ["a new section is added", scope("3"), undefined, ["1 OverAll", "2 OverAll", "3 OverAll"]],
  [
    "one that is there gets the new type",
    scope("1", "Branch"),
    undefined,
    ["1 Branch", "2 OverAll"],
  ],
  ["a changed one moves to its new section", scope("3"), scope("1"), ["3 OverAll", "2 OverAll"]],
  ["one moved onto another takes its place", scope("2", "Branch"), scope("1"), ["2 Branch"]],
])("%s", (_, next, replaced, expected) => {
  const put = putScope([scope("1"), scope("2")], next, replaced);
  expect(put.map(({ sectionId, conType }) => `${sectionId} ${conType}`)).toEqual(expected);
});
