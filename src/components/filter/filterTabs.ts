import { itemsOf } from "@/core/data/graphql";
import type { Navigation } from "@/core/navigation/navigation";
import { getDayTime } from "@/core/utils/dates";
import type { GlyphName } from "@/core/utils/glyphs";
import type { EnumEntry } from "@/core/utils/lists";

export type DatePreset = "today" | "week" | "month";

/** A part of a panel that offers several things at once. */
export interface FilterSection {
  key: string;
  name: string;
  data: readonly EnumEntry[];
  /** One option at most; otherwise any number. */
  isSingle?: boolean;
}

export interface SectionChoice extends EnumEntry {
  /** The section's key: options of two may have one value. */
  section: string;
}

/**
 * One filter of a list. What a choice leaves in `value`: a date range "start,end", days until expiry
 * ("0" expired), a region's code, an option's value, or the chosen options; "" for no filter.
 */
export interface FilterTab {
  key: string;
  name: string;
  /** Without one of these, several options may be chosen. */
  type?: "date" | "day" | "region" | "single" | "custom" | "multiple" | "sections";
  data?: readonly EnumEntry[];
  sections?: readonly FilterSection[];
  value?: unknown;
  /** What a single choice or a region is called. */
  label?: string;
  /** The preset that a date range came from. */
  defType?: DatePreset | "";
  /** Stands in place of the arrow. */
  icon?: GlyphName;
  /** Of a custom tab: opens a picker of its own with what is chosen, which gives what is then. */
  press?: (value: string, choose: (value: string) => void) => void;
  /** The key of a tab that is emptied when nothing is chosen in this one any more. */
  clears?: string;
}

export type DateNames = Partial<Record<DatePreset | "all", string>>;

const presetNames: Required<DateNames> = {
  all: "时间",
  today: "今日",
  week: "近一周",
  month: "近一个月",
};

const presetDays: Record<DatePreset, number> = { today: 0, week: -7, month: -30 };

/** From so many days ago to today. */
export const presetRange = (preset: DatePreset) =>
  `${getDayTime(presetDays[preset])},${getDayTime(0)}`;

export const chosenOptions = (tab: FilterTab) =>
  Array.isArray(tab.value) ? (tab.value as EnumEntry[]) : [];

export const sectionChoices = (tab?: FilterTab) =>
  Array.isArray(tab?.value) ? (tab.value as SectionChoice[]) : [];

/** The choices after a press on one of a section's options; without one, the section is cleared. */
export function pressedIn(
  { key: section, isSingle }: FilterSection,
  chosen: readonly SectionChoice[],
  option?: EnumEntry,
): SectionChoice[] {
  const others = chosen.filter((choice) => choice.section !== section);
  if (!option) return others;
  if (isSingle) return [...others, { ...option, section }];
  const isIt = (choice: SectionChoice) =>
    choice.section === section && choice.value === option.value;
  return chosen.some(isIt)
    ? chosen.filter((choice) => !isIt(choice))
    : [...chosen, { ...option, section }];
}

const isNothing = (value: unknown) =>
  value === undefined ||
  value === null ||
  value === "" ||
  (Array.isArray(value) && value.length === 0);

export const isSet = (tab: FilterTab) => !isNothing(tab.value);

/** How soon something runs out. */
export const daysText = (days: string) => (days === "0" ? "已过期" : `近${days}天`);

/** What a tab says: its choice where there is one, else its name. */
export function captionOf(tab: FilterTab, dateNames: DateNames = {}): string {
  // Screens reset the value alone: what else a choice has left behind says nothing then.
  if (tab.type === "date") {
    const [start = "", end = ""] = String(tab.value ?? "").split(",");
    const preset = start || end ? tab.defType : "all";
    return preset ? (dateNames[preset] ?? presetNames[preset]) : `${start} - ${end}`;
  }
  if (isNothing(tab.value)) return tab.name;
  if (tab.type === "day") return daysText(String(tab.value));
  return tab.data?.find((option) => option.value === tab.value)?.label ?? (tab.label || tab.name);
}

/** A tab of which one option is chosen; without `data` its options are still to be read. */
export const singleTab = (
  name: string,
  key: string,
  data?: readonly EnumEntry[],
  value = "",
): FilterTab => ({ type: "single", name, key, data, value });

/** The departments of the current company, one of which may be chosen. */
export const departmentTab = (navigation: Navigation): FilterTab => ({
  type: "custom",
  name: "所属部门",
  key: "dept",
  icon: "s_bumen",
  press: (id, choose) =>
    navigation.push("RadioCompanyContact", {
      type: "dept",
      deptValue: id ? [{ id }] : [],
      confirm: ([department]) => choose(department?.id ?? ""),
    }),
});

interface Named {
  id: string | null;
  name?: string | null;
}

/** Records as the options of a tab. */
export const optionsOf = (list?: readonly (Named | null)[] | null): EnumEntry[] =>
  itemsOf(list).map(({ id, name }) => ({ value: id ?? "", label: name ?? "" }));

/** What is chosen in a tab; "" for nothing. */
export const chosenIn = (tabs: readonly FilterTab[], key: string) =>
  String(tabs.find((tab) => tab.key === key)?.value ?? "");

/** The preset that is chosen for the days. */
export function chosenPreset(tabs: readonly FilterTab[]) {
  const date = tabs.find(({ key }) => key === "date");
  return date && isSet(date) ? date.defType : "";
}

/** The two days of the range that is chosen, a preset's as of now; "" for an open end. */
export function chosenPeriod(tabs: readonly FilterTab[]) {
  const preset = chosenPreset(tabs);
  const range = preset ? presetRange(preset) : chosenIn(tabs, "date");
  const [startDate = "", endDate = ""] = range.split(",");
  return { startDate, endDate };
}

/** The days of which a dashboard or a card has counted a list's records. */
export interface BoardPeriod {
  /** "Today", "Week", "Month" or "All"; goes before `date`. */
  range?: string;
  /** Two days joined by a comma. */
  date?: string;
}

const daysBack: Record<string, number> = { Today: 0, Week: 6, Month: 29 };

/** The tab of a list's days, set to a board's. To some lists a week is seven days before today. */
export function periodTab(
  { range = "", date = "" }: BoardPeriod = {},
  week: "withToday" | "beforeToday" = "withToday",
): FilterTab {
  const tab: FilterTab = { name: "时间", key: "date", type: "date", value: date };
  const days = daysBack[range];
  if (days === undefined) return tab;
  if (days === 0) return { ...tab, value: presetRange("today"), defType: "today" };
  const first = getDayTime(week === "withToday" ? -days : -days - 1);
  return { ...tab, value: `${first},${getDayTime(0)}` };
}

/** The two days of the range that is chosen; a range with one end only is none. */
export function wholePeriod(tabs: readonly FilterTab[]): { startDate?: string; endDate?: string } {
  const period = chosenPeriod(tabs);
  return period.startDate && period.endDate ? period : {};
}
