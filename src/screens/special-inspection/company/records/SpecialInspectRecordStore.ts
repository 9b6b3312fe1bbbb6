import { BaseStore } from "@/core/data/BaseStore";
import { type ItemOf, itemsOf, type ResultOf, type VariablesOf } from "@/core/data/graphql";
import { FindRecords, GetRecord } from "./recordGql";

export type CompanyRecord = NonNullable<ResultOf<typeof GetRecord>["getSpecialInspectTaskRecord"]>;
export type RecordProblem = ItemOf<CompanyRecord["problems"]>;

/** The check records of a company's tasks, to be read. */
class SpecialInspectRecordStore extends BaseStore {
  /** Null once the record is gone. */
  getSpecialInspectTaskRecord(id: string) {
    return this.graphClient.ask(GetRecord, { id });
  }

  /** The first record that fits: one checker's, or a project's summary. */
  async getSpecialInspectTaskRecords(filter: VariablesOf<typeof FindRecords>) {
    const answer = await this.graphClient.ask(FindRecords, filter);
    return itemsOf(answer?.items)[0];
  }
}

export default new SpecialInspectRecordStore({ loading: false });
