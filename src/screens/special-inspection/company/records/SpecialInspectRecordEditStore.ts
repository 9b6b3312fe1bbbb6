import { BaseStore } from "@/core/data/BaseStore";
import type { ResultOf, VariablesOf } from "@/core/data/graphql";
import { ConfirmSummary, GetRecordToEdit, SaveRecord, SubmitRecord } from "./recordGql";

export type RecordToEdit = NonNullable<
  ResultOf<typeof GetRecordToEdit>["getSpecialInspectTaskRecord"]
>;

/** A company's check record while it is being filled in. */
class SpecialInspectRecordEditStore extends BaseStore {
  getSpecialInspectTaskRecord(id: string) {
    return this.graphClient.ask(GetRecordToEdit, { id });
  }

  specialInspectTaskRecordEdit(variables: VariablesOf<typeof SaveRecord>) {
    return this.graphClient.mutateWrap({ mutation: SaveRecord, variables });
  }

  /** Where others have submitted before, the answer asks to settle the project's summary. */
  specialInspectTaskRecordSubmit(variables: VariablesOf<typeof SubmitRecord>) {
    return this.graphClient.tell(SubmitRecord, variables);
  }

  specialInspectTaskSumRecordConfirm(variables: VariablesOf<typeof ConfirmSummary>) {
    return this.graphClient.mutateWrap({ mutation: ConfirmSummary, variables });
  }
}

export default new SpecialInspectRecordEditStore({ loading: false });
