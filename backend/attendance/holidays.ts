/** Statutory holidays, without the days that are shifted around them. */
const solar = ["1-1", "5-1", "5-2", "10-1", "10-2", "10-3"];
const lunar = ["1-1", "1-2", "1-3", "5-5", "8-15"];

const lunarCalendar = new Intl.DateTimeFormat("en-u-ca-chinese", {
  month: "numeric",
  day: "numeric",
  timeZone: "UTC",
});

function lunarDay(date: Date) {
  const parts = lunarCalendar.formatToParts(date);
  const part = (type: string) => parts.find((one) => one.type === type)?.value;
  return `${part("month")}-${part("day")}`;
}

/** Tomb-Sweeping Day, which follows the sun: the 4th or the 5th of April. */
const tombSweeping = (year: number) =>
  `4-${Math.floor((year % 100) * 0.2422 + 4.81) - Math.floor((year % 100) / 4)}`;

/** Of a day "yyyy-MM-dd". */
export function isHoliday(day: string): boolean {
  const date = new Date(`${day}T00:00:00Z`);
  const monthDay = `${date.getUTCMonth() + 1}-${date.getUTCDate()}`;
  return (
    solar.includes(monthDay) ||
    monthDay === tombSweeping(date.getUTCFullYear()) ||
    lunar.includes(lunarDay(date))
  );
}
