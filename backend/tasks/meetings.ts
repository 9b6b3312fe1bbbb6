import { randomUUID } from "node:crypto";
import type { AreaPart, Context } from "../core/area";
import { pageOf } from "../core/collection";
import { notFound } from "../core/errors";
import { escapeHtml, sendPage } from "../core/http";
import { given, ownMember } from "./members";
import { tellOfMinutes } from "./notices";
import type { MeetingRow } from "./records";

function ownMeeting(id: string, context: Context) {
  const meeting = context.db.of("meetings").get(id);
  if (!meeting || meeting.isDelete) throw notFound("会议纪要");
  ownMember(meeting.projectId, context);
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

function listMeetings({ meetingQuery }: { meetingQuery?: Query }, { db }: Context) {
  const { projectId, title, startDate, endDate, logPersonId, meetingType } = meetingQuery ?? {};
  const found = db.of("meetings").filter((meeting) => {
    const day = meeting.time?.slice(0, 10) ?? "";
    return (
      !meeting.isDelete &&
      meeting.projectId === projectId &&
      (!title || (meeting.title ?? "").includes(title)) &&
      (!startDate || day >= startDate) &&
      (!endDate || day <= endDate) &&
      (!logPersonId || meeting.logPersonId === logPersonId) &&
      (!meetingType || meeting.type === meetingType)
    );
  });
  return pageOf(found, meetingQuery?.pageable);
}

function countMatters({ matter }: MeetingRow) {
  const all = matter ?? [];
  if (all.length === 0) return "";
  return `${all.filter(({ status }) => status === "Ended").length}/${all.length}`;
}

export const meetingPart: AreaPart = {
  http: ({ db }) => ({
    "/share/meeting": (_, response, url) => {
      const key = url.pathname.split("/").at(-1);
      const meeting = db.of("meetings").find((row) => row.shareKey === key);
      const lines =
        meeting && !meeting.isDelete ? [meeting.title, meeting.time, meeting.content] : [];
      const body = lines.map((line) => `<p>${escapeHtml(line ?? "")}</p>`).join("");
      sendPage(response, "会议纪要", body || "<p>该记录已被删除</p>");
    },
  }),

  query: {
    getProjectMeetingLogList: listMeetings,
    getProjectMeetingTypes: ({ projectId, name }, { db }) => {
      const names = db
        .of("meetings")
        .filter((meeting) => meeting.projectId === projectId && !meeting.isDelete)
        .map(({ type }) => type ?? "");
      return [...new Set(names)].filter((type) => type !== "" && type.includes(name ?? ""));
    },
    getProjectMeetingLog: ({ id }, { db }) => db.of("meetings").get(id) ?? null,
    shareMeeting: ({ id }, context) =>
      `${context.origin}/share/meeting/${ownMeeting(id, context).shareKey}`,
  },

  mutation: {
    projectMeetingCreate: ({ form }, context) => {
      const me = ownMember(form.projectId, context);
      const fields = { ...given(form), isDelete: false, shareKey: randomUUID() };
      const meeting = context.db.of("meetings").insert(fields as unknown as MeetingRow);
      tellOfMinutes(context.db, meeting, me.id);
      return meeting;
    },
    projectMeetingModify: ({ form }, context) =>
      Object.assign(ownMeeting(form.id, context), given(form)),
    projectMeetingDelete: ({ id }, context) => {
      ownMeeting(id, context).isDelete = true;
      return id;
    },
  },

  types: {
    MeetingLog: {
      project: (meeting: MeetingRow, _, { db }) => db.of("projects").get(meeting.projectId) ?? null,
      meetingType: (meeting: MeetingRow) => meeting.type,
      startTime: (meeting: MeetingRow) => meeting.time,
      logPerson: (meeting: MeetingRow, _, { db }) =>
        db.of("members").get(meeting.logPersonId) ?? null,
      matterCountStr: countMatters,
    },
  },
};
