import { randomUUID } from "node:crypto";
import { type Context, defineArea } from "../core/area";
import { type Pageable, pageOf } from "../core/collection";
import { notAllowed, notFound, Refusal } from "../core/errors";
import { escapeHtml, sendPage } from "../core/http";
import { localTime } from "../core/localTime";
import { store } from "../files/store";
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

interface Named {
  id?: string;
}

const now = () => localTime(Date.now());

const isFor = ({ sheetData }: ReportRow, staffId: string) =>
  sheetData.some(
    ({ inputType, value }) =>
      inputType === "ReportStaff" &&
      (JSON.parse(value || "[]") as Named[]).some(({ id }) => id === staffId),
  );

function staffOf(companyId: string | undefined, { db, userId }: Context) {
  const staff = db.of("staffs").find((row) => row.companyId === companyId && row.userId === userId);
  if (!staff) throw notAllowed();
  return staff;
}

/** Its author, its recipients and the company's owner may read a report. */
function mayRead(report: ReportRow, context: Context) {
  const staff = staffOf(report.companyId, context);
  const owner = context.db.of("companies").get(report.companyId)?.ownerUserId;
  const isOwn = report.staffId === staff.id;
  return isOwn || (report.isCommit && (owner === context.userId || isFor(report, staff.id)));
}

function listReports(context: Context, query: Query) {
  const rows = context.db
    .of("workReports")
    .filter((report) => report.companyId === query.companyId && mayRead(report, context))
    .filter((report) => {
      const day = report.saveTime.slice(0, 10);
      return (
        (!query.staffId || report.staffId === query.staffId) &&
        (!query.reportStaff || isFor(report, query.reportStaff)) &&
        (!query.workReportId || report.workReportId === query.workReportId) &&
        (!query.departmentId || report.departmentId === query.departmentId) &&
        (typeof query.isCommit !== "boolean" || report.isCommit === query.isCommit) &&
        (!query.startDate || day >= query.startDate) &&
        (!query.endDate || day <= query.endDate)
      );
    });
  return pageOf(rows, query.pageable);
}

const windows: Record<string, number> = { OneDay: 1, ThreeDay: 3, SevenDay: 7, NotDay: Infinity };

/** The author's own report; one that was sent can be changed for a while. */
function ownReport(id: string, context: Context) {
  const report = context.db.of("workReports").get(id);
  if (!report) throw notFound("汇报");
  if (report.staffId !== staffOf(report.companyId, context).id) throw notAllowed();
  const days = windows[context.db.of("reportApps").get(report.workReportId)?.otherSetting ?? ""];
  const age = Date.now() - new Date(report.createTime.replace(" ", "T")).getTime();
  if (report.isCommit && age > (days ?? 0) * 86_400_000) {
    throw new Refusal("TOO_LATE", "该汇报已不能修改");
  }
  return report;
}

const commitFields = (isCommit: boolean) => ({
  isCommit,
  saveTime: now(),
  ...(isCommit && { commitTime: now() }),
});

/** Files come back in another form than they were written in. */
function answered({ title, value, inputType }: SheetEntry, { origin }: Context) {
  if (inputType !== "Picture" && inputType !== "File") return { title, value, inputType };
  const files = JSON.parse(value || "[]") as { uri: string; fileName: string; fileType: string }[];
  const shown = files.map(({ uri, fileName, fileType }) => {
    const address = store.addressOf(uri, origin);
    return inputType === "Picture" ? address : { name: fileName, uri: address, fileType };
  });
  return { title, value: JSON.stringify(shown), inputType };
}

export default defineArea({
  after: ["people", "organisation"],
  seed: seedReports,

  http: ({ db }) => ({
    "/share/report": (_, response, url) => {
      const key = url.pathname.split("/").at(-1);
      const report = db.of("workReports").find((row) => row.shareKey === key);
      const body = report
        ? report.sheetData.map((entry) => `<p>${escapeHtml(`${entry.title}：${entry.value}`)}</p>`)
        : ["<p>该汇报已删除</p>"];
      sendPage(response, "工作汇报", body.join(""));
    },
  }),

  query: {
    getWorkReportApps: ({ companyId }, context) => {
      staffOf(companyId, context);
      return context.db.of("reportApps").filter((app) => app.companyId === companyId);
    },
    getWorkReportApp: ({ id }, { db }) => db.of("reportApps").get(id) ?? null,
    getWorkReports: ({ reportQuery }, context) => listReports(context, reportQuery ?? {}),
    getWorkReport: ({ id }, context) => {
      const report = context.db.of("workReports").get(id);
      if (report && !mayRead(report, context)) throw notAllowed();
      return report ?? null;
    },
    getWorkReportShare: ({ id }, context) => {
      const report = context.db.of("workReports").get(id);
      if (!report || !mayRead(report, context)) throw notFound("汇报");
      return `${context.origin}/share/report/${report.shareKey}`;
    },
  },

  mutation: {
    workReportCreate: ({ workReport }, context) => {
      const { id: staffId, name: staffName } = staffOf(workReport.companyId, context);
      return context.db.of("workReports").insert({
        ...workReport,
        ...commitFields(workReport.isCommit),
        commitTime: workReport.isCommit ? now() : "",
        createTime: now(),
        shareKey: randomUUID(),
        staffId,
        staffName,
      });
    },
    workReportEdit: ({ workReport }, context) =>
      Object.assign(ownReport(workReport.id, context), workReport, {
        ...commitFields(workReport.isCommit),
      }),
    workReportCommit: ({ id }, context) =>
      Object.assign(ownReport(id, context), commitFields(true)),
    workReportDelete: ({ id }, context) =>
      context.db.of("workReports").delete(ownReport(id, context).id),
    createWorkReportDocumentOnline: ({ uri }, { origin }) => {
      const path = uri.replace(/^https?:\/\/[^/]+/, "");
      const file = store.get(path);
      if (!file) throw notFound("文档模板");
      const key = `reports/${randomUUID()}.docx`;
      store.put(key, file.content);
      return store.addressOf(key, origin);
    },
  },

  types: {
    WorkReport: {
      company: ({ companyId }: ReportRow, _, { db }) => db.of("companies").get(companyId) ?? null,
      workReportApp: ({ workReportId }: ReportRow, _, { db }) =>
        db.of("reportApps").get(workReportId) ?? null,
      sheetData: ({ sheetData }: ReportRow, _, context) =>
        sheetData.map((entry) => answered(entry, context)),
    },
    WorkReportApp: {
      reportStaffsDefaultValues: ({ recipientId }: ReportAppRow, _, { db }) => {
        const staff = db.of("staffs").get(recipientId);
        return staff ? [{ staffId: staff.id, staffName: staff.name }] : [];
      },
    },
  },
});
