/*
 * Lists the project's quality problems page by page, narrowed by filter tabs. The chosen tabs go
 * with the page number to the quality store, which turns them into a query.
 */
import type { FilterTab } from "@/components/filter";
import { optionsOf, periodTab, singleTab } from "@/components/filter/filterTabs";
import { FilteredList } from "@/components/list";
import { ProblemStatusMap } from "@/components/maps";
import { ProblemSheetRow } from "@/screens/problems/ProblemSheetRow";
import qualityStore from "./QualityStore";

/**
 * The store's query looks the tabs up by these keys, so a key must change in both places.
 */
const filters: FilterTab[] = [
  periodTab(),
  singleTab("发现人", "discoverPerson"),
  singleTab("状态", "status", ProblemStatusMap),
  singleTab("单位工程", "unit"),
];

/**
 * Fills the two tabs whose options depend on the project; the names returned here match their
 * keys.
 */
async function loadChoices() {
  const project = await qualityStore.getProjectInfo();
  return {
    discoverPerson: optionsOf(project?.members),
    unit: optionsOf(project?.breakdownEngineers),
  };
}

/** All quality problems of the project, the newest first. */
export default function QualityProblem() {
  return (
    <FilteredList
      filters={filters}
      loadChoices={loadChoices}
      loadPage={(page, tabs) => qualityStore.getProjectProblemSheets(page, tabs)}
      emptyText="当前问题记录为空"
      renderItem={({ item }) => <ProblemSheetRow problem={item} />}
    />
  );
}
