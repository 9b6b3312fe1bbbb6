import { ProblemFinalStatusListMap } from "@/components/maps";
import { getListColor, getListLabel } from "@/core/utils/lists";
import type { CompanyRecord, RecordProblem } from "./SpecialInspectRecordStore";

/** What has become of a problem in its project. */
export const finalState = ({ finalStatus }: RecordProblem) => ({
  label: getListLabel(finalStatus, ProblemFinalStatusListMap),
  color: getListColor(finalStatus, ProblemFinalStatusListMap),
});

/** Nothing is added to the record any more: its score counts. */
export const isFinal = ({ status, task }: CompanyRecord) =>
  task?.status === "Complete" || status === "Finish";
