/*
 * Answers the queries and mutations about attendance groups, named shifts and the number of phones
 * a company's staff may punch from. Creating and editing a group is left to createGroup and
 * editGroup, which check the caller's rights themselves; the other mutations check them here
 * before they change a row. Group rows hold ids, and the resolvers under types turn these into
 * departments, staff and managers when a query asks for them.
 */
import { cardConfigOf, ownOrManaged } from "../clock/cardConfig";
import { defineArea } from "../core/area";
import { pageOf } from "../core/collection";
import type { Database } from "../core/database";
import { notFound, Refusal } from "../core/errors";
import { departmentOf } from "../people/departmentOf";
import type { StaffRow } from "../people/records";
import { mustWorkIn } from "../people/rights";
import { staffWith } from "../people/staffWith";
import { groupOf, SOON } from "./groupOf";
import { inOrder } from "./inOrder";
import { affiliationFields, groupOfDepartment, memberNum } from "./members";
import type { AttendanceGroupRow, DayShiftRow } from "./records";
import { managesAttendance, mustKeepShifts, mustManageAttendance } from "./rights";
import { createGroup, editGroup } from "./saveGroup";
import { seedAttendance } from "./seed";

const company = ({ companyId }: { companyId: string }, _: unknown, { db }: { db: Database }) =>
  db.of("companies").get(companyId) ?? null;

function checkShift({ name }: { name: string }) {
  if (!name.trim()) throw new Refusal("NAME_MISSING", "请输入班次名称");
}

const DEFAULT_PHONES = 1;

export default defineArea({
  after: ["people", "organisation", "project"],
  seed: seedAttendance,

  query: {
    getCompanyAttendanceGroups: ({ companyId, managerStaffId, name, pageable }, context) => {
      const own = mustWorkIn(companyId, context);
      // Whoever doesn't look after all groups sees those that they manage.
      const managerId = managesAttendance(own, context) ? managerStaffId : own.id;
      // Without a managerId all the company's groups pass, so whoever has the right and names no
      // manager sees every one. Anybody else is held to their own id, whatever managerStaffId they
      // send. A missing name becomes "", which each name includes.
      const groups = context.db
        .of("attendanceGroups")
        .filter((group) => group.companyId === companyId && group.name.includes(name ?? ""))
        .filter((group) => !managerId || group.managerIds.includes(managerId));
      return pageOf(groups, pageable);
    },
    getCompanyAttendanceGroup: ({ groupId }, context) => {
      const group = context.db.of("attendanceGroups").get(groupId);
      // The group has to be found first, because its own company is the one in which the caller
      // must work.
      if (!group) throw notFound("考勤组");
      mustWorkIn(group.companyId, context);
      return group;
    },
    getCompanyDayShifts: ({ companyId }, context) => {
      mustWorkIn(companyId, context);
      return context.db.of("dayShifts").filter((shift) => shift.companyId === companyId);
    },
    // Names those of the staff who are in another group already. Somebody in no group falls back
    // to groupId, equals it and is left out; without a groupId, as for a new group, whoever has a
    // group is named.
    getStaffsAttendanceGroup: ({ staffIds, companyId, groupId }, context) => {
      mustWorkIn(companyId, context);
      return staffWith(context.db, staffIds)
        .filter((staff) => staff.companyId === companyId)
        .filter(({ id }) => (groupOf(context.db, id, SOON)?.id ?? groupId) !== groupId)
        .map(({ name }) => name);
    },
    // A department counts as taken, too, when a group covers one above it, since groupOfDepartment
    // looks through the whole line.
    getDeptsAttendanceGroup: ({ deptIds, companyId, groupId }, context) => {
      const { db } = context;
      mustWorkIn(companyId, context);
      return (deptIds as string[])
        .filter((id) => (groupOfDepartment(db, companyId, id)?.id ?? groupId) !== groupId)
        .map((id) => departmentOf(db, companyId, id)?.name);
    },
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
      // isOpenSet and flexMinutes stand before the sent shift and are mere defaults, while
      // isSystem stands after it, so a shift made here is not a system one even if the form says
      // so.
      const fields = { isOpenSet: false, flexMinutes: 0, ...shift, isSystem: false };
      const shiftTimes = inOrder(shift.shiftTimes);
      return context.db.of("dayShifts").insert({ ...fields, shiftTimes });
    },
    dayShiftEdit: ({ shift }, context) => {
      const row = context.db.of("dayShifts").get(shift.id);
      if (!row) throw notFound("班次");
      mustKeepShifts(row.companyId, context);
      checkShift(shift);
      // Assigning to the row is the whole save; no insert or update follows. The times go last so
      // that the ordered ones replace those from the form.
      return Object.assign(row, shift, { shiftTimes: inOrder(shift.shiftTimes) });
    },
    companyAttendanceConfigModify: ({ companyId, phoneNum }, context) => {
      mustManageAttendance(companyId, context);
      const configs = context.db.of("attendanceConfigs");
      // A phoneNum that is left out or null is stored as -1, for any number of phones. That
      // differs from a company without a row, which gets DEFAULT_PHONES.
      const fields = { phoneNum: phoneNum ?? -1 };
      // The row shares its id with the company, so there is nothing to update before the first
      // change, and insert makes the row.
      const config =
        configs.update(companyId, fields) ?? configs.insert({ id: companyId, ...fields });
      // The company goes along because the phoneNum resolver looks the setting up again through
      // company.id.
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
      // An id whose department isn't found is dropped, so the list can be shorter than
      // departmentIds.
      departments: ({ companyId, departmentIds }: AttendanceGroupRow, _, { db }) =>
        departmentIds.map((id) => departmentOf(db, companyId, id)).filter(Boolean),
      staffs: ({ staffIds }: AttendanceGroupRow, _, { db }) => staffWith(db, staffIds),
      managers: ({ managerIds }: AttendanceGroupRow, _, { db }) => staffWith(db, managerIds),
      excludeStaffs: ({ excludeStaffIds }: AttendanceGroupRow, _, { db }) =>
        staffWith(db, excludeStaffIds),
    },
    Affiliation: affiliationFields,
    DayShift: { company: (shift: DayShiftRow, _, context) => company(shift, _, context) },
    CompanyAttendanceConfig: {
      phoneNum: (config: { company?: { id: string } }, _, { db }) =>
        db.of("attendanceConfigs").get(config.company?.id)?.phoneNum ?? DEFAULT_PHONES,
    },
    Staff: {
      attendanceGroup: ({ id }: StaffRow, _, { db }) => groupOf(db, id),
      // Managing is not the same as membership: this looks only at managerIds, and one group named
      // there is enough.
      isGroupManager: ({ id }: StaffRow, _, { db }) =>
        db.of("attendanceGroups").find(({ managerIds }) => managerIds.includes(id)) !== undefined,
    },
  },
});
