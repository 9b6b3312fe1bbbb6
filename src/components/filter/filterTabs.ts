import { itemsOf } from "@/core/data/graphql";
import { formatDate, getDayTime } from "@/core/utils/dates";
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
  /** Of a custom tab: opens the screen's own picker. */
  press?: () => void;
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

export const today = () => formatDate(new Date(), "yyyy-MM-dd");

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

/** What a tab says: its choice where there is one, else its name. */
export function captionOf(tab: FilterTab, dateNames: DateNames = {}): string {
  // Screens reset the value alone: what else a choice has left behind says nothing then.
  if (tab.type === "date") {
    const [start = "", end = ""] = String(tab.value ?? "").split(",");
    const preset = start || end ? tab.defType : "all";
    return preset ? (dateNames[preset] ?? presetNames[preset]) : `${start} - ${end}`;
  }
  if (isNothing(tab.value)) return tab.name;
  return tab.data?.find((option) => option.value === tab.value)?.label ?? (tab.label || tab.name);
}

/** A tab of which one option is chosen; without `data` its options are still to be read. */
export const singleTab = (
  name: string,
  key: string,
  data?: readonly EnumEntry[],
  value = "",
): FilterTab => ({ type: "single", name, key, data, value });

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
