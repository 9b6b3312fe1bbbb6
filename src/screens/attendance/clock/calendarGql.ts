import { graphql, type ResultOf } from "@/core/data/graphql";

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

export const GetStaffAttendanceCardsByDate = graphql(`
  query getStaffAttendanceCardsByDate($companyId: String!, $staffId: String!, $dateTime: String!) {
    getStaffAttendanceCardsByDate(companyId: $companyId, staffId: $staffId, dateTime: $dateTime) {
      isDayOff
      currentDateTime
      cards {
        id
        sheetNames
        pics
        isFaceCard
        hisLocation {
          address
        }
        hisPunchTime
        replyStatus
        isReplyCard
        statuses
        startFlag
        isCarded
        puncher {
          id
          user {
            id
          }
        }
        date
        requireTime
        flexMinutes
        punchTime
        location {
          address
        }
        remark
        sheet {
          id
        }
      }
    }
  }
`);

export type MonthCard = NonNullable<
  ResultOf<typeof GetCompanyAttendanceMonthCard>["getCompanyAttendanceMonthCard"]
>;
export type CalendarDay = NonNullable<
  ResultOf<typeof GetStaffAttendanceCardsByDate>["getStaffAttendanceCardsByDate"]
>;
