/*
 * Defines the shape in which a group is edited and shown, and converts between it and the back
 * end's shapes. toGroupFields replaces the nulls of a loaded group with plain values, so the
 * screens can mostly do without null checks; toSentGroup turns the held people, departments and
 * project back into ids. The text helpers at the end are shared by the form rows and the read-only
 * page, so both word a value alike.
 */
import { itemsOf } from "@/core/data/graphql";
import type { AttendanceGroup } from "./groupGql";
import { type GroupWorkDay, hasWindows, type ShiftTime, toWireTimes, workWeek } from "./workDays";

/** A person, department or project that a group holds. */
export interface Named {
  id: string;
  name: string;
  user?: { avatar?: string | null } | null;
}

export interface AttendancePlace {
  /**
   * The back end takes coordinates as text, and toSentGroup converts them; a loaded place without
   * one holds "".
   */
  longitude: number | string;
  latitude: number | string;
  address: string;
  remark?: string | null;
}

/** An attendance group while it is filled in or read. */
export interface GroupFields {
  id?: string;
  name: string;
  groupObject: "Company" | "Project";
  /** The back end decides it for a new group. */
  managerCanEdit?: boolean | null;
  departments: readonly Named[];
  staffs: readonly Named[];
  excludeStaffs: readonly Named[];
  managers: readonly Named[];
  /**
   * Matters for "Project" groups, where the form's checks require it.
   */
  project: Named | null;
  days: readonly GroupWorkDay[];
  coordinates: readonly AttendancePlace[];
  /**
   * In metres.
   */
  range: number;
  mustPic: boolean;
  allowOutWork: boolean;
  mustRemarkForOutWork: boolean;
  mustPicForOutWork: boolean;
  restOnHoliday: boolean;
  flexMinutes: number;
  /**
   * RuleRows sets each enable flag together with its minutes; off goes with 0.
   */
  enableSeriousLate: boolean;
  seriousLateMinutes: number;
  enableAbsentLate: boolean;
  absentLateMinutes: number;
  /** Otherwise the change holds from the next day on. */
  isEffectImmediate?: boolean;
}

/**
 * A function, so that each form gets its own object. The days are the shared workWeek and must be
 * replaced, not changed in place.
 */
export const newGroup = (): GroupFields => ({
  name: "",
  groupObject: "Company",
  departments: [],
  staffs: [],
  excludeStaffs: [],
  managers: [],
  project: null,
  days: workWeek,
  coordinates: [],
  range: 100,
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
});

interface Listed {
  id?: string | null;
  name?: string | null;
  user?: { avatar?: string | null } | null;
}

/**
 * Copies just these fields, so other data on a picked or loaded entry stays out of the form. A
 * null name becomes "", and user is left out when there is none.
 */
export const named = ({ id, name, user }: Listed): Named => ({
  id: id ?? "",
  name: name ?? "",
  ...(user && { user: { avatar: user.avatar } }),
});

const namedOf = (list: readonly (Listed | null)[] | null) => itemsOf(list).map(named);

/**
 * Fills the gaps in a day's times: null flexMinutes becomes 0 and null isOpenSet becomes false.
 */
export const dayTimes = ({
  shiftTimes,
  flexMinutes,
  isOpenSet,
}: {
  shiftTimes: readonly (ShiftTime | null)[] | null;
  flexMinutes: number | null;
  isOpenSet: boolean | null;
}) => ({
  shiftTimes: itemsOf(shiftTimes),
  flexMinutes: flexMinutes ?? 0,
  isOpenSet: isOpenSet ?? false,
});

/**
 * What the back end leaves null is read as off, 0 or empty, not as a new group's default: a null
 * allowOutWork becomes false, though newGroup starts with true. Only range falls back to newGroup,
 * giving 100. Any groupObject other than "Project" counts as "Company".
 */
export function toGroupFields(group: AttendanceGroup): GroupFields {
  const empty = newGroup();
  return {
    id: group.id ?? "",
    name: group.name ?? "",
    groupObject: group.groupObject === "Project" ? "Project" : "Company",
    managerCanEdit: group.managerCanEdit,
    departments: namedOf(group.departments),
    staffs: namedOf(group.staffs),
    excludeStaffs: namedOf(group.excludeStaffs),
    managers: namedOf(group.managers),
    project: group.project && named(group.project),
    days: itemsOf(group.weekDays).map((day) => ({ ...dayTimes(day), day: day.day ?? "" })),
    coordinates: itemsOf(group.coordinates).map((place) => ({
      longitude: place.longitude ?? "",
      latitude: place.latitude ?? "",
      address: place.address ?? "",
      remark: place.remark,
    })),
    range: group.range ?? empty.range,
    mustPic: group.mustPic ?? false,
    allowOutWork: group.allowOutWork ?? false,
    mustRemarkForOutWork: group.mustRemarkForOutWork ?? false,
    mustPicForOutWork: group.mustPicForOutWork ?? false,
    restOnHoliday: group.restOnHoliday ?? false,
    flexMinutes: group.flexMinutes ?? 0,
    enableSeriousLate: group.enableSeriousLate ?? false,
    seriousLateMinutes: group.seriousLateMinutes ?? 0,
    enableAbsentLate: group.enableAbsentLate ?? false,
    absentLateMinutes: group.absentLateMinutes ?? 0,
  };
}

export const idsOf = (list: readonly Named[]) => list.map(({ id }) => id);

/** What the back end takes of a group, new or changed. */
export function toSentGroup(group: GroupFields) {
  // Takes the lists of named entries out of the rest, so that only their ids are sent. The days
  // and coordinates still in fields are replaced below, which works only because the spread comes
  // first. For each day isOpenSet is worked out anew from its times, whatever the form held.
  const { id, departments, staffs, excludeStaffs, managers, project, ...fields } = group;
  return {
    ...fields,
    departmentIds: idsOf(departments),
    staffIds: idsOf(staffs),
    excludeStaffIds: idsOf(excludeStaffs),
    managerIds: idsOf(managers),
    projectId: project?.id,
    days: group.days.map(({ day, flexMinutes, shiftTimes }) => ({
      shiftTimes: toWireTimes(shiftTimes),
      isOpenSet: hasWindows(shiftTimes),
      day,
      flexMinutes,
    })),
    coordinates: group.coordinates.map(({ longitude, latitude, address, remark }) => ({
      longitude: String(longitude),
      latitude: String(latitude),
      address,
      remark,
    })),
  };
}

/** "张江等3个部门", or the only one's name. */
export const summary = (list: readonly Named[], unit: string) =>
  list.length > 1 ? `${list[0]?.name}等${list.length}${unit}` : (list[0]?.name ?? "");

/** Says the number also when there is only one. */
export const excludedText = (list: readonly Named[]) =>
  list[0] ? `${list[0].name}等${list.length}人` : "";

/**
 * minutesText(true, 15) gives "15分钟"; when off, the minutes are ignored.
 */
export const minutesText = (isOn: boolean, minutes: number) => (isOn ? `${minutes}分钟` : "关闭");
