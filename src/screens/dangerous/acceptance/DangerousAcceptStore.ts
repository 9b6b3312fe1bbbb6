/*
 * Reads and writes acceptances through the graph client and turns the answers into plain lists,
 * ids and pages for the screens and the form. The list query serves two purposes: it feeds the
 * list screen, and its first page is where a committed form looks for a record that has already
 * arrived. Drafts aren't in that query, so they are found through the draft box.
 */
import { pagedAnswer } from "@/components/list";
import { BaseStore } from "@/core/data/BaseStore";
import { type ItemOf, itemsOf, type ResultOf, type VariablesOf } from "@/core/data/graphql";
import type { ProjectScope } from "@/core/session/scope";
import draftBox from "@/screens/problems/drafts/DraftBoxStore";
import {
  CommitAcceptGql,
  DeleteAcceptGql,
  GetAcceptFiltersGql,
  GetAcceptGql,
  GetAcceptsGql,
  GetLastCheckItemsGql,
  SaveAcceptGql,
} from "./acceptGql";

/**
 * Taken from the query itself, so a field is known here only if the list query asks for it.
 */
export type ListedAccept = ItemOf<
  NonNullable<ResultOf<typeof GetAcceptsGql>["getDangerousEngineerAccepts"]>["items"]
>;
export type Accept = NonNullable<ResultOf<typeof GetAcceptGql>["getDangerousEngineerAccept"]>;
export type AcceptInput = VariablesOf<typeof CommitAcceptGql>["form"];

/** Those who accepted the work may change what was said of it. */
export const mayChangeAcceptance = (
  { supervisors }: Pick<ListedAccept, "supervisors">,
  { memberId }: ProjectScope,
) => itemsOf(supervisors).some((person) => memberId !== "" && person.memberId === memberId);

/**
 * Empty text leaves a criterion open, as getNewest does for the unit.
 */
interface Filter {
  projectId: string;
  dangerTypeId: string;
  unitEngineerId: string;
}

/** The acceptances of dangerous works. */
class DangerousAcceptStore extends BaseStore {
  /** The kinds of dangerous work and the unit projects by which the list is narrowed. */
  async getProjectInfo(id: string) {
    const answer = await this.graphClient.queryWrap({
      query: GetAcceptFiltersGql,
      variables: { id },
    });
    return {
      types: itemsOf(answer.getDangerousEngineerTypes?.items),
      units: itemsOf(answer.getProject?.breakdownEngineers),
    };
  }

  async getDangerousEngineerAccepts(page: number, filter: Filter) {
    // Pages hold 15 entries, the highest id first, and the first page is number 0.
    const pageable = { size: 15, page, order: "id|desc,startDate|desc" };
    // isCommit keeps drafts out of each page.
    const variables = { query: { ...filter, pageable, isCommit: true } };
    return pagedAnswer(await this.graphClient.ask(GetAcceptsGql, variables));
  }

  async getNewest(projectId: string, dangerTypeId: string) {
    const filter = { projectId, dangerTypeId, unitEngineerId: "" };
    return (await this.getDangerousEngineerAccepts(0, filter)).list;
  }

  async getNewestDrafts(projectId: string, memberId: string) {
    const ids = await draftBox.getNewest(projectId, memberId, "DangerAccept");
    // Each draft is read in full by its own request, in the order of the ids; if one request
    // fails, the whole call fails.
    return Promise.all(ids.map((id) => this.getDangerousEngineerAccept(id)));
  }

  getDangerousEngineerAccept(id: string) {
    return this.graphClient.ask(GetAcceptGql, { id });
  }

  /** What was checked when a work of this kind was last accepted; undefined when none has been. */
  async getAcceptDangerCheckItems(projectId: string, dangerTypeId: string) {
    const variables = { projectId, dangerTypeId };
    const answer = await this.graphClient.ask(GetLastCheckItemsGql, variables);
    const [last] = itemsOf(answer?.items);
    // Undefined and an empty list differ for the form: undefined leaves its checks as they are,
    // while an empty list takes out those it had filled in untouched.
    return last && itemsOf(last.checkItems);
  }

  async dangerousEngineerAcceptSave(form: AcceptInput) {
    const answer = await this.graphClient.tell(SaveAcceptGql, { form });
    // An answer without an id becomes empty text, so callers get a string either way.
    return answer?.id ?? "";
  }

  async dangerousEngineerAcceptCommit(form: AcceptInput) {
    const answer = await this.graphClient.tell(CommitAcceptGql, { form });
    return answer?.id ?? "";
  }

  dangerousEngineerAcceptDelete(id: string) {
    return this.graphClient.mutateWrap({ mutation: DeleteAcceptGql, variables: { id } });
  }
}

/**
 * The screens and the form share this one instance, which is also what tests spy on.
 */
export default new DangerousAcceptStore();
