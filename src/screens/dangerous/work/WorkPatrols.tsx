/*
 * Lists the patrols of one dangerous work, filtered by period and by the person who patrolled. The
 * choice of persons is read from the project's members, while the pages come from the store. The
 * store asks for committed patrols only, which is why each row can carry the fixed status "已提交".
 * Whether a new patrol can be started from here is up to mayBegin.
 */
import { AddBtn } from "@/components/basic";
import type { FilterTab } from "@/components/filter";
import { optionsOf, periodTab } from "@/components/filter/filterTabs";
import { FilteredList, NormalItem } from "@/components/list";
import { useNavigation } from "@/core/navigation/context";
import workStore from "./WorkDetailStore";
import { mayBegin, type WorkTabProps } from "./workTab";

const filters: FilterTab[] = [
  periodTab(),
  { name: "巡视人员", key: "patrolManId", type: "single", value: "" },
];

/**
 * The answer is keyed by `patrolManId`, like the filter above it, and getDangerPatrolList looks
 * the choice up by that name too. A new name has to go into all three.
 */
async function readChoices(projectId: string) {
  const members = await workStore.getMembers(projectId);
  return { patrolManId: optionsOf(members) };
}

/** The patrols that have looked at a dangerous work. */
export function WorkPatrols({ id, scope, board }: WorkTabProps) {
  const navigation = useNavigation();
  return (
    <>
      <FilteredList
        filters={filters}
        loadChoices={() => readChoices(scope.projectId)}
        loadPage={(page, tabs) => workStore.getDangerPatrolList(page, id, tabs)}
        emptyText="当前巡视记录为空"
        renderItem={({ item }) => (
          <NormalItem
            title={item.range || "作业面信息待完善"}
            date={item.startDate?.slice(0, 16)}
            user={`巡视人: ${item.patrolMan?.name ?? ""}`}
            status="已提交"
            press={() =>
              navigation.navigate(
                "PatrolSheetDetail",
                { sheetId: item.id ?? "", board },
                "patrolIndex",
              )
            }
          />
        )}
      />
      {mayBegin(scope) && (
        <AddBtn
          onPress={() => navigation.navigate("PatrolSheet", { dangerId: id, isSingle: true })}
        />
      )}
    </>
  );
}
