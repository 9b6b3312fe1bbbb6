import type { FilterTab } from "@/components/filter";
import { pagedAnswer } from "@/components/list";
import { ErrorCode, toSystemError } from "@/core/config/ErrorCode";
import { BaseStore } from "@/core/data/BaseStore";
import { type ItemOf, itemsOf, type ResultOf, type VariablesOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import type { ProjectScope } from "@/core/session/scope";
import { getDayTime } from "@/core/utils/dates";
import { chosenDays, chosenIn, optionsOf } from "../boardFilter";
import { deleteSheet } from "../deleteSheet";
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

export type SiteAcceptSheet = NonNullable<
  ResultOf<typeof GetProjectSiteAcceptSheet>["getProjectSiteAcceptSheet"]
>;
export type SiteAcceptSummary = ItemOf<
  NonNullable<ResultOf<typeof GetProjectAllSiteAcceptSheets>["getProjectSiteAcceptSheets"]>["items"]
>;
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

export interface GoodsSubject {
  goodsType: string;
  goodsName: string;
  projectId: string;
}

const MOST = 20;

/** Reads and sends the acceptances of goods that come to the site. */
export class SiteAcceptStore extends BaseStore {
  async getProjectSiteAcceptSheet(id: string) {
    const answer = await this.graphClient.queryWrap({
      query: GetProjectSiteAcceptSheet,
      variables: { id },
    });
    return answer.getProjectSiteAcceptSheet;
  }

  /** When the samples of the goods went to their tests, by inspection; nothing where that isn't known. */
  async getSubmissionTimes(id: string) {
    const variables = { id };
    const answer = await this.graphClient
      .queryWrap({ query: GetSubmissionTimes, variables })
      .catch((failure) => {
        // A form that was opened without them would take them away.
        if (toSystemError(failure).code === ErrorCode.ConnectWrong) throw failure;
        return null;
      });
    const inspects = itemsOf(answer?.getProjectSiteAcceptSheet?.inspects);
    return new Map(inspects.map((inspect) => [inspect.id, inspect.submissionTime]));
  }

  async getProjectSiteAcceptSheets(
    page: number,
    { projectId, tabs, name }: { projectId: string; tabs: readonly FilterTab[]; name: string },
  ) {
    const { start: startDate, end: endDate } = chosenDays(tabs);
    const answer = await this.graphClient.queryWrap({
      query: GetProjectAllSiteAcceptSheets,
      variables: {
        projectId,
        ...(name && { name }),
        startDate: startDate || undefined,
        endDate: endDate || undefined,
        acceptPersonId: chosenIn(tabs, "acceptPersonId") || undefined,
        goodsType: chosenIn(tabs, "goodsType"),
        enterStatus: chosenIn(tabs, "enterStatus"),
        pageable: { page, size: 15, order: "commitTime|desc" },
      },
    });
    return pagedAnswer(answer.getProjectSiteAcceptSheets);
  }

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
    const { unCommitAccepts, getProjectSiteAcceptSheets: submitted } = answer;
    return [...itemsOf(unCommitAccepts?.items), ...itemsOf(submitted?.items)];
  }

  async getFilterChoices(id: string) {
    const { getProject } = await this.graphClient.queryWrap({
      query: GetListChoices,
      variables: { id, parentId: "0" },
    });
    return { acceptPersonId: optionsOf(itemsOf(getProject?.members)) };
  }

  async projectSiteAcceptSave(form: SiteAcceptInput) {
    const answer = await this.graphClient.mutateWrap({
      mutation: ProjectSiteAcceptSave,
      variables: { form },
    });
    return answer.projectSiteAcceptSave?.id ?? "";
  }

  async projectSiteAcceptCommit(form: SiteAcceptInput, commitPersonId: string) {
    const answer = await this.graphClient.mutateWrap({
      mutation: ProjectSiteAcceptCommit,
      variables: { form: { ...form, commitPersonId } },
    });
    return answer.projectSiteAcceptCommit?.id ?? "";
  }

  /** Deletes a sheet that is only read, and resolves with true once it is gone. */
  remove(id: string) {
    return deleteSheet(() => this.deletSiteSheet(id));
  }

  deletSiteSheet(id: string) {
    return this.graphClient.mutateWrap({
      mutation: ProjectSiteAcceptDeleteGql,
      variables: { id },
    });
  }

  async shareSiteAccept(id: string) {
    const answer = await this.graphClient.queryWrap({ query: ShareSiteAccept, variables: { id } });
    return answer.shareSiteAccept;
  }

  /** What was entered in a field of such goods before. */
  async suggest(field: GoodsField, key: string, { goodsType, ...subject }: GoodsSubject) {
    // "MN" is the name of a material.
    const variables = { ...subject, type: `${goodsType[0] ?? ""}${field}` };
    if (key) {
      const found = await this.graphClient.queryWrap({
        query: SearchByKeyNew,
        variables: { ...variables, key },
      });
      return itemsOf(found.searchByKeyNew).slice(0, MOST);
    }
    const all = await this.graphClient.queryWrap({ query: SearchAll, variables });
    return itemsOf(all.searchAll).slice(0, MOST);
  }
}

export default new SiteAcceptStore({ loading: false });
