/*
 * Fills the database with named shifts and attendance groups for each company. The constants at
 * the top are templates, and their shift times are cloned for each shift and each week day. A
 * company gets its shifts first, then a group for its office departments, one for its site
 * departments if it has some, and one for a project at night if it has a project. Companies,
 * departments, staff, projects and members are read here, so they must be there before.
 */
import type { Database } from "../core/database";
import type { AttendanceGroupRow, AttendancePlace, ShiftTime } from "./records";

const workWeek = ["Monday", "Tuesday", "Wednesday", "Thursday", "Friday"];

const period = (workStart: string, workEnd: string, rest?: [string, string]): ShiftTime => ({
  workStart,
  workEnd,
  restStartTime: rest?.[0] ?? null,
  restEndTime: rest?.[1] ?? null,
  startFrom: null,
  startTo: null,
  endFrom: null,
  endTo: null,
});

const officeHours = [period("08:30+0", "17:30+0", ["12:00+0", "13:00+0"])];
const twoPeriods = [period("08:30+0", "12:00+0"), period("13:00+0", "17:30+0")];
const lateHours = [period("09:30+0", "18:30+0", ["12:00+0", "13:00+0"])];
/**
 * The rows made here don't pass through inOrder, so the templates must carry the right day
 * themselves: +1 puts 06:00 on the morning after 22:00.
 */
const night = [period("22:00+0", "06:00+1")];

/**
 * Each day gets times of its own, so changing Monday's can't change Tuesday's.
 */
const daysOf = (days: string[], shiftTimes: ShiftTime[], flexMinutes = 0) =>
  days.map((day) => ({
    shiftTimes: structuredClone(shiftTimes),
    isOpenSet: false,
    day,
    flexMinutes,
  }));

const office: AttendancePlace = {
  longitude: "121.4737",
  latitude: "31.2304",
  address: "上海市黄浦区人民大道 200 号",
  remark: "公司本部",
};

/**
 * Spread before a group's own fields in add, so whatever a group names itself wins.
 */
const common = {
  shiftType: "Fix",
  groupObject: "Company",
  managerCanEdit: true,
  departmentIds: [],
  staffIds: [],
  excludeStaffIds: [],
  managerIds: [],
  projectId: "",
  range: 500,
  mustPic: false,
  allowOutWork: true,
  mustRemarkForOutWork: false,
  mustPicForOutWork: false,
  restOnHoliday: true,
  flexMinutes: 0,
  enableSeriousLate: true,
  seriousLateMinutes: 30,
  enableAbsentLate: true,
  absentLateMinutes: 120,
} satisfies Partial<AttendanceGroupRow>;

/**
 * The order matters: the first entry becomes the system shift of each company.
 */
const shifts: [name: string, shiftTimes: ShiftTime[], flexMinutes: number][] = [
  ["默认班次", officeHours, 0],
  ["两段班", twoPeriods, 0],
  ["弹性班次", lateHours, 30],
  ["夜班", night, 0],
];

/** Everybody is in a group: the offices, the sites, and one project that works at night. */
export function seedAttendance(db: Database) {
  // An unknown project gives an empty list rather than null, so that callers can spread the result
  // or use it as the coordinates.
  const placeOf = (projectId: string): AttendancePlace[] => {
    const project = db.of("projects").get(projectId);
    return project ? [{ ...project.location, remark: project.shortName }] : [];
  };

  for (const { id: companyId, ownerUserId } of db.of("companies").all()) {
    for (const [at, [name, shiftTimes, flexMinutes]] of shifts.entries()) {
      const isSystem = at === 0;
      const times = structuredClone(shiftTimes);
      db.of("dayShifts").insert({
        shiftTimes: times,
        isOpenSet: false,
        companyId,
        name,
        isSystem,
        flexMinutes,
      });
    }

    // The type asks for name, weekDays and coordinates because common has no values for them.
    const add = (
      group: Partial<AttendanceGroupRow> &
        Pick<AttendanceGroupRow, "name" | "weekDays" | "coordinates">,
    ) => db.of("attendanceGroups").insert({ ...common, companyId, ...group });

    // Departments right below the company are enough, since a group covers those further down
    // through their line.
    const top = db
      .of("departments")
      .filter((dept) => dept.companyId === companyId && dept.parentId === "0");
    // Sites are told from offices by name alone: one with 监理部 or 分公司 in it is a site.
    const isSite = (name: string) => name.includes("监理部") || name.includes("分公司");
    // ids(true) and ids(false) split the top departments between them, so no department lands in
    // both groups.
    const ids = (site: boolean) =>
      top.filter(({ name }) => isSite(name) === site).map(({ id }) => id);
    const projects = db.of("projects").filter((project) => project.companyId === companyId);
    // Somebody who manages a group without managing the company.
    const managers = db
      .of("staffs")
      .filter((staff) => staff.companyId === companyId && staff.userId !== "")
      .filter((staff) => staff.userId !== ownerUserId && staff.position.includes("工程师"));
    const managerIds = managers.map(({ id }) => id);

    add({
      name: "本部考勤组",
      departmentIds: ids(false),
      weekDays: daysOf(workWeek, officeHours),
      coordinates: [office],
      managerIds,
    });
    // A company group without departments or staff is one that saveGroup would refuse, so none is
    // made when there are no sites.
    if (ids(true).length > 0) {
      // With managerCanEdit false, the managers named here need the company's attendance right to
      // edit this group, which those of the office group don't.
      add({
        name: "现场监理组",
        departmentIds: ids(true),
        weekDays: daysOf(workWeek, officeHours),
        coordinates: [...projects.slice(0, 1).flatMap(({ id }) => placeOf(id)), office],
        flexMinutes: 10,
        managerCanEdit: false,
        managerIds,
      });
    }
    // One where none of the accounts works, or else without them.
    const accountsIn = (projectId: string) => {
      // Members and staff have ids of their own; the userId is what ties a project's member to a
      // staff member.
      const userIds = db
        .of("members")
        .filter((member) => member.projectId === projectId && member.userId !== "")
        .map(({ userId }) => userId);
      return db
        .of("staffs")
        .filter((staff) => staff.companyId === companyId && userIds.includes(staff.userId))
        .map(({ id }) => id);
    };
    // Falls back to the first project when accounts work in all of them, and is undefined when the
    // company has no project.
    const nightly = projects.find(({ id }) => accountsIn(id).length === 0) ?? projects[0];
    if (nightly) {
      // excludeStaffIds comes out empty for a project without accounts; for the fallback it names
      // exactly those who have one.
      add({
        name: `${nightly.shortName}夜班组`,
        groupObject: "Project",
        projectId: nightly.id,
        excludeStaffIds: accountsIn(nightly.id),
        weekDays: daysOf(workWeek, night),
        coordinates: placeOf(nightly.id),
        restOnHoliday: false,
        mustPic: true,
      });
    }
  }
}
