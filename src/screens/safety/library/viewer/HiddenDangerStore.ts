/*
 * Reads danger sources in two steps: a light list of ids and names for a project, then one source
 * in full with its check items and their points. The exported types are derived from the second
 * query, so screens and helpers follow its fields.
 */
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type ItemOf, itemsOf, type ResultOf } from "@/core/data/graphql";

const GetHiddenDangersGql = graphql(`
  query getHiddenDangers($projectId: String!) {
    getHiddenDangers(projectId: $projectId) {
      id
      name
    }
  }
`);

/**
 * Items, basis and points come nested in one answer, which lets a card open without another
 * request.
 */
const GetHiddenDangerCheckItemsGql = graphql(`
  query getHiddenDanger($id: String!) {
    getHiddenDanger(id: $id) {
      id
      name
      checkItemNum
      checkPointNum
      checkItems {
        id
        name
        isEnsureProject
        pointNum
        checkBasis {
          id
          title
        }
        checkPoints {
          id
          name
        }
      }
    }
  }
`);

/**
 * The source once loaded, without the null that the query may answer with.
 */
export type DangerDetail = NonNullable<
  ResultOf<typeof GetHiddenDangerCheckItemsGql>["getHiddenDanger"]
>;
export type CheckItem = ItemOf<DangerDetail["checkItems"]>;
export type CheckPoint = ItemOf<CheckItem["checkPoints"]>;

/** A project's danger sources with what is checked of each, to be read. */
class HiddenDanger extends BaseStore {
  async getHiddenDangers(projectId: string) {
    const variables = { projectId };
    return itemsOf(await this.graphClient.ask(GetHiddenDangersGql, variables));
  }

  /**
   * Passed on as it comes, so callers have to deal with a missing source.
   */
  getHiddenDangerCheckItems(id: string) {
    return this.graphClient.ask(GetHiddenDangerCheckItemsGql, { id });
  }
}

export default new HiddenDanger({ loading: false });
