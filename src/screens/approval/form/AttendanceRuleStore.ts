import { BaseStore } from "@/core/data/BaseStore";
import { itemsOf, type VariablesOf } from "@/core/data/graphql";
import {
  calculateDurationGql,
  getDateTypeGql,
  getOverTimeGql,
  getStaffHolidayBalanceListGql,
  getStaffNearlyMissCardTimeGql,
  getStaffReplyCardsGql,
} from "./attendanceGql";

/** What attendance says about leave, overtime and missed clock-ins. */
export class AttendanceRuleStore extends BaseStore {
  async getStaffHolidayBalanceList(companyId: string, staffId: string) {
    return itemsOf(
      await this.graphClient.ask(getStaffHolidayBalanceListGql, { companyId, staffId }),
    );
  }

  /** How much working time lies between two moments; null when there is no answer to that. */
  async calculateDuration(variables: VariablesOf<typeof calculateDurationGql>) {
    const answer = await this.graphClient.ask(calculateDurationGql, variables);
    return answer?.resultNum ?? null;
  }

  /** "Work", "Rest" or "Holiday". */
  getDateType(date: string) {
    return this.graphClient.ask(getDateTypeGql, { date });
  }

  getStaffOverTimeRule(companyId: string, staffId: string) {
    return this.graphClient.queryWrap({
      query: getOverTimeGql,
      variables: { companyId, staffId },
    });
  }

  async getStaffNearlyMissCardTime(staffId: string) {
    return (await this.graphClient.ask(getStaffNearlyMissCardTimeGql, { staffId })) ?? "";
  }

  /** The clock-ins missed around a time, and how many may still be made up for. */
  async getStaffReplyCards(staffId: string, cardTime: string) {
    const answer = await this.graphClient.queryWrap({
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
}

export default new AttendanceRuleStore({ loading: false });
