/*
 * Checks that amounts survive the way into a form and back, that missing ones stay missing, and
 * how fee rates are rounded.
 */
import { amountOf, amountText, feeRate, toWan, toYuan, wanText } from "./amounts";

// One fen, 0.01 yuan, becomes 0.000001, which just fits the six decimals of toWan.
test.each([1_234_500, 0, 12_345_678.91, 0.01, 8_500_000.07])(
  "%d yuan come back from a form unchanged",
  (yuan) => {
    expect(toYuan(amountOf(amountText(toWan(yuan))))).toBe(yuan);
  },
);

test("an amount that is missing stays so", () => {
  expect(toYuan(amountOf(amountText(toWan(null))))).toBeNull();
  expect(wanText(toWan(null))).toBe("");
  expect(wanText(toWan(1_234_567_800))).toBe("123,456.780000");
});

// 33.3 of 1000 is 3.33 percent, rounded to 3.3.
test.each([
  ["100", "2000", "5"],
  ["33.3", "1000", "3.3"],
  ["0", "2000", ""],
  ["100", "", ""],
])("a fee of %s for %s is %s percent", (fee, investment, rate) => {
  expect(feeRate(fee, investment)).toBe(rate);
});
