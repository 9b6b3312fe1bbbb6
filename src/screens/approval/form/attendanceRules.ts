import graphClient from "@/core/data/GraphqlClient";
import { itemsOf, type VariablesOf } from "@/core/data/graphql";
import {
  calculateDurationGql,
  getDateTypeGql,
  getOverTimeGql,
  getStaffHolidayBalanceListGql,
  getStaffNearlyMissCardTimeGql,
  getStaffReplyCardsGql,
} from "./attendanceGql";

// What attendance says about leave, overtime and missed clock-ins.

export const getStaffHolidayBalanceList = async (companyId: string, staffId: string) =>
  itemsOf(await graphClient.ask(getStaffHolidayBalanceListGql, { companyId, staffId }));

/** How much working time lies between two moments; null when there is no answer to that. */
export async function calculateDuration(variables: VariablesOf<typeof calculateDurationGql>) {
  const answer = await graphClient.ask(calculateDurationGql, variables);
  return answer?.resultNum ?? null;
}

/** "Work", "Rest" or "Holiday". */
export const getDateType = (date: string) => graphClient.ask(getDateTypeGql, { date });

export const getStaffOverTimeRule = (companyId: string, staffId: string) =>
  graphClient.queryWrap({ query: getOverTimeGql, variables: { companyId, staffId } });

export const getStaffNearlyMissCardTime = async (staffId: string) =>
  (await graphClient.ask(getStaffNearlyMissCardTimeGql, { staffId })) ?? "";

/** The clock-ins missed around a time, and how many may still be made up for. */
export async function getStaffReplyCards(staffId: string, cardTime: string) {
  const answer = await graphClient.queryWrap({
    query: getStaffReplyCardsGql,
    variables: { staffId, cardTime, date: cardTime.slice(0, 10) },
  });
  const { usedNum, surplusNum, replyDay } = answer.getStaffCardReplyRuleInfo ?? {};
  return {
    cards: itemsOf(answer.getStaffReplyCards),
    usedNum: usedNum ?? 0,
    surplusNum: surplusNum ?? 0,
    replyDay: replyDay ?? 0,
  };
}
