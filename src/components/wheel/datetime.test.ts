/*
 * Checks how moments are read, written and moved between limits, and how picker data becomes
 * columns with values that exist in them. No component is drawn: the functions are called
 * directly.
 */
import { momentText, readMoment, within } from "./datetime";
import { columnsOf, type PickerData } from "./pickerData";

// Limits change as few parts as they can. For 2025-12-20 between 15 and 25 March 2026 the lower
// one sets the year, giving 2026-12-20; the upper one then sets the month and stops at day 20,
// which is below 25.
test.each([
  ["2024-02-31", undefined, undefined, "2024-02-29 00:00"],
  ["2023-02-31", undefined, undefined, "2023-02-28 00:00"],
  ["2025-04-20", "2026-03-15", undefined, "2026-04-20 00:00"],
  ["2025-01-20", "2026-03-15", undefined, "2026-03-20 00:00"],
  ["2026-03-02", "2026-03-15", undefined, "2026-03-15 00:00"],
  ["2025-12-20", "2026-03-15", "2026-03-25", "2026-03-20 00:00"],
  ["2025-12-01", "2026-03-15", "2026-03-20", "2026-03-15 00:00"],
  ["2026-12-30 08:30", undefined, "2026-12-22", "2026-12-22 08:30"],
  ["2026-12-22 18:30", undefined, "2026-12-22 12:00", "2026-12-22 12:00"],
  ["2026-12-22 18:30", "00:00", "23:59", "2026-12-22 18:30"],
])("%s between %s and %s: %s", (text, lower, upper, expected) => {
  const [date = "", time = "00:00"] = text.split(" ");
  // The date is split by hand, so that a day that doesn't exist, such as 31 February, reaches
  // within unchanged.
  const [year, month, day] = date.split("-").map(Number) as [number, number, number];
  const [, , , hour, minute] = readMoment(time);
  const moment = within([year, month, day, hour, minute], lower, upper);
  expect(momentText(moment, "datetime")).toBe(expected);
});

test("a time alone keeps its hour and minute", () => {
  expect(momentText(readMoment("08:05"), "time")).toBe("08:05");
  expect(momentText(readMoment("2026-12-17 16:30:00"), "datetime")).toBe("2026-12-17 16:30");
});

test("linked columns follow the column before them", () => {
  const data: PickerData = [
    { 上海市: [{ 市辖区: ["黄浦区", "徐汇区"] }] },
    { 东莞市: [{ 东莞市: ["-"] }] },
  ];
  expect(columnsOf(data, ["上海市", "市辖区", "徐汇区"])).toEqual({
    columns: [["上海市", "东莞市"], ["市辖区"], ["黄浦区", "徐汇区"]],
    values: ["上海市", "市辖区", "徐汇区"],
  });
  // The second column now holds just 东莞市, so 市辖区 gives way to it, and the third column follows
  // from that replacement, not from the value asked for.
  expect(columnsOf(data, ["东莞市", "市辖区", "徐汇区"]).values).toEqual(["东莞市", "东莞市", "-"]);
  expect(columnsOf(["甲", "乙"], ["乙"]).values).toEqual(["乙"]);
  expect(columnsOf([["甲"], ["一", "二"]], ["甲", "三"]).values).toEqual(["甲", "一"]);
});
