import { pagedAnswer } from "@/components/list";
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type ItemOf, type ResultOf, type VariablesOf } from "@/core/data/graphql";

const DocPageGql = graphql(`
  query getProjectPhaseWorkDocFilePage(
    $projectId: String!
    $status: String
    $approveMemberId: String
    $pageable: Pageable
  ) {
    getProjectPhaseWorkDocFilePage(
      projectId: $projectId
      status: $status
      approveMemberId: $approveMemberId
      pageable: $pageable
    ) {
      page {
        totalElements
        pageNumber
        pageSize
      }
      items {
        id
        file {
          fileType
          fileName
          ext
        }
        approveMember {
          id
          name
        }
        launchTime
        statusNew
      }
    }
  }
`);

const DocGql = graphql(`
  query getProjectPhaseWorkDocFile($id: String!) {
    getProjectPhaseWorkDocFile(id: $id) {
      id
      remark
      status
      statusNew
      approveTime
      isArchive
      file {
        fileType
        fileName
        previewUri
        uri
        size
      }
      approveMember {
        id
        name
      }
      project {
        id
        name
      }
    }
  }
`);

const ApproveGql = graphql(`
  mutation approvePhaseWorkDocFile($id: String!, $form: ProjectPhaseWorkDocFileApproveInput!) {
    approvePhaseWorkDocFile(id: $id, form: $form) {
      id
    }
  }
`);

const PostFileGql = graphql(`
  query postPhaseWorkFile($id: ID!) {
    postPhaseWorkFile(id: $id)
  }
`);

type Page = NonNullable<ResultOf<typeof DocPageGql>["getProjectPhaseWorkDocFilePage"]>;
export type ListedDoc = ItemOf<Page["items"]>;
export type PhaseWorkDoc = NonNullable<ResultOf<typeof DocGql>["getProjectPhaseWorkDocFile"]>;
type Filter = Omit<VariablesOf<typeof DocPageGql>, "pageable">;

/** The documents handed in for work packages, and the word of their approvers. */
export class PhaseWorkDocStore extends BaseStore {
  async getProjectPhaseWorkDocFilePage(page: number, filter: Filter) {
    return pagedAnswer(
      await this.graphClient.ask(DocPageGql, {
        ...filter,
        pageable: { page, size: 10, order: "date|desc" },
      }),
    );
  }

  getProjectPhaseWorkDocFile(id: string) {
    return this.graphClient.ask(DocGql, { id });
  }

  approvePhaseWorkDocFile(id: string, form: VariablesOf<typeof ApproveGql>["form"]) {
    return this.graphClient.mutateWrap({ mutation: ApproveGql, variables: { id, form } });
  }

  /** Has the file sent to the user as a work notice. */
  postPhaseWorkFile(id: string) {
    return this.graphClient.queryWrap({ query: PostFileGql, variables: { id } });
  }
}

export default new PhaseWorkDocStore({ loading: false });
