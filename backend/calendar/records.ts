/*
 * Declares the tables of supervision documents and important matters and fills them with sample
 * rows. For the first three projects seedCalendar walks from 120 days ago up to today, adding a
 * posted document, a received one and a matter at each step, with texts picked from the lists
 * here.
 */
import type { Database } from "../core/database";
import { localTime } from "../core/localTime";
import { makeRandom } from "../core/random";

/**
 * One row type for both directions, told apart by isReceive. The post fields and toOrg belong to
 * posted documents, the receive fields and fromOrg to received ones, hence all of them are
 * optional.
 */
export interface DocumentRow {
  id: string;
  projectId: string;
  isReceive: boolean;
  name: string;
  code: string;
  content: string;
  postDate?: string;
  postType?: string;
  toOrg?: string;
  receiveDate?: string;
  receiveType?: string;
  fromOrg?: string;
  files: object[];
}

export interface MatterRow {
  id: string;
  projectId: string;
  title: string;
  date: string;
  content: string;
  pics: object[];
}

declare module "../core/database" {
  interface Records {
    superviseDocuments: DocumentRow;
    importantMatters: MatterRow;
  }
}

/**
 * Created once with the module and drawn from three times per step, so changing the order of the
 * picks changes which texts land on which day.
 */
const { pick } = makeRandom(18);

const DAY = 86_400_000;
/**
 * Each entry is type, name and content, in the order in which seedCalendar takes it apart.
 */
const sent = [
  [
    "Notice",
    "关于加强临边防护的监理通知单",
    "现场多处临边防护缺失，请于三日内整改完毕并书面回复。",
  ],
  ["ContactList", "关于材料堆放的工作联系单", "请将南侧钢筋原材移至指定堆场，保持消防通道畅通。"],
  ["Report", "六月份监理报告", "本月主体结构施工至五层，质量与安全总体受控。"],
] as const;
const received = [
  ["NoticeReply", "临边防护整改回复单", "临边防护已按要求全部恢复，请复查。"],
  ["Drawing", "地下车库结构修改图", "修改内容见云线处，请按新图施工。"],
  ["Construction", "外脚手架专项施工方案", "方案已经专家论证，请审批。"],
] as const;
const matters = [
  ["质监站到场检查", "市质监站对主体结构进行抽查，实测实量合格。"],
  ["建设单位召开现场会", "明确年底前完成主体结构封顶。"],
  ["台风预警停工", "接气象台预警，塔吊停止作业，人员撤离高处。"],
] as const;

/** A document or a note every few days, and one of each today. */
export function seedCalendar(db: Database) {
  // setHours returns the milliseconds of local midnight, so whole days can be subtracted from it
  // directly.
  const today = new Date().setHours(0, 0, 0, 0);
  for (const { id: projectId, code } of db.of("projects").all().slice(0, 3)) {
    const builder =
      db.of("projectOrgs").find((org) => org.projectId === projectId && org.type === "CON")
        ?.companyName ?? "";
    // Since 120 is a multiple of 3, the last step has back at 0 and falls on today. That makes 41
    // steps, or 123 rows per project, numbered from 001 to 041.
    for (let back = 120, at = 1; back >= 0; back -= 3, at += 1) {
      const date = localTime(today - back * DAY).slice(0, 10);
      const number = String(at).padStart(3, "0");
      const record = { projectId, files: [] };
      const [postType, name, content] = pick(sent);
      // Both documents of a step have the same number; the sign for the direction in the middle
      // keeps their codes apart.
      db.of("superviseDocuments").insert({
        ...record,
        isReceive: false,
        code: `${code}-发-${number}`,
        postDate: date,
        toOrg: builder,
        postType,
        name,
        content,
      });
      const [receiveType, title, text] = pick(received);
      db.of("superviseDocuments").insert({
        ...record,
        isReceive: true,
        name: title,
        code: `${code}-收-${number}`,
        content: text,
        receiveDate: date,
        fromOrg: builder,
        receiveType,
      });
      const [subject, note] = pick(matters);
      db.of("importantMatters").insert({
        projectId,
        title: subject,
        date,
        content: note,
        pics: [],
      });
    }
  }
}
