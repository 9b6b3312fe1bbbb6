import { AddBtn } from "@/components/basic";
import type { FilterTab } from "@/components/filter";
import { FilteredList, ProblemItem } from "@/components/list";
import { ProblemStatusMap } from "@/components/maps";
import { itemsOf } from "@/core/data/graphql";
import { useNavigation } from "@/core/navigation/context";
import appStore from "@/core/session/AppStore";
import workStore from "./WorkDetailStore";
import type { WorkTabProps } from "./workTab";

const filters = (status = ""): FilterTab[] => [
  { name: "时间", key: "date", type: "date", value: "", data: [] },
  { name: "状态", key: "status", type: "single", value: status, data: ProblemStatusMap },
];

/** The problems of a dangerous work. */
export function WorkProblems({ id, projectId, name, board }: WorkTabProps) {
  const navigation = useNavigation();
  const add = () =>
    navigation.navigate("IssueCreateAndEdit", {
      requireBuildOrg: true,
      requireImage: false,
      dangerousEngineer: { id, name },
    });
  return (
    <>
      <FilteredList
        loadFilters={async () => filters(board?.status)}
        loadPage={(page, tabs) => workStore.getDangerProblemSheets(page, id, tabs)}
        emptyText="当前列表为空"
        renderItem={({ item }) => (
          <ProblemItem
            title={item.desc}
            type={item.type}
            hiddenTypeName={item.hiddenTypeName}
            hiddenDangerLevelName={item.hiddenDangerLevelName}
            dangerousEngineer={item.dangerousEngineer}
            pics={itemsOf(item.pics)}
            content={item.unitEngineer?.name}
            discoverPerson={item.discoverPerson?.name}
            status={item.status}
            time={item.discoveryTime}
            press={() => navigation.navigate("IssueDetail", { id: item.id })}
          />
        )}
      />
      {projectId === appStore.projectId && <AddBtn onPress={add} />}
    </>
  );
}
