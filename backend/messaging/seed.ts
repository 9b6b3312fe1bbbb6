/*
 * Fills the hub with teams, chats and reminders through `hub.deliver`, as live messages go, so
 * sessions and unread counts arise on their own. People, project and tasks are looked up in the
 * database, which must hold them already. Within a conversation the messages go in oldest first,
 * because `deliver` moves a time that isn't later than the last one.
 */
import { randomUUID } from "node:crypto";
import type { IMMessage, Scene } from "../../src/platform/messaging/types";
import { missedNotice } from "../clock/missedNotice";
import type { Database } from "../core/database";
import type { MessagingHub } from "./hub";

const MINUTE = 60_000;

/** The chats of a working morning. */
export function seedChats(hub: MessagingHub, db: Database) {
  const accountOf = (mobile: string) =>
    `u${db.of("users").find((user) => user.mobile === mobile)?.id}`;
  const [owner, supervisor, both] = ["13800000001", "13800000002", "13800000005"].map(
    accountOf,
  ) as [string, string, string];
  const project = db.of("projects").all()[0];
  // `ago` is in minutes. `fields` is spread last, so a reminder can replace the type.
  const say = (ago: number, scene: Scene, from: string, to: string, fields: Partial<IMMessage>) =>
    hub.deliver({
      sessionId: "",
      idClient: randomUUID(),
      time: Date.now() - ago * MINUTE,
      flow: "out",
      type: "text",
      scene,
      from,
      to,
      ...fields,
    });

  // Added directly and not through the `createTeam` request, so the chat starts without an
  // announcement.
  const team = hub.teams.add(owner, `${project?.name ?? ""}项目组`, [supervisor], {
    custom: JSON.stringify({ groupType: "project" }),
  });
  const group = team.teamId;
  say(95, "team", owner, group, { text: "今天 3 号楼 12 层浇筑混凝土，旁站安排好了吗？" });
  say(90, "team", supervisor, group, { text: "安排好了，我九点到现场。" });
  say(34, "team", owner, group, { text: "东侧脚手架连墙件的问题，下午复查一下。" });

  const company = hub.teams.add(owner, "申安监理全员群", [supervisor, both], {
    custom: JSON.stringify({ groupType: "company" }),
  });
  say(1500, "team", owner, company.teamId, {
    text: "各项目部注意：本周五前提交冬季施工专项检查记录。",
  });

  say(64, "p2p", both, supervisor, { text: "高支模的专项方案发你了，帮忙看下审批意见。" });
  say(52, "p2p", supervisor, both, { text: "收到，中午前回复你。" });
  // Leaves the supervisor with 1 unread: their own answer before it had set the count back to 0.
  say(18, "p2p", both, supervisor, { text: "好的，辛苦！" });

  // `msg` is JSON text inside JSON text, the same form that `notify` sends.
  const remind = (ago: number, notice: object) =>
    say(ago, "p2p", "brl_job_notice", supervisor, {
      type: "custom",
      content: JSON.stringify({ msg: JSON.stringify(notice) }),
    });
  // Each reminder goes out only if there is a matching row, so its `keyId` leads to something that
  // exists.
  const inspection = db.of("companyInspectTasks").find(({ status }) => status === "Ongoing");
  if (inspection) {
    remind(300, {
      type: "CompanyInspectCreate",
      msgName: "工程检查评分",
      title: "您有新的工程检查任务",
      content: inspection.baseInfo.name,
      keyId: inspection.id,
    });
  }
  const missed = missedNotice(db, supervisor.slice(1));
  if (missed) remind(240, missed);
  const problem = db
    .of("problems")
    .find(({ projectId, status }) => projectId === project?.id && status === "Processing");
  if (problem) {
    remind(12, {
      type: "ProblemFollowUp",
      msgName: "问题提醒",
      title: problem.desc,
      content: "问题还未处理完，请及时跟踪。",
      keyId: problem.id,
    });
  }
}
