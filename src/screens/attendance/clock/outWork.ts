import type { DayCards } from "./clockInGql";

interface Punch {
  inRange: boolean;
  remark: string | null;
  pics: readonly string[];
  attendanceCardsByDate: Partial<DayCards>;
}

/** What the group asks of a punch outside its places and this one lacks, as a text for the user. */
export function missingForOutWork({ inRange, remark, pics, attendanceCardsByDate }: Punch) {
  const { group } = attendanceCardsByDate;
  if (inRange || !group) return "";
  if (!group.allowOutWork) return "无法打卡，管理员设置了不允许外勤打卡！";
  if (group.mustRemarkForOutWork && !remark?.trim()) return "外勤打卡时，备注信息必填！";
  if (group.mustPicForOutWork && pics.length === 0) return "外勤打卡时，拍照信息必填！";
  return "";
}
