import { dealSysError } from "@/core/screen/session";
import attendanceGroupStore from "../AttendanceGroupStore";

/** One page of groups for a list, which itself offers to load again. */
export async function loadGroups(page?: number, name?: string) {
  try {
    return await attendanceGroupStore.getCompanyAttendanceGroups(page, name);
  } catch (failure) {
    dealSysError(failure);
  }
}
