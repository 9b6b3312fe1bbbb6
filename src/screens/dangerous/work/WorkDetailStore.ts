/*
 * Puts the questions and changes of the dangerous work screens to the server. It keeps no data of
 * its own: reads return their answer to the caller, with lists passed through itemsOf or
 * pagedAnswer, and writes return what mutateWrap gives for the caller to judge.
 */
import type { FilterTab } from "@/components/filter";
import { chosenIn, chosenPeriod, wholePeriod } from "@/components/filter/filterTabs";
import { pagedAnswer } from "@/components/list";
import graphClient from "@/core/data/GraphqlClient";
import { type ItemOf, itemsOf, type ResultOf, type VariablesOf } from "@/core/data/graphql";
import {
  AddFilesGql,
  CheckStageGql,
  DeleteFileGql,
  GetMembersGql,
  GetWorkDetailGql,
  GetWorkPatrolsGql,
  GetWorkProblemsGql,
  ModifyStageGql,
  RenameFileGql,
} from "./workGql";

/**
 * Follows the fields selected in GetWorkDetailGql. Null is taken out of the type, so callers must
 * deal with a missing work first.
 */
export type WorkDetail = NonNullable<ResultOf<typeof GetWorkDetailGql>["getDangerousEngineer"]>;
export type Stage = ItemOf<WorkDetail["processes"]>;
/**
 * Serves the correction too, as both stage mutations declare the same four variables.
 */
type StageCheck = VariablesOf<typeof CheckStageGql>;

/** What is recorded against one dangerous work. */
const workDetailStore = {
  getDangerousEngineerDetail(id: string) {
    return graphClient.ask(GetWorkDetailGql, { id });
  },

  async getMembers(projectId: string) {
    const variables = { id: projectId };
    const answer = await graphClient.ask(GetMembersGql, variables);
    return itemsOf(answer?.members);
  },

  // Asks for committed patrols only, 15 to a page. With nobody chosen, `||` turns an empty id into
  // undefined, so no empty string is sent as a person.
  async getDangerPatrolList(page: number, id: string, tabs: readonly FilterTab[]) {
    const query = {
      pageable: { size: 15, page, order: "id|desc,startDate|desc" },
      isCommit: true,
      patrolManId: chosenIn(tabs, "patrolManId") || undefined,
      ...wholePeriod(tabs),
    };
    const answer = await graphClient.ask(GetWorkPatrolsGql, { id, query });
    return pagedAnswer(answer?.patrolRecords);
  },

  // Unlike the patrols, unused filters go out as empty strings. The order of the spread matters:
  // `narrowed` comes after the blanks so that it can replace them.
  async getDangerProblemSheets(page: number, id: string, tabs: readonly FilterTab[]) {
    const pageable = { page, size: 10, order: "discoveryTime|desc" };
    const narrowed = { status: chosenIn(tabs, "status"), ...chosenPeriod(tabs) };
    const query = { discoverPersonId: "", type: "", unitEngineerId: "", ...narrowed, pageable };
    const answer = await graphClient.ask(GetWorkProblemsGql, { id, query });
    return pagedAnswer(answer?.problems);
  },

  /** Signs a stage off in the user's name. */
  checkDangerousProcess(variables: StageCheck) {
    return graphClient.mutateWrap({ mutation: CheckStageGql, variables });
  },

  // For a stage that is signed off already; MutateFlow chooses between this and the check.
  modifyDangerousProcess(variables: StageCheck) {
    return graphClient.mutateWrap({ mutation: ModifyStageGql, variables });
  },

  uploadDangerousAttach(variables: VariablesOf<typeof AddFilesGql>) {
    return graphClient.mutateWrap({ mutation: AddFilesGql, variables });
  },

  modifyDangerousEngineerAttach(variables: VariablesOf<typeof RenameFileGql>) {
    return graphClient.mutateWrap({ mutation: RenameFileGql, variables });
  },

  // `id` is the work, `attachId` the file in it.
  deleteDangerousEngineerAttach(variables: VariablesOf<typeof DeleteFileGql>) {
    return graphClient.mutateWrap({ mutation: DeleteFileGql, variables });
  },
};

export default workDetailStore;
