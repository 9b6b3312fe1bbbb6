/*
 * Reads and changes a project's outgoing documents through GraphQL, as one instance shared by the
 * screens. Reads unwrap the answer into plain rows, a paged answer or a single document. Writes
 * return what the client gives back, from which the screens tell whether to report success. A
 * document is created or edited with a form, committed to an auditor by id, and then passed or
 * rejected by that auditor.
 */
import { pagedAnswer } from "@/components/list";
import { alike } from "@/components/record/alike";
import { BaseStore } from "@/core/data/BaseStore";
import { type ItemOf, itemsOf, type ResultOf, type VariablesOf } from "@/core/data/graphql";
import {
  AuditPostDocGql,
  CommitPostDocGql,
  CreatePostDocGql,
  DeletePostDocGql,
  EditPostDocGql,
  GetCompletedGql,
  GetMemberGql,
  GetPostDocGql,
  GetPostDocsGql,
  GetPostTypesGql,
  GetWaitingGql,
  PrintPostDocGql,
  ReCommitPostDocGql,
  ReCreateFileGql,
} from "./postDocGql";

/**
 * The row and document types are derived from the queries, so a field dropped from a query shows
 * up as a type error where it is used.
 */
export type PostDoc = NonNullable<ResultOf<typeof GetPostDocGql>["getProjectPostDocument"]>;
export type PostDocSummary = ItemOf<
  NonNullable<ResultOf<typeof GetPostDocsGql>["getProjectPostDocuments"]>["items"]
>;
export type PostDocType = ItemOf<
  ResultOf<typeof GetPostTypesGql>["getProjectPostDocumentTypeList"]
>;
/**
 * Taken from the create mutation, and also the form type for editing and recommitting.
 */
export type PostDocInput = VariablesOf<typeof CreatePostDocGql>["form"];
/**
 * Leaves out paging, which getProjectPostDocuments adds itself.
 */
type ListQuery = Omit<VariablesOf<typeof GetPostDocsGql>, "pageable">;
type AuditQuery = VariablesOf<typeof GetWaitingGql>;

/** What a project sends to others: written, approved by one auditor, and delivered. */
export class PostDocStore extends BaseStore {
  /** A project with the user's own member record. */
  getProject(id: string) {
    return this.graphClient.ask(GetMemberGql, { id });
  }

  async getProjectPostDocumentTypeList(projectId: string) {
    const variables = { projectId };
    return itemsOf(await this.graphClient.ask(GetPostTypesGql, variables));
  }

  async getProjectPostDocuments(page: number, query: ListQuery) {
    // Pages count from 0 and hold 15 rows, newest postTime first.
    const pageable = { page, size: 15, order: "postTime|desc" };
    const variables = { ...query, pageable };
    return pagedAnswer<PostDocSummary>(await this.graphClient.ask(GetPostDocsGql, variables));
  }

  async getPostDocWaitAuditLogs(variables: AuditQuery) {
    return itemsOf(await this.graphClient.ask(GetWaitingGql, variables));
  }

  async getPostDocCompletedLogs(variables: AuditQuery) {
    return itemsOf(await this.graphClient.ask(GetCompletedGql, variables));
  }

  /** A document, or null once it has been deleted. */
  async getProjectPostDocument(id: string): Promise<PostDoc | null> {
    const variables = { id };
    const answer = await this.graphClient.ask(GetPostDocGql, variables);
    const document = answer;
    // A deleted document may still be returned with its isDelete mark, so the id alone isn't
    // enough to go by. Screens take null as the sign to show that it's gone.
    return document?.id && !document.isDelete ? document : null;
  }

  /** The documents that say the same as a new one. */
  async findSent({ projectId, code, postTime }: PostDocInput) {
    // Uses the code as search text and reads only the first page, at most 15 rows. The search may
    // match more loosely than needed, so `alike` then compares code and postTime.
    const { list } = await this.getProjectPostDocuments(0, { projectId, key: code });
    return alike(list, { code, postTime }, ["code", "postTime"]);
  }

  async projectPostDocumentCreate(form: PostDocInput) {
    const variables = { form };
    return this.graphClient.tell(CreatePostDocGql, variables);
  }

  async projectPostDocumentEdit(form: PostDocInput) {
    const variables = { form };
    return this.graphClient.tell(EditPostDocGql, variables);
  }

  projectPostDocumentReCommit(form: PostDocInput) {
    return this.graphClient.mutateWrap({ mutation: ReCommitPostDocGql, variables: { form } });
  }

  projectPostDocumentCommit(id: string, auditorId: string) {
    // The auditor is given by project member id, as the contact picker supplies it.
    const variables = { id, auditorId };
    return this.graphClient.mutateWrap({ mutation: CommitPostDocGql, variables });
  }

  projectPostDocumentAudit(id: string, auditorId: string, isPass: boolean) {
    // Here auditorId is the user's own member id, and isPass false means a rejection.
    const variables = { id, auditorId, isPass };
    return this.graphClient.mutateWrap({ mutation: AuditPostDocGql, variables });
  }

  projectPostDocumentReCreateFile(id: string) {
    return this.graphClient.mutateWrap({ mutation: ReCreateFileGql, variables: { id } });
  }

  projectPostDocumentDelete(id: string) {
    return this.graphClient.mutateWrap({ mutation: DeletePostDocGql, variables: { id } });
  }

  /** The user gets the office file as a work notice. */
  projectPostDocumentPrint(id: string) {
    return this.graphClient.mutateWrap({ mutation: PrintPostDocGql, variables: { id } });
  }
}

export default new PostDocStore({ loading: false });
