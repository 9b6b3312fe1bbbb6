/*
 * Reads the phases below a given parent, and the documents of one phase, over GraphQL. Both
 * methods take the same path: the query is sent with its variables, the field of the same name is
 * picked from the answer, and `itemsOf` turns it into the list that is returned. The exported
 * types are derived from the queries, and screens share the one instance exported at the end.
 */
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type ItemOf, itemsOf, type ResultOf } from "@/core/data/graphql";

const PhaseWorkListGql = graphql(`
  query getProjectPhaseWorkList($parentId: String!, $projectId: String!) {
    getProjectPhaseWorkList(parentId: $parentId, projectId: $projectId) {
      id
      name
      isWorkPackage
      planStartDate
      planEndDate
      status
      progress
      principalMember {
        memberId
        name
      }
    }
  }
`);

const DocFileListGql = graphql(`
  query getProjectPhaseWorkDocFileList($phaseWorkId: String!, $projectId: String!) {
    getProjectPhaseWorkDocFileList(phaseWorkId: $phaseWorkId, projectId: $projectId) {
      id
      file {
        fileName
      }
      submitMember {
        id
        name
      }
      uploadTime
      statusNew
    }
  }
`);

/**
 * The row type follows the query text: a field dropped from the query disappears here too, and the
 * code that reads it stops compiling.
 */
export type PhaseWork = ItemOf<ResultOf<typeof PhaseWorkListGql>["getProjectPhaseWorkList"]>;
export type PackageDoc = ItemOf<ResultOf<typeof DocFileListGql>["getProjectPhaseWorkDocFileList"]>;

/** The planned phases of a project's work, and the documents of their work packages. */
export class SectionWorkStore extends BaseStore {
  async getProjectPhaseWorkList(parentId: string, projectId: string) {
    const request = { query: PhaseWorkListGql, variables: { parentId, projectId } };
    return itemsOf((await this.graphClient.queryWrap(request)).getProjectPhaseWorkList);
  }

  /**
   * Only the file's name is asked for, so a row can't open the file by itself.
   */
  async getProjectPhaseWorkDocFileList(phaseWorkId: string, projectId: string) {
    const request = { query: DocFileListGql, variables: { phaseWorkId, projectId } };
    return itemsOf((await this.graphClient.queryWrap(request)).getProjectPhaseWorkDocFileList);
  }
}

export default new SectionWorkStore({ loading: false });
