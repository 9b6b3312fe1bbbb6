/*
 * Answers the attendance statistics queries in three steps: find the staff whom the asker may look
 * at, read their days, and make figures from these. The company figures and the category list
 * start from the same summaries, so they agree for the same period. Real-time queries read a
 * single day anew on each call, and this code keeps nothing between calls. The face queries and
 * mutations are merged in as they come.
 */
import { type Context, defineArea } from "../core/area";
import { pageOf } from "../core/collection";
import { faceMutation, faceQuery } from "./faces";
import { RealTime } from "./realTime";
import { readableStaff, staffsFor } from "./scope";
import { staffFigures } from "./staffFigures";
import { readPeriod } from "./staffPeriod";
import { companyFigures, inCategory, type Summary, summaryOf } from "./summaries";

interface Period {
  companyId: string;
  startDate: string;
  endDate: string;
}

/**
 * staffsFor throws before any day is read if the asker looks after nobody; a group's manager gets
 * summaries of their own members only.
 */
const summariesOf = ({ companyId, startDate, endDate }: Period, context: Context) =>
  staffsFor(companyId, context).map((staff) =>
    summaryOf(readPeriod(context.db, staff, startDate, endDate)),
  );

const realTime = ({ companyId, date }: { companyId: string; date: string }, context: Context) =>
  new RealTime(context.db, staffsFor(companyId, context), date);

const companyOf = (companyId: string, { db }: Context) => db.of("companies").get(companyId);

export default defineArea({
  after: ["attendance", "clock"],

  query: {
    getAttendanceCompanyStat: (period, context) => ({
      company: companyOf(period.companyId, context),
      ...companyFigures(summariesOf(period, context)),
    }),
    getAttendanceStaffStat: ({ staffId, startDate, endDate }, context) => {
      // The query names no company, so it is taken from the staff row, once the asker's right to
      // read it is settled.
      const staff = readableStaff(staffId, context);
      return {
        company: companyOf(staff.companyId, context),
        ...staffFigures(readPeriod(context.db, staff, startDate, endDate)),
      };
    },
    getAttendanceRealTimeStat: (day, context) => ({
      company: companyOf(day.companyId, context),
      ...realTime(day, context).figures,
    }),
    getAttendanceRealTimeCardedDetail: (day, context) =>
      realTime(day, context).cardedDetail(day.type),
    getAttendanceRealTimeUnCardDetail: (day, context) =>
      realTime(day, context).unCardedDetail(day.type),
    getCompanyAttendanceSummary: ({ query }, context) =>
      pageOf(inCategory(summariesOf(query, context), query.type), query.pageable),
    ...faceQuery,
  },

  mutation: faceMutation,

  types: {
    AttendanceSummary: {
      company: ({ staff }: Summary, _, context) => companyOf(staff.companyId, context),
    },
  },
});
