/*
 * Reads and writes the inspections of samples through the GraphQL client, and derives the sheet
 * types that the forms and lists work with from the queries themselves. The list readers all end
 * in listSheets, which turns one answer into a page with its list. Saving and committing take the
 * same form and give back an id as text. Nothing is cached here: every call goes to the client,
 * and a failed request rejects to the caller.
 */
import type { FilterTab } from "@/components/filter";
import { chosenIn, optionsOf, wholePeriod } from "@/components/filter/filterTabs";
import { pagedAnswer } from "@/components/list";
import graphClient from "@/core/data/GraphqlClient";
import { type ItemOf, itemsOf, type ResultOf, type VariablesOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import type { ProjectScope } from "@/core/session/scope";
import { getDayTime } from "@/core/utils/dates";
import { GetListChoices } from "../sheetGql";
import {
  ChangeInspectStatus,
  CommitInspectSheet,
  DeleteInspectSheet,
  GetInspectSheet,
  GetInspectSheets,
  GetTestAgencies,
  SaveInspectSheet,
  ShareInspectSheet,
} from "./inspectGql";

/**
 * These types follow the selections in the queries, so a field that is added to or dropped from a
 * query changes them, and the form code that reads them, at compile time.
 */
export type InspectSheet = NonNullable<ResultOf<typeof GetInspectSheet>["getProjectInspectSheet"]>;
type InspectPage = NonNullable<ResultOf<typeof GetInspectSheets>["getProjectInspectSheets"]>;
export type InspectSummary = ItemOf<InspectPage["items"]>;
export type InspectInput = VariablesOf<typeof SaveInspectSheet>["form"];
type Query = NonNullable<VariablesOf<typeof GetInspectSheets>["query"]>;

/** Its witness, and who manages the inspections, may change a sheet. */
export const mayChangeInspect = (
  { witnessUser }: Pick<InspectSummary, "witnessUser">,
  { getAuth, memberId }: ProjectScope,
) => getAuth("P_0800") || (memberId !== "" && witnessUser?.memberId === memberId);

/** Reads and sends the inspections of samples. */
const inspectStore = {
  getProjectInspectSheet(id: string) {
    return graphClient.ask(GetInspectSheet, { id });
  },

  async listSheets(query: Query) {
    return pagedAnswer(await graphClient.ask(GetInspectSheets, { query }));
  },

  /** The submitted sheets of a project, one page. */
  getProjectInspectSheets(
    page: number,
    { projectId, tabs, name }: { projectId: string; tabs: readonly FilterTab[]; name: string },
  ) {
    const { startDate = "", endDate = "" } = wholePeriod(tabs);
    // The name goes into the query only when it isn't empty: spreading "" adds no key at all,
    // whereas both dates are sent even as "".
    return this.listSheets({
      projectId,
      inspectType: chosenIn(tabs, "examine"),
      witnessUserId: chosenIn(tabs, "member"),
      status: chosenIn(tabs, "status"),
      isFinish: true,
      pageable: { page, size: 10, order: "id|desc" },
      startDate,
      endDate,
      ...(name && { name }),
    });
  },

  /** What one witness inspected on a day. */
  async getSheetsOf(day: string, query: Query) {
    const pageable = { page: 0, size: 100, order: "id|desc" };
    const days = { startDate: day, endDate: day };
    // The day and the paging come after the spread, so they win over dates or a pageable that the
    // caller's query already holds. At most the first 100 sheets are asked for.
    return (await this.listSheets({ ...query, ...days, pageable })).list;
  },

  /** Everybody's submitted sheets of today, then the user's own drafts. */
  async getTodaysSheets() {
    const { projectId, project } = appStore;
    const today = getDayTime(0);
    const pageable = { page: 0, size: 9999, order: "id|desc" };
    const query = { projectId, startDate: today, endDate: today, pageable };
    const witnessUserId = project.projectMemberId;
    // Both requests run at once, and if either fails the whole call rejects, so half a day is
    // never returned. Only the second one is narrowed to a witness.
    const [all, own] = await Promise.all([
      this.listSheets({ ...query, inspectType: "", isFinish: true }),
      this.listSheets({ ...query, isFinish: false, witnessUserId }),
    ]);
    // The two lists are joined without sorting again: each keeps its own order by descending id,
    // so a draft newer than all submitted sheets still comes after them.
    return [...all.list, ...own.list];
  },

  async getFilterChoices(id: string) {
    const getProject = await graphClient.ask(GetListChoices, { id, parentId: "0" });
    return { member: optionsOf(getProject?.members) };
  },

  /** Agencies that tested for the project before. */
  async getProjectInspectSheetTestAgencies(testAgency: string, projectId: string) {
    return itemsOf(await graphClient.ask(GetTestAgencies, { projectId, testAgency }));
  },

  async projectInspectSave(form: InspectInput) {
    const answer = await graphClient.tell(SaveInspectSheet, { form });
    // A missing answer or id becomes "", so callers can test the result as plain text.
    return answer?.id ?? "";
  },

  async projectInspectCommit(form: InspectInput) {
    const answer = await graphClient.tell(CommitInspectSheet, { form });
    return answer?.id ?? "";
  },

  changeInspectStatus(form: VariablesOf<typeof ChangeInspectStatus>["form"]) {
    return graphClient.mutateWrap({ mutation: ChangeInspectStatus, variables: { form } });
  },

  projectInspectSheetDelete(id: string) {
    return graphClient.mutateWrap({ mutation: DeleteInspectSheet, variables: { id } });
  },

  shareInspectSheet(id: string) {
    return graphClient.ask(ShareInspectSheet, { id });
  },
};

export default inspectStore;
