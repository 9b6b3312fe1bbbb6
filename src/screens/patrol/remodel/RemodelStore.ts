/*
 * Stands between the installation pages and the GraphQL server: it builds the queries, unwraps the
 * answers and keeps the village list of a project. The list pages share readPage, which fills in
 * the session's project. Saving and submitting return the record's id, and findSent looks for a
 * record whose answer never came back, so that it need not be sent twice. Apart from townVillage,
 * results go straight to the caller and are not stored here.
 */
import { observableRef } from "mobx";
import type { FilterTab } from "@/components/filter";
import { chosenIn, optionsOf, wholePeriod } from "@/components/filter/filterTabs";
import { pagedAnswer } from "@/components/list";
import { GetProjectInfo } from "@/components/record/PStoreGql";
import { isSameMinute } from "@/components/record/sendOnce";
import { BaseStore } from "@/core/data/BaseStore";
import { type ItemOf, itemsOf, type ResultOf, type VariablesOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import { getDayTime } from "@/core/utils/dates";
import {
  CheckUserIsProjectManagerGql,
  DelInstallGql,
  GetInstallGql,
  GetInstallPageGql,
  GetResidentPageGql,
  GetTownVillageGql,
  SaveInstallGql,
  SubmitInstallGql,
} from "./remodelGql";

/**
 * These types are derived from the GraphQL documents, so a field removed from a query becomes a
 * compile error wherever it is still read.
 */
export type Install = NonNullable<ResultOf<typeof GetInstallGql>["getInstall"]>;
type InstallPage = NonNullable<ResultOf<typeof GetInstallPageGql>["getInstallPage"]>;
export type InstallSummary = ItemOf<InstallPage["items"]>;
export type InstallInput = VariablesOf<typeof SaveInstallGql>["install"];
type Village = ItemOf<ResultOf<typeof GetTownVillageGql>["getTownVillage"]>;
type ResidentPage = NonNullable<ResultOf<typeof GetResidentPageGql>["getResidentPage"]>;
export type Resident = ItemOf<ResidentPage["items"]>;
type InstallQuery = NonNullable<VariablesOf<typeof GetInstallPageGql>["query"]>;

const LATEST_FIRST = "installTime|desc";

/** What the filters of the list ask for. */
export const installQuery = (tabs: readonly FilterTab[]): InstallQuery => ({
  checkUserId: chosenIn(tabs, "checkUserId") || undefined,
  ...wholePeriod(tabs),
});

/** Reads and sends the records of retrofit installations. */
export class RemodelStore extends BaseStore {
  /** The villages and communities of one project. */
  townVillage: Village[] = [];

  constructor() {
    super({ loading: false });
    // Tracking by reference notices a new array, not a change inside the old one, so the list has
    // to be replaced as a whole.
    this.track({ townVillage: observableRef });
  }

  async needTownVillage(projectId: string) {
    // The project id is the subject of the load: opening the picker again for the same project
    // sends nothing, while another project's list is read anew.
    if (this.isLoaded(projectId)) return;
    await this.load({
      subject: projectId,
      fields: ["townVillage"],
      read: () =>
        this.graphClient.queryWrap({ query: GetTownVillageGql, variables: { id: projectId } }),
      // The server returns townships of several types; what is not a "Village" is dropped here, so
      // an empty list can also mean that none of them was one.
      show: ({ getTownVillage }) => ({
        townVillage: itemsOf(getTownVillage).filter(
          ({ townshipType }) => townshipType === "Village",
        ),
      }),
    });
  }

  /** The houses of a village that still wait for their equipment. */
  async getResidents(projectId: string, villageId: string): Promise<Resident[]> {
    // The houses are asked for as one very large page because the search page filters them locally
    // and never asks for a second.
    const query = {
      projectId,
      villageId,
      isContainInstall: false,
      pageable: { page: 0, size: 9999 },
    };
    const answer = await this.graphClient.ask(GetResidentPageGql, { query });
    return itemsOf(answer?.items);
  }

  /**
   * The caller's fields are spread last, so a projectId in the query replaces the session's.
   * findSent depends on this to look in the project its record was sent for.
   */
  private async readPage(query: InstallQuery) {
    return pagedAnswer(
      await this.graphClient.ask(GetInstallPageGql, {
        query: { projectId: appStore.projectId, ...query },
      }),
    );
  }

  /** The user's unfinished records of whichever day, then what was installed and committed today. */
  async getTodayInstalls(): Promise<InstallSummary[]> {
    const pageable = { size: 999, page: 0, order: LATEST_FIRST };
    const checkUserId = appStore.project.projectMemberId;
    // Drafts are limited to the user as checker but not to a day; committed ones are limited by
    // day but not by checker. If either read fails, the whole call fails.
    const pages = await Promise.all([
      this.readPage({ isCommit: false, checkUserId, pageable }),
      this.readPage({ isCommit: true, startDate: getDayTime(0), pageable }),
    ]);
    // Promise.all keeps the order of the calls, so drafts come first whatever answers sooner.
    return pages.flatMap(({ list }) => list);
  }

  /** The records that a new one may have become whose answer was lost. */
  async findSent({ installTime, checkUserId, ...sent }: InstallInput, isCommit: boolean) {
    // The query takes whole days, so "2026-05-04 09:30:00" is searched as 2026-05-04 to 2026-05-04
    // and the minute is compared afterwards.
    const day = installTime?.slice(0, 10);
    const pageable = { size: 50, page: 0, order: LATEST_FIRST };
    const { projectId } = sent;
    const days = { startDate: day, endDate: day };
    const { list } = await this.readPage({ ...days, projectId, isCommit, checkUserId, pageable });
    // A match needs the same minute, kind, village and house. Missing ids are read as "", so a
    // pipe sent with residentId "" still matches a stored record that has no resident.
    return list.filter(
      (install) =>
        isSameMinute(install.installTime, installTime) &&
        install.installType === sent.installType &&
        (install.village?.id ?? "") === (sent.villageId ?? "") &&
        (install.resident?.id ?? "") === (sent.residentId ?? ""),
    );
  }

  getInstallPage(page: number, tabs: readonly FilterTab[]) {
    const pageable = { size: 15, page, order: LATEST_FIRST };
    return this.readPage({ ...installQuery(tabs), isCommit: true, pageable });
  }

  /** Whose checks the list can be narrowed to. */
  async getCheckers() {
    const { getProject } = await this.graphClient.queryWrap({
      query: GetProjectInfo,
      variables: { id: appStore.projectId, isDangerous: false },
    });
    return optionsOf(getProject?.members);
  }

  /** A record, or null once it has been deleted. */
  async getInstall(id: string): Promise<Install | null> {
    const getInstall = await this.graphClient.ask(GetInstallGql, { id });
    // An answer without an id counts as deleted, the same as no answer.
    return getInstall?.id ? getInstall : null;
  }

  async saveInstall(install: InstallInput) {
    const answer = await this.graphClient.tell(SaveInstallGql, { install });
    // Callers get "" when the answer carries no id, never undefined.
    return answer?.id ?? "";
  }

  /**
   * Takes the same input as saving; the id of the committing user travels beside it as a variable
   * of its own.
   */
  async submitInstall(install: InstallInput, commitUserId: string) {
    const answer = await this.graphClient.tell(SubmitInstallGql, { install, commitUserId });
    return answer?.id ?? "";
  }

  delInstall(id: string) {
    return this.graphClient.mutateWrap({ mutation: DelInstallGql, variables: { id } });
  }

  async checkUserIsProjectManager(projectId: string) {
    // Only a plain true grants the right; a null or missing answer counts as no.
    return (await this.graphClient.ask(CheckUserIsProjectManagerGql, { projectId })) === true;
  }
}

/**
 * The pages share this one instance, so a village list loaded by one form serves the next.
 */
export default new RemodelStore();
