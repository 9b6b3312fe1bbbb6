/*
 * Holds what the clock asks of the server and sends to it: the user's staff record, the day with
 * its group and cards, the two ways to store a punch, a callback about a card, and the set-up for
 * comparing faces. The types at the end are derived from these documents, so the code that picks a
 * card, checks the range or sends a form follows the selected fields.
 */
import { graphql, type ItemOf, type ResultOf, type VariablesOf } from "@/core/data/graphql";

/**
 * The places and range of `attendanceGroup` are what `position.ts` falls back on while the day
 * hasn't been read, or when it has a group but brings no details of it.
 */
export const GetMyStaffGql = graphql(`
  query getMyStaff($userId: String, $companyId: String) {
    getUser(id: $userId) {
      id
      myCompanies(companyId: $companyId) {
        id
        myStaff {
          id
          name
          attendanceGroup {
            id
            name
            coordinates {
              longitude
              latitude
              address
              remark
            }
            range
          }
        }
      }
    }
  }
`);

/** A card of one day, as the clock and the calendar show it. */
export const DayCard = graphql(`
  fragment DayCard on AttendanceCard {
    id
    sheetNames
    pics
    isFaceCard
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
`);

/**
 * `currentDateTime` also tells whether the day has been read: without it `position.ts` uses the
 * staff member's own group. Once it is there, a false `isHaveGroup` means that no place limits the
 * punch.
 */
export const GetStaffAttendanceCardsByDateGql = graphql(
  `
  query getStaffAttendanceCardsByDate($companyId: String!, $staffId: String!, $dateTime: String!) {
    getStaffAttendanceCardsByDate(companyId: $companyId, staffId: $staffId, dateTime: $dateTime) {
      isDayOff
      currentDateTime
      isHaveGroup
      group {
        id
        name
        mustPic
        allowOutWork
        mustRemarkForOutWork
        mustPicForOutWork
        coordinates {
          longitude
          latitude
          address
          remark
        }
        range
        weekDays {
          day
          shiftTimes {
            workStart
            workEnd
            startFrom
            startTo
            endFrom
            endTo
          }
        }
      }
      cards {
        ...DayCard
      }
    }
  }
`,
  [DayCard],
);

/**
 * Selects the same four fields as the punch with a face below, so that either answer can serve as
 * a `PunchedCard`. A field added to one is needed in the other too.
 */
export const AttendanceCardNormalCreateGql = graphql(`
  mutation attendanceCardNormalCreate($card: AttendanceCardNormalForm!) {
    attendanceCardNormalCreate(card: $card) {
      id
      isCarded
      punchTime
      startFlag
    }
  }
`);

export const AttendanceCardFacedCreateGql = graphql(`
  mutation attendanceCardFacedCreate($card: AttendanceCardFacedForm!) {
    attendanceCardFacedCreate(card: $card) {
      id
      isCarded
      punchTime
      startFlag
    }
  }
`);

export const AttendanceCardCreateCallBackGql = graphql(`
  mutation attendanceCardCreateCallBack($cardId: String!, $staffId: String!, $type: String) {
    attendanceCardCreateCallBack(cardId: $cardId, staffId: $staffId, type: $type)
  }
`);

/**
 * Asks for the company's settings and the staff member's face in one request, so both arrive
 * together.
 */
export const GetFaceConfigGql = graphql(`
  query getFaceConfig($companyId: String!, $staffId: String!) {
    getCompanyAttendanceConfig(companyId: $companyId) {
      phoneNum
    }
    getStaffCardConfig(staffId: $staffId) {
      faceUrl
      staff {
        id
      }
    }
  }
`);

/**
 * A user may be missing, and so may the staff record within a company; both nulls are taken off to
 * reach the type of the record itself.
 */
type User = NonNullable<ResultOf<typeof GetMyStaffGql>["getUser"]>;
export type MyStaff = NonNullable<ItemOf<User["myCompanies"]>["myStaff"]>;
export type DayCards = NonNullable<
  ResultOf<typeof GetStaffAttendanceCardsByDateGql>["getStaffAttendanceCardsByDate"]
>;
export type AttendanceCard = ItemOf<DayCards["cards"]>;
/** The card to punch; a free punch is only a start or an end. */
export type PunchTarget = Partial<AttendanceCard>;
export type PunchedCard = NonNullable<
  ResultOf<typeof AttendanceCardNormalCreateGql>["attendanceCardNormalCreate"]
>;
/**
 * Both forms are read from the variables of their mutation, so a changed input type shows up where
 * the form is filled in.
 */
export type NormalForm = VariablesOf<typeof AttendanceCardNormalCreateGql>["card"];
export type FacedForm = VariablesOf<typeof AttendanceCardFacedCreateGql>["card"];
