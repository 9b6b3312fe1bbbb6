/*
 * Defines the gallery's filter tabs and translates what is chosen in them into conditions for the
 * list query. The two functions are tied by the tabs' keys and section keys: a key renamed in one
 * has to be renamed in the other, or its choice silently stops counting.
 */
import { type FilterTab, sectionChoices } from "@/components/filter";
import { chosenPeriod } from "@/components/filter/filterTabs";
import type { EnumEntry } from "@/core/utils/lists";
import type { FilterStore, GalleryOption } from "./FilterStore";
import type { GalleryConditions } from "./GalleryStore";

/**
 * Keeps undefined as undefined, so that options still being read can be told from an empty list.
 */
const toOptions = (options?: readonly GalleryOption[]): EnumEntry[] | undefined =>
  options?.map(({ id, name }) => ({ value: id ?? "", label: name ?? "" }));

type Options = Pick<FilterStore, "WorkTypes" | "GalleryLabels" | "UnitEngineer" | "members">;

/** The gallery's filters; without options they are still being read. */
export const galleryTabs = (options: Options | null): FilterTab[] => [
  { key: "date", name: "时间", type: "date", value: "" },
  { key: "workType", name: "工作类型", type: "single", data: toOptions(options?.WorkTypes) },
  { key: "unitEngineer", name: "单位工程", type: "single", data: toOptions(options?.UnitEngineer) },
  {
    key: "more",
    name: "筛选",
    type: "sections",
    sections: [
      { key: "submitor", name: "提交人", data: toOptions(options?.members) ?? [], isSingle: true },
      { key: "label", name: "标签", data: toOptions(options?.GalleryLabels) ?? [] },
    ],
  },
];

/** The conditions that the tabs' values stand for; "" lets all through. */
export function conditionsOf(tabs: readonly FilterTab[]): GalleryConditions {
  const tabOf = (key: string) => tabs.find((tab) => tab.key === key);
  // A tab that is missing or has no value gives "", and numbers become strings.
  const text = (key: string) => String(tabOf(key)?.value ?? "");
  // The "more" tab holds the choices of all its sections in one list, each marked with its
  // section. From submitor "7" and label "3", `chosenIn("label")` takes ["3"].
  const chosenIn = (section: string) =>
    sectionChoices(tabOf("more"))
      .filter((choice) => choice.section === section)
      .map(({ value }) => String(value));
  // The submitter's section is single, so its first choice is the only one; labels may be several
  // and stay a list.
  return {
    ...chosenPeriod(tabs),
    workTypeId: text("workType"),
    unitEngineerId: text("unitEngineer"),
    commitId: chosenIn("submitor")[0] ?? "",
    labelIds: chosenIn("label"),
  };
}
