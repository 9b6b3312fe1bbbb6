/*
 * Builds five flat filter tabs from options already read and turns their values into query
 * conditions. Submitter and label have tabs of their own here, so each condition is read straight
 * from the tab with the matching key.
 */
import type { FilterTab } from "@/components/filter";
import type { EnumEntry } from "@/core/utils/lists";
import type { FilterStore, GalleryOption } from "./FilterStore";
import type { GalleryConditions } from "./GalleryStore";

const toOptions = (options: readonly GalleryOption[]): EnumEntry[] =>
  options.map(({ id, name }) => ({ value: id ?? "", label: name ?? "" }));

type Options = Pick<FilterStore, "WorkTypes" | "GalleryLabels" | "UnitEngineer" | "members">;

/**
 * Only labels allow several choices, so only that tab's value is a list.
 */
export const galleryTabs = (options: Options): FilterTab[] => [
  { key: "date", name: "时间", type: "date", value: "" },
  { key: "workType", name: "工作类型", type: "single", data: toOptions(options.WorkTypes) },
  { key: "unitEngineer", name: "单位工程", type: "single", data: toOptions(options.UnitEngineer) },
  { key: "submitor", name: "提交人", type: "single", data: toOptions(options.members) },
  { key: "label", name: "标签", type: "multiple", data: toOptions(options.GalleryLabels) },
];

/** The conditions that the tabs' values stand for; "" lets all through. */
export function conditionsOf(tabs: readonly FilterTab[]): GalleryConditions {
  const chosen = (key: string) => tabs.find((tab) => tab.key === key)?.value;
  const text = (key: string) => String(chosen(key) ?? "");
  // "2026-12-01," splits into a start and an empty end. With no date, "" splits into one empty
  // part, and the default fills in the end.
  const [startDate = "", endDate = ""] = text("date").split(",");
  // The `||` also turns "" into an empty list, which `??` would let through to `map`.
  const labels = (chosen("label") || []) as EnumEntry[];
  return {
    startDate,
    endDate,
    workTypeId: text("workType"),
    unitEngineerId: text("unitEngineer"),
    commitId: text("submitor"),
    labelIds: labels.map(({ value }) => String(value)),
  };
}
