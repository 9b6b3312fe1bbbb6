/*
 * Lists committed installations page by page, latest installation first, narrowed by a period and
 * a checker. The state of the tabs goes to the store, which turns it into query fields.
 */
import type { FilterTab } from "@/components/filter";
import { periodTab } from "@/components/filter/filterTabs";
import { FilteredList } from "@/components/list";
import type { ScreenProps } from "@/core/navigation/navigation";
import { InstallItem } from "./InstallItem";
import remodelStore from "./RemodelStore";

/**
 * The key "checkUserId" has to match in three places: here, in loadChoices below, and in
 * installQuery.
 */
const filters: FilterTab[] = [
  periodTab(),
  { name: "检查人员", key: "checkUserId", type: "single", value: "" },
];

/** Every committed installation of the project under a filter. */
export default function RemodelList({ params }: ScreenProps<"RemodelList">) {
  return (
    <FilteredList
      hidesBar
      filters={filters}
      loadChoices={async () => ({ checkUserId: await remodelStore.getCheckers() })}
      loadPage={(page, tabs) => remodelStore.getInstallPage(page, tabs)}
      emptyText="当前巡视记录为空"
      renderItem={({ item }) => <InstallItem install={item} board={params.board} />}
    />
  );
}
