/*
 * Checks which group a staff member belongs to, when a change to a group takes effect, who may
 * make or find groups, and which days are holidays. Groups are made through mutations, and their
 * effect is mostly read straight from the database with groupOf and workDayOf. The tests share one
 * backend and mostly use the same supervisor, so the first two delete their group at the end to
 * put that person back where they were.
 */
import { today } from "../core/days";
import { askAs, testBackend } from "../testing";
import { groupOf, SOON, workDayOf } from "./groupOf";
import { isHoliday } from "./holidays";

const backend = testBackend();

const MANAGER = "1";
const SUPERVISOR = "2";
const GROUP_MANAGER = "5";
const WEDNESDAY = "2026-12-23";

/**
 * Gives the message of the first error in place of data, since refusals are told apart by their
 * text here.
 */
async function ask(userId: string, query: string, variables: object) {
  const { data, errors } = await askAs(backend, userId, query, variables);
  return errors ? errors[0].message : data;
}

const createGql =
  "mutation($group: AttendanceGroupForm!) { attendanceGroupCreate(group: $group) { id } }";
const editGql =
  "mutation($group: AttendanceGroupEditForm!) { attendanceGroupEdit(group: $group) { id } }";

const staffOf = (userId: string) => {
  const staff = backend.db.of("staffs").find((row) => row.userId === userId);
  if (!staff) throw new Error("nobody");
  return staff;
};

/**
 * Only Wednesday is listed, so every other weekday is a rest day for such a group.
 */
const days = (workStart: string) => [
  { day: "Wednesday", shiftTimes: [{ workStart, workEnd: "18:00+0" }] },
];

/**
 * Valid as it stands; tests spread their own fields over it to change just what they are about.
 */
const form = (name: string) => ({
  companyId: "1",
  coordinates: [{ longitude: "121.5", latitude: "31.2", address: "川和路 55 弄" }],
  staffIds: [staffOf(SUPERVISOR).id],
  days: days("09:00+0"),
  name,
});

test("whoever is chosen by name leaves the group of their department, until it is deleted", async () => {
  const { id } = staffOf(SUPERVISOR);
  const before = groupOf(backend.db, id)?.name;
  const { attendanceGroupCreate } = await ask(MANAGER, createGql, { group: form("临时组") });
  const group = backend.db.of("attendanceGroups").get(attendanceGroupCreate.id);
  if (!group) throw new Error("not stored");
  // Being named gives claim 0, which beats a department's 2 or more. toBe can compare identity
  // because groupOf hands out the stored row itself when no earlier state applies.
  expect(groupOf(backend.db, id)).toBe(group);
  expect(workDayOf(group, WEDNESDAY)?.shiftTimes[0]?.workStart).toBe("09:00+0");
  // A Thursday, which the form doesn't list.
  expect(workDayOf(group, "2026-12-24")).toBeUndefined();

  const conflicts = `query($groupId: String) {
    getStaffsAttendanceGroup(staffIds: ["${id}"], companyId: "1", groupId: $groupId)
  }`;
  const groupId = attendanceGroupCreate.id;
  // A group isn't in conflict with its own members; asked without a group, the same person is
  // reported by name.
  expect(await ask(MANAGER, conflicts, { groupId })).toEqual({ getStaffsAttendanceGroup: [] });
  expect(await ask(MANAGER, conflicts, {})).toEqual({ getStaffsAttendanceGroup: ["李晓东"] });

  await ask(MANAGER, `mutation { attendanceGroupDelete(groupId: "${groupId}") }`, {});
  expect(groupOf(backend.db, id)?.name).toBe(before);
});

test("a project's group takes in its people but those left out, whom it names", async () => {
  const { id } = staffOf(SUPERVISOR);
  const before = groupOf(backend.db, id)?.name;
  // The list of names is emptied so that only work on the project can bring the supervisor in.
  // That claim is 1, still stronger than any department's.
  const project = { staffIds: [], groupObject: "Project", projectId: "1" };
  const group = { ...form("工地组"), ...project };
  const { attendanceGroupCreate } = await ask(MANAGER, createGql, { group });
  const groupId = attendanceGroupCreate.id;
  const read = async () => {
    const fields = "memberNum excludeStaffs { id name }";
    const query = `{ getCompanyAttendanceGroup(groupId: "${groupId}") { ${fields} } }`;
    return (await ask(MANAGER, query, {})).getCompanyAttendanceGroup;
  };
  expect(groupOf(backend.db, id)?.name).toBe("工地组");
  // Read before anybody is left out, to compare with the number afterwards.
  const { memberNum } = await read();

  await ask(MANAGER, editGql, { group: { id: groupId, excludeStaffIds: [id] } });
  // Being left out is checked before any claim, so the supervisor falls back to the group they
  // had.
  expect(groupOf(backend.db, id)?.name).toBe(before);
  expect(await read()).toEqual({
    memberNum: memberNum - 1,
    excludeStaffs: [{ id, name: "李晓东" }],
  });
  await ask(MANAGER, `mutation { attendanceGroupDelete(groupId: "${groupId}") }`, {});
});

test("a change that is to wait leaves the day as it began, for those who move as well", async () => {
  const { id } = staffOf(SUPERVISOR);
  const before = groupOf(backend.db, id)?.name;
  // Gives the name and first start time in force on a day. Two days can differ because groupOf
  // puts a group's earlier state in place up to its last day.
  const stateOn = (day: string) => {
    const group = groupOf(backend.db, id, day);
    return [group?.name, group?.weekDays[0]?.shiftTimes[0]?.workStart];
  };
  const waiting = { ...form("等待组"), isEffectImmediate: false };
  const { attendanceGroupCreate } = await ask(MANAGER, createGql, { group: waiting });
  // The new group exists at once but doesn't claim the supervisor today; SOON lies beyond any
  // waiting change and shows the state to come.
  expect([stateOn(today())[0], stateOn(SOON)[0]]).toEqual([before, "等待组"]);

  const change = (workStart: string, isEffectImmediate: boolean) => {
    const group = { id: attendanceGroupCreate.id, days: days(workStart), isEffectImmediate };
    return ask(MANAGER, editGql, { group });
  };
  await change("10:00+0", true);
  // An immediate change brings the waiting members in as well, not just the new hours.
  expect(stateOn(today())).toEqual(["等待组", "10:00+0"]);
  await change("11:00+0", false);
  await change("12:00+0", false);
  // Of two waiting changes in a row, the later one wins for the days to come. Today must still
  // show 10:00, not the 11:00 that never came into force.
  expect([stateOn(today())[1], stateOn(SOON)[1]]).toEqual(["10:00+0", "12:00+0"]);
});

// Each row spoils one thing in a valid form or asks as someone without the right, so the message
// can only come from that.
test.each([
  ["an ordinary supervisor", SUPERVISOR, {}, "您没有权限进行此操作"],
  ["a name that is taken", MANAGER, { name: "本部考勤组" }, "名称重复"],
  ["no members", MANAGER, { staffIds: [] }, "请选择参与考勤人员或部门"],
  ["no place", MANAGER, { coordinates: [] }, "请选择考勤地点"],
  ["no project", MANAGER, { groupObject: "Project" }, "请选择参与考勤项目"],
])("a group isn't made with %s", async (_, userId, fields, message) => {
  const group = { ...form("不成立的组"), ...fields };
  expect(await ask(userId, createGql, { group })).toBe(message);
});

test("only who looks after attendance finds groups that they don't manage", async () => {
  const query = '{ getCompanyAttendanceGroups(companyId: "1", name: "组") { items { name } } }';
  const count = async (userId: string) =>
    (await ask(userId, query, {})).getCompanyAttendanceGroups.items.length;
  const managed = backend.db
    .of("attendanceGroups")
    .filter(({ managerIds }) => managerIds.includes(staffOf(GROUP_MANAGER).id));
  // Makes sure that there are groups which the group manager doesn't manage; otherwise the next
  // check would prove nothing.
  expect(await count(MANAGER)).toBeGreaterThan(managed.length);
  // Whoever manages no group gets an empty list here and not an error.
  expect([await count(GROUP_MANAGER), await count(SUPERVISOR)]).toEqual([managed.length, 0]);
});

test("holidays follow the sun and the moon", () => {
  // Spring Festival, Qingming in two years, Dragon Boat and Mid-Autumn. Qingming falls on April 5
  // in 2026 but on April 4 in 2024, so a fixed date wouldn't pass.
  const holidays = ["2026-02-17", "2026-04-05", "2024-04-04", "2026-06-19", "2026-09-25"];
  // Comparing the lists, and not a single yes or no, shows which day was missed.
  expect(holidays.filter(isHoliday)).toEqual(holidays);
  expect(isHoliday(WEDNESDAY)).toBe(false);
});
