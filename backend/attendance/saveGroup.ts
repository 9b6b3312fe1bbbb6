/*
 * Creates and edits attendance groups. Both check the rights, merge the form over defaults or the
 * stored row, put the shift times in order, check the result, save it and take its members out of
 * the company's other groups. A change that waits for the next day is written to the row at once,
 * while earlier keeps the state that still holds today, so earlier must be filled before the row
 * is overwritten.
 */
import type { Context } from "../core/area";
import { today } from "../core/days";
import { notFound, Refusal } from "../core/errors";
import { given } from "../core/given";
import { inOrder } from "./inOrder";
import type { AttendanceGroupRow, GroupState, GroupWorkDay } from "./records";
import { mustEditGroup, mustManageAttendance } from "./rights";

interface GroupForm extends Partial<Omit<AttendanceGroupRow, "weekDays" | "earlier">> {
  days?: GroupWorkDay[];
  isEffectImmediate?: boolean | null;
}

const sorted = (days: GroupWorkDay[]) =>
  days.map((day) => ({ ...day, shiftTimes: inOrder(day.shiftTimes) }));

/**
 * Serves twice: as the default members of a new group, and as its state for today when it starts
 * tomorrow.
 */
const nobody = { departmentIds: [], staffIds: [], projectId: "" };

const newGroup = {
  ...nobody,
  groupObject: "Company",
  shiftType: "Fix",
  managerCanEdit: true,
  excludeStaffIds: [],
  managerIds: [],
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

/**
 * The id is null for a new group, so any row of that name is a duplicate; an edited group doesn't
 * collide with itself.
 */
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
  // A project that doesn't exist gives undefined here and is refused just like one of another
  // company.
  if (groupObject === "Project" && db.of("projects").get(projectId)?.companyId !== companyId) {
    throw new Refusal("PROJECT_MISSING", "请选择参与考勤项目");
  }
}

/** Leaves the day as it began; a second change on it changes nothing about that. */
function keepToday(group: AttendanceGroupRow, state: GroupState = group) {
  const lastDay = today();
  if (group.earlier?.lastDay === lastDay) return;
  // Without taking earlier out, each kept state would hold the one before it.
  const { earlier, ...kept } = state as AttendanceGroupRow;
  group.earlier = { lastDay, state: kept };
}

/** Whoever is chosen here is chosen nowhere else. */
function leaveOthers(group: AttendanceGroupRow, isImmediate: boolean, { db }: Context) {
  if (group.groupObject !== "Company") return;
  const leave = (state: GroupState) => {
    // filter makes a new array, and it must: keepToday copies only the top level, so the kept
    // state shares its arrays with the row, and removing ids in place would change today's members
    // as well.
    state.staffIds = state.staffIds.filter((id) => !group.staffIds.includes(id));
    state.departmentIds = state.departmentIds.filter((id) => !group.departmentIds.includes(id));
  };
  for (const other of db.of("attendanceGroups").all()) {
    if (other === group || other.companyId !== group.companyId) continue;
    // When the change waits, the others keep their members for today and lose them in the row
    // alone. When it is immediate, a state kept before has to lose them, too, or somebody would be
    // in two groups today.
    if (!isImmediate) keepToday(other);
    else if (other.earlier) leave(other.earlier.state);
    leave(other);
  }
}

export function createGroup(
  form: GroupForm & { companyId: string; name: string },
  context: Context,
) {
  mustManageAttendance(form.companyId, context);
  const { days = [], isEffectImmediate, ...fields } = form;
  const row = { ...newGroup, ...given(fields), weekDays: sorted(days) } as Omit<
    AttendanceGroupRow,
    "id"
  >;
  check(row, null, context);
  const group = context.db.of("attendanceGroups").insert(row);
  // Only an explicit false waits; null or a missing value takes effect at once.
  const isImmediate = isEffectImmediate !== false;
  // Until tomorrow nobody is in it.
  if (!isImmediate) keepToday(group, { ...group, ...nobody });
  leaveOthers(group, isImmediate, context);
  return group;
}

export function editGroup(form: GroupForm & { id: string }, context: Context) {
  const group = context.db.of("attendanceGroups").get(form.id);
  if (!group) throw notFound("考勤组");
  mustEditGroup(group, context);
  const { days = group.weekDays, isEffectImmediate, managerCanEdit, ...fields } = form;
  // The changes are gathered on a copy, so a form that check refuses leaves the stored group
  // untouched.
  const changed = { ...group, ...given(fields), weekDays: sorted(days) };
  check(changed, group.id, context);

  const isImmediate = isEffectImmediate !== false;
  if (!isImmediate) keepToday(group);
  // changed was copied before keepToday ran and still carries the old earlier, so the last
  // argument sets it again: the state just kept if the change waits, none if it is immediate.
  Object.assign(group, changed, { earlier: isImmediate ? undefined : group.earlier });
  leaveOthers(group, isImmediate, context);
  return group;
}
