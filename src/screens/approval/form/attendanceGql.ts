/*
 * Holds the GraphQL queries by which the approval form asks about leave balances, working time,
 * overtime rules and missed clock-ins. The functions in attendanceRules.ts send them and hand back
 * the parts that the form uses. The types at the end are derived from the selections, so adding or
 * dropping a field in a query changes the matching type as well.
 */
import { graphql, type ItemOf, type ResultOf } from "@/core/data/graphql";

export const getStaffHolidayBalanceListGql = graphql(`
  query getStaffHolidayBalanceList($companyId: String!, $staffId: String!) {
    getStaffHolidayBalanceList(companyId: $companyId, staffId: $staffId) {
      id
      holiday {
        id
        name
        unitType
      }
      balance
      unitType
    }
  }
`);

/**
 * busId is the one variable that may be left out. The caller keeps resultNum alone, and turns a
 * missing answer into null.
 */
export const calculateDurationGql = graphql(`
  query calculateDurationNew(
    $staffId: String!
    $startTime: String!
    $endTime: String!
    $type: String!
    $busId: String
  ) {
    calculateDurationNew(
      staffId: $staffId
      startTime: $startTime
      endTime: $endTime
      type: $type
      busId: $busId
    ) {
      canEdit
      minNum
      resultNum
    }
  }
`);

export const getDateTypeGql = graphql(`
  query getDateType($date: String!) {
    getDateType(date: $date)
  }
`);

/**
 * Two root fields travel in one request, so the whole answer is needed and the caller uses
 * queryWrap instead of ask, which serves the queries with one root field.
 */
export const getOverTimeGql = graphql(`
  query getStaffOverTimeRule($companyId: String!, $staffId: String!) {
    getStaffOverTimeRule(companyId: $companyId, staffId: $staffId) {
      id
      weekdayDetail {
        payOvertime
        payType
      }
      restDayDetail {
        payOvertime
        payType
      }
      holidayDetail {
        payOvertime
        payType
      }
    }
    getCompanyAttendanceConfig(companyId: $companyId) {
      id
      overTimeUnit
    }
  }
`);

export const getStaffNearlyMissCardTimeGql = graphql(`
  query getStaffNearlyMissCardTime($staffId: String!) {
    getStaffNearlyMissCardTime(staffId: $staffId)
  }
`);

/**
 * The date goes to the rule query alone; the caller cuts it from the first ten characters of
 * cardTime.
 */
export const getStaffReplyCardsGql = graphql(`
  query getStaffReplyCards($staffId: String!, $cardTime: String!, $date: String) {
    getStaffReplyCards(staffId: $staffId, cardTime: $cardTime) {
      cardId
      date
      cardTime
      startFlag
      status
    }
    getStaffCardReplyRuleInfo(staffId: $staffId, date: $date) {
      usedNum
      surplusNum
      replyDay
    }
  }
`);

export type HolidayBalance = ItemOf<
  ResultOf<typeof getStaffHolidayBalanceListGql>["getStaffHolidayBalanceList"]
>;
export type OverTimeRule = NonNullable<ResultOf<typeof getOverTimeGql>["getStaffOverTimeRule"]>;
type Replies = ResultOf<typeof getStaffReplyCardsGql>;
export type ReplyCard = ItemOf<Replies["getStaffReplyCards"]>;
