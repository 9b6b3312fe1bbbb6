/*
 * Checks how stored sheet values are turned into what the user reads: single values as text, the
 * short preview in a list, and the full entries with the form's explanations among them.
 */
import { durationUnit, entriesOf, previewOf, type SheetValue, valueText } from "./sheetText";

/**
 * Listed in the opposite order to the ids in the `["2","1"]` case below, which pins down that
 * names follow this list and not the value.
 */
const depts = [
  { id: "1", name: "总师办" },
  { id: "2", name: "财务部" },
];

// The "MultiText" rows tell JSON from typing: a text that is whole JSON is unwrapped and its `\n`
// becomes a line break, while `"停"，"复"` only starts with a quote, doesn't parse and stays as
// typed.
test.each([
  ["Date", "2024-05-06+1", "2024-05-06 下午"],
  ["Date", "2024-05-06+0", "2024-05-06 上午"],
  ["Date", "2024-05-06 08:30", "2024-05-06 08:30"],
  ["StaffSelect", '[{"id":"1","name":"张伟"},{"id":"2","name":"李娜"}]', "张伟、李娜"],
  ["MultiSelect", '["公章","法人章"]', "公章、法人章"],
  ["DepartSelect", '["2","1"]', "总师办、财务部"],
  ["DepartSelect", '["7"]', ""],
  ["MultiText", '"第一行\\n第二行"', "第一行\n第二行"],
  ["MultiText", '他说"先停工"\\nC:\\new\n"停"，"复"', '他说"先停工"\\nC:\\new\n"停"，"复"'],
  ["MultiText", '"停"，"复"', '"停"，"复"'],
  ["Digital", "12", "12"],
  ["SingleText", null, ""],
])("a %s value %s reads %s", (inputType, value, text) => {
  expect(valueText({ inputType, value, title: "" }, depts)).toBe(text);
});

const value = (title: string, inputType = "SingleText", content = ""): SheetValue => ({
  title,
  inputType,
  value: content,
});

test("a list shows a built-in sheet by its titles, and the first three values of others", () => {
  // The picture in front must be dropped before counting, or the first three would be "照", "时长"
  // and "补卡原因".
  const sheetData = ["时长", "补卡原因", "甲", "补卡时间点"].map((title) => value(title));
  const titles = (appType: string | null, isCustom: boolean) =>
    previewOf({
      flowApp: { appType, isCustom },
      sheetData: [value("照", "Picture"), ...sheetData],
    }).map(({ title }) => title);
  expect(titles("Card", false)).toEqual(["补卡原因", "补卡时间点"]);
  expect(titles("Card", true)).toEqual(["时长", "补卡原因", "甲"]);
  expect(titles(null, false)).toEqual(["时长", "补卡原因", "甲"]);
});

test("explanations stand where the form has them, and hidden values aren't shown", () => {
  const explain = (title: string) => ({
    title,
    inputType: "ExplainText",
    explainAddress: "",
    explainSheetShow: true,
  });
  // The middle input is no explanation but still takes up index 1. "一" goes in at 0, giving 一, 甲,
  // and "二" at 2, giving 一, 甲, 二.
  const inputs = [explain("一"), { ...explain("甲"), inputType: "SingleText" }, explain("二")];
  const sheetData = [value("unitType", "Hidden", "Day"), value("甲")];
  expect(entriesOf({ sheetData, flowApp: { inputs } }).map(({ title }) => title)).toEqual([
    "一",
    "甲",
    "二",
  ]);
  expect(durationUnit({ sheetData })).toBe("天");
  expect(durationUnit({ sheetData: [] })).toBe("");
});
