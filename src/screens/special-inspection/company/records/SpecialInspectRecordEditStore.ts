import { BaseStore } from "@/core/data/BaseStore";
import type { ResultOf, VariablesOf } from "@/core/data/graphql";
import { ConfirmSummary, GetRecordToEdit, SaveRecord, SubmitRecord } from "./recordGql";

export type RecordToEdit = NonNullable<
  ResultOf<typeof GetRecordToEdit>["getSpecialInspectTaskRecord"]
>;

/** A company's check record while it is being filled in. */
class SpecialInspectRecordEditStore extends BaseStore {
  async getSpecialInspectTaskRecord(id: string) {
    const answer = await this.graphClient.queryWrap({ query: GetRecordToEdit, variables: { id } });
    return answer.getSpecialInspectTaskRecord;
  }

  specialInspectTaskRecordEdit(variables: VariablesOf<typeof SaveRecord>) {
    return this.graphClient.mutateWrap({ mutation: SaveRecord, variables });
  }

  /** Where others have submitted before, the answer asks to settle the project's summary. */
  async specialInspectTaskRecordSubmit(variables: VariablesOf<typeof SubmitRecord>) {
    const answer = await this.graphClient.mutateWrap({ mutation: SubmitRecord, variables });
    return answer.specialInspectTaskRecordSubmit;
  }

  specialInspectTaskSumRecordConfirm(variables: VariablesOf<typeof ConfirmSummary>) {
    return this.graphClient.mutateWrap({ mutation: ConfirmSummary, variables });
  }
}

export default new SpecialInspectRecordEditStore({ loading: false });
