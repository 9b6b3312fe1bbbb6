/*
 * Holds the server calls for acceptances of goods, the types taken from their queries and the rule
 * for who may change a sheet. Reads cover a single sheet, the paged list, the sheets of a day and
 * suggestions from earlier entries; writes save a draft, commit, or delete. Forms and screens
 * share the one instance exported at the end, which keeps no sheets itself, so every call asks the
 * graphClient anew.
 */
import type { FilterTab } from "@/components/filter";
import { chosenIn, optionsOf, wholePeriod } from "@/components/filter/filterTabs";
import { pagedAnswer } from "@/components/list";
import { ErrorCode, toSystemError } from "@/core/config/ErrorCode";
import { BaseStore } from "@/core/data/BaseStore";
import { type ItemOf, itemsOf, type ResultOf, type VariablesOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import type { ProjectScope } from "@/core/session/scope";
import { getDayTime } from "@/core/utils/dates";
import { GetListChoices } from "../sheetGql";
import {
  GetProjectAllSiteAcceptSheets,
  GetProjectSiteAcceptSheet,
  GetProjectSiteAcceptSheets,
  GetSubmissionTimes,
  ProjectSiteAcceptCommit,
  ProjectSiteAcceptDeleteGql,
  ProjectSiteAcceptSave,
  SearchAll,
  SearchByKeyNew,
  ShareSiteAccept,
} from "./goodsGql";

/**
 * Derived from the query, so a field that is added to or taken out of it changes this type too.
 * NonNullable leaves it to the caller to deal with a sheet that isn't there.
 */
export type SiteAcceptSheet = NonNullable<
  ResultOf<typeof GetProjectSiteAcceptSheet>["getProjectSiteAcceptSheet"]
>;
/**
 * One row of the paged list, which carries what that query asks for and may lack fields of the
 * whole sheet.
 */
export type SiteAcceptSummary = ItemOf<
  NonNullable<ResultOf<typeof GetProjectAllSiteAcceptSheets>["getProjectSiteAcceptSheets"]>["items"]
>;
/**
 * The input of a draft; a commit sends the same with commitPersonId added.
 */
export type SiteAcceptInput = VariablesOf<typeof ProjectSiteAcceptSave>["form"];

/** Who accepted the goods, and managers, may change the sheet. */
export const mayChangeGoods = (
  { acceptPersons }: Pick<SiteAcceptSummary, "acceptPersons">,
  { getAuth, isManager, memberId }: ProjectScope,
) =>
  isManager ||
  getAuth("P_0700") ||
  itemsOf(acceptPersons).some((person) => memberId !== "" && person.memberId === memberId);

/** A field of goods for which earlier entries are offered: name, brand, model or supplier. */
export type GoodsField = "N" | "B" | "M" | "S";

/**
 * Narrows suggestions to the goods that are being entered. The first letter of goodsType becomes
 * part of the search type, the rest is sent as it is.
 */
export interface GoodsSubject {
  goodsType: string;
  goodsName: string;
  projectId: string;
}

/**
 * The most suggestions that are offered at once, whatever number the server answers.
 */
const MOST = 20;

/** Reads and sends the acceptances of goods that come to the site. */
export class SiteAcceptStore extends BaseStore {
  getProjectSiteAcceptSheet(id: string) {
    return this.graphClient.ask(GetProjectSiteAcceptSheet, { id });
  }

  /** When the samples of the goods went to their tests, by inspection; nothing where that isn't known. */
  async getSubmissionTimes(id: string) {
    const variables = { id };
    // Only a failed connection is passed on, so the form doesn't open. After any other failure the
    // answer is null and the map below is empty, and the sheet can still be read without its
    // times.
    const answer = await this.graphClient
      .queryWrap({ query: GetSubmissionTimes, variables })
      .catch((failure) => {
        // A form that was opened without them would take them away.
        if (toSystemError(failure).code === ErrorCode.ConnectWrong) throw failure;
        return null;
      });
    const inspects = itemsOf(answer?.getProjectSiteAcceptSheet?.inspects);
    // Keyed by the id of the inspection, so the caller can match the times without relying on the
    // order of the two answers.
    return new Map(inspects.map((inspect) => [inspect.id, inspect.submissionTime]));
  }

  async getProjectSiteAcceptSheets(
    page: number,
    { projectId, tabs, name }: { projectId: string; tabs: readonly FilterTab[]; name: string },
  ) {
    // An empty name is left out of the variables, and an empty choice of person becomes undefined,
    // so neither is sent as an empty string. Pages hold 15 sheets, the latest commit first.
    return pagedAnswer(
      await this.graphClient.ask(GetProjectAllSiteAcceptSheets, {
        projectId,
        ...(name && { name }),
        ...wholePeriod(tabs),
        acceptPersonId: chosenIn(tabs, "acceptPersonId") || undefined,
        goodsType: chosenIn(tabs, "goodsType"),
        enterStatus: chosenIn(tabs, "enterStatus"),
        pageable: { page, size: 15, order: "commitTime|desc" },
      }),
    );
  }

  /**
   * Takes project and member from appStore, so it answers for the project that is open at the time
   * of the call.
   */
  getTodaysSheets() {
    const { projectId, project } = appStore;
    return this.getSheetsOf(getDayTime(0), projectId, project.projectMemberId);
  }

  /** A member's drafts of a day, then everybody's submitted sheets. */
  async getSheetsOf(
    day: string,
    projectId: string,
    acceptPersonId?: string,
  ): Promise<SiteAcceptSummary[]> {
    // Start and end are the same day, and one large page stands in for paging, since callers
    // search or show the day as a whole.
    const answer = await this.graphClient.queryWrap({
      query: GetProjectSiteAcceptSheets,
      variables: {
        projectId,
        acceptPersonId,
        startDate: day,
        endDate: day,
        pageable: { page: 0, size: 9999 },
      },
    });
    // One answer holds two lists, and either may be missing. Drafts come first in the result, and
    // a caller that wants one kind has to look at isCommit, as findSent does.
    const { unCommitAccepts, getProjectSiteAcceptSheets: submitted } = answer;
    return [...itemsOf(unCommitAccepts?.items), ...itemsOf(submitted?.items)];
  }

  async getFilterChoices(id: string) {
    const getProject = await this.graphClient.ask(GetListChoices, { id, parentId: "0" });
    return { acceptPersonId: optionsOf(getProject?.members) };
  }

  /**
   * Answers the id of the saved sheet, or an empty string if the answer has none.
   */
  async projectSiteAcceptSave(form: SiteAcceptInput) {
    const answer = await this.graphClient.tell(ProjectSiteAcceptSave, { form });
    return answer?.id ?? "";
  }

  /**
   * The committing member is added here and not in the form, so the same input can serve a draft
   * and a commit.
   */
  async projectSiteAcceptCommit(form: SiteAcceptInput, commitPersonId: string) {
    const answer = await this.graphClient.tell(ProjectSiteAcceptCommit, {
      form: { ...form, commitPersonId },
    });
    return answer?.id ?? "";
  }

  deletSiteSheet(id: string) {
    return this.graphClient.mutateWrap({
      mutation: ProjectSiteAcceptDeleteGql,
      variables: { id },
    });
  }

  shareSiteAccept(id: string) {
    return this.graphClient.ask(ShareSiteAccept, { id });
  }

  /** What was entered in a field of such goods before. */
  async suggest(field: GoodsField, key: string, { goodsType, ...subject }: GoodsSubject) {
    // "MN" is the name of a material.
    const variables = { ...subject, type: `${goodsType[0] ?? ""}${field}` };
    // With a key the search matches against it; without one the server is asked for what there is.
    // Both lists are cut to the same length.
    if (key) {
      return itemsOf(await this.graphClient.ask(SearchByKeyNew, { ...variables, key })).slice(
        0,
        MOST,
      );
    }
    return itemsOf(await this.graphClient.ask(SearchAll, variables)).slice(0, MOST);
  }
}

export default new SiteAcceptStore({ loading: false });
