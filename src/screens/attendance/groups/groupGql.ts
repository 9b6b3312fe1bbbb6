/*
 * Holds the GraphQL operations for attendance groups and day shifts, and the types derived from
 * their results. A selection here also decides what the rest of the code can read, since the
 * exported types follow it. Shift times and day shifts are selected through shared fragments,
 * which must be declared before the operations that list them.
 */
import { graphql, type ItemOf, type ResultOf } from "@/core/data/graphql";

/**
 * Selects less than the query for one group: places carry only an address and departments only an
 * id. An item from this list is therefore not enough to fill the form.
 */
export const GetCompanyAttendanceGroups = graphql(`
  query getCompanyAttendanceGroups(
    $companyId: String!
    $managerStaffId: String
    $pageable: Pageable
    $name: String
  ) {
    getCompanyAttendanceGroups(
      companyId: $companyId
      managerStaffId: $managerStaffId
      pageable: $pageable
      name: $name
    ) {
      page {
        totalElements
        pageNumber
        pageSize
      }
      items {
        id
        name
        groupObject
        memberNum
        managerCanEdit
        coordinates {
          address
        }
        weekDays {
          day
          shiftTimes {
            workStart
            workEnd
            restStartTime
            restEndTime
          }
        }
        departments {
          id
        }
      }
    }
  }
`);

/**
 * Includes the ranges around start and end, which the list query above leaves out by naming its
 * four times itself.
 */
const ShiftTimes = graphql(`
  fragment ShiftTimes on ShiftTime {
    workStart
    workEnd
    restStartTime
    restEndTime
    startFrom
    startTo
    endFrom
    endTo
  }
`);

/**
 * toGroupFields reads this result, so a field removed here is also gone from AttendanceGroup and
 * breaks that conversion at compile time.
 */
export const GetCompanyAttendanceGroup = graphql(
  `
    query getCompanyAttendanceGroup($groupId: String!) {
      getCompanyAttendanceGroup(groupId: $groupId) {
        id
        name
        groupObject
        managerCanEdit
        coordinates {
          longitude
          latitude
          address
          remark
        }
        range
        weekDays {
          isOpenSet
          day
          shiftTimes {
            ...ShiftTimes
          }
          flexMinutes
        }
        departments {
          id
          name
        }
        staffs {
          id
          name
        }
        project {
          id
          name
        }
        excludeStaffs {
          id
          name
        }
        managers {
          id
          name
        }
        mustPic
        allowOutWork
        mustRemarkForOutWork
        mustPicForOutWork
        restOnHoliday
        flexMinutes
        enableSeriousLate
        seriousLateMinutes
        enableAbsentLate
        absentLateMinutes
      }
    }
  `,
  [ShiftTimes],
);

/**
 * Only the id comes back; other values of the saved group have to be loaded separately.
 */
export const CreateGroupGql = graphql(`
  mutation attendanceGroupCreate($group: AttendanceGroupForm!) {
    attendanceGroupCreate(group: $group) {
      id
    }
  }
`);

/**
 * Takes a different input type from creation, so a field added to one is not thereby accepted by
 * the other.
 */
export const UpdateGroupGql = graphql(`
  mutation update($group: AttendanceGroupEditForm!) {
    attendanceGroupEdit(group: $group) {
      id
    }
  }
`);

/**
 * Has no selection set because the answer is a plain value, not an object.
 */
export const DeleteGroupGql = graphql(`
  mutation delete($groupId: String!) {
    attendanceGroupDelete(groupId: $groupId)
  }
`);

/**
 * The group id may be left out, as for a group not yet saved. useMemberPickers treats an empty
 * answer as nobody having to move.
 */
export const GetStaffsAttendanceGroup = graphql(`
  query getStaffsAttendanceGroup($staffIds: [String]!, $companyId: String!, $groupId: String) {
    getStaffsAttendanceGroup(staffIds: $staffIds, companyId: $companyId, groupId: $groupId)
  }
`);

/**
 * The counterpart for departments, with the same optional group id.
 */
export const GetDeptsAttendanceGroup = graphql(`
  query getDeptsAttendanceGroup($deptIds: [String]!, $companyId: String!, $groupId: String) {
    getDeptsAttendanceGroup(deptIds: $deptIds, companyId: $companyId, groupId: $groupId)
  }
`);

/**
 * The project picker shows the name and matches the current choice by id.
 */
export const GetProjectsGql = graphql(`
  query getProjects($companyId: String!) {
    getCompanyProjects(companyId: $companyId) {
      id
      name
    }
  }
`);

/**
 * Shared by the query and both mutations, so a created or edited shift has the same shape as a
 * listed one.
 */
const DayShiftFields = graphql(
  `
    fragment DayShiftFields on DayShift {
      id
      isOpenSet
      name
      shiftTimes {
        ...ShiftTimes
      }
      flexMinutes
    }
  `,
  [ShiftTimes],
);

export const GetCompanyDayShifts = graphql(
  `
    query getCompanyDayShifts($companyId: String!) {
      getCompanyDayShifts(companyId: $companyId) {
        ...DayShiftFields
      }
    }
  `,
  [DayShiftFields],
);

export const DayShiftCreate = graphql(
  `
    mutation update($shift: DayShiftForm!) {
      dayShiftCreate(shift: $shift) {
        ...DayShiftFields
      }
    }
  `,
  [DayShiftFields],
);

export const DayShiftEdit = graphql(
  `
    mutation update($shift: DayShiftEditForm!) {
      dayShiftEdit(shift: $shift) {
        ...DayShiftFields
      }
    }
  `,
  [DayShiftFields],
);

/**
 * The root field can be null, so null is stripped before the items are reached.
 */
type GroupPage = NonNullable<
  ResultOf<typeof GetCompanyAttendanceGroups>["getCompanyAttendanceGroups"]
>;
export type GroupListItem = ItemOf<GroupPage["items"]>;
export type AttendanceGroup = NonNullable<
  ResultOf<typeof GetCompanyAttendanceGroup>["getCompanyAttendanceGroup"]
>;
/**
 * Fits the answers of DayShiftCreate and DayShiftEdit too, as they select the same fragment.
 */
export type DayShiftAnswer = ItemOf<ResultOf<typeof GetCompanyDayShifts>["getCompanyDayShifts"]>;
