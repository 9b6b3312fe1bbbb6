import { pagedAnswer } from "@/components/list";
import { BaseStore } from "@/core/data/BaseStore";
import appStore from "@/core/session/AppStore";
import type { DateRange } from "./periods";
import { GetCompanyAttendanceSummary } from "./statisticsGql";

const PAGE_SIZE = 10;

/** The staff behind one of the company's figures. */
export class WeekMonthCardDetailStore extends BaseStore {
  async getCompanyAttendanceSummary(type: string, dateRange: DateRange, page = 0) {
    const { getCompanyAttendanceSummary } = await this.graphClient.queryWrap({
      query: GetCompanyAttendanceSummary,
      variables: {
        query: {
          ...(type && { type }),
          ...dateRange,
          companyId: appStore.companyId,
          pageable: { page, size: PAGE_SIZE },
        },
      },
    });
    return pagedAnswer(getCompanyAttendanceSummary);
  }
}

export default new WeekMonthCardDetailStore();
