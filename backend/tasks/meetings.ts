/*
 * Keeps the minutes of a project's meetings: lists, reads, creates, changes and deletes them, and
 * serves them as a web page. Deleting just marks the row, so code that looks for meetings has to
 * test isDelete itself. Each meeting gets a random shareKey on creation; shareMeeting puts it into
 * a link, and the page finds the meeting by that key without asking who is reading. Changes go
 * through ownMeeting, which checks that the user belongs to the project.
 */
import { randomUUID } from "node:crypto";
import type { AreaPart, Context } from "../core/area";
import { pageOf } from "../core/collection";
import type { Database } from "../core/database";
import { isWithin } from "../core/days";
import { notFound } from "../core/errors";
import { given } from "../core/given";
import { escapeHtml, sendPage } from "../core/http";
import { mustBelong, seen } from "../people/rights";
import { mustFill } from "./members";
import { tellOfMinutes } from "./notices";
import type { MeetingRow } from "./records";

/**
 * Doesn't test isDelete itself, which is why shareMeeting does so after calling it.
 */
const readMeeting = (id: string, context: Context) =>
  seen(context.db.of("meetings").get(id), context);

/**
 * The meeting is fetched first because its projectId decides who may change it. The row itself is
 * returned, and callers alter it in place.
 */
function ownMeeting(id: string, context: Context) {
  const meeting = context.db.of("meetings").get(id);
  if (!meeting || meeting.isDelete) throw notFound("会议纪要");
  mustBelong(meeting.projectId, context);
  return meeting;
}

interface Query {
  projectId?: string;
  title?: string;
  startDate?: string;
  endDate?: string;
  logPersonId?: string;
  meetingType?: string;
  pageable?: object;
}

function listMeetings({ meetingQuery }: { meetingQuery?: Query }, context: Context) {
  // What remains in days includes startDate and endDate, the period for isWithin.
  const { projectId, title, logPersonId, meetingType, ...days } = meetingQuery ?? {};
  const found = context.db
    .of("meetings")
    .filter(
      (meeting) =>
        !meeting.isDelete &&
        meeting.projectId === projectId &&
        (!title || (meeting.title ?? "").includes(title)) &&
        isWithin(meeting.time, days) &&
        (!logPersonId || meeting.logPersonId === logPersonId) &&
        (!meetingType || meeting.type === meetingType),
    );
  return pageOf(found, meetingQuery?.pageable);
}

/**
 * With three matters of which two are "Ended" this gives "2/3". Without matters it is empty rather
 * than "0/0".
 */
function countMatters({ matter }: MeetingRow) {
  const all = matter ?? [];
  if (all.length === 0) return "";
  return `${all.filter(({ status }) => status === "Ended").length}/${all.length}`;
}

/** The minutes as people without an account read them. */
function minutesPage(meeting: MeetingRow, db: Database) {
  const recorder = db.of("members").get(meeting.logPersonId)?.name;
  const units = (meeting.joinPerson ?? []).map((unit) => `${unit.orgName}（${unit.userNames}）`);
  const matters = (meeting.matter ?? []).map(
    ({ matter, userName }, at) => `${at + 1}、${matter}（负责人: ${userName}）`,
  );
  // Place, host and attendees turn into an empty or false entry when missing, and paragraphs
  // leaves those out. The other lines appear even without a value.
  const lines = [
    `会议类型: ${meeting.type ?? ""}`,
    `会议时间: ${meeting.time ?? ""}`,
    meeting.location && `会议地点: ${meeting.location}`,
    meeting.hostPerson && `主持人: ${meeting.hostPerson}`,
    `记录人: ${recorder ?? ""}`,
    units.length > 0 && `参会人: ${units.join("、")}`,
  ];
  // Escapes each text here, since it was typed by users and goes into HTML. Callers pass plain
  // text, as markup would show up literally.
  const paragraphs = (texts: readonly (string | false | null | undefined)[]) =>
    texts.map((text) => (text ? `<p>${escapeHtml(text)}</p>` : "")).join("");
  // The title goes in unescaped, so it has to be a fixed heading like the two below. A part
  // without texts loses its heading too.
  const part = (title: string, texts: string[]) =>
    texts.length > 0 ? `<h2>${title}</h2>${paragraphs(texts)}` : "";
  return [
    `<h2>${escapeHtml(meeting.title ?? "")}</h2>`,
    paragraphs(lines),
    part("会议内容", (meeting.content ?? "").split("\n")),
    part("跟踪事项", matters),
  ].join("");
}

export const meetingPart: AreaPart = {
  http: ({ db }) => ({
    "/share/meeting": (_, response, url) => {
      // The key is the last piece of the path: "/share/meeting/abc" gives "abc".
      const key = url.pathname.split("/").at(-1);
      const meeting = db.of("meetings").find((row) => row.shareKey === key);
      // An unknown key and a deleted meeting lead to the same message.
      const isThere = meeting && !meeting.isDelete;
      sendPage(response, "会议纪要", isThere ? minutesPage(meeting, db) : "<p>该记录已被删除</p>");
    },
  }),

  query: {
    getProjectMeetingLogList: listMeetings,
    getProjectMeetingTypes: ({ projectId, name }, context) => {
      const names = context.db
        .of("meetings")
        .filter((meeting) => meeting.projectId === projectId && !meeting.isDelete)
        .map(({ type }) => type ?? "");
      // The Set lists each type once. Without a name the search is for "", which every type
      // contains, so all types are returned.
      return [...new Set(names)].filter((type) => type !== "" && type.includes(name ?? ""));
    },
    getProjectMeetingLog: ({ id }, context) => readMeeting(id, context),
    shareMeeting: ({ id }, context) => {
      const meeting = readMeeting(id, context);
      if (!meeting || meeting.isDelete) throw notFound("会议纪要");
      return `${context.origin}/share/meeting/${meeting.shareKey}`;
    },
  },

  mutation: {
    projectMeetingCreate: ({ form }, context) => {
      // Membership is checked before anything is stored, and the member found is needed below as
      // the one not to notify.
      const me = mustBelong(form.projectId, context);
      mustFill(form.title, "请输入会议主题");
      // isDelete and shareKey come after the form's fields, so the form can't set either of them
      // here.
      const fields = { ...given(form), isDelete: false, shareKey: randomUUID() };
      const meeting = context.db.of("meetings").insert(fields as unknown as MeetingRow);
      // Comes after the insert because the notice carries the new meeting's id.
      tellOfMinutes(context.db, meeting, me.id);
      return meeting;
    },
    projectMeetingModify: ({ form }, context) =>
      Object.assign(ownMeeting(form.id, context), given(form)),
    projectMeetingDelete: ({ id }, context) => {
      // The row stays in the table, and its shared link then shows that the meeting was deleted.
      ownMeeting(id, context).isDelete = true;
      return id;
    },
  },

  types: {
    MeetingLog: {
      // Clients read meetingType and startTime, while the row stores them as type and time.
      meetingType: (meeting: MeetingRow) => meeting.type,
      startTime: (meeting: MeetingRow) => meeting.time,
      matterCountStr: countMatters,
    },
  },
};
