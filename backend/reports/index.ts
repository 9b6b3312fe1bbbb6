/*
 * Lets the staff of a company write work reports, send them to the recipients named in them, and
 * read them afterwards. Creating, editing and committing all end in one function, which stamps the
 * times and tells the recipients when a draft is first sent. Reading goes through one check of
 * rights, and changing or deleting through another. File addresses are signed only when a report
 * is answered, so the stored sheet keeps plain ones.
 */
import { randomUUID } from "node:crypto";
import { mayChangeReport } from "../../src/screens/reports/mayChangeReport";
import { officeAddressOf } from "../console/officeAddress";
import { type Context, defineArea } from "../core/area";
import { type Pageable, pageOf } from "../core/collection";
import { isWithin, now } from "../core/days";
import { notAllowed, notFound, Refusal } from "../core/errors";
import { escapeHtml, sendPage } from "../core/http";
import { store } from "../files/store";
import { departmentLine } from "../people/departmentLine";
import { manages, mustWorkIn } from "../people/rights";
import { recipientsOf, tellRecipients } from "./recipients";
import { type ReportAppRow, type ReportRow, type SheetEntry, seedReports } from "./records";

interface Query {
  companyId?: string;
  staffId?: string;
  reportStaff?: string;
  workReportId?: string;
  departmentId?: string;
  startDate?: string;
  endDate?: string;
  isCommit?: boolean;
  isGroupReport?: boolean;
  pageable?: Pageable;
}

const isFor = (report: ReportRow, staffId: string) => recipientsOf(report).includes(staffId);

/**
 * The key under which the right to manage reports is looked up.
 */
const REPORTS = "C_1900";

/** Its author, its recipients and whoever manages the company's reports may read one. */
function mayRead(report: ReportRow, context: Context) {
  const staff = mustWorkIn(report.companyId, context);
  if (report.staffId === staff.id) return true;
  // A draft is visible to its author alone: managers and recipients see a report only after it is
  // committed.
  return report.isCommit && (manages(REPORTS, staff, context) || isFor(report, staff.id));
}

function listReports(context: Context, query: Query) {
  // The company is compared before the right to read, so the check of rights runs only on reports
  // of the company asked for. Without a company nothing matches. The dates are held against the
  // last save, not the creation.
  const rows = context.db
    .of("workReports")
    .filter((report) => report.companyId === query.companyId && mayRead(report, context))
    .filter(
      (report) =>
        (!query.staffId || report.staffId === query.staffId) &&
        (!query.reportStaff || isFor(report, query.reportStaff)) &&
        (!query.workReportId || report.workReportId === query.workReportId) &&
        (!query.departmentId ||
          departmentLine(context.db, report.departmentId).includes(query.departmentId)) &&
        (typeof query.isCommit !== "boolean" || report.isCommit === query.isCommit) &&
        isWithin(report.saveTime, query),
    );
  return pageOf(rows, query.pageable);
}

/** The author's own report; one that was sent can be changed for a while. */
function ownReport(id: string, context: Context) {
  const report = context.db.of("workReports").get(id);
  if (!report) throw notFound("汇报");
  // Not even a manager of reports passes here; changing and deleting are for the author.
  if (report.staffId !== mustWorkIn(report.companyId, context).id) throw notAllowed();
  const app = context.db.of("reportApps").get(report.workReportId);
  // Drafts stay open without limit. For a sent report the time runs from its creation, not from
  // its sending, under the setting of its report kind.
  if (report.isCommit && !mayChangeReport(app?.otherSetting, report.createTime)) {
    throw new Refusal("TOO_LATE", "该汇报已不能修改");
  }
  return report;
}

/** Who a report is for hears of it once. */
function keep(report: ReportRow, isCommit: boolean, { db }: Context) {
  // Must be read before the assignment below, which overwrites the old state; afterwards no report
  // would look newly sent.
  const isNew = isCommit && !report.isCommit;
  // For a draft the last argument is false, which Object.assign ignores, so the commit time stays
  // as it was.
  Object.assign(report, { isCommit, saveTime: now() }, isCommit && { commitTime: now() });
  if (isNew) tellRecipients(db, report);
  return report;
}

/**
 * Null means that the value is no list and should be passed on untouched; an empty value counts as
 * an empty list.
 */
function filesIn(value: string): { uri: string; fileName: string; fileType: string }[] | null {
  try {
    const list = JSON.parse(value || "[]");
    return Array.isArray(list) ? list : null;
  } catch {
    return null;
  }
}

/** Files come back in another form than they were written in. */
function answered({ title, value, inputType }: SheetEntry, { origin }: Context) {
  const files = inputType === "Picture" || inputType === "File" ? filesIn(value) : null;
  if (!files) return { title, value, inputType };
  const shown = files.map(({ uri, fileName, fileType }) => {
    const address = store.signedAddressOf(uri, origin);
    // A picture becomes a bare address, while a file becomes an object whose fileName is now
    // called name.
    return inputType === "Picture" ? address : { name: fileName, uri: address, fileType };
  });
  return { title, value: JSON.stringify(shown), inputType };
}

export default defineArea({
  after: ["people", "organisation"],
  seed: seedReports,

  http: ({ db }) => ({
    "/share/report": (_, response, url) => {
      // The last part of the path is the key, and it is all that the page asks for; no staff
      // membership is checked.
      const key = url.pathname.split("/").at(-1);
      const report = db.of("workReports").find((row) => row.shareKey === key);
      // Titles and values are text that people typed, so they are escaped before they go into the
      // page.
      const body = report
        ? report.sheetData.map((entry) => `<p>${escapeHtml(`${entry.title}：${entry.value}`)}</p>`)
        : ["<p>该汇报已删除</p>"];
      sendPage(response, "工作汇报", body.join(""));
    },
  }),

  query: {
    getWorkReportApps: ({ companyId }, context) => {
      mustWorkIn(companyId, context);
      return context.db.of("reportApps").filter((app) => app.companyId === companyId);
    },
    getWorkReportApp: ({ id }, context) => {
      const app = context.db.of("reportApps").get(id);
      if (app) mustWorkIn(app.companyId, context);
      return app ?? null;
    },
    getWorkReports: ({ reportQuery }, context) => listReports(context, reportQuery ?? {}),
    getWorkReport: ({ id }, context) => {
      const report = context.db.of("workReports").get(id);
      if (report && !mayRead(report, context)) throw notAllowed();
      return report ?? null;
    },
    getWebOfficeUrl: ({ uri }, { origin }) => officeAddressOf(uri, origin),
    getWorkReportShare: ({ id }, context) => {
      const report = context.db.of("workReports").get(id);
      // A missing report and one that may not be read give the same answer, unlike in
      // getWorkReport.
      if (!report || !mayRead(report, context)) throw notFound("汇报");
      return `${context.origin}/share/report/${report.shareKey}`;
    },
  },

  mutation: {
    workReportCreate: ({ workReport }, context) => {
      const { id: staffId, name: staffName } = mustWorkIn(workReport.companyId, context);
      // The fields after the spread override what the client sent. The report starts as a draft
      // even if it is to be sent at once, so that the step below sees the change and tells the
      // recipients.
      const report = context.db.of("workReports").insert({
        ...workReport,
        isCommit: false,
        commitTime: "",
        saveTime: now(),
        createTime: now(),
        shareKey: randomUUID(),
        staffId,
        staffName,
      });
      return keep(report, workReport.isCommit, context);
    },
    // The commit flag is split off so that merging the fields leaves the old state in place for
    // keep to compare.
    workReportEdit: ({ workReport: { isCommit, ...fields } }, context) =>
      keep(Object.assign(ownReport(fields.id, context), fields), isCommit, context),
    workReportCommit: ({ id }, context) => keep(ownReport(id, context), true, context),
    workReportDelete: ({ id }, context) =>
      context.db.of("workReports").delete(ownReport(id, context).id),
    createWorkReportDocumentOnline: ({ uri }) => {
      const path = uri.replace(/^https?:\/\/[^/]+/, "");
      const file = store.get(path);
      if (!file) throw notFound("文档模板");
      // Each document is a copy under a fresh key, so writing in it leaves the template as it was.
      const key = `reports/${randomUUID()}.docx`;
      store.put(key, file.content);
      return key;
    },
  },

  types: {
    WorkReport: {
      workReportApp: ({ workReportId }: ReportRow, _, { db }) =>
        db.of("reportApps").get(workReportId),
      sheetData: ({ sheetData }: ReportRow, _, context) =>
        sheetData.map((entry) => answered(entry, context)),
    },
    WorkReportApp: {
      // The form expects a list, so the single recipient is wrapped, and one who no longer exists
      // gives an empty list.
      reportStaffsDefaultValues: ({ recipientId }: ReportAppRow, _, { db }) => {
        const staff = db.of("staffs").get(recipientId);
        return staff ? [{ staffId: staff.id, staffName: staff.name }] : [];
      },
    },
  },
});
