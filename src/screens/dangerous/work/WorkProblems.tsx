/*
 * Lists the problems of one dangerous work and opens the form for a new one. The list is filled
 * page by page from the store, while the work's detail is loaded beside it to give a new problem
 * its place and builder.
 */
import { AddBtn } from "@/components/basic";
import type { FilterTab } from "@/components/filter";
import { periodTab } from "@/components/filter/filterTabs";
import { FilteredList } from "@/components/list";
import { useLoad } from "@/components/loading";
import { ProblemStatusMap } from "@/components/maps";
import { useNavigation } from "@/core/navigation/context";
import { ProblemSheetRow } from "@/screens/problems/ProblemSheetRow";
import workStore, { type WorkDetail } from "./WorkDetailStore";
import { mayBegin, type WorkTabProps } from "./workTab";

/**
 * Built per call because the status can start from the board in the route. The store reads the
 * choice by the same key, `status`.
 */
const filters = (status = ""): FilterTab[] => [
  periodTab(),
  { name: "状态", key: "status", type: "single", value: status, data: ProblemStatusMap },
];

/** A new problem is where the work is, and its builder's. */
const placeOfProblem = ({ location, unitEngineer, buildOrg }: WorkDetail) => ({
  location,
  unitEngineerId: unitEngineer?.id,
  buildOrgId: buildOrg?.id,
  backupName: { unitEngineerName: unitEngineer?.name, buildOrgName: buildOrg?.companyName },
});

/** The problems of a dangerous work. */
export function WorkProblems({ id, scope, name, board }: WorkTabProps) {
  const navigation = useNavigation();
  // Needed only for a new problem, so the list does not wait for it.
  const { data: work } = useLoad(() => workStore.getDangerousEngineerDetail(id), id);
  // If pressed before the work is there, the form opens without a place, and the work's name is
  // then the route's, if it has one.
  const add = () =>
    navigation.navigate("IssueCreateAndEdit", {
      requireBuildOrg: true,
      requireImage: false,
      dangerousEngineer: { id, name: name ?? work?.name },
      form: work ? placeOfProblem(work) : undefined,
    });
  return (
    <>
      <FilteredList
        filters={filters(board?.status)}
        loadPage={(page, tabs) => workStore.getDangerProblemSheets(page, id, tabs)}
        emptyText="当前列表为空"
        renderItem={({ item }) => <ProblemSheetRow problem={item} />}
      />
      {mayBegin(scope) && <AddBtn onPress={add} />}
    </>
  );
}
