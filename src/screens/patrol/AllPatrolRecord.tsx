/*
 * Shows a paged, filterable list of patrols in one of two modes, picked by the isDangerous
 * parameter. The mode decides the filters, the row component, the arguments of both store calls,
 * and whether the draft icon and the add button are there as well. FilteredList fetches its
 * choices and pages through callbacks, so the screen holds no records itself.
 */
import { AddBtn } from "@/components/basic";
import { useTitle } from "@/components/chrome";
import { DraftIcon, FilteredList } from "@/components/list";
import type { ScreenProps } from "@/core/navigation/navigation";
import appStore from "@/core/session/AppStore";
import { DangerousPatrolItem, PatrolItem } from "./PatrolItem";
import patrolStore, { type CheckedPatrol } from "./PatrolStore";
import { patrolFilters } from "./patrolFilter";

/** Every submitted patrol of a project, or of its dangerous works, under a filter. */
export default function AllPatrolRecord({ navigation, params }: ScreenProps<"AllPatrolRecord">) {
  const { board, isDangerous = false } = params;
  // `||` also passes over an empty id, so the session's project stands in both for a missing board
  // and for a board without an id.
  const projectId = board?.projectId || appStore.projectId;

  useTitle(isDangerous ? "巡视" : undefined);

  const row = ({ item }: { item: CheckedPatrol }) =>
    isDangerous ? (
      <DangerousPatrolItem navigation={navigation} item={item} />
    ) : (
      <PatrolItem navigation={navigation} item={item} board={board} />
    );

  return (
    <>
      <FilteredList
        filters={patrolFilters(isDangerous, board)}
        loadChoices={() => patrolStore.getFilterChoices(projectId, isDangerous)}
        loadPage={(page, tabs) =>
          patrolStore.getProjectPatrolList(page, projectId, { isDangerous, tabs })
        }
        renderItem={row}
        emptyText="没有符合筛选条件的记录"
      />
      {isDangerous && (
        <>
          <DraftIcon draftType="DangerPatrol" />
          <AddBtn onPress={() => navigation.navigate("PatrolSheet", { isDangerous })} />
        </>
      )}
    </>
  );
}
