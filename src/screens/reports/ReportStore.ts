/*
 * Fetches and changes work reports, their templates and their online documents through GraphQL.
 * Each method sends one document from reportGql and unwraps the answer, so callers get the list,
 * report, id or address rather than the envelope; commit and delete hand back the client's own
 * result. The object keeps no data: company ids come from appStore when a method is called, and
 * nothing here refreshes a list after a change.
 */
import { pagedAnswer } from "@/components/list";
import { toSystemError } from "@/core/config/ErrorCode";
import graphClient from "@/core/data/GraphqlClient";
import { type ItemOf, itemsOf, type ResultOf, type VariablesOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import {
  CreateReportDocument,
  GetPreviewUrl,
  GetWebOfficeUrl,
  GetWorkReport,
  GetWorkReportApp,
  GetWorkReportApps,
  GetWorkReportShare,
  GetWorkReports,
  WorkReportCommit,
  WorkReportCreate,
  WorkReportDelete,
  WorkReportEdit,
} from "./reportGql";

/**
 * The types are derived from the GraphQL documents, so a field added to or dropped from a
 * selection changes them too.
 */
export type WorkReport = NonNullable<ResultOf<typeof GetWorkReport>["getWorkReport"]>;
/**
 * `otherSetting` is selected with a report but not by GetWorkReportApp; leaving it out lets a
 * template from either query fit this type.
 */
export type ReportTemplate = Omit<NonNullable<WorkReport["workReportApp"]>, "otherSetting">;
export type TemplateInput = ItemOf<ReportTemplate["inputs"]>;
export type ReportSummary = ItemOf<
  NonNullable<ResultOf<typeof GetWorkReports>["getWorkReports"]>["items"]
>;
/**
 * What a caller may filter by. The type also admits the company and the page, but getWorkReports
 * sets those itself.
 */
export type ReportQuery = NonNullable<VariablesOf<typeof GetWorkReports>["reportQuery"]>;
type NewReport = VariablesOf<typeof WorkReportCreate>["form"];
type ChangedReport = VariablesOf<typeof WorkReportEdit>["form"];

/** What the people of the current company report on their work. */
const reportStore = {
  async getWorkReportApps() {
    const answer = await graphClient.queryWrap({
      query: GetWorkReportApps,
      variables: { companyId: appStore.companyId },
    });
    return itemsOf(answer.getWorkReportApps);
  },

  /** A template, and who writes from it. */
  async getWorkReportApp(id: string) {
    const { companyId } = appStore;
    const answer = await graphClient.queryWrap({
      query: GetWorkReportApp,
      variables: { id, companyId },
    });
    // A missing template is an error here, whereas getWorkReport passes null on for its caller to
    // handle. `staff` may still be undefined when the company isn't found.
    if (!answer.getWorkReportApp) throw toSystemError(null);
    return { template: answer.getWorkReportApp, staff: answer.getCompanyById?.myStaff };
  },

  async getWorkReports(page: number, query: ReportQuery, order: string) {
    // Fifteen reports a page, newest first by the given field: "saveTime" is sent as
    // "saveTime|desc".
    const pageable = { page, size: 15, order: `${order}|desc` };
    // `companyId` and `pageable` come after the spread, so nothing in the caller's query can
    // replace them.
    const answer = await graphClient.queryWrap({
      query: GetWorkReports,
      variables: { reportQuery: { ...query, companyId: appStore.companyId, pageable } },
    });
    return pagedAnswer(answer.getWorkReports);
  },

  /** Null once it has been deleted. */
  async getWorkReport(id: string): Promise<WorkReport | null> {
    const answer = await graphClient.queryWrap({ query: GetWorkReport, variables: { id } });
    return answer.getWorkReport;
  },

  async workReportCreate(form: NewReport) {
    const answer = await graphClient.mutateWrap({
      mutation: WorkReportCreate,
      variables: { form },
    });
    // An answer without an id gives an empty string, not an error, so callers must check for it
    // before using the result as an id.
    return answer.workReportCreate?.id ?? "";
  },

  async workReportEdit(form: ChangedReport) {
    const answer = await graphClient.mutateWrap({
      mutation: WorkReportEdit,
      variables: { form },
    });
    // Gives an empty string for a missing id, just as creating does.
    return answer.workReportEdit?.id ?? "";
  },

  workReportCommit(id: string) {
    return graphClient.mutateWrap({ mutation: WorkReportCommit, variables: { id } });
  },

  workReportDelete(id: string) {
    return graphClient.mutateWrap({ mutation: WorkReportDelete, variables: { id } });
  },

  async shareReport(id: string) {
    const answer = await graphClient.queryWrap({
      query: GetWorkReportShare,
      variables: { id },
    });
    return answer.getWorkReportShare;
  },

  /** The page on which a report's document is written. */
  async getWebOfficeUrl(uri: string) {
    const answer = await graphClient.queryWrap({ query: GetWebOfficeUrl, variables: { uri } });
    return answer.getWebOfficeUrl;
  },

  /** The page on which it is read. */
  async getPreviewUrl(uri: string) {
    const answer = await graphClient.queryWrap({ query: GetPreviewUrl, variables: { uri } });
    return answer.getPreviewUrl;
  },

  /** Resolves with the address or the key of a new document, made from the template's. */
  async createWorkReportDocumentOnline(uri: string) {
    // A mutation, because it makes a document, where the two methods before it only ask for an
    // address.
    const answer = await graphClient.mutateWrap({
      mutation: CreateReportDocument,
      variables: { uri },
    });
    return answer.createWorkReportDocumentOnline;
  },
};

export default reportStore;
