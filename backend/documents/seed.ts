/*
 * Fills each company with sample classes and documents. For every company it finds the owner's
 * staff record, creates the two classes, then inserts the entries of docs with that owner as
 * publisher. Companies and staff must be in the database before, as both are only read here.
 */
import type { Database } from "../core/database";
import { localTime } from "../core/localTime";
import { keepText, receiversOf } from "./companyDocs";

const DAY = 24 * 60 * 60_000;

/**
 * Runs from oldest to newest, as dates, codes and the unread mark follow the position. Each
 * classify must be a name created in seedCompanyDocs.
 */
const docs = [
  {
    title: "关于规范巡视记录照片的要求",
    type: "Notice",
    classify: "通知公告",
    text: "巡视照片应包含部位标识，每处问题不少于两张：一张全景，一张近景。",
  },
  {
    title: "公司质量月活动总结",
    type: "Report",
    classify: "工作总结",
    text: "质量月期间共检查项目二十六个，发现问题一百四十二项，已全部整改。",
  },
  {
    title: "2026 年度注册监理工程师继续教育安排",
    type: "Circular",
    classify: "通知公告",
    text: "请于本季度内完成网络课程学习，并将证明交综合管理部。",
  },
  {
    title: "关于开展冬季施工安全专项检查的通知",
    type: "Notice",
    classify: "通知公告",
    text: "重点检查临时用电、消防设施、脚手架防滑和混凝土冬季养护措施。",
  },
];

/** Documents of each company; all but the newest have been read. */
export function seedCompanyDocs(db: Database) {
  for (const { id: companyId, ownerUserId } of db.of("companies").all()) {
    const publisher = db
      .of("staffs")
      .find((staff) => staff.companyId === companyId && staff.userId === ownerUserId);
    // Maps each class name to the id of its new row, for classifyId below.
    const classes = new Map(
      ["通知公告", "工作总结"].map((name) => [
        name,
        db.of("docClasses").insert({ companyId, name, parentId: "0" }).id,
      ]),
    );
    docs.forEach(({ title, type, classify, text }, at) => {
      // With four entries six days apart, the first is 24 days old and the last 6; their codes end
      // in 001 and 004.
      const publishTime = localTime(Date.now() - (docs.length - at) * 6 * DAY);
      const isNewest = at === docs.length - 1;
      db.of("companyDocs").insert({
        companyId,
        code: `${publishTime.slice(0, 4)}-${String(at + 1).padStart(3, "0")}`,
        title,
        type,
        outLine: text,
        content: text,
        contentUrl: keepText(`${title}.docx`, [title, text]),
        author: publisher?.name ?? "",
        publisherId: publisher?.id ?? "",
        deptId: publisher?.departmentId ?? "",
        classifyId: classes.get(classify) ?? "",
        publishTime,
        files: [],
        receivers: receiversOf(db, companyId, { targetDeptIds: ["0"] }).map((receiver) => ({
          ...receiver,
          readTime: isNewest ? "" : publishTime,
        })),
      });
    });
  }
}
