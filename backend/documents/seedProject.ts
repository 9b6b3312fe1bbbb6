/*
 * Gives the first project four sent documents, one in each status, and one received reply.
 * Members, manager and builder are looked up first, since the rows refer to them by id or name.
 * The sent documents are inserted before the reply, which needs the id of the first of them.
 */
import type { Database } from "../core/database";
import { localTime } from "../core/localTime";
import { writeFile } from "./postDocs";
import type { PostDocRow } from "./records";

const DAY = 24 * 60 * 60_000;

/**
 * The first entry must stay first: the reply inserted at the end answers it through documents[0].
 */
const sent: { reason: string; content: string; status: PostDocRow["status"] }[] = [
  {
    reason: "关于三层临边防护缺失的整改",
    content: "1#楼三层东侧临边未设防护栏杆，请于三日内整改并书面回复。",
    status: "Passed",
  },
  {
    reason: "关于钢筋绑扎间距偏差的整改",
    content: "2#楼二层梁箍筋间距局部超过设计要求，请复查并调整。",
    status: "Rejected",
  },
  {
    reason: "关于雨季施工排水措施",
    content: "基坑周边排水沟淤积，请立即清理并安排专人巡查。",
    status: "WaitAudit",
  },
  {
    reason: "关于塔吊月度检查记录",
    content: "请补报本月塔吊检查及维护保养记录。",
    status: "WaitCommit",
  },
];

/** What the first project has sent and received. */
export function seedProjectDocs(db: Database) {
  const projectId = db.of("projects").all()[0]?.id ?? "";
  const members = db.of("members").filter((member) => member.projectId === projectId);
  const manager = members.find((member) => member.manager);
  const submitter = members.find((member) => !member.manager);
  const builder = db
    .of("projectOrgs")
    .find((org) => org.projectId === projectId && org.type === "CON");
  const fromOrg = builder?.companyName ?? "";

  const documents = sent.map(({ reason, content, status }, at) => {
    // Four entries five days apart are 20, 15, 10 and 5 days old.
    const postTime = localTime(Date.now() - (sent.length - at) * 5 * DAY);
    // Only a passed or rejected document has an audit time; one that waits for audit already has
    // its auditor, and an uncommitted one has neither.
    const isAudited = status === "Passed" || status === "Rejected";
    const document = {
      projectId,
      postTypeId: "1",
      code: `TZ-00${at + 1}`,
      postTime,
      toOrgs: [fromOrg],
      extPropValues: [
        { extId: "1", value: reason },
        { extId: "2", value: content },
      ],
      relateList: [],
      files: [],
      submitterId: submitter?.id ?? "",
      submitTime: postTime,
      auditorId: status === "WaitCommit" ? "" : (manager?.id ?? ""),
      auditTime: isAudited ? postTime : "",
      status,
      isDelete: false,
    };
    // The file is written from the fields before the row exists, so its address can be stored with
    // the insert.
    return db.of("postDocs").insert({ ...document, fileUrl: writeFile(db, document) });
  });
  // Twelve days ago falls after the first document, sent 20 days ago, which this one answers.
  const receiveTime = localTime(Date.now() - 12 * DAY);
  db.of("rcvDocs").insert({
    projectId,
    code: "HF-001",
    title: "关于三层临边防护整改完成的回复",
    receiveType: "Reply",
    fromOrg,
    receiveTime,
    content: "已按通知单要求完成整改，请予复查。",
    receivePersonId: manager?.id ?? "",
    createTime: receiveTime,
    postDocId: documents[0]?.id ?? "",
    files: [],
  });
}
