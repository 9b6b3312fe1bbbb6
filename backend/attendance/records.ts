export interface ShiftTime {
  workStart: string | null;
  workEnd: string | null;
  restStartTime?: string | null;
  restEndTime?: string | null;
  startFrom?: string | null;
  startTo?: string | null;
  endFrom?: string | null;
  endTo?: string | null;
}

export interface GroupWorkDay {
  /** "Monday" to "Sunday". */
  day: string;
  isOpenSet: boolean;
  shiftTimes: ShiftTime[];
  flexMinutes: number;
}

export interface AttendancePlace {
  longitude: string;
  latitude: string;
  address: string;
  remark?: string | null;
}

/** Who punches together, and what their punches are judged by. */
export interface GroupState {
  id: string;
  companyId: string;
  name: string;
  groupObject: "Company" | "Project";
  shiftType: "Fix" | "Roll" | "Free";
  managerCanEdit: boolean;
  departmentIds: string[];
  staffIds: string[];
  excludeStaffIds: string[];
  managerIds: string[];
  projectId: string;
  coordinates: AttendancePlace[];
  range: number;
  weekDays: GroupWorkDay[];
  mustPic: boolean;
  allowOutWork: boolean;
  mustRemarkForOutWork: boolean;
  mustPicForOutWork: boolean;
  restOnHoliday: boolean;
  flexMinutes: number;
  enableSeriousLate: boolean;
  seriousLateMinutes: number;
  enableAbsentLate: boolean;
  absentLateMinutes: number;
}

export interface AttendanceGroupRow extends GroupState {
  /** What holds until a change that waits for the next day. */
  earlier?: { lastDay: string; state: GroupState };
}

export interface DayShiftRow {
  id: string;
  companyId: string;
  name: string;
  isOpenSet: boolean;
  shiftTimes: ShiftTime[];
  isSystem: boolean;
  flexMinutes: number;
}

/** The id is the company's. */
interface AttendanceConfigRow {
  id: string;
  /** From how many phones a staff member may punch; -1 for any. */
  phoneNum: number;
}

declare module "../core/database" {
  interface Records {
    attendanceGroups: AttendanceGroupRow;
    dayShifts: DayShiftRow;
    attendanceConfigs: AttendanceConfigRow;
  }
}
