/*
 * Asks the back end for a company's projects by name and unwraps the answer into a list for
 * SearchProject.
 */
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type ItemOf, itemsOf, type ResultOf } from "@/core/data/graphql";

const CompanyProjectsGql = graphql(`
  query ($id: String!, $name: String, $isMy: Boolean) {
    getCompanyProjects(companyId: $id, name: $name, isMy: $isMy) {
      id
      name
    }
  }
`);

/**
 * Derived from the query, so a field added there appears in this type without a second edit.
 */
export type FoundProject = ItemOf<ResultOf<typeof CompanyProjectsGql>["getCompanyProjects"]>;

export class ProjectSearchStore extends BaseStore {
  /** With `isMy` only the projects that the user is a member of. */
  async getProjects(name: string, companyId: string, isMy: boolean) {
    const variables = { id: companyId, name, isMy };
    return itemsOf(await this.graphClient.ask(CompanyProjectsGql, variables));
  }
}

export default new ProjectSearchStore({ loading: false });
