/*
 * Turns an approval form and the values filled into it into the steps of a sheet, each with the
 * people who decide. Steps whose condition is not met drop out first; then each remaining step
 * finds its approvers by department, by project or from a fixed list. A step that ends up with
 * nobody is refused at once, so no sheet comes out that cannot be decided.
 */
import type { Database } from "../core/database";
import { Refusal } from "../core/errors";
import { staffWith } from "../people/staffWith";
import type { FlowAppRow, NodeDef, SheetNode, SheetValue } from "./records";

const NOBODY = "当前条件没有设置审批人，请报告错误信息给管理员!";

type Values = readonly Partial<SheetValue>[];

/**
 * Gives undefined for a title that was not filled in. As a number that is NaN, which reaches no
 * threshold, so a step with a condition on it is left out.
 */
const textOf = (data: Values, title: string) => data.find((item) => item.title === title)?.value;

/** The steps that the values lead through. */
export const nodesFor = ({ nodeDefs }: FlowAppRow, data: Values) =>
  nodeDefs.filter(
    ({ nodeType, when }) =>
      nodeType !== "Route" && (!when || Number(textOf(data, when.title)) >= when.atLeast),
  );

/** The nearest head above somebody; whoever heads a department asks the next one up. */
function managerOf(db: Database, staffId: string): string | undefined {
  // Climbs from the person's own department to its parents and stops at the first head who is
  // somebody else, so nobody approves their own sheet this way.
  let department = db.of("departments").get(db.of("staffs").get(staffId)?.departmentId);
  while (department) {
    const { managerStaffId, parentId } = department;
    if (managerStaffId && managerStaffId !== staffId) return managerStaffId;
    department = db.of("departments").get(parentId);
  }
  // With no such head up to the top, the company's owner decides.
  const company = db.of("companies").get(db.of("staffs").get(staffId)?.companyId);
  return db
    .of("staffs")
    .find((staff) => staff.companyId === company?.id && staff.userId === company?.ownerUserId)?.id;
}

function directorOf(db: Database, companyId: string, data: Values): string | undefined {
  // The project field holds a JSON list, of which only the first entry counts. An empty field
  // gives an empty list, and then no director is found.
  const [project] = JSON.parse(textOf(data, "所在项目") || "[]") as { id: string }[];
  const director = db
    .of("members")
    .find((member) => member.projectId === project?.id && member.manager);
  return db
    .of("staffs")
    .find((staff) => staff.companyId === companyId && staff.userId === director?.userId)?.id;
}

/**
 * The result may hold undefined where nobody was found; sheetNodes sees only the staff that
 * staffWith returns for it.
 */
function approversOf(db: Database, app: FlowAppRow, node: NodeDef, staffId: string, data: Values) {
  if (node.auditPersonType === "DeptManager") return [managerOf(db, staffId)];
  if (node.auditPersonType === "ProjectPosition") return [directorOf(db, app.companyId, data)];
  return node.staffIds ?? [];
}

/** Who decides on a sheet, step by step. */
export function sheetNodes(
  db: Database,
  app: FlowAppRow,
  staffId: string,
  data: Values,
  chosenIds: readonly string[],
): SheetNode[] {
  const step = (fields: Omit<SheetNode, "askedIds">): SheetNode => {
    if (fields.todoIds.length === 0) throw new Refusal("NO_APPROVER", NOBODY);
    return { ...fields, askedIds: [...fields.todoIds] };
  };
  if (app.isFree) {
    if (chosenIds.length === 0) throw new Refusal("NO_APPROVER", "请选择审批人");
    // Each chosen person gets a step of their own, so they decide one after another in the order
    // given.
    return chosenIds.map((id) =>
      step({ name: "审批人", auditType: "Or", todoIds: [id], copyIds: [] }),
    );
  }
  return nodesFor(app, data).map((node) =>
    step({
      name: node.name,
      auditType: node.auditType,
      // Whoever has left would keep it waiting for ever.
      todoIds: staffWith(db, approversOf(db, app, node, staffId, data)).map(({ id }) => id),
      copyIds: node.copyIds ?? [],
    }),
  );
}
