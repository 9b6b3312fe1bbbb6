/*
 * Fetches the staff behind a company figure one page at a time, for the range that the caller
 * passes in.
 */
import { pagedAnswer } from "@/components/list";
import { BaseStore } from "@/core/data/BaseStore";
import appStore from "@/core/session/AppStore";
import type { DateRange } from "./periods";
import { GetCompanyAttendanceSummary } from "./statisticsGql";

const PAGE_SIZE = 10;

/** The staff behind one of the company's figures. */
export class WeekMonthCardDetailStore extends BaseStore {
  async getCompanyAttendanceSummary(type: string, dateRange: DateRange, page = 0) {
    // A falsy type spreads nothing, so the query then has no type field and isn't narrowed to a
    // category.
    return pagedAnswer(
      await this.graphClient.ask(GetCompanyAttendanceSummary, {
        query: {
          ...(type && { type }),
          ...dateRange,
          companyId: appStore.companyId,
          pageable: { page, size: PAGE_SIZE },
        },
      }),
    );
  }
}

export default new WeekMonthCardDetailStore();
