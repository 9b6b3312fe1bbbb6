/*
 * Asks the server for acceptances of works and for what their form needs, and saves, commits and
 * deletes them. The types of sheets, list entries and input are derived from the queries, so they
 * change along with these. Beside the store stand two rules on a sheet: whether it is an older
 * one, and who may change it, where the permission asked for depends on the first. In the second
 * rule an empty member id matches no supervisor.
 */
import type { FilterTab } from "@/components/filter";
import { chosenIn, optionsOf, wholePeriod } from "@/components/filter/filterTabs";
import { pagedAnswer } from "@/components/list";
import { BaseStore } from "@/core/data/BaseStore";
import { type ItemOf, itemsOf, type ResultOf, type VariablesOf } from "@/core/data/graphql";
import type { ProjectScope } from "@/core/session/scope";
import { getDayTime } from "@/core/utils/dates";
import { GetListChoices } from "../sheetGql";
import {
  GetFormInitField,
  GetProjectBreakdownEngineers,
  GetProjectLotAcceptSheetGql,
  GetProjectLotAcceptSheets,
  GetWorksProblem,
  LotHisCheckPoint,
  ProjectLotAcceptCommit,
  ProjectLotAcceptDelete,
  ProjectLotAcceptSave,
  ShareEngineerAccept,
} from "./worksGql";

export type LotAcceptSheet = NonNullable<
  ResultOf<typeof GetProjectLotAcceptSheetGql>["getProjectLotAcceptSheet"]
>;
export type LotAcceptSummary = ItemOf<
  NonNullable<ResultOf<typeof GetProjectLotAcceptSheets>["getProjectLotAcceptSheets"]>["items"]
>;
export type LotAcceptInput = VariablesOf<typeof ProjectLotAcceptSave>["form"];

/**
 * Only the fields that isOlder reads, so that full sheets and list entries both fit it.
 */
type Filing = Pick<LotAcceptSummary, "type" | "divisionEngineer">;

/** Older acceptances name a division in place of type and content. */
export const isOlder = ({ type, divisionEngineer }: Filing) => !type && Boolean(divisionEngineer);

/** Who accepted the works, and managers, may change the sheet. */
export const mayChangeWorks = (
  sheet: Filing & Pick<LotAcceptSummary, "supervisors">,
  { getAuth, isManager, memberId }: ProjectScope,
) =>
  isManager ||
  getAuth(isOlder(sheet) ? "P_0700" : "P_2400") ||
  itemsOf(sheet.supervisors).some((person) => memberId !== "" && person.memberId === memberId);

/** Reads and sends the acceptances of works. */
export class LotAcceptStore extends BaseStore {
  getProjectLotAcceptSheet(id: string) {
    return this.graphClient.ask(GetProjectLotAcceptSheetGql, { id });
  }

  /** What the sheet doesn't say of its problems: without it, an edit of the sheet would take it away. */
  getProblemDetails(problems: readonly { id?: string | null }[]) {
    // The requests run side by side, yet Promise.all keeps the order of the problems, and
    // WorksForm joins both lists by index. If one request fails, the whole call fails.
    return Promise.all(
      problems.map(async ({ id }) => {
        const variables = { id: id ?? "" };
        return this.graphClient.ask(GetWorksProblem, variables);
      }),
    );
  }

  /**
   * Lists committed sheets only, 15 to a page by falling id. Filters for supervisor and unit that
   * are empty go out as undefined. A status of "pass" sends isPass true, "notPass" sends false,
   * and no status leaves isPass out, so that both kinds are found.
   */
  async getProjectLotAcceptSheets(page: number, projectId: string, tabs: readonly FilterTab[]) {
    const { startDate: startTime, endDate: endTime } = wholePeriod(tabs);
    const result = chosenIn(tabs, "status");
    const commitQuery = {
      projectId,
      isCommit: true,
      supervisorId: chosenIn(tabs, "supervisorId") || undefined,
      unitEngineer: chosenIn(tabs, "unitEngineer") || undefined,
      pageable: { page, size: 15, order: "id|desc" },
      ...(result && { isPass: result === "pass" }),
      startTime,
      endTime,
    };
    return pagedAnswer(await this.graphClient.ask(GetProjectLotAcceptSheets, { commitQuery }));
  }

  getTodaysSheets(projectId: string) {
    return this.getSheetsOf(getDayTime(0), { projectId, isCommit: true });
  }

  async getSheetsOf(
    day: string,
    query: { projectId: string; isCommit: boolean; supervisorId?: string },
  ) {
    // The large size asks for the whole day as a single page, because callers such as findSent
    // search the list and don't turn pages.
    const pageable = { page: 0, size: 9999 };
    const commitQuery = { ...query, startTime: day, endTime: day, pageable };
    const answer = await this.graphClient.ask(GetProjectLotAcceptSheets, { commitQuery });
    return itemsOf(answer?.items);
  }

  async getFilterChoices(id: string) {
    const getProject = await this.graphClient.ask(GetListChoices, { id, parentId: "0" });
    return {
      supervisorId: optionsOf(getProject?.members),
      unitEngineer: optionsOf(getProject?.breakdownEngineers),
    };
  }

  /**
   * Gives the id of the saved sheet, or an empty string when the answer has none. Committing does
   * the same through its own mutation.
   */
  async projectLotAcceptSave(form: LotAcceptInput) {
    const answer = await this.graphClient.tell(ProjectLotAcceptSave, { form });
    return answer?.id ?? "";
  }

  async projectLotAcceptCommit(form: LotAcceptInput) {
    const answer = await this.graphClient.tell(ProjectLotAcceptCommit, { form });
    return answer?.id ?? "";
  }

  deleteLotSheet(id: string) {
    return this.graphClient.mutateWrap({ mutation: ProjectLotAcceptDelete, variables: { id } });
  }

  /** The names of the works below a node that hold the text. */
  async getProjectBreakdownEngineers(projectId: string, parentId: string, name: string) {
    // Without a parent no request is sent. This is the case while the form has no unit.
    if (!parentId) return [];
    return itemsOf(
      await this.graphClient.ask(GetProjectBreakdownEngineers, { projectId, parentId, name }),
    ).map((node) => node.name ?? "");
  }

  /** What the project's standards have checked of works, and the unit project that they belong to. */
  async getFormInitField(variables: VariablesOf<typeof GetFormInitField>) {
    const answer = await this.graphClient.queryWrap({ query: GetFormInitField, variables });
    // A unit counts only if it has an id, otherwise the caller gets null and keeps the unit it
    // has. A missing name alone becomes an empty string.
    const unit = answer.getProjectBreakdownEngineerByUnit;
    return {
      points: itemsOf(answer.getProjectQualityInspectionsByBreakdownEngineerName),
      unit: unit?.id ? { id: unit.id, name: unit.name ?? "" } : null,
    };
  }

  async lotHisCheckPoint(projectId: string, key = "") {
    return itemsOf(await this.graphClient.ask(LotHisCheckPoint, { projectId, key }));
  }

  shareEngineerAccept(id: string) {
    return this.graphClient.ask(ShareEngineerAccept, { id });
  }
}

/**
 * Screens and WorksForm share this one instance, which is why a spy set on it in a test also
 * reaches the form.
 */
export default new LotAcceptStore({ loading: false });
