/*
 * Reads and changes the register of received documents through GraphQL. Lists come back in pages,
 * newest first, and the period search is built on top of them by reading pages until it is past
 * the start day. Methods call each other through `this`, so they have to be called on the store
 * and not passed around detached.
 */
import { pagedAnswer } from "@/components/list";
import { alike } from "@/components/record/alike";
import graphClient from "@/core/data/GraphqlClient";
import { type ItemOf, itemsOf, type ResultOf, type VariablesOf } from "@/core/data/graphql";
import {
  CreateRcvDocGql,
  DeleteRcvDocGql,
  EditRcvDocGql,
  GetRcvDocGql,
  GetRcvDocsGql,
  GetRcvTypesGql,
} from "./rcvDocGql";

export type RcvDoc = NonNullable<ResultOf<typeof GetRcvDocGql>["getProjectRcvDocument"]>;
export type RcvDocSummary = ItemOf<
  NonNullable<ResultOf<typeof GetRcvDocsGql>["getProjectRcvDocuments"]>["items"]
>;
export type RcvDocInput = VariablesOf<typeof CreateRcvDocGql>["form"];
type ListQuery = Omit<VariablesOf<typeof GetRcvDocsGql>, "pageable">;

/**
 * Larger than the usual 15, so that a period takes fewer requests.
 */
const PERIOD_PAGE = 100;

/** The register of what a project receives. */
const rcvDocStore = {
  async getProjectRcvDocumentTypes() {
    return itemsOf(await graphClient.ask(GetRcvTypesGql));
  },

  async getProjectRcvDocuments(page: number, query: ListQuery, size = 15) {
    const pageable = { page, size, order: "receiveTime|desc" };
    const variables = { ...query, pageable };
    return pagedAnswer<RcvDocSummary>(await graphClient.ask(GetRcvDocsGql, variables));
  },

  /** All of a period, in one page: the back end only knows which are the newest. */
  async getReceivedWithin(start: string, end: string, query: ListQuery) {
    const rows: RcvDocSummary[] = [];
    // The first 10 characters are the day. Days are compared as text, which works only for
    // year-first dates with leading zeros. A document without a time gives an empty day, which
    // sorts before any start.
    const dayOf = (doc?: RcvDocSummary) => doc?.receiveTime?.slice(0, 10) ?? "";
    for (let page = 0, isDone = false; !isDone; page += 1) {
      const answer = await this.getProjectRcvDocuments(page, query, PERIOD_PAGE);
      const { list: read, total } = answer;
      rows.push(...read);
      // Stops at an empty page, at the total, or once the oldest row read lies before the start,
      // since all later rows are older still. A total of 250 takes at most three reads: 100, 200,
      // 250 rows.
      isDone = read.length === 0 || rows.length >= total || dayOf(read.at(-1)) < start;
    }
    // The rows read can be newer than the end or, on the last page, older than the start. Both end
    // days are included.
    const list = rows.filter((doc) => dayOf(doc) >= start && dayOf(doc) <= end);
    return { list, total: list.length, size: list.length };
  },

  /** A document, or null once it has been deleted. */
  async getProjectRcvDocument(id: string): Promise<RcvDoc | null> {
    const variables = { id };
    const answer = await graphClient.ask(GetRcvDocGql, variables);
    return answer?.id ? answer : null;
  },

  /** The documents that say the same as a new one. */
  async findSent({ projectId, code, title, receiveTime }: RcvDocInput) {
    // Searches by code on the first page only, then narrows the rows to those alike in code, title
    // and time.
    const { list } = await this.getProjectRcvDocuments(0, { projectId, key: code });
    return alike(list, { code, title, receiveTime }, ["code", "title", "receiveTime"]);
  },

  projectRcvDocumentCreate(form: RcvDocInput) {
    return graphClient.mutateWrap({ mutation: CreateRcvDocGql, variables: { form } });
  },

  projectRcvDocumentEdit(form: RcvDocInput) {
    return graphClient.mutateWrap({ mutation: EditRcvDocGql, variables: { form } });
  },

  projectRcvDocumentDelete(id: string) {
    return graphClient.mutateWrap({ mutation: DeleteRcvDocGql, variables: { id } });
  },
};

export default rcvDocStore;
