/*
 * Serves the staff and department operations of a company, reading and changing rows of the
 * database directly. Each mutation settles rights and business rules first and touches a row only
 * afterwards, so a refusal leaves the data as it was. Hiring and leaving go through two exported
 * helpers that depend on each other's work: leaving marks a row inactive, and hiring looks for
 * such a row to revive.
 */
import type { AreaPart, Context } from "../core/area";
import type { Database } from "../core/database";
import { notFound, Refusal } from "../core/errors";
import { departmentLine } from "../people/departmentLine";
import type { DepartmentRow, StaffRow } from "../people/records";
import { mustWorkIn } from "../people/rights";
import { mustManageDepartment, mustReview } from "./rights";

interface Place {
  companyId: string;
  parentId: string;
}

/**
 * Names need to differ only among siblings, so the same name under another parent passes. An edit
 * hands in its row as own, since a department saved with its name unchanged would otherwise
 * collide with itself.
 */
function needFreeName(db: Database, at: Place, name: string, own?: DepartmentRow) {
  const same = db
    .of("departments")
    .filter((row) => row.companyId === at.companyId && row.parentId === at.parentId)
    .some((row) => row.name === name && row !== own);
  if (same) throw new Refusal("NAME_DUPLICATE", "名称重复");
}

/** Adds somebody to a company's staff; who left and comes back keeps the record they had. */
export function takeOn(db: Database, person: Omit<StaffRow, "id" | "isActive">) {
  const { companyId, mobile } = person;
  const staffs = db.of("staffs");
  // The mobile number identifies a person within one company; the same number in another company
  // has a separate row.
  const known = staffs.find((row) => row.companyId === companyId && row.mobile === mobile);
  if (known?.isActive) throw new Refusal("MOBILE_DUPLICATE", "该手机号码的员工已存在");
  // Assigning onto the old row keeps its id, as well as any field that person doesn't carry.
  return known
    ? Object.assign(known, person, { isActive: true })
    : staffs.insert({ ...person, isActive: true });
}

/** Records go on naming whoever has left; a department needs another head. */
export function letGo(db: Database, staff: StaffRow) {
  for (const department of db.of("departments").all()) {
    if (department.managerStaffId === staff.id) department.managerStaffId = "";
  }
  staff.isActive = false;
  return staff;
}

/**
 * Somebody who has left counts as not found, so a second deletion is refused. Rights are checked
 * against the department stored on the row, not one sent by the form.
 */
function staffToChange(id: string, context: Context) {
  const staff = context.db.of("staffs").get(id);
  if (!staff?.isActive) throw notFound("员工");
  mustManageDepartment(staff.companyId, staff.departmentId, context);
  return staff;
}

/** Everyone with a record there; the demonstration lets the first few run out. */
const expiring = (db: Database, companyId: string, field: string) =>
  db
    .of("staffs")
    .filter((staff) => staff.companyId === companyId && staff.isActive)
    .slice(0, 6)
    .map((staff, at) => ({ ...staff, [field]: { expireDate: `2026-0${at + 1}-15` } }));

export const managementQuery: AreaPart["query"] = {
  getCompanyStaff: ({ id }, context) => {
    const staff = context.db.of("staffs").get(id);
    if (staff) mustWorkIn(staff.companyId, context);
    return staff ?? null;
  },
  getExamExpireStaffs: ({ companyId }, context) => {
    mustReview(companyId, context);
    return expiring(context.db, companyId, "physicalExaminationInfo");
  },
  getInsuranceExpireStaffs: ({ companyId }, context) => {
    mustReview(companyId, context);
    return expiring(context.db, companyId, "insuranceInfo");
  },
};

export const managementMutation: AreaPart["mutation"] = {
  staffCreate: ({ staff: { deptId, ...form } }, context) => {
    mustManageDepartment(form.companyId, deptId, context);
    // Staff whose number matches no user are kept with an empty userId.
    const userId = context.db.of("users").find((user) => user.mobile === form.mobile)?.id ?? "";
    return takeOn(context.db, { ...form, departmentId: deptId || "0", userId });
  },
  // The companyId is taken out and dropped, because the rest of the form is copied onto the row
  // and would otherwise move the person to another company.
  staffEdit: ({ staff: { id, deptId, companyId: _, ...form } }, context) => {
    const staff = staffToChange(id, context);
    const isMoved = deptId && deptId !== staff.departmentId;
    // The old department was checked by staffToChange; a move needs the right on the new one too.
    if (isMoved) mustManageDepartment(staff.companyId, deptId, context);
    // Without a move the last argument is falsy, and Object.assign ignores it.
    return Object.assign(staff, form, isMoved && { departmentId: deptId });
  },
  staffDelete: ({ staffId }, context) => {
    const staff = staffToChange(staffId, context);
    if (staff.userId === context.userId) throw new Refusal("DELETE_SELF", "不能删除自己");
    if (staff.userId === context.db.of("companies").get(staff.companyId)?.ownerUserId) {
      throw new Refusal("IS_OWNER", "不能删除企业所有者");
    }
    letGo(context.db, staff);
    return true;
  },

  departmentCreate: ({ companyId, name, parentId, ...form }, context) => {
    // An empty parent becomes "0" before the checks, so that rights, name and stored row all speak
    // of the same place.
    const parent = parentId || "0";
    mustManageDepartment(companyId, parent, context);
    needFreeName(context.db, { companyId, parentId: parent }, name);
    const { managerId = "", isIndependent = false, deptType, location } = form;
    return context.db.of("departments").insert({
      parentId: parent,
      managerStaffId: managerId,
      isSubsidiary: deptType === "Branch",
      companyId,
      name,
      isIndependent,
      deptType,
      location,
    });
  },
  departmentEdit: ({ companyId, deptId, parentId, managerId, ...form }, context) => {
    const { db } = context;
    const department = db.of("departments").get(deptId);
    if (!department || department.companyId !== companyId) throw notFound("部门");
    mustManageDepartment(companyId, deptId, context);
    if (parentId !== department.parentId) mustManageDepartment(companyId, parentId, context);
    // Prevents a loop in the tree: if B lies below A, the line of B contains A, so A can't move
    // under B.
    if (departmentLine(db, parentId).includes(deptId)) {
      throw new Refusal("PARENT_BELOW", "上级部门不能选择当前部门的下级");
    }
    needFreeName(db, { companyId, parentId }, form.name ?? department.name, department);
    // An undefined managerId leaves the head alone, null clears it, and an id replaces it.
    const head = managerId === undefined ? {} : { managerStaffId: managerId ?? "" };
    const kind = form.deptType ? { isSubsidiary: form.deptType === "Branch" } : {};
    return Object.assign(department, form, { parentId }, head, kind);
  },
};
