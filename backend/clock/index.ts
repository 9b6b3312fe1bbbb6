/*
 * Puts the punch clock behind the API: each query or mutation checks what the caller may see or
 * change, then hands the work to a function of this folder, and the field resolvers fill in what a
 * card or config row holds only as an id or a relative address. Cards come from dayOf as plain
 * values carrying staffId and date, which the resolvers use to find the company, the puncher and
 * the group.
 */
import { replyRule } from "../approval/attendance";
import { groupOf } from "../attendance/groupOf";
import { readableStaff } from "../attendance-statistics/scope";
import { type Context, defineArea } from "../core/area";
import { now } from "../core/days";
import { notAllowed } from "../core/errors";
import { store } from "../files/store";
import { userFields } from "../people/fields";
import type { StaffRow } from "../people/records";
import { mustWorkIn } from "../people/rights";
import { arrivalsOf } from "./arrivals";
import { cardConfigOf, ownOrManaged } from "./cardConfig";
import { cardOf, type DayCard, dayOf, shiftDayOf } from "./day";
import { compareFace } from "./faces";
import { checkReply } from "./makeUp";
import { monthOf } from "./month";
import { punch } from "./punch";
import type { StaffCardConfigRow } from "./records";
import { remindOfPunches } from "./reminders";
import { seedClock } from "./seed";

const absolute = (uri: string, { origin }: Context) => store.addressOf(uri, origin);

export default defineArea({
  after: ["people", "approval", "attendance"],
  seed: seedClock,
  everyMinute: remindOfPunches,

  query: {
    getStaffAttendanceCardsByDate: ({ staffId, dateTime }, context) => {
      const { db } = context;
      const { id } = readableStaff(staffId, context);
      // "2024/05/06 08:00" becomes "2024-05-06", the form in which days are stored and compared.
      // The result can be the day before: with a shift ending at "06:00+1", a request for today
      // still gets yesterday's cards until 10:00. Group and cards must both use this date, not the
      // requested one.
      const date = shiftDayOf(db, id, dateTime.slice(0, 10).replaceAll("/", "-"));
      const group = groupOf(db, id, date) ?? null;
      const currentDateTime = now();
      return { ...dayOf(db, id, date), isHaveGroup: group !== null, group, currentDateTime };
    },
    getCompanyAttendanceMonthCard: ({ staffId, month }, context) => {
      const staff = readableStaff(staffId, context);
      return { staff, details: monthOf(context.db, staff.id, month) };
    },
    checkIsCanCardReply: ({ cardId }, context) => {
      const { db, userId } = context;
      // A malformed card id or an unknown staff member gives no card, so it ends in the same
      // refusal as a colleague's card.
      const staff = db.of("staffs").get(cardOf(db, cardId)?.staffId);
      if (staff?.userId !== userId) throw notAllowed();
      return checkReply(db, cardId, replyRule(db, staff.id, ""));
    },
    getStaffCardConfig: ({ staffId }, context) =>
      cardConfigOf(context.db, ownOrManaged(staffId, context).id),
    compareFace: ({ staffId, uri }, context) =>
      compareFace(ownOrManaged(staffId, context).id, uri, context),
    getWorkFlowApps: ({ companyId, isEnabled }, context) => {
      mustWorkIn(companyId, context);
      // Leaving out isEnabled, or passing false, returns disabled apps as well; only true narrows
      // the list.
      return context.db
        .of("flowApps")
        .filter((app) => app.companyId === companyId && (!isEnabled || app.isEnabled));
    },
  },

  mutation: {
    attendanceCardNormalCreate: ({ card }, context) => punch(card, context),
    // The third argument swaps the phone check for a face check: compareFace must have answered
    // "Normal" less than five minutes earlier.
    attendanceCardFacedCreate: ({ card }, context) => punch(card, context, true),
    // The reports help those who run the real servers; nobody reads them here.
    attendanceCardCreateCallBack: () => true,
    // staffId is split off so that it only selects the config and is never among the fields
    // written to it.
    companyStaffCardConfigModify: ({ form: { staffId, ...fields } }, context) => {
      const { db } = context;
      const { id } = cardConfigOf(db, ownOrManaged(staffId, context).id);
      return db.of("staffCardConfigs").update(id, fields);
    },
  },

  types: {
    AttendanceCard: {
      company: ({ staffId }: DayCard, _, { db }) =>
        db.of("companies").get(db.of("staffs").get(staffId)?.companyId),
      puncher: ({ staffId }: DayCard, _, { db }) => db.of("staffs").get(staffId),
      pics: ({ pics = [] }: DayCard, _, context) => pics.map((uri) => absolute(uri, context)),
      // The group is looked up for the card's own date. Without one the places are an empty list,
      // while range stays undefined.
      coordinates: ({ staffId, date }: DayCard, _, { db }) =>
        groupOf(db, staffId, date)?.coordinates ?? [],
      range: ({ staffId, date }: DayCard, _, { db }) => groupOf(db, staffId, date)?.range,
      isReplyCard: ({ reply }: DayCard) => reply !== undefined,
      replyStatus: ({ reply }: DayCard) =>
        reply?.status === "Reject" ? "Rejected" : reply?.status,
      sheet: ({ reply }: DayCard) => reply,
    },
    AttendanceStaff: { attendanceGroup: ({ id }: StaffRow, _, { db }) => groupOf(db, id) },
    AttendanceUser: { avatar: userFields.avatar },
    KanbanSupervises: {
      arrivalInfosBydate: ({ projectId, date }: { projectId: string; date: string }, _, { db }) =>
        arrivalsOf(db, projectId, date),
    },
    StaffCardConfig: {
      staff: ({ id }: StaffCardConfigRow, _, { db }) => db.of("staffs").get(id),
      faceUrl: ({ faceUrl }: StaffCardConfigRow, _, context) => absolute(faceUrl, context),
    },
    FaceStaff: {
      // A staff member and their config share one id, so the row can be read directly.
      faceUrl: ({ id }: StaffRow, _, context) =>
        absolute(context.db.of("staffCardConfigs").get(id)?.faceUrl ?? "", context),
    },
  },
});
