/*
 * Checks how the flat scoring tree is unfolded line by line and how its failures are gathered,
 * with one small tree shared by both tests.
 */
import { failedItems, type ItemContent, type ItemNode, linesOf, toggled } from "./tree";

const content = (text: string, resultType?: string): ItemContent => ({ content: text, resultType });
const node = (id: string, parentId: string, ...contents: ItemContent[]): ItemNode => ({
  name: `item ${id}`,
  id,
  parentId,
  contents,
});

/**
 * Items 2 and 4 hang under 1, 3 under 2 and 6 under 5; "0" is no node's id, which makes 1 and 5
 * top-level.
 */
const tree = [
  node("1", "0", content("own", "NotPass")),
  node("2", "1", content("first", "NotPass"), content("fine", "Pass")),
  node("3", "2", content("deep", "NotPass"), content("open")),
  node("4", "1", content("second", "NotPass")),
  node("5", "0", content("good", "Pass")),
  node("6", "5"),
];

test("failures are told under their top-level item, those below it first", () => {
  const found = failedItems(tree).map(({ name, contents }) => [
    name,
    contents.map((one) => one.content),
  ]);
  // Item 5 holds only a pass and its child nothing, so it drops out entirely.
  expect(found).toEqual([["item 1", ["first", "deep", "second", "own"]]]);
});

test("closing an item closes all below it", () => {
  const shown = (open: ReadonlySet<unknown>) =>
    linesOf(tree, open as ReadonlySet<string>).map((line) => `${line.node.id}@${line.depth}`);
  const all = toggled(tree, toggled(tree, new Set(), "1"), "2");
  expect(shown(all)).toEqual(["1@0", "2@1", "3@2", "4@1", "5@0"]);
  const closed = toggled(tree, all, "1");
  expect(shown(closed)).toEqual(["1@0", "5@0"]);
  // Item 3 stays away, because closing 1 also took 2 out of the open set.
  expect(shown(toggled(tree, closed, "1"))).toEqual(["1@0", "2@1", "4@1", "5@0"]);
});
