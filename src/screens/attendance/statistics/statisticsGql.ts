/*
 * Holds the GraphQL queries behind the attendance statistics. They cover a company or a staff
 * member over a span of days, a company's real-time counts and lists for a single day, and a paged
 * summary by staff member. The queries that list people share one fragment, so a list row can rely
 * on the same fields wherever it comes from. Each answer arrives under the query's own name, which
 * is the key that callers and tests read.
 */
import { graphql } from "@/core/data/graphql";

/**
 * Returns bare counts for the span, with no details of who is behind them.
 */
export const getAttendanceCompanyStatGql = graphql(`
  query getAttendanceCompanyStat($companyId: String!, $startDate: String!, $endDate: String!) {
    getAttendanceCompanyStat(companyId: $companyId, startDate: $startDate, endDate: $endDate) {
      company {
        id
        name
      }
      attendanceNum
      avgWorkHours
      lateNum
      earlyNum
      missCardNum
      absentNum
      outWorkNum
    }
  }
`);

/**
 * Most blocks pair a figure with the details that explain it, the shape staffFigures turns into
 * rows. A field dropped here doesn't fail there but shows up as 0, so change the two together.
 * leaveDetails is a list, with one entry for each kind of leave.
 */
export const getAttendanceStaffStatGql = graphql(`
  query getAttendanceStaffStat($staffId: String!, $startDate: String!, $endDate: String!) {
    getAttendanceStaffStat(staffId: $staffId, startDate: $startDate, endDate: $endDate) {
      id
      company {
        id
        name
      }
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
      attendanceInfo {
        attendanceDays
        details
      }
      offAttendanceInfo {
        attendanceDays
        details
      }
      workHoursInfo {
        avgWorkHours
        details
      }
      dayOffsInfo {
        dayOffs
        details
      }
      lateInfo {
        lateNum
        lateMinutes
        details
      }
      earlyInfo {
        earlyNum
        earlyMinutes
        details
      }
      missCardInfo {
        missCardNum
        details
      }
      absentNumInfo {
        absentNum
        details
      }
      outWorkInfo {
        outWorkNum
        details
      }
      actualAttendanceDays {
        attendanceDays
        details
      }
      replyCardInfo {
        replyCardNum
        details
      }
      outWorkSheetInfo {
        outWorkSheet
        details
      }
      businessTripInfo {
        businessTrip
        details
      }
      overtimeInfo {
        overtime
        details
      }
      leaveDetails {
        holidayId
        holidayName
        duration
        details
      }
    }
  }
`);

/**
 * Takes one date instead of a start and an end, and counts only; the people behind the counts come
 * from the two detail queries below.
 */
export const GetAttendanceRealTimeStat = graphql(`
  query getAttendanceRealTimeStat($companyId: String!, $date: String!) {
    getAttendanceRealTimeStat(companyId: $companyId, date: $date) {
      company {
        id
        name
      }
      cardStaffNum
      groupStaffNum
      lateNum
      earlyNum
      missCardNum
      outWorkNum
    }
  }
`);

/**
 * It must be declared before the queries that take it in. It can be spread only where the schema's
 * type fits CountedStaff.
 */
const ListedStaff = graphql(`
  fragment ListedStaff on CountedStaff {
    id
    name
    user {
      id
      avatar
    }
    department {
      id
      name
    }
  }
`);

/**
 * Asks for one category's people, yet the counts of the other categories come in the same answer.
 * The store's tags are made from these counts: with allCardNum 3, lateNum 0 and outWorkNum 2 it
 * offers everybody and OutWork, but not the late.
 */
export const GetAttendanceRealTimeCardedDetail = graphql(
  `
  query getAttendanceRealTimeCardedDetail($companyId: String!, $date: String!, $type: String!) {
    getAttendanceRealTimeCardedDetail(companyId: $companyId, date: $date, type: $type) {
      allCardNum
      lateNum
      earlyNum
      outWorkNum
      missCardNum
      normalNum
      dayOffNum
      leaveNum
      goOutNum
      tripNum
      details {
        staff {
          ...ListedStaff
        }
        punchStatus
      }
    }
  }
`,
  [ListedStaff],
);

/**
 * The counterpart for people without a card record. It has its own set of counts, and its total is
 * allUnCardNum, not allMissCardNum.
 */
export const GetAttendanceRealTimeUnCardDetail = graphql(
  `
  query getAttendanceRealTimeUnCardDetail($companyId: String!, $date: String!, $type: String!) {
    getAttendanceRealTimeUnCardDetail(companyId: $companyId, date: $date, type: $type) {
      allMissCardNum
      allUnCardNum
      absentNum
      leaveNum
      goOutNum
      tripNum
      details {
        staff {
          ...ListedStaff
        }
        punchStatus
      }
    }
  }
`,
  [ListedStaff],
);

/**
 * All conditions travel in the single query input. The page block gives the total beside the
 * items, so a caller can tell whether more pages follow. The day and hour figures are plain fields
 * here, without the details that the staff query carries.
 */
export const GetCompanyAttendanceSummary = graphql(
  `
  query getCompanyAttendanceSummary($query: AttendanceSumQuery!) {
    getCompanyAttendanceSummary(query: $query) {
      page {
        totalElements
        pageNumber
        pageSize
      }
      items {
        id
        company {
          id
          name
        }
        staff {
          ...ListedStaff
        }
        actualAttendanceDays
        attendanceDays
        workHours
        dayOffs
        lateNum
        lateMinutes
        earlyNum
        earlyMinutes
        missCardNum
        outWorkNum
        absentDays
        overTimeHours
        leaveHours
        changeHours
      }
    }
  }
`,
  [ListedStaff],
);
