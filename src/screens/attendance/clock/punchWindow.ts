import { formatDate, getDayWeek } from "@/core/utils/dates";
import type { AttendanceCard, DayCards } from "./clockInGql";
import { momentOf } from "./clockTime";
import { WorkDayType } from "./punchEnums";

/** When the group lets a card of that day be punched first; nothing where it doesn't say. */
export function opensAt(
  group: DayCards["group"] | undefined,
  { startFlag, requireTime }: Partial<AttendanceCard>,
  day: string,
): number | undefined {
  const weekday = WorkDayType.find(({ label }) => label === getDayWeek(day))?.value;
  const workDay = group?.weekDays?.find((one) => one?.day === weekday);
  const period = workDay?.shiftTimes?.find(
    (one) => requireTime && (startFlag ? one?.workStart : one?.workEnd) === requireTime,
  );
  const from = startFlag ? period?.startFrom : period?.endFrom;
  return from ? momentOf(formatDate(day, "yyyy-MM-dd"), from) : undefined;
}
