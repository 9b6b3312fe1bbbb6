/*
 * The queries of the attendance calendar: the staff of a company, a month of one staff member with
 * a status by date, and the cards of a single day. The day's cards build on the clock's `DayCard`
 * fragment, so both screens read the same basic fields.
 */
import { graphql, type ResultOf } from "@/core/data/graphql";
import { DayCard } from "./clockInGql";

export const GetStaff = graphql(`
  query getStaff($companyId: String!) {
    getCompanyById(id: $companyId) {
      id
      name
      myStaff {
        id
        name
      }
    }
  }
`);

export const GetCompanyAttendanceMonthCard = graphql(`
  query getCompanyAttendanceMonthCard($staffId: String!, $month: String!) {
    getCompanyAttendanceMonthCard(staffId: $staffId, month: $month) {
      staff {
        id
        name
        user {
          id
          avatar
        }
        attendanceGroup {
          id
          name
        }
      }
      details {
        date
        status
      }
    }
  }
`);

/**
 * Adds `hisLocation` and `hisPunchTime` to the shared card fields. `DayCard` is spread in the text
 * and also handed over in the list, which belong together.
 */
export const GetStaffAttendanceCardsByDate = graphql(
  `
  query getStaffAttendanceCardsByDate($companyId: String!, $staffId: String!, $dateTime: String!) {
    getStaffAttendanceCardsByDate(companyId: $companyId, staffId: $staffId, dateTime: $dateTime) {
      isDayOff
      currentDateTime
      cards {
        ...DayCard
        hisLocation {
          address
        }
        hisPunchTime
      }
    }
  }
`,
  [DayCard],
);

/**
 * Null is taken off here, so an empty answer has to be dealt with before a value gets this type.
 */
export type MonthCard = NonNullable<
  ResultOf<typeof GetCompanyAttendanceMonthCard>["getCompanyAttendanceMonthCard"]
>;
export type CalendarDay = NonNullable<
  ResultOf<typeof GetStaffAttendanceCardsByDate>["getStaffAttendanceCardsByDate"]
>;
