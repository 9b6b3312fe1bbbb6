/**
 * Writes a message's time in the device's time zone. stringifyDate prepares every form at once,
 * and formatDate picks one by how far the time lies from today's midnight.
 */
const DAY = 86_400_000;
const weekdays = ["星期日", "星期一", "星期二", "星期三", "星期四", "星期五", "星期六"];
const two = (value: number) => String(value).padStart(2, "0");

function midnightOf(time: number) {
  const date = new Date(time);
  return new Date(date.getFullYear(), date.getMonth(), date.getDate()).getTime();
}

/** Every way in which a time of a conversation may be written. */
export function stringifyDate(time: number, short = false) {
  const date = new Date(time);
  const year = date.getFullYear();
  const [month, day] = [two(date.getMonth() + 1), two(date.getDate())];
  const clock = `${two(date.getHours())}:${two(date.getMinutes())}`;
  const weekday = weekdays[date.getDay()] ?? "";
  const withClock = (text: string) => (short ? text : `${text} ${clock}`);
  // With short the clock is dropped from all but withHour, and the year form turns round: 5 March
  // 2024 becomes "05/03/24".
  return {
    withYear: short ? `${day}/${month}/${year - 2000}` : `${year}-${month}-${day} ${clock}`,
    withMonth: withClock(`${month}-${day}`),
    withDay: withClock(weekday),
    withLastDay: withClock("昨天"),
    withHour: clock,
    thatDay: midnightOf(time),
  };
}

/** The shortest form that tells the time apart, seen from today. */
export function formatDate(time: number, short = false): string {
  const forms = stringifyDate(time, short);
  // Measured from midnight, not from now: at 09:00 a message of 23:00 last night gives minus one
  // hour and reads "昨天", though it is only ten hours old.
  const sinceMidnight = time - midnightOf(Date.now());
  if (sinceMidnight > 0) return forms.withHour;
  if (sinceMidnight > -DAY) return forms.withLastDay;
  if (sinceMidnight > -7 * DAY) return forms.withDay;
  if (sinceMidnight > -30 * DAY) return forms.withMonth;
  return forms.withYear;
}
