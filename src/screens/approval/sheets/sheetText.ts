import { itemsOf } from "@/core/data/graphql";
import { parseJson } from "@/core/utils/json";

type Text = string | null;

/** One value of a submitted sheet; lists are written into it as JSON. */
export interface SheetValue {
  inputType: Text;
  title: Text;
  value: Text;
}

interface Named {
  id?: Text;
  name?: Text;
}

/** A text as it was typed; one that was written as JSON comes whole in quotes. */
export function plainText(value: Text | undefined): string {
  const text = value ?? "";
  const read = text.startsWith('"') ? parseJson(text) : undefined;
  return typeof read === "string" ? read : text;
}

/** The list that a value holds; a text that isn't one gives an empty list. */
export function listOf(value: Text | undefined): unknown[] {
  const list = parseJson(value);
  return Array.isArray(list) ? list : [];
}

/** "2026-05-04+1" is that day's afternoon. */
function dateText(value: string) {
  const [day, half] = value.split("+");
  if (half === undefined) return value;
  return `${day} ${half === "0" ? "上午" : "下午"}`;
}

const nameOf = (item: unknown) =>
  typeof item === "object" && item !== null ? ((item as Named).name ?? "") : String(item);

const listTypes = ["StaffSelect", "ProjectSelect", "MultiSelect"];

/** What the user reads for a value; departments come as their ids. */
export function valueText(
  { inputType, value }: SheetValue,
  depts: readonly Named[],
  between = "、",
): string {
  if (inputType === "DepartSelect") {
    const ids = listOf(value);
    return depts
      .filter(({ id }) => ids.includes(id))
      .map(({ name }) => name)
      .join("、");
  }
  if (inputType === "Date") return dateText(plainText(value));
  if (listTypes.includes(inputType ?? "")) return listOf(value).map(nameOf).join(between);
  return plainText(value);
}

/** What a list shows of the sheets of built-in applications. */
const previewTitles: Record<string, string[] | undefined> = {
  Leave: ["请假类型", "开始时间", "结束时间", "请假事由"],
  OutWork: ["开始时间", "结束时间", "外出事由"],
  OverTime: ["开始时间", "结束时间", "加班事由"],
  Card: ["补卡时间点", "补卡原因"],
  BusinessTrip: ["出发城市", "目的城市", "开始时间", "结束时间"],
};

const unseen = ["Hidden", "File", "Picture", "ExplainText"];

interface Summary {
  flowApp: { appType: Text; isCustom: boolean | null } | null;
  sheetData: readonly (SheetValue | null)[] | null;
}

/** The values that stand for a sheet in a list. */
export function previewOf({ flowApp, sheetData }: Summary): SheetValue[] {
  const values = itemsOf(sheetData).filter(({ inputType }) => !unseen.includes(inputType ?? ""));
  const titles = flowApp?.isCustom === false ? previewTitles[flowApp.appType ?? ""] : undefined;
  if (!titles) return values.slice(0, 3);
  return values.filter(({ title }) => titles.includes(title ?? ""));
}

interface Explanation {
  title: Text;
  inputType: Text;
  explainAddress: Text;
  explainSheetShow: boolean | null;
}

export type SheetEntry = SheetValue & Partial<Explanation>;

interface Filled {
  sheetData: readonly (SheetValue | null)[] | null;
  flowApp: { inputs: readonly (Explanation | null)[] | null } | null;
}

/** A sheet's values, with the form's explanations where the form has them. */
export function entriesOf({ sheetData, flowApp }: Filled): SheetEntry[] {
  const entries: SheetEntry[] = itemsOf(sheetData).filter(
    ({ inputType }) => inputType !== "Hidden",
  );
  itemsOf(flowApp?.inputs).forEach((input, index) => {
    if (input.inputType === "ExplainText") entries.splice(index, 0, { ...input, value: null });
  });
  return entries;
}

/** A value that the form hid in a sheet, such as "recordId". */
export const hiddenValue = ({ sheetData }: Pick<Filled, "sheetData">, title: string) =>
  itemsOf(sheetData).find((item) => item.inputType === "Hidden" && item.title === title)?.value ??
  "";

/** The unit that a leave or overtime sheet counts in. */
export function durationUnit(sheet: Pick<Filled, "sheetData">): string {
  const unit = hiddenValue(sheet, "unitType");
  if (unit === "") return "";
  return unit === "HalfDay" || unit === "Day" ? "天" : "小时";
}
