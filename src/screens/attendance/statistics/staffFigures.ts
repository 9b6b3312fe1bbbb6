/*
 * Turns one staff member's attendance answer into labelled rows of text. Each block of the answer
 * pairs a number with its details, and a local helper makes both into a row. The order of the
 * returned array is the order shown, with one row for each kind of leave between the trips and the
 * overtime.
 */
import { itemsOf } from "@/core/data/graphql";
import type { StaffStat } from "./StatisticsStore";

interface Figure {
  label: string;
  value: string;
  details: readonly string[];
}

/** A staff member's figures in their order; what the answer lacks counts as 0. */
export function staffFigures(stat: StaffStat): Figure[] {
  // Takes the whole block for its details alone; a missing block or null details passes through
  // itemsOf, which also drops null entries.
  const row = (
    label: string,
    value: string | number,
    info?: { details: readonly (string | null)[] | null } | null,
  ): Figure => ({ label, value: String(value), details: itemsOf(info?.details) });

  // The fallback to an empty object lets a missing stat yield the fixed rows, all at 0.
  const { actualAttendanceDays, dayOffsInfo, lateInfo, earlyInfo, missCardInfo } = stat ?? {};
  const { absentNumInfo, outWorkInfo, outWorkSheetInfo, businessTripInfo } = stat ?? {};
  const { overtimeInfo, replyCardInfo } = stat ?? {};
  // Both numbers fall back on their own: without lateInfo this reads 0次，共0分钟.
  const late = `${lateInfo?.lateNum ?? 0}次，共${lateInfo?.lateMinutes ?? 0}分钟`;
  const early = `${earlyInfo?.earlyNum ?? 0}次，共${earlyInfo?.earlyMinutes ?? 0}分钟`;
  // Outings, trips, leave and overtime get no unit here, since their values may arrive as finished
  // text such as 3小时; when missing they show a bare 0.
  return [
    row("出勤天数", `${actualAttendanceDays?.attendanceDays ?? 0}天`, actualAttendanceDays),
    row("休息天数", `${dayOffsInfo?.dayOffs ?? 0}天`, dayOffsInfo),
    row("迟到次数", late, lateInfo),
    row("早退次数", early, earlyInfo),
    row("缺卡次数", `${missCardInfo?.missCardNum ?? 0}次`, missCardInfo),
    row("旷工天数", `${absentNumInfo?.absentNum ?? 0}天`, absentNumInfo),
    row("外勤次数", `${outWorkInfo?.outWorkNum ?? 0}次`, outWorkInfo),
    row("外出", outWorkSheetInfo?.outWorkSheet ?? 0, outWorkSheetInfo),
    row("出差", businessTripInfo?.businessTrip ?? 0, businessTripInfo),
    ...itemsOf(stat?.leaveDetails).map((leave) =>
      row(leave.holidayName ?? "", leave.duration ?? 0, leave),
    ),
    row("加班", overtimeInfo?.overtime ?? 0, overtimeInfo),
    row("补卡申请", `${replyCardInfo?.replyCardNum ?? 0}次`, replyCardInfo),
  ];
}
