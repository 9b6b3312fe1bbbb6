/*
 * Checks how a filter tab is captioned, when it counts as set, how presses change the chosen
 * options, and which days a tab or a board stands for. Two tests freeze the clock to get literal
 * dates; the rest take their dates from getDayTime, so they hold on whatever day they run.
 */
import { getDayTime } from "@/core/utils/dates";
import {
  captionOf,
  chosenPeriod,
  type FilterTab,
  isSet,
  periodTab,
  presetRange,
  pressedIn,
  wholePeriod,
} from "./filterTabs";

/**
 * The name "状态" is what captionOf falls back to, so a row expecting it proves that nothing chosen
 * was found.
 */
const tab = (fields: Partial<FilterTab>): FilterTab => ({ key: "k", name: "状态", ...fields });

// Leftovers of a choice must not speak once the value is "": label "处理中" gives way to the name,
// and defType "today" to "时间". With a value, "x,y" reads "今日" because the preset goes before the
// dates.
test.each([
  [tab({ type: "date", value: "" }), "时间"],
  [tab({ type: "date", value: "2024-03-01,2024-03-31" }), "2024-03-01 - 2024-03-31"],
  [tab({ type: "date", value: "x,y", defType: "today" }), "今日"],
  [tab({ type: "day", value: "0" }), "已过期"],
  [tab({ type: "day", value: "12" }), "近12天"],
  [tab({ type: "single", value: 1, data: [{ value: 1, label: "处理中" }] }), "处理中"],
  [tab({ type: "single", value: "", label: "处理中" }), "状态"],
  [tab({ type: "date", value: "", defType: "today" }), "时间"],
  [tab({ type: "region", value: "310000", label: "上海市" }), "上海市"],
  [tab({ type: "region", value: "", label: "上海市" }), "状态"],
])("%j reads %s", (filter, caption) => {
  expect(captionOf(filter)).toBe(caption);
});

test("the last 30 days are no calendar month", () => {
  // Month index 2 is March. Thirty days back from 10 March 2024 crosses a 29-day February and
  // lands on 9 February, where a calendar month would give the 10th.
  jest.useFakeTimers({ now: new Date(2024, 2, 10, 12) });
  expect(presetRange("month")).toBe("2024-02-09,2024-03-10");
  expect(presetRange("today")).toBe("2024-03-10,2024-03-10");
  jest.useRealTimers();
});

test("a preset goes on with the days, any other range stays", () => {
  jest.useFakeTimers({ now: new Date(2024, 2, 10, 12) });
  const boards = [{ range: "Today" }, { range: "Week" }, { range: "All" }];
  // The tabs are made while it is still 10 March; only the reading below happens on the 11th.
  const opened = boards.map((board) => [periodTab(board)]);
  jest.setSystemTime(new Date(2024, 2, 11, 8));
  // "Today" carries a defType, so its range is worked out anew. "Week" holds plain dates, 10 - 6 =
  // 4 March onwards, and stays.
  expect(opened.map(chosenPeriod)).toEqual([
    { startDate: "2024-03-11", endDate: "2024-03-11" },
    { startDate: "2024-03-04", endDate: "2024-03-10" },
    { startDate: "", endDate: "" },
  ]);
  jest.useRealTimers();
});

test("0 is a choice, an empty list is none", () => {
  expect([0, "", [], ["a"], undefined].map((value) => isSet(tab({ value })))).toEqual([
    true,
    false,
    false,
    true,
    false,
  ]);
});

test("of a section's options one or several are chosen, whatever the others hold", () => {
  const people = { key: "people", name: "提交人", data: [], isSingle: true };
  const labels = { key: "labels", name: "标签", data: [] };
  const [first, second] = [
    { value: "1", label: "甲" },
    { value: "2", label: "乙" },
  ];
  // The steps give labels1, then people1, which people2 replaces, then labels2 at the end. Both
  // sections use the values "1" and "2", so only the section key keeps them apart.
  let chosen = pressedIn(labels, [], first);
  chosen = pressedIn(people, chosen, first);
  chosen = pressedIn(people, chosen, second);
  chosen = pressedIn(labels, chosen, second);
  expect(chosen.map(({ section, value }) => section + value)).toEqual([
    "labels1",
    "people2",
    "labels2",
  ]);
  // Without an option the people section is emptied; pressing labels1 a second time then takes it
  // out.
  chosen = pressedIn(labels, pressedIn(people, chosen), first);
  expect(chosen.map(({ section, value }) => section + value)).toEqual(["labels2"]);
});

/**
 * Read while the file loads, since the table below needs it before any test runs.
 */
const today = getDayTime(0);

// "Month" reaches 29 days back, which makes 30 with today. "All" has no day count, so its date is
// used.
test.each([
  [{ range: "Today", date: "2020-01-01,2020-01-02" }, today, today],
  [{ range: "Week" }, getDayTime(-6), today],
  [{ range: "Month", date: "2020-01-01,2020-01-02" }, getDayTime(-29), today],
  [{ range: "All", date: "2020-01-01,2020-01-02" }, "2020-01-01", "2020-01-02"],
  [{ date: "2020-01-01," }, undefined, undefined],
  [{}, undefined, undefined],
])("a board with %p counts these days", (board, startDate, endDate) => {
  // toEqual treats a missing key like an undefined one, so the {} of a half-open range matches.
  expect(wholePeriod([periodTab(board)])).toEqual({ startDate, endDate });
});

test("to some lists a week is seven days before today", () => {
  const tabs = [periodTab({ range: "Week" }, "beforeToday")];
  expect(wholePeriod(tabs).startDate).toBe(getDayTime(-7));
});
