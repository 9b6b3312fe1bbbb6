import type { Context } from "../core/area";
import { notFound, Refusal } from "../core/errors";
import { today } from "./groupOf";
import type { AttendanceGroupRow, GroupRules, GroupWorkDay } from "./records";
import { mustEditGroup, mustManageAttendance } from "./rights";

interface GroupForm extends Partial<Omit<AttendanceGroupRow, "weekDays" | "earlier">> {
  days?: GroupWorkDay[];
  isEffectImmediate?: boolean | null;
}

/** A field that the form left out keeps what it held. */
const given = <T extends object>(form: T) =>
  Object.fromEntries(
    Object.entries(form).filter(([, value]) => value !== undefined && value !== null),
  ) as Partial<T>;

const newGroup = {
  groupObject: "Company",
  shiftType: "Fix",
  managerCanEdit: true,
  departmentIds: [],
  staffIds: [],
  excludeStaffIds: [],
  managerIds: [],
  projectId: "",
  coordinates: [],
  range: 100,
  weekDays: [],
  mustPic: false,
  allowOutWork: true,
  mustRemarkForOutWork: false,
  mustPicForOutWork: false,
  restOnHoliday: true,
  flexMinutes: 0,
  enableSeriousLate: false,
  seriousLateMinutes: 0,
  enableAbsentLate: false,
  absentLateMinutes: 0,
} satisfies Partial<AttendanceGroupRow>;

function rulesOf(group: AttendanceGroupRow): GroupRules {
  const { id, companyId, name, groupObject, shiftType, managerCanEdit, ...rest } = group;
  const { departmentIds, staffIds, excludeStaffIds, managerIds, projectId, earlier, ...rules } =
    rest;
  return rules;
}

function check(group: Omit<AttendanceGroupRow, "id">, id: string | null, { db }: Context) {
  const { companyId, name, groupObject, departmentIds, staffIds, projectId } = group;
  if (!name?.trim()) throw new Refusal("NAME_MISSING", "请输入考勤组名称");
  const same = db
    .of("attendanceGroups")
    .find((row) => row.companyId === companyId && row.name === name && row.id !== id);
  if (same) throw new Refusal("NAME_DUPLICATE", "名称重复");
  if (group.coordinates.length === 0) throw new Refusal("PLACE_MISSING", "请选择考勤地点");
  if (groupObject === "Company" && departmentIds.length + staffIds.length === 0) {
    throw new Refusal("MEMBERS_MISSING", "请选择参与考勤人员或部门");
  }
  if (groupObject === "Project" && db.of("projects").get(projectId)?.companyId !== companyId) {
    throw new Refusal("PROJECT_MISSING", "请选择参与考勤项目");
  }
}

/** Whoever is chosen here is chosen nowhere else. */
function leaveOthers(group: AttendanceGroupRow, { db }: Context) {
  if (group.groupObject !== "Company") return;
  for (const other of db.of("attendanceGroups").all()) {
    if (other === group || other.companyId !== group.companyId) continue;
    other.staffIds = other.staffIds.filter((id) => !group.staffIds.includes(id));
    other.departmentIds = other.departmentIds.filter((id) => !group.departmentIds.includes(id));
  }
}

export function createGroup(
  form: GroupForm & { companyId: string; name: string },
  context: Context,
) {
  mustManageAttendance(form.companyId, context);
  const { days = [], isEffectImmediate, ...fields } = form;
  const row = { ...newGroup, ...given(fields), weekDays: days } as Omit<AttendanceGroupRow, "id">;
  check(row, null, context);
  const group = context.db.of("attendanceGroups").insert(row);
  leaveOthers(group, context);
  return group;
}

export function editGroup(form: GroupForm & { id: string }, context: Context) {
  const group = context.db.of("attendanceGroups").get(form.id);
  if (!group) throw notFound("考勤组");
  mustEditGroup(group, context);
  const { days = group.weekDays, isEffectImmediate, managerCanEdit, ...fields } = form;
  const changed = { ...group, ...given(fields), weekDays: days };
  check(changed, group.id, context);

  const day = today();
  // A second change on the same day leaves the rules that the day began with.
  const waiting = group.earlier?.lastDay === day ? group.earlier.rules : rulesOf(group);
  const earlier = isEffectImmediate === false ? { lastDay: day, rules: waiting } : undefined;
  Object.assign(group, changed, { earlier });
  leaveOthers(group, context);
  return group;
}
