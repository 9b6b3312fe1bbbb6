/*
 * Lists the patrols of dangerous works with filters for period, patroller and unit project. The
 * list component gets the filters, a loader for their choices and a loader for pages, and passes
 * the tabs to the latter.
 */
import { periodTab, singleTab } from "@/components/filter/filterTabs";
import { FilteredList } from "@/components/list";
import type { ScreenProps } from "@/core/navigation/navigation";
import { PatrolItem } from "@/screens/patrol/PatrolItem";
import safetyStore from "./SafetyHomeStore";

const filters = [
  periodTab(),
  singleTab("巡视人员", "patrolManId"),
  singleTab("单位工程", "unitEngineerId"),
];

/**
 * The keys returned here must equal those of the tabs above, since they say which choices belong
 * to which tab.
 */
async function loadChoices() {
  const { members, units } = await safetyStore.getProjectInfo();
  return { patrolManId: members, unitEngineerId: units };
}

/** The patrols of the project's dangerous works. */
export default function SecurityPatrol({ navigation }: ScreenProps<"SecurityPatrol">) {
  return (
    <FilteredList
      filters={filters}
      loadChoices={loadChoices}
      loadPage={(page, tabs) => safetyStore.getProjectPatrolList(page, tabs)}
      emptyText="当前巡视记录为空"
      renderItem={({ item }) => <PatrolItem navigation={navigation} item={item} />}
    />
  );
}
