import { toDate } from "@/core/utils/dates";

const HOUR = 3_600_000;
const windows: Record<string, number | undefined> = {
  NotDay: Number.POSITIVE_INFINITY,
  OneDay: 24 * HOUR,
  ThreeDay: 72 * HOUR,
  SevenDay: 168 * HOUR,
};

/** Whether its template still lets a report be edited or deleted. */
export function mayChangeReport(
  setting: string | null | undefined,
  createTime: string | null | undefined,
  now = Date.now(),
): boolean {
  const time = windows[setting ?? ""];
  return time !== undefined && toDate(createTime ?? "").getTime() + time >= now;
}
