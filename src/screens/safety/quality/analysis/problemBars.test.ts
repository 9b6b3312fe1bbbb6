/*
 * Pins the shares, figures and colours of the bars, including rounding and rows that count
 * nothing.
 */
import { barColor, type Grouping, problemBars } from "./problemBars";

const rows = (...counts: [count: number, resolved: number][]) =>
  counts.map(([count, resolved]) => ({ name: "", date: null, count, resolved }));

// Of 1 and 2 problems the shares are 33.3 and 66.7, cut to 33 and 66, so they needn't add up to
// 100. A total of 0 gives 0, not NaN.
test.each<[Grouping, ReturnType<typeof rows>, number[], string[]]>([
  ["Type", rows([3, 0], [5, 0], [2, 0]), [30, 50, 20], ["3", "5", "2"]],
  ["Location", rows([1, 0], [2, 0]), [33, 66], ["1", "2"]],
  ["Progress", rows([3, 2], [50, 29]), [66, 58], ["解决率 66%", "解决率 58%"]],
  ["Type", rows([0, 0]), [0], ["0"]],
  ["Progress", rows([0, 0]), [0], ["解决率 0%"]],
])("%s", (grouping, given, shares, figures) => {
  const bars = problemBars(grouping, given);
  expect(bars.map(({ share }) => share)).toEqual(shares);
  expect(bars.map(({ figure }) => figure)).toEqual(figures);
});

test("every row has a colour, from the eleventh on ten rows one", () => {
  const first = barColor(0);
  expect([9, 10, 11, 20, 21].map((at) => barColor(at) === first)).toEqual([
    false,
    true,
    false,
    false,
    false,
  ]);
  // Both give palette entry 1: 11 / 10 and 20 / 10 round up to 2, less 1.
  expect(barColor(11)).toBe(barColor(20));
  expect(barColor(150)).toMatch(/^#/);
});
