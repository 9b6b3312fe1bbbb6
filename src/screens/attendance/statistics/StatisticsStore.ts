/*
 * Holds the period and the day that the attendance screens share, and asks for the statistics that
 * go with them. The period starts blank, so resetCurrDate or setRangeType has to run before a step
 * or a request for a week or month; PeriodFigures sees to that as it opens. Requests read the
 * shared values when they are called, so the period must be moved first and loaded after.
 */
import { action, observable, observableRef } from "mobx";
import { BaseStore } from "@/core/data/BaseStore";
import type { ResultOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import { getDayTime } from "@/core/utils/dates";
import { type DateRange, periodAfter, periodBefore, periodOf, type RangeType } from "./periods";
import {
  GetAttendanceRealTimeStat,
  getAttendanceCompanyStatGql,
  getAttendanceStaffStatGql,
} from "./statisticsGql";

export type StaffStat = ResultOf<typeof getAttendanceStaffStatGql>["getAttendanceStaffStat"];
export type CompanyStat = ResultOf<typeof getAttendanceCompanyStatGql>["getAttendanceCompanyStat"];

/** The period and the day that the attendance statistics are shown for. */
export class StatisticsStore extends BaseStore {
  rangeType: RangeType = "week";
  dateRange: DateRange = { startDate: "", endDate: "" };
  /** The day chosen for the real-time statistics; "" while that is today. */
  chosenDay = "";

  /**
   * dateRange is tracked by reference: assigning it notifies observers, while writing to a date
   * inside it wouldn't.
   */
  constructor() {
    super();
    this.track({
      rangeType: observable,
      dateRange: observableRef,
      chosenDay: observable,
      chooseDay: action,
      setRangeType: action,
      resetCurrDate: action,
      preDate: action,
      nextDate: action,
    });
  }

  get realTimeDate() {
    return this.chosenDay || getDayTime(0);
  }
  /**
   * Choosing today clears the choice, so that realTimeDate goes on asking for the current day. A
   * stored today would have become yesterday after midnight.
   */
  chooseDay(day: string) {
    this.chosenDay = day === getDayTime(0) ? "" : day;
  }

  /** Back to today, also when the kind stays. */
  setRangeType(type: RangeType) {
    // Set before the reset, which works out the range from it; the other way round, a change to
    // "month" would leave a week's range.
    this.rangeType = type;
    this.resetCurrDate();
  }

  resetCurrDate() {
    this.dateRange = periodOf(this.rangeType, new Date());
  }

  /**
   * Steps from the range held now, not from today, so two calls go back two periods.
   */
  preDate() {
    this.dateRange = periodBefore(this.rangeType, this.dateRange);
  }

  nextDate() {
    this.dateRange = periodAfter(this.rangeType, this.dateRange);
  }

  getAttendanceCompanyStat() {
    return this.graphClient.ask(getAttendanceCompanyStatGql, {
      companyId: appStore.companyId,
      ...this.dateRange,
    });
  }

  getAttendanceStaffStat(staffId: string) {
    return this.graphClient.ask(getAttendanceStaffStatGql, { staffId, ...this.dateRange });
  }

  getAttendanceRealTimeStat() {
    return this.graphClient.ask(GetAttendanceRealTimeStat, {
      companyId: appStore.companyId,
      date: this.realTimeDate,
    });
  }
}

export default new StatisticsStore();
