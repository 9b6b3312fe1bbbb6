import { observableRef } from "mobx";
import { BaseStore } from "@/core/data/BaseStore";
import { itemsOf } from "@/core/data/graphql";
import { formatDate } from "@/core/utils/dates";
import {
  type CalendarDay,
  GetCompanyAttendanceMonthCard,
  GetStaff,
  GetStaffAttendanceCardsByDate,
  type MonthCard,
} from "./calendarGql";

/** One staff member's punches, month by month. */
export class AttendanceCalendarStore extends BaseStore {
  /** The month read last. */
  attendanceMonthCard: Partial<MonthCard> = {};
  /** The days of all months read so far on which something was wrong. */
  abnormalDays: ReadonlySet<string> = new Set();
  attendanceCardsByDate: Partial<CalendarDay> = {};

  constructor() {
    super();
    this.track({
      attendanceMonthCard: observableRef,
      abnormalDays: observableRef,
      attendanceCardsByDate: observableRef,
    });
  }

  /** The user's own record in a company; nothing for those who don't belong to it. */
  async getStaff(companyId: string) {
    const answer = await this.graphClient.ask(GetStaff, { companyId });
    return answer?.myStaff;
  }

  /** `month` is "yyyy-MM". */
  async getCompanyAttendanceMonthCard(staffId: string, month: string) {
    const answer = await this.graphClient.ask(GetCompanyAttendanceMonthCard, { staffId, month });
    const attendanceMonthCard: Partial<MonthCard> = answer ?? {};
    const days = new Set(this.abnormalDays);
    for (const { date, status } of itemsOf(attendanceMonthCard.details)) {
      if (status === "Abnormal") days.add(date ?? "");
      else days.delete(date ?? "");
    }
    this.setState({ attendanceMonthCard, abnormalDays: days });
  }

  getStaffAttendanceCardsByDate(staffId: string, companyId: string, day: string) {
    const dateTime = `${day} ${formatDate(Date.now(), "hh:mm:ss")}`;
    return this.load({
      subject: [staffId, day],
      fields: ["attendanceCardsByDate"],
      read: () =>
        this.graphClient.queryWrap({
          query: GetStaffAttendanceCardsByDate,
          variables: { companyId, staffId, dateTime },
        }),
      show: (answer) => ({ attendanceCardsByDate: answer.getStaffAttendanceCardsByDate ?? {} }),
    });
  }
}
