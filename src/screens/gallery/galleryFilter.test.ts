/*
 * Checks how the values of the gallery's tabs become query conditions: with nothing chosen, with a
 * preset period that outlives its day, and with an open range and sectioned choices.
 */
import { presetRange } from "@/components/filter/filterTabs";
import { conditionsOf, galleryTabs } from "./galleryFilter";

/**
 * Empty lists suffice, as the conditions come from the tabs' values and not from their options.
 */
const tabs = galleryTabs({ WorkTypes: [], GalleryLabels: [], UnitEngineer: [], members: [] });

test("nothing chosen lets all through", () => {
  expect(conditionsOf(tabs)).toEqual({
    startDate: "",
    endDate: "",
    workTypeId: "",
    unitEngineerId: "",
    commitId: "",
    labelIds: [],
  });
});

test("today's photos are those of the new day once it has begun", () => {
  // Months count from 0, so 11 is December: the range is taken at 18:00 on December 24.
  jest.useFakeTimers({ now: new Date(2026, 11, 24, 18) });
  const value = presetRange("today");
  // The value still names the 24th; `defType` is what marks it as a preset to be worked out anew.
  const chosen = tabs.map((tab) =>
    tab.key === "date" ? { ...tab, value, defType: "today" as const } : tab,
  );
  jest.setSystemTime(new Date(2026, 11, 25, 8));
  expect(conditionsOf(chosen)).toMatchObject({ startDate: "2026-12-25", endDate: "2026-12-25" });
  jest.useRealTimers();
});

test("choices become conditions, an open range too", () => {
  // Nothing after the comma means that the range has no end.
  const values: Record<string, unknown> = {
    date: "2026-12-01,",
    more: [
      { section: "submitor", value: "7", label: "王伟" },
      { section: "label", value: "3", label: "安全" },
    ],
  };
  // Tabs without an entry in `values` keep their own value.
  const chosen = tabs.map((tab) => ({ ...tab, value: values[tab.key] ?? tab.value }));
  expect(conditionsOf(chosen)).toMatchObject({
    startDate: "2026-12-01",
    endDate: "",
    commitId: "7",
    labelIds: ["3"],
  });
});
