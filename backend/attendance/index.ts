import { cardConfigOf, ownOrManaged } from "../clock/cardConfig";
import { defineArea } from "../core/area";
import { pageOf } from "../core/collection";
import type { Database } from "../core/database";
import { notFound, Refusal } from "../core/errors";
import { departmentOf } from "../people/departmentOf";
import type { StaffRow } from "../people/records";
import { groupOf } from "./groupOf";
import type { AttendanceGroupRow, DayShiftRow } from "./records";
import { mustKeepShifts, mustManageAttendance, ownStaff } from "./rights";
import { createGroup, editGroup } from "./saveGroup";
import { seedAttendance } from "./seed";

const staffsOf = (db: Database, ids: string[]) =>
  ids.map((id) => db.of("staffs").get(id)).filter((staff) => staff !== undefined);

const company = ({ companyId }: { companyId: string }, _: unknown, { db }: { db: Database }) =>
  db.of("companies").get(companyId) ?? null;

function memberNum(db: Database, group: AttendanceGroupRow) {
  const inGroup = ({ id }: StaffRow) => groupOf(db, id)?.id === group.id;
  if (group.groupObject === "Company") {
    const staffs = db.of("staffs").filter((staff) => staff.companyId === group.companyId);
    return staffs.filter((staff) => staff.isActive).filter(inGroup).length;
  }
  return db
    .of("members")
    .filter((member) => member.projectId === group.projectId && member.isActive)
    .filter((member) => !group.excludeStaffIds.includes(member.id)).length;
}

/** The group that covers a department, itself or from above. */
function groupOfDepartment(db: Database, companyId: string, departmentId: string) {
  const groups = db
    .of("attendanceGroups")
    .filter((group) => group.companyId === companyId && group.groupObject === "Company");
  for (let id = departmentId; id; id = db.of("departments").get(id)?.parentId ?? "") {
    const group = groups.find(({ departmentIds }) => departmentIds.includes(id));
    if (group) return group;
  }
  return undefined;
}

function checkShift({ name }: { name: string }) {
  if (!name.trim()) throw new Refusal("NAME_MISSING", "请输入班次名称");
}

interface Affiliation {
  orgId: string;
  companyId?: string;
  staffNum?: number;
}

/** Who works in an organisation, "0" being the whole company, and below it. */
function staffsIn(db: Database, { orgId, companyId }: Affiliation) {
  const isBelow = ({ departmentId }: StaffRow) => {
    for (let id = departmentId; id; id = db.of("departments").get(id)?.parentId ?? "") {
      if (id === orgId) return true;
    }
    return orgId === "0";
  };
  return db
    .of("staffs")
    .filter((staff) => staff.companyId === companyId && staff.isActive)
    .filter(isBelow);
}

const DEFAULT_PHONES = 1;

export default defineArea({
  after: ["people", "organisation", "project"],
  seed: seedAttendance,

  query: {
    getCompanyAttendanceGroups: ({ companyId, managerStaffId, name, pageable }, context) => {
      ownStaff(companyId, context);
      const groups = context.db
        .of("attendanceGroups")
        .filter((group) => group.companyId === companyId && group.name.includes(name ?? ""))
        .filter((group) => !managerStaffId || group.managerIds.includes(managerStaffId));
      return pageOf(groups, pageable);
    },
    getCompanyAttendanceGroup: ({ groupId }, context) => {
      const group = context.db.of("attendanceGroups").get(groupId);
      if (!group) throw notFound("考勤组");
      ownStaff(group.companyId, context);
      return group;
    },
    getCompanyDayShifts: ({ companyId }, context) => {
      ownStaff(companyId, context);
      return context.db.of("dayShifts").filter((shift) => shift.companyId === companyId);
    },
    getStaffsAttendanceGroup: ({ staffIds, groupId }, { db }) =>
      staffsOf(db, staffIds)
        .filter(({ id }) => (groupOf(db, id)?.id ?? groupId) !== groupId)
        .map(({ name }) => name),
    getDeptsAttendanceGroup: ({ deptIds, companyId, groupId }, { db }) =>
      (deptIds as string[])
        .filter((id) => (groupOfDepartment(db, companyId, id)?.id ?? groupId) !== groupId)
        .map((id) => departmentOf(db, companyId, id)?.name),
  },

  mutation: {
    attendanceGroupCreate: ({ group }, context) => createGroup(group, context),
    attendanceGroupEdit: ({ group }, context) => editGroup(group, context),
    attendanceGroupDelete: ({ groupId }, context) => {
      const group = context.db.of("attendanceGroups").get(groupId);
      if (!group) throw notFound("考勤组");
      mustManageAttendance(group.companyId, context);
      return context.db.of("attendanceGroups").delete(groupId);
    },
    dayShiftCreate: ({ shift }, context) => {
      mustKeepShifts(shift.companyId, context);
      checkShift(shift);
      const fields = { isOpenSet: false, flexMinutes: 0, ...shift, isSystem: false };
      return context.db.of("dayShifts").insert(fields);
    },
    dayShiftEdit: ({ shift }, context) => {
      const row = context.db.of("dayShifts").get(shift.id);
      if (!row) throw notFound("班次");
      mustKeepShifts(row.companyId, context);
      checkShift(shift);
      return Object.assign(row, shift);
    },
    companyAttendanceConfigModify: ({ companyId, phoneNum }, context) => {
      mustManageAttendance(companyId, context);
      const configs = context.db.of("attendanceConfigs");
      const fields = { phoneNum: phoneNum ?? -1 };
      const config =
        configs.update(companyId, fields) ?? configs.insert({ id: companyId, ...fields });
      return { company: context.db.of("companies").get(companyId), ...config };
    },
    companyStaffDeviceDelete: ({ staffId }, context) => {
      const staff = ownOrManaged(staffId, context);
      Object.assign(cardConfigOf(context.db, staff.id), { deviceId: "", deviceName: "" });
      return staff;
    },
  },

  types: {
    AttendanceGroup: {
      company,
      memberNum: (group: AttendanceGroupRow, _, { db }) => memberNum(db, group),
      departments: ({ companyId, departmentIds }: AttendanceGroupRow, _, { db }) =>
        departmentIds.map((id) => departmentOf(db, companyId, id)).filter(Boolean),
      staffs: ({ staffIds }: AttendanceGroupRow, _, { db }) => staffsOf(db, staffIds),
      managers: ({ managerIds }: AttendanceGroupRow, _, { db }) => staffsOf(db, managerIds),
      project: ({ projectId }: AttendanceGroupRow, _, { db }) =>
        db.of("projects").get(projectId) ?? null,
      excludeStaffs: ({ groupObject, excludeStaffIds }: AttendanceGroupRow, _, { db }) =>
        groupObject === "Project"
          ? excludeStaffIds.map((id) => db.of("members").get(id)).filter(Boolean)
          : staffsOf(db, excludeStaffIds),
    },
    Affiliation: {
      staffNum: (org: Affiliation, _, { db }) => org.staffNum ?? staffsIn(db, org).length,
      groupStaffNum: (org: Affiliation, _, { db }) =>
        staffsIn(db, org).filter(({ id }) => groupOf(db, id)).length,
    },
    DayShift: { company: (shift: DayShiftRow, _, context) => company(shift, _, context) },
    CompanyAttendanceConfig: {
      phoneNum: (config: { company?: { id: string } }, _, { db }) =>
        db.of("attendanceConfigs").get(config.company?.id)?.phoneNum ?? DEFAULT_PHONES,
    },
    Staff: {
      attendanceGroup: ({ id }: StaffRow, _, { db }) => groupOf(db, id) ?? null,
      isGroupManager: ({ id }: StaffRow, _, { db }) =>
        db.of("attendanceGroups").find(({ managerIds }) => managerIds.includes(id)) !== undefined,
    },
  },
});
