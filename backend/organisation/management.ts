import type { AreaPart, Context } from "../core/area";
import type { Database } from "../core/database";
import { notAllowed, notFound, Refusal } from "../core/errors";
import type { DepartmentRow } from "../people/records";

/** The owner changes the whole company; who heads a department, what lies in it. */
function mayManage(companyId: string, departmentId: string, { db, userId }: Context) {
  if (db.of("companies").get(companyId)?.ownerUserId === userId) return;
  const staff = db.of("staffs").find((row) => row.companyId === companyId && row.userId === userId);
  for (let dept = db.of("departments").get(departmentId); dept; ) {
    if (staff && dept.managerStaffId === staff.id) return;
    dept = db.of("departments").get(dept.parentId);
  }
  throw notAllowed();
}

function isWithin(db: Database, departmentId: string, ancestorId: string) {
  for (let dept = db.of("departments").get(departmentId); dept; ) {
    if (dept.id === ancestorId) return true;
    dept = db.of("departments").get(dept.parentId);
  }
  return false;
}

function needFreeName(db: Database, parentId: string, name: string, own?: DepartmentRow) {
  const same = db
    .of("departments")
    .find((row) => row.parentId === parentId && row.name === name && row !== own);
  if (same) throw new Refusal("NAME_DUPLICATE", "名称重复");
}

function staffToChange(id: string, context: Context) {
  const staff = context.db.of("staffs").get(id);
  if (!staff) throw notFound("员工");
  mayManage(staff.companyId, staff.departmentId, context);
  return staff;
}

/** Everyone with a record there; the demonstration lets the first few run out. */
const expiring = (db: Database, companyId: string, field: string) =>
  db
    .of("staffs")
    .filter((staff) => staff.companyId === companyId)
    .slice(0, 6)
    .map((staff, at) => ({ ...staff, [field]: { expireDate: `2026-0${at + 1}-15` } }));

export const managementQuery: AreaPart["query"] = {
  getCompanyStaff: ({ id }, { db }) => db.of("staffs").get(id) ?? null,
  getExamExpireStaffs: ({ companyId }, { db }) =>
    expiring(db, companyId, "physicalExaminationInfo"),
  getInsuranceExpireStaffs: ({ companyId }, { db }) => expiring(db, companyId, "insuranceInfo"),
};

export const managementMutation: AreaPart["mutation"] = {
  staffCreate: ({ staff: { deptId, ...form } }, context) => {
    mayManage(form.companyId, deptId, context);
    const staffs = context.db.of("staffs");
    const known = staffs.find(
      (row) => row.companyId === form.companyId && row.mobile === form.mobile,
    );
    if (known) throw new Refusal("MOBILE_DUPLICATE", "该手机号码的员工已存在");
    const userId = context.db.of("users").find((user) => user.mobile === form.mobile)?.id ?? "";
    return staffs.insert({ isActive: true, ...form, departmentId: deptId, userId });
  },
  staffEdit: ({ staff: { id, deptId, ...form } }, context) =>
    Object.assign(staffToChange(id, context), form, deptId && { departmentId: deptId }),
  staffDelete: ({ staffId }, context) => {
    const staff = staffToChange(staffId, context);
    if (staff.userId === context.userId) throw new Refusal("DELETE_SELF", "不能删除自己");
    return context.db.of("staffs").delete(staffId);
  },

  departmentCreate: ({ companyId, name, parentId, ...form }, context) => {
    const parent = parentId || "0";
    mayManage(companyId, parent, context);
    needFreeName(context.db, parent, name);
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
    if (!department) throw notFound("部门");
    mayManage(companyId, deptId, context);
    if (isWithin(db, parentId, deptId)) {
      throw new Refusal("PARENT_BELOW", "上级部门不能选择当前部门的下级");
    }
    needFreeName(db, parentId, form.name ?? department.name, department);
    const head = managerId === undefined ? {} : { managerStaffId: managerId ?? "" };
    return Object.assign(department, form, { parentId }, head);
  },
};
