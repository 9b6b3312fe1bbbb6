/** Attendance clock times are texts "HH:mm+D"; D is 1 on the day after the shift began. */

/** The part before "+", as a number: 08:30+1 gives 830. */
export function timeToNum(text: unknown): number {
  if (typeof text !== "string") return 0;
  return Number(text.split("+")[0]?.replace(":", "")) || 0;
}

export const formatAttendTime = (text: string | null | undefined) =>
  text ? (text.split("+")[0] ?? null) : null;

/** A shift's start and end, each marked with its day; one that ends at midnight ends on the next. */
export function toAttendTimeRange(
  start: string | null | undefined,
  end: string | null | undefined,
): [string | null, string | null] {
  const [from, to] = [formatAttendTime(start), formatAttendTime(end)];
  const overnight = from !== null && to !== null && timeToNum(from) > timeToNum(to);
  return [from && `${from}+0`, to && `${to}+${overnight ? 1 : 0}`];
}
