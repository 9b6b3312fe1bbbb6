/*
 * Sends the reads and writes of problems through the GraphQL client and unwraps the answers, so
 * that screens get pages, records, ids or counts. When the answer to a write is lost, findSent and
 * findDrafts look for stored records that already say the same, building on the store's own list
 * and single-record queries. They reach those through `this`, so call them on the store and don't
 * pass them around detached. Project and member come in as arguments, except for the draft count,
 * which reads them from appStore.
 */
import { pagedAnswer } from "@/components/list";
import { alike } from "@/components/record/alike";
import graphClient from "@/core/data/GraphqlClient";
import { type ItemOf, itemsOf, type ResultOf, type VariablesOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import draftBox from "./drafts/DraftBoxStore";
import {
  CountProblemDrafts,
  CreateProblem,
  DeleteProblem,
  GetFilterChoices,
  GetPostDocumentTypes,
  GetProblem,
  GetProblemPlace,
  GetProblems,
  ModifyProblem,
  SaveProblemDraft,
  ShareProblem,
  TraceProblem,
} from "./problemGql";

export type ProblemSheet = NonNullable<ResultOf<typeof GetProblem>["getProjectProblemSheet"]>;
export type ListedProblem = ItemOf<
  NonNullable<ResultOf<typeof GetProblems>["getProjectProblemSheets"]>["items"]
>;
export type SentProblem = VariablesOf<typeof CreateProblem>["form"];
export type ProblemQuery = VariablesOf<typeof GetProblems>["query"];
export type Trace = NonNullable<VariablesOf<typeof TraceProblem>["trace"]>;

/** The problems of projects. It keeps nothing between its operations. */
const problemStore = {
  /** Null once the problem is gone. */
  async getProjectProblemSheet(id: string) {
    const answer = await graphClient.queryWrap({ query: GetProblem, variables: { id } });
    return answer.getProjectProblemSheet;
  },

  /**
   * Records don't say where their problems are, and would lose it when they are sent again: the
   * problems themselves know.
   */
  async withPlaces<P extends { id?: string | null }>(problems: readonly P[]) {
    // One request goes out per problem, all at once. The result keeps the order of the input, and
    // a single rejected lookup rejects the whole call.
    return Promise.all(
      problems.map(async (problem) => {
        const variables = { id: problem.id ?? "" };
        const answer = await graphClient.queryWrap({ query: GetProblemPlace, variables });
        // The location that was looked up replaces one that the problem already carried, and
        // becomes undefined when no sheet comes back.
        return { ...problem, location: answer.getProjectProblemSheet?.location };
      }),
    );
  },

  async getProjectProblemSheets(page: number, filter: ProblemQuery, size = 8) {
    // Pages count from 0, as findSent shows. The pageable is spread in after the filter, so one
    // inside the filter has no effect.
    const pageable = { page, size, order: "discoveryTime|desc" };
    return pagedAnswer(await graphClient.ask(GetProblems, { query: { ...filter, pageable } }));
  },

  /** The stored problems that say the same as one whose answer was lost. */
  async findSent(sent: SentProblem) {
    const { projectId = "", discoverPersonId, discoveryTime, type, desc } = sent;
    // Cuts the time down to its day: "2026-05-01 08:00" becomes "2026-05-01", which then serves as
    // both ends of the period. Without a time there is no period at all.
    const day = discoveryTime?.slice(0, 10);
    const filter = { projectId, discoverPersonId, type, startDate: day, endDate: day };
    // Asks for a single page of 100, latest discovery first; a match further down isn't found.
    const { list } = await this.getProjectProblemSheets(0, filter, 100);
    // The query has already narrowed project, finder, type and day, so what remains to compare is
    // the text and the exact time.
    return alike(list, { desc, discoveryTime }, ["desc", "discoveryTime"]);
  },

  /** The drafts of today that say the same as one whose answer was lost. */
  async findDrafts(sent: SentProblem, personId: string) {
    // The draft box lists only id, title, time and kind, which isn't enough to compare. Its few
    // newest ids are therefore each loaded as a full sheet.
    const ids = await draftBox.getNewest(sent.projectId ?? "", personId, "Problem");
    // A draft that vanished between the two requests comes back as null and has to be dropped
    // before the comparison.
    const drafts = await Promise.all(ids.map((id) => this.getProjectProblemSheet(id)));
    return alike(
      drafts.filter((draft) => draft !== null),
      sent,
      ["desc", "discoveryTime"],
    );
  },

  async projectProblemCreate(form: SentProblem) {
    const variables = { form };
    const answer = await graphClient.mutateWrap({ mutation: CreateProblem, variables });
    // An empty id means that the answer held no problem; callers must not take it for a stored
    // one. The modify and draft calls below follow the same rule.
    return answer.projectProblemCreate?.id ?? "";
  },

  // Takes projectId out of the form, so that callers can pass the same SentProblem to create and
  // modify while the modify mutation gets the form without it.
  async projectProblemModify({ projectId: _, ...form }: SentProblem) {
    const variables = { form };
    const answer = await graphClient.mutateWrap({ mutation: ModifyProblem, variables });
    return answer.projectProblemModify?.id ?? "";
  },

  async saveDraft(form: SentProblem) {
    const variables = { form };
    const answer = await graphClient.mutateWrap({ mutation: SaveProblemDraft, variables });
    return answer.projectProblemDraftSave?.id ?? "";
  },

  projectProblemDelete(id: string) {
    return graphClient.mutateWrap({ mutation: DeleteProblem, variables: { id } });
  },

  projectProblemTrace(id: string, trace: Trace) {
    return graphClient.mutateWrap({ mutation: TraceProblem, variables: { id, trace } });
  },

  async shareProblem(id: string) {
    const answer = await graphClient.queryWrap({ query: ShareProblem, variables: { id } });
    return answer.shareProblem;
  },

  async getProjectPostDocumentTypeList(projectId: string) {
    const answer = await graphClient.queryWrap({
      query: GetPostDocumentTypes,
      variables: { projectId },
    });
    return itemsOf(answer.getProjectPostDocumentTypeList);
  },

  getFilterChoices(projectId: string) {
    return graphClient.queryWrap({ query: GetFilterChoices, variables: { projectId } });
  },

  async getDraftDocumentCount() {
    // Read at the time of the call, so the count follows a switch of project.
    const { projectId, projectMemberId: personId } = appStore.project;
    const variables = { projectId: projectId ?? "", personId: personId ?? "" };
    const answer = await graphClient.queryWrap({ query: CountProblemDrafts, variables });
    return answer.getDraftDocumentCount ?? 0;
  },
};

export default problemStore;
