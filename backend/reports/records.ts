/*
 * Describes the kinds of report a company offers and the reports written with them, and seeds
 * both. A kind lists the inputs of its form; a report holds the answers as a sheet of titled text
 * values. Seeding stores the document template first, then gives each company its three kinds, and
 * then writes daily reports for some of its staff.
 */
import { randomUUID } from "node:crypto";
import { wordFile } from "../console/wordFile";
import type { Database } from "../core/database";
import { localTime } from "../core/localTime";
import { store } from "../files/store";

/**
 * One input of a report form. Most of the optional fields matter to certain input types only, such
 * as the options of a select.
 */
interface ReportFieldRow {
  inputType: string;
  title: string;
  tip?: string;
  required?: boolean;
  options?: string[];
  isSingleSelect?: boolean;
  isDateTime?: boolean;
  projectInputType?: string;
  uri?: string;
}

export interface ReportAppRow {
  id: string;
  companyId: string;
  name: string;
  icon: string;
  cycleSetting: string;
  /**
   * Decides, together with the creation time, how long a sent report can still be changed.
   */
  otherSetting: string;
  inputs: ReportFieldRow[];
  /**
   * A staff id, offered as the default recipient; "" where the company's owner is not among its
   * staff.
   */
  recipientId: string;
}

export interface SheetEntry {
  title: string;
  /**
   * Text for every input type: files and recipients are lists written as JSON.
   */
  value: string;
  inputType: string;
}

export interface ReportRow {
  id: string;
  workReportId: string;
  companyId: string;
  staffId: string;
  /**
   * Copied from the staff record when the report is created, so a later change of name does not
   * reach it.
   */
  staffName: string;
  departmentId: string;
  departmentName: string;
  submitTime: string;
  isCommit: boolean;
  sheetData: SheetEntry[];
  createTime: string;
  /**
   * Renewed by each save, draft or not; the date filter of the list goes by it.
   */
  saveTime: string;
  /**
   * Empty until the report is sent for the first time.
   */
  commitTime: string;
  /** Opens the shared page without an account. */
  shareKey: string;
}

/**
 * Adds both tables to the database's own type, so that asking for them by name gives typed rows.
 */
declare module "../core/database" {
  interface Records {
    reportApps: ReportAppRow;
    workReports: ReportRow;
  }
}

const DAY = 86_400_000;
/**
 * The input type must stay the one that the search for recipients looks for, or reports would
 * reach nobody.
 */
const recipients = { inputType: "ReportStaff", title: "汇报对象", required: true };
/**
 * Used both for the address in the monthly form and for storing the file, so the two cannot drift
 * apart.
 */
const template = "reports/template.docx";

/**
 * The ids and the recipient are left out because they differ for each company and are filled in by
 * the seed.
 */
const apps: Omit<ReportAppRow, "id" | "companyId" | "recipientId">[] = [
  {
    name: "日报",
    icon: "icon-huibao1",
    cycleSetting: "Day",
    otherSetting: "OneDay",
    inputs: [
      { inputType: "MultiText", title: "今日工作", tip: "请输入今日工作", required: true },
      { inputType: "MultiText", title: "明日计划", tip: "请输入明日计划" },
      { inputType: "Picture", title: "现场图片" },
      recipients,
    ],
  },
  {
    name: "周报",
    icon: "icon-huibao2",
    cycleSetting: "Week",
    otherSetting: "SevenDay",
    inputs: [
      { inputType: "MultiText", title: "本周完成", tip: "请输入本周完成的工作", required: true },
      { inputType: "ProjectSelect", title: "相关项目", projectInputType: "Submitter" },
      {
        inputType: "SingleSelect",
        title: "总体情况",
        options: ["正常", "滞后", "提前"],
        required: true,
      },
      { inputType: "MultiSelect", title: "涉及内容", options: ["质量", "安全", "进度", "合同"] },
      { inputType: "Digital", title: "出勤天数", tip: "请输入天数" },
      { inputType: "File", title: "附件" },
      recipients,
    ],
  },
  {
    name: "月度总结",
    icon: "icon-huibao3",
    cycleSetting: "Month",
    otherSetting: "NotDay",
    inputs: [
      { inputType: "SingleText", title: "主题", tip: "请输入主题", required: true },
      { inputType: "Date", title: "完成日期" },
      { inputType: "DocumentOnline", title: "总结文档", uri: store.urlOf(template) },
      recipients,
    ],
  },
];

/** Three kinds of report in each company, and what its people have written lately. */
export function seedReports(db: Database) {
  store.put(template, wordFile(["月度工作总结", "一、本月完成情况", "二、下月工作计划"]));
  for (const { id: companyId, ownerUserId } of db.of("companies").all()) {
    const staffs = db.of("staffs").filter((staff) => staff.companyId === companyId);
    const owner = staffs.find(({ userId }) => userId === ownerUserId);
    // Takes the first kind, so the daily report must stay at the head of the list: the sheets
    // written below have its titles.
    const [daily] = apps.map((app) =>
      db.of("reportApps").insert({ ...app, companyId, recipientId: owner?.id ?? "" }),
    );
    staffs.slice(0, 5).forEach((staff, at) => {
      // One day further back for each person: the first wrote yesterday, the fifth five days ago.
      const time = Date.now() - (at + 1) * DAY;
      const written = localTime(time);
      // Inserted directly as sent, so nobody is notified of these reports.
      db.of("workReports").insert({
        workReportId: daily?.id ?? "",
        staffId: staff.id,
        staffName: staff.name,
        departmentId: staff.departmentId,
        departmentName: db.of("departments").get(staff.departmentId)?.name ?? "",
        submitTime: written.slice(0, 10),
        isCommit: true,
        sheetData: [
          { title: "今日工作", value: "完成三层梁板验收，复查临边防护。", inputType: "MultiText" },
          {
            title: "汇报对象",
            value: JSON.stringify([{ id: owner?.id, name: owner?.name }]),
            inputType: "ReportStaff",
          },
        ],
        createTime: written,
        saveTime: written,
        commitTime: written,
        shareKey: randomUUID(),
        companyId,
      });
    });
  }
}
