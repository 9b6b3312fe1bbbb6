/*
 * Reads the pages of saved drafts of different kinds and deletes patrols, problems and acceptances
 * by id. Paging and order are fixed in getDraftDocumentPage, and getNewest relies on that order to
 * pick the latest drafts. The delete methods serve the entries of draftKinds, which choose among
 * them by draft type.
 */
import { pagedAnswer } from "@/components/list";
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type ItemOf, type ResultOf, type VariablesOf } from "@/core/data/graphql";
import { getDayTime } from "@/core/utils/dates";

const GetDrafts = graphql(`
  query getDraftDocumentPage($query: DraftDocumentQuery!) {
    getDraftDocumentPage(query: $query) {
      page {
        pageSize
        pageNumber
        totalElements
      }
      items {
        id
        title
        createTime
        draftType
      }
    }
  }
`);

const DeletePatrol = graphql(`
  mutation projectPatrolDelete($id: String!) {
    projectPatrolDelete(id: $id)
  }
`);

const DeleteProblem = graphql(`
  mutation projectProblemDelete($id: String!) {
    projectProblemDelete(id: $id)
  }
`);

const DeleteAcceptance = graphql(`
  mutation dangerousEngineerAcceptDelete($id: String!) {
    dangerousEngineerAcceptDelete(id: $id)
  }
`);

/**
 * Derived from the query, so removing a field there shows up as a type error wherever a row reads
 * it.
 */
export type Draft = ItemOf<
  NonNullable<ResultOf<typeof GetDrafts>["getDraftDocumentPage"]>["items"]
>;
type DraftQuery = VariablesOf<typeof GetDrafts>["query"];

/** The records that their author hasn't submitted yet. */
class DraftBoxStore extends BaseStore {
  async getDraftDocumentPage(page: number, filter: DraftQuery) {
    // Newest first is more than a matter of display: getNewest takes the head of the first page.
    const pageable = { size: 15, page, order: "createTime|desc" };
    return pagedAnswer(await this.graphClient.ask(GetDrafts, { query: { ...filter, pageable } }));
  }

  /** The ids of the last drafts of a kind that a member began today, or the evening before. */
  async getNewest(projectId: string, personId: string, draftType: string) {
    const days = { startDate: getDayTime(-1), endDate: getDayTime(0) };
    const filter = { projectId, personId, draftType, ...days };
    const { list } = await this.getDraftDocumentPage(0, filter);
    // Three at most, fewer if the page is shorter. ProblemStore loads each of these ids in full,
    // so a larger number means more requests.
    return list.slice(0, 3).map(({ id }) => id ?? "");
  }

  /**
   * Serves both ordinary and dangerous patrols, which differ in their form but not in how they are
   * deleted.
   */
  deletePatrolSheet(id: string) {
    return this.graphClient.mutateWrap({ mutation: DeletePatrol, variables: { id } });
  }

  deleteProblem(id: string) {
    return this.graphClient.mutateWrap({ mutation: DeleteProblem, variables: { id } });
  }

  deleteAcceptance(id: string) {
    return this.graphClient.mutateWrap({ mutation: DeleteAcceptance, variables: { id } });
  }
}

/**
 * Importers share this one instance.
 */
export default new DraftBoxStore({ loading: false });
