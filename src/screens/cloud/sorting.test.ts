/*
 * Walks through both kinds of sorting by making choices and comparing the resulting order and
 * labels.
 */
import { type Sorting, tickedSorting, turningSorting } from "./sorting";

const seen = ({ order, choices }: Sorting) => [order, ...choices.map(({ label }) => label)];
/**
 * An index without a choice leaves the sorting as it was.
 */
const choose = (sorting: Sorting, at: number) => sorting.choices[at]?.next() ?? sorting;

test("the order in use is ticked", () => {
  const atFirst = tickedSorting();
  expect(seen(atFirst)).toEqual(["createTime|desc", "✓ 按时间排序", "     按名称排序"]);
  const byName = choose(atFirst, 1);
  expect(seen(byName)).toEqual(["name|asc", "     按时间排序", "✓ 按名称排序"]);
  // Going back restores the start, since ticked directions are fixed.
  expect(seen(choose(byName, 0))).toEqual(seen(atFirst));
});

test("each choice turns its own arrow round and leaves the other", () => {
  // Names start ascending, so the first choice already turns them.
  const byName = choose(turningSorting(), 1);
  expect(seen(byName)).toEqual(["name|desc", "按时间↓", "按名称↓"]);
  expect(seen(choose(byName, 1))).toEqual(["name|asc", "按时间↓", "按名称↑"]);
  expect(seen(choose(byName, 0))).toEqual(["createTime|asc", "按时间↑", "按名称↓"]);
});
