/*
 * Reads the company's check records page by page for a given filter, and derives the type of a
 * list entry from the query.
 */
import { pagedAnswer } from "@/components/list/pagedList";
import { BaseStore } from "@/core/data/BaseStore";
import type { ItemOf, ResultOf, VariablesOf } from "@/core/data/graphql";
import { GetOwnRecords } from "./recordGql";

export type OwnRecord = ItemOf<
  NonNullable<ResultOf<typeof GetOwnRecords>["getSpecialInspectTaskRecords"]>["items"]
>;
/**
 * Leaves out the two variables that the method sets itself, so callers can't ask for summaries or
 * another page size.
 */
type Filter = Omit<VariablesOf<typeof GetOwnRecords>, "pageable" | "sumRecord">;

/** The check records that somebody fills in for the company. */
class SpecialInspectMyRecordsStore extends BaseStore {
  async getSpecialInspectTaskRecords(filter: Filter, page: number) {
    return pagedAnswer(
      await this.graphClient.ask(GetOwnRecords, {
        ...filter,
        sumRecord: false,
        pageable: { page, size: 15, order: "id|desc" },
      }),
    );
  }
}

export default new SpecialInspectMyRecordsStore({ loading: false });
