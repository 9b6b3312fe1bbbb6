/*
 * Fills the first three projects with example tasks, triggers, meetings and building plans, dated
 * back from the moment it runs. It reads members, organisations and breakdown nodes of each
 * project, so those must be in the database beforehand. Rows go in from the oldest to the newest.
 * Tasks are inserted directly instead of being published, which lets them start in any state with
 * past times and without telling anyone.
 */
import { randomUUID } from "node:crypto";
import type { Database } from "../core/database";
import { localTime } from "../core/localTime";
import { makeRandom } from "../core/random";

const { pick, upTo } = makeRandom(13);

const DAY = 86_400_000;
const HOUR = 3_600_000;

/**
 * Each entry is a task's type, title and remark, in the order in which they are taken apart below.
 */
const jobs = [
  ["Common", "整理本周施工影像资料", "按楼栋归档，周五前上传。"],
  ["Patrol", "巡查三层临边防护", "重点看电梯井口和楼梯临边。"],
  ["WorkSupervise", "旁站二号楼底板混凝土浇筑", "核对配合比和坍落度。"],
  ["Common", "核对塔吊维保记录", "与施工单位机管员一起核对。"],
  ["Common", "跟踪地下室渗漏整改", "拍照留存整改前后对比。"],
  ["Patrol", "检查临时用电", "逐个查看二级配电箱。"],
] as const;

const topics = ["基础施工进度协调", "安全文明施工专题", "主体结构质量讲评", "塔吊安拆方案交底"];
const meetingTypes = ["监理例会", "内部会议", "专题会议"];
const works = ["底板钢筋绑扎", "墙柱模板安装", "顶板混凝土浇筑", "外脚手架搭设"];

const dayOf = (time: number) => localTime(time).slice(0, 10);

function seedTasks(db: Database, projectId: string) {
  const members = db.of("members").filter((member) => member.projectId === projectId);
  // With a single member, that one plays both parts; with none, the project gets neither tasks nor
  // triggers.
  const [manager, second = manager] = members;
  if (!manager || !second) return;
  // Repeating a state gives it more weight: of every six tasks two are being performed and two
  // wait to start.
  const states = ["Finish", "Cancel", "Perform", "Perform", "NotStart", "NotStart"];
  // Eighteen tasks, one for each day, from 17 days ago to today.
  for (let back = 17; back >= 0; back -= 1) {
    const [taskTypeKey, title, remark] = jobs[back % jobs.length] ?? jobs[0];
    // Two hours back, so that even today's task was published in the past.
    const published = Date.now() - back * DAY - 2 * HOUR;
    // Counts up while back counts down: back 17 takes index 0, "Finish", and back 13 takes index
    // 4, "NotStart". The eighteen tasks run through the list three times.
    const status = states[(17 - back) % states.length] ?? "NotStart";
    // Of the waiting tasks, those with an odd back (13, 7 and 1) get no executor and are open for
    // a member to collect.
    const executorId = status === "NotStart" && back % 2 ? "" : pick([manager, second]).id;
    const publishTime = localTime(published);
    // The finished tasks are those of 17, 11 and 5 days ago, so a finish one day later still lies
    // in the past.
    const finishTime = status === "Finish" ? localTime(published + DAY) : "";
    const result = finishTime && "已完成，资料已归档。";
    const logs = [
      { action: "Create", time: publishTime, operatorId: manager.id, remark: "发布任务", pics: [] },
    ];
    // A finished task needs the closing log entry too, written by its executor, as finishing it
    // through the API would leave.
    if (finishTime) {
      const done = { action: "Finish", time: finishTime, remark: result, pics: [] };
      logs.push({ ...done, operatorId: executorId });
    }
    db.of("tasks").insert({
      projectId,
      title,
      remark,
      taskTypeKey,
      status,
      executorId,
      publisherId: manager.id,
      participantIds: members.slice(2, 2 + upTo(5)).map(({ id }) => id),
      isParticipantVisible: false,
      urgency: pick(["Normal", "Normal", "Urgency", "VeryUrgency"]),
      important: pick(["Normal", "Normal", "Important"]),
      start: publishTime,
      end: localTime(published + (2 + upTo(6)) * DAY),
      publishTime,
      finishTime,
      result,
      logs,
    });
  }
  // Starting from now keeps the running trigger from publishing turns of earlier weeks on its
  // first check.
  const seenTime = localTime(Date.now());
  const order = { projectId, publisherId: manager.id, isParticipantVisible: false, seenTime };
  db.of("taskTriggers").insert({
    ...order,
    title: "每周安全巡查",
    remark: "覆盖全部作业面，问题当天下发。",
    taskTypeKey: "Patrol",
    cycleType: "Week",
    triggerTime: { week: "Monday", time: "08:30" },
    executorId: second.id,
    status: "Running",
  });
  // Paused, so it publishes nothing until restored; it also shows a trigger that names no
  // executor.
  db.of("taskTriggers").insert({
    ...order,
    title: "月度资料归档",
    remark: "核对当月监理资料并归档。",
    taskTypeKey: "Common",
    cycleType: "Month",
    triggerTime: { day: 25, time: "09:00" },
    status: "Paused",
  });
}

function seedMeetings(db: Database, projectId: string) {
  const members = db.of("members").filter((member) => member.projectId === projectId);
  const builders = db.of("projectOrgs").filter((org) => org.projectId === projectId);
  // Twenty weekly meetings, the oldest first.
  for (let week = 20; week >= 1; week -= 1) {
    // Two weeks out of three take the first type, while weeks divisible by three draw from the
    // whole list. The matter of the two latest meetings is still "Ongoing".
    db.of("meetings").insert({
      projectId,
      isDelete: false,
      type: week % 3 ? meetingTypes[0] : pick(meetingTypes),
      title: pick(topics),
      time: `${dayOf(Date.now() - week * 7 * DAY)} 14:00`,
      location: "项目部会议室",
      hostPerson: members[0]?.name,
      logPersonId: members[1]?.id,
      joinPerson: builders
        .slice(0, 2)
        .map(({ companyName }) => ({ orgName: companyName, userNames: "王志强,刘洋" })),
      content: "通报上周进度、质量与安全情况，布置本周工作。",
      matter: [
        {
          matter: "补齐临边防护栏杆",
          userName: members[2]?.name,
          status: week > 2 ? "Ended" : "Ongoing",
          remark: "完成后报监理复查。",
          attaches: [],
        },
      ],
      fileList: [],
      shareKey: randomUUID(),
    });
  }
}

function seedPlans(db: Database, projectId: string) {
  const maker = db.of("members").find((member) => member.projectId === projectId);
  const builders = db
    .of("projectOrgs")
    .filter((org) => org.projectId === projectId && org.type === "CON");
  const units = db
    .of("breakdown")
    .filter((node) => node.projectId === projectId && node.breakType === "Unit");
  // A plan needs an organisation of type CON to build and a Unit node to hold its items; without
  // either, none are made.
  if (builders.length === 0 || units.length === 0) return;
  const now = new Date();
  for (let back = 5; back >= 0; back -= 1) {
    // A month below zero rolls back into the year before: in March 2024, back 5 gives month -3,
    // which is 1 October 2023.
    const first = new Date(now.getFullYear(), now.getMonth() - back, 1);
    // Day 0 of the following month is the last day of this one, here 31 October 2023.
    const last = new Date(now.getFullYear(), now.getMonth() - back + 1, 0);
    const period = { startDate: dayOf(first.getTime()), endDate: dayOf(last.getTime()) };
    // The plan and its items span the same month, and its month field drops the hyphen: "2023-10"
    // becomes "202310".
    db.of("buildPlans").insert({
      ...period,
      projectId,
      type: "Month",
      title: `${first.getFullYear()}年${first.getMonth() + 1}月计划`,
      month: period.startDate.slice(0, 7).replace("-", ""),
      buildPersonId: maker?.id,
      buildOrgId: pick(builders).id,
      unitTaskList: units.slice(0, 2).map((unit) => ({
        unitEngineerId: unit.id,
        itemList: [
          {
            ...period,
            name: pick(works),
            ratio: 80,
            personQuantity: 24,
          },
        ],
      })),
      remark: "雨天顺延。",
      files: [],
      createTime: localTime(first.getTime()),
    });
  }
}

/** Tasks, meetings and plans of the projects that the demonstration's accounts work in. */
export function seedWork(db: Database) {
  for (const { id } of db.of("projects").all().slice(0, 3)) {
    seedTasks(db, id);
    seedMeetings(db, id);
    seedPlans(db, id);
  }
}
