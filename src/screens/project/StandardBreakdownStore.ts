/*
 * Reads the nodes from which a part of a breakdown can be filled, either entries of the company's
 * standard or nodes already in the project. Both methods fetch one level, the children of
 * parentId, and return it as an array without storing it. The choosing screens call them again for
 * each level they open and filter the result themselves.
 */
import decomposition from "@/components/record/ProjectDecompositionStore";
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, itemsOf } from "@/core/data/graphql";

/**
 * isHaveChild is what the import screen filters by, so it has to stay in the selection.
 */
const GetCompanyEngineersGql = graphql(`
  query getCompanyEngineer($companyId: String!, $funType: String!, $parentId: String) {
    getCompanyEngineers(companyId: $companyId, funType: $funType, parentId: $parentId) {
      id
      name
      isHaveChild
      childType
    }
  }
`);

/**
 * status is optional and getEngineers does not pass it, so nodes are asked for without a condition
 * on their status.
 */
const GetEngineersGql = graphql(`
  query getProjectBreakdownEngineers($projectId: String!, $status: String, $parentId: String) {
    getProjectBreakdownEngineers(projectId: $projectId, status: $status, parentId: $parentId) {
      id
      name
      code
      funType
      status
      parentId
      isHaveChild
      childType
      conContractSections {
        id
        contractNo
        contractName
      }
      unitEngineerType {
        id
        name
      }
    }
  }
`);

/** What a node of a breakdown can be filled from. */
export class StandardBreakdownStore extends BaseStore {
  /** Entries of the company's standard, that of the project's own company. */
  async getCompanyEngineer(funType: string, parentId: string) {
    // The company's id is read from the other store at the moment of the call, so that store must
    // have the right project's company by then. The caller passes just the funType and the level.
    return itemsOf(
      await this.graphClient.ask(GetCompanyEngineersGql, {
        companyId: decomposition.projectCompanyId,
        funType,
        parentId,
      }),
    );
  }

  /**
   * Returns the level as it comes; leaving out the node that is to be filled is up to the caller.
   */
  async getEngineers(projectId: string, parentId: string) {
    return itemsOf(await this.graphClient.ask(GetEngineersGql, { projectId, parentId }));
  }
}

export default new StandardBreakdownStore();
