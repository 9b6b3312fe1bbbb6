/*
 * Reads one check record for the form and sends it back, either as an edit or as a submission.
 * Both writes take the same variables, so a caller can switch between them without rebuilding what
 * it sends.
 */
import { BaseStore } from "@/core/data/BaseStore";
import type { ResultOf, VariablesOf } from "@/core/data/graphql";
import {
  GetRecordToEdit,
  projectSpecialInspectTaskRecordEdit,
  projectSpecialInspectTaskRecordSubmit,
} from "./recordGql";

export type RecordToEdit = NonNullable<
  ResultOf<typeof GetRecordToEdit>["getProjectSpecialInspectTaskRecord"]
>;
/**
 * Taken from the submit mutation because its form is required; the edit mutation would also accept
 * a missing one.
 */
type Sent = VariablesOf<typeof projectSpecialInspectTaskRecordSubmit>;

/** A project's check record while it is being filled in. */
class ProjectSIRecordEditStore extends BaseStore {
  getProjectSpecialInspectTaskRecord(id: string) {
    return this.graphClient.ask(GetRecordToEdit, { id });
  }

  specialInspectTaskRecordEdit(variables: Sent) {
    return this.graphClient.mutateWrap({
      mutation: projectSpecialInspectTaskRecordEdit,
      variables,
    });
  }

  projectSpecialInspectTaskRecordSubmit(variables: Sent) {
    return this.graphClient.mutateWrap({
      mutation: projectSpecialInspectTaskRecordSubmit,
      variables,
    });
  }
}

export default new ProjectSIRecordEditStore({ loading: false });
