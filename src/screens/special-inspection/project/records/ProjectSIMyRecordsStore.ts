/*
 * Reads a project's check records, either as a filtered list in pages or singly by id.
 */
import { pagedAnswer } from "@/components/list/pagedList";
import { BaseStore } from "@/core/data/BaseStore";
import type { ItemOf, ResultOf, VariablesOf } from "@/core/data/graphql";
import { GetOwnRecords, GetRecord } from "./recordGql";

export type OwnRecord = ItemOf<
  NonNullable<ResultOf<typeof GetOwnRecords>["getProjectSpecialInspectTaskRecords"]>["items"]
>;
/**
 * The method sets these two variables itself, so a filter can't carry them.
 */
type Filter = Omit<VariablesOf<typeof GetOwnRecords>, "pageable" | "sumRecord">;

/** The check records that people fill in for a project. */
class ProjectSIMyRecordsStore extends BaseStore {
  /**
   * Asks for 15 records at a time by falling id, and leaves summaries out by a fixed sumRecord of
   * false.
   */
  async getProjectSpecialInspectTaskRecords(filter: Filter, page: number) {
    return pagedAnswer(
      await this.graphClient.ask(GetOwnRecords, {
        ...filter,
        sumRecord: false,
        pageable: { page, size: 15, order: "id|desc" },
      }),
    );
  }

  /** Null once the record is gone. */
  getProjectSpecialInspectTaskRecord(id: string) {
    return this.graphClient.ask(GetRecord, { id });
  }
}

export default new ProjectSIMyRecordsStore({ loading: false });
