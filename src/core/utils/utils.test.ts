/*
 * Checks the small helpers for dates, numbers, files, lists, shifts, distances and typed texts,
 * mostly by tables of inputs and expected results. Many rows are edge cases: nothing given,
 * unreadable text, a value exactly at a limit. They fix what the helpers show then, such as an
 * empty text or a zero.
 */
import { toAttendTimeRange } from "./attendance";
import {
  formatDate,
  formatDay,
  formatVideoTime,
  getDayWeek,
  getPreMonth,
  timeTransform,
} from "./dates";
import { deepClone } from "./deepClone";
import { getDistance, isInRange } from "./distance";
import { getFileParams, getFileType } from "./files";
import { generateName, getListColor, getListLabel, uniqueArray, withNew } from "./lists";
import { formatFileSize, parseNum } from "./numbers";
import {
  contractFloatReg,
  vaildatePhone,
  validateEmail,
  validateIdCard,
  validatePass,
} from "./validators";

/**
 * Months count from 0, so this is March 5, in local time.
 */
const moment = new Date(2021, 2, 5, 8, 7, 9);

// Texts are read as local time, but the ISO text is in UTC and must come back as the same local
// hour. What can't be read gives an empty text.
test.each([
  [moment, "yyyy-MM-dd hh:mm:ss", "2021-03-05 08:07:09"],
  [moment, "MM月dd日", "03月05日"],
  [moment, "yy/M", "21/3"],
  ["2021-03-05", "yyyy-MM-dd hh:mm", "2021-03-05 00:00"],
  ["2021/3/5 8:07:09", "yyyy-MM-dd hh:mm:ss", "2021-03-05 08:07:09"],
  ["2021-03", "yyyy-MM-dd", "2021-03-01"],
  [moment.toISOString(), "hh:mm", "08:07"],
  ["很久以前", "yyyy-MM-dd", ""],
  [null, "yyyy-MM-dd", ""],
])("%s as %s: %s", (date, pattern, text) => {
  expect(formatDate(date, pattern)).toBe(text);
});

test("dates in words and neighbouring months", () => {
  expect(getDayWeek("2021-03-07")).toBe("周天");
  expect(getDayWeek("")).toBe("");
  expect(getPreMonth("2021-01-31")).toBe("2020-12");
  // The day mustn't be carried along: February 31 would roll over into March again.
  expect(getPreMonth("2021-03-31")).toBe("2021-02");
  expect(timeTransform(moment)).toBe("2021-03-05 08:07:09");
});

test("a day of another year is shown with it", () => {
  // The years are reckoned from the clock, so the expectations hold in whatever year the test
  // runs.
  const thisYear = new Date().getFullYear();
  expect(formatDay(`${thisYear}-03-05`)).toBe("03-05");
  expect(formatDay(`${thisYear - 1}-12-31`, "MM月dd日", "yyyy年")).toBe(
    `${thisYear - 1}年12月31日`,
  );
});

// An undefined argument takes the default: two decimals, with commas. The sign comes from the
// number before rounding, so -0.001 keeps its minus though its digits are all 0.
test.each([
  ["1,234.5", undefined, undefined, "1,234.50"],
  [1234567.891, 0, undefined, "1,234,568"],
  [1.005, 2, undefined, "1.01"],
  [-1234.567, 1, 0, "-1234.6"],
  [-0.001, 2, undefined, "-0.00"],
  ["没有", 2, undefined, "0.00"],
])("%s with %s decimals: %s", (value, decimals, grouping, text) => {
  expect(parseNum(value, decimals, grouping)).toBe(text);
});

test("sizes and durations, and what they show for nothing", () => {
  // The arrow keeps the index that map passes along from being taken as the unit. Units end at GB,
  // so 5 × 1024⁴ bytes stay 5120 of them.
  const sizes = [1023, 1024, "1536", 5 * 1024 ** 4, undefined].map((size) => formatFileSize(size));
  expect(sizes).toEqual(["1023.0B", "1.0KB", "1.5KB", "5120.0GB", "0.0B"]);
  // Milliseconds are cut down to whole seconds, and a full hour gives an empty text.
  const times = [59_999, 60_000, 3_600_000, undefined].map(formatVideoTime);
  expect(times).toEqual(["00:59", "01:00", "", "00:00"]);
});

test("a stored file's address tells its key, name and kind", () => {
  // The extension is put in small letters, while key and name keep theirs; the query belongs to
  // none of them.
  expect(getFileParams("https://x.example.com/a/b/Report.PDF?v=1")).toEqual({
    key: "a/b/Report.PDF",
    ext: "pdf",
    type: "Pdf",
    name: "Report.PDF",
  });
  const plan = encodeURI("https://x.example.com/专项方案.docx");
  expect(getFileParams(plan).name).toBe("专项方案.docx");
  expect(getFileParams("file:///photo.jpg")).toEqual({ key: "", ext: "", type: "Other", name: "" });
  // An empty address has no kind at all, which differs from "Other". The kind is looked up by
  // small letters, so "PDF" isn't recognised here.
  expect([getFileParams("").type, getFileType("PDF")]).toEqual(["", "Other"]);
});

test("enumeration maps compare strictly, and 0 is a value", () => {
  const map = [
    { value: 0, label: "零", color: "#fff" },
    { value: "1", label: "一" },
  ];
  // The number 1 doesn't find "1" and gives undefined, while an empty value gives an empty text.
  expect([0, 1, "1", "", null].map((v) => getListLabel(v, map))).toEqual([
    "零",
    undefined,
    "一",
    "",
    "",
  ]);
  // Black stands in both for an entry without a colour and for a value that isn't in the map.
  expect([0, "1", 5, ""].map((v) => getListColor(v, map))).toEqual(["#fff", "#000", "#000", ""]);
});

test("names and distinct items", () => {
  const names = ["张三", "李四", "王五"];
  // The number counts all names, those shown included.
  expect([generateName(names, 2), generateName(names, 3), generateName()]).toEqual([
    "张三、李四等3人",
    "张三、李四、王五",
    "",
  ]);
  // 1 and "1" count as the same id, and the first item stays.
  expect(uniqueArray([{ id: 1 }, { id: "1" }, { id: 2 }], "id")).toEqual([{ id: 1 }, { id: 2 }]);
});

test("a check point that is picked again stands there once, with its result", () => {
  const failed = { name: "坑内是否有积水", isPass: false };
  const added = { name: "坑边是否堆载", isPass: true };
  // The point already there wins, so its failed result isn't overwritten by the new pass.
  expect(withNew([failed], [{ ...failed, isPass: true }, added], "name")).toEqual([failed, added]);
});

test("a deep copy shares nothing, and a date stays a date", () => {
  const source = { at: moment, list: [{ name: "a" }], none: null };
  const copy = deepClone(source);
  copy.list[0] = { name: "b" };
  // This would throw if the copy had turned the date into text, and would change `moment` if the
  // date were shared.
  copy.at.setFullYear(1999);
  expect(source).toEqual({ at: new Date(2021, 2, 5, 8, 7, 9), list: [{ name: "a" }], none: null });
});

// An end that isn't later than its start falls on the next day. A mark already there is worked out
// anew: 17:30+1 after 08:00 becomes 17:30+0.
test.each([
  ["22:00", "06:00", "22:00+0", "06:00+1"],
  ["08:00+0", "17:30+1", "08:00+0", "17:30+0"],
  ["16:00", "00:00", "16:00+0", "00:00+1"],
  ["00:00", "08:00", "00:00+0", "08:00+0"],
  [null, "17:30", null, "17:30+0"],
])("a shift from %s to %s", (start, end, from, to) => {
  expect(toAttendTimeRange(start, end)).toEqual([from, to]);
});

test("distances, with a point exactly at the range outside it", () => {
  const site = { latitude: 31, longitude: 121 };
  const near = { latitude: 31.001, longitude: 121 };
  expect(getDistance(site, near)).toBe(111.3);
  // A thousandth of a degree of latitude is about 111.3 metres, so the first range equals the
  // distance and the second just exceeds it.
  expect([111.3, 111.4].map((range) => isInRange(site, near, { range }))).toEqual([false, true]);
  expect(isInRange(site, [], { range: 1000 })).toBe(false);
});

// Each row holds a validator, texts it must accept and texts it must refuse. Identity numbers are
// judged by their shape and date ranges; the last sign isn't worked out.
test.each<[(text: string) => boolean, string[], string[]]>([
  [vaildatePhone, ["13800000001", "19900000000"], ["12800000001", "1380000000", "+8613800000001"]],
  [
    validatePass,
    ["abcd1234", "abcd 123", "1234567!"],
    ["12345678", "abcdefgh", "!!!!!!!!", "abc1234", "密码abc12345"],
  ],
  [validateEmail, ["a1@example.com"], ["a.b@example.com", "a@b.example.com", "a@b.example"]],
  [validateIdCard, ["11010519491231002X"], ["010105194912310021", "110105194913310021"]],
  [contractFloatReg, ["250", "0.5", "12.", "0.123456"], ["0", "007", "1.1234567", "-1"]],
])("%p", (validate, good, bad) => {
  // Comparing lists rather than booleans makes a failure show which text was judged wrongly.
  expect(good.filter((text) => !validate(text))).toEqual([]);
  expect(bad.filter(validate)).toEqual([]);
});
