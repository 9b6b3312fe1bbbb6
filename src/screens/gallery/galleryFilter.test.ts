import { conditionsOf, galleryTabs } from "./galleryFilter";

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

test("choices become conditions, an open range too", () => {
  const values: Record<string, unknown> = {
    date: "2026-12-01,",
    more: [
      { section: "submitor", value: "7", label: "王伟" },
      { section: "label", value: "3", label: "安全" },
    ],
  };
  const chosen = tabs.map((tab) => ({ ...tab, value: values[tab.key] ?? tab.value }));
  expect(conditionsOf(chosen)).toMatchObject({
    startDate: "2026-12-01",
    endDate: "",
    commitId: "7",
    labelIds: ["3"],
  });
});
