/*
 * Checks which page recordOf picks for a linked record, depending on the task's type, its state,
 * whether the record is submitted and who is looking.
 */
import type { ProjectTask } from "./TaskDetailStore";
import { recordOf } from "./taskRecord";

/**
 * Builds only the fields that recordOf reads, hence the cast through unknown. The record is always
 * "9" and the viewer "7", so an auditMemberId of "7" makes the viewer the auditor.
 */
const open = (
  typeFlag: string,
  relation: { isCommit: boolean; auditMemberId?: string },
  status: string,
  isExecutor: boolean,
) => {
  const task = { taskType: { typeFlag }, status, relation: { id: "9", ...relation } };
  return recordOf(task as unknown as ProjectTask, { memberId: "7", isExecutor })?.name;
};
const draft = { isCommit: false };
const sent = { isCommit: true };

// The same draft opens differently for its executor and for others. The last row shows that a
// record alone isn't enough: type "Common" leads nowhere.
test.each([
  ["Patrol", draft, "Perform", true, "PatrolSheet"],
  ["Patrol", draft, "Perform", false, "PatrolSheetDetail"],
  ["Patrol", sent, "Perform", true, "PatrolSheetDetail"],
  ["WorkSupervise", draft, "Perform", true, "SiteEdit"],
  ["WorkSupervise", draft, "Finish", true, "SiteDetail"],
  ["WorkSupervise", { isCommit: false, auditMemberId: "7" }, "Finish", false, "EditSiteLog"],
  ["WorkSupervise", { isCommit: true, auditMemberId: "7" }, "Finish", false, "SiteDetail"],
  ["LotAccept", draft, "Perform", true, "CreateAccept"],
  ["LotAccept", sent, "Perform", false, "LotAcceptDetail"],
  ["EquipmentAccept", draft, "Perform", true, "AcceptMaterialCreate"],
  ["PieceWitnessInspect", draft, "Perform", false, "ExamineDetail"],
  ["Common", sent, "Perform", true, undefined],
])("the record of a %s task (%j, %s, executor: %s) opens in %s", (...row) => {
  const [typeFlag, relation, status, isExecutor, route] = row;
  expect(open(typeFlag, relation, status, isExecutor)).toBe(route);
});
