import type { ShiftTime } from "./records";

const DAY = 24 * 60;

function minutesOf(clock: string) {
  const [hours = 0, minutes = 0] = clock.slice(0, 5).split(":").map(Number);
  return hours * 60 + minutes;
}

function clockOf(minutes: number) {
  const two = (value: number) => String(value).padStart(2, "0");
  const time = minutes % DAY;
  return `${two(Math.floor(time / 60))}:${two(time % 60)}+${Math.floor(minutes / DAY)}`;
}

/** The first time after a moment at which the clock shows this, or the last one before it. */
const after = (clock: string, moment: number) =>
  minutesOf(clock) + Math.max(0, Math.ceil((moment - minutesOf(clock)) / DAY)) * DAY;
const before = (clock: string, moment: number) =>
  minutesOf(clock) + Math.max(0, Math.floor((moment - minutesOf(clock)) / DAY)) * DAY;

/**
 * Puts each time of a shift on its day. Whoever sends them compares no more than a start with its
 * end: the break of a shift at night, and the window of its end, would lie before it.
 */
export function inOrder(shiftTimes: readonly ShiftTime[]): ShiftTime[] {
  let last = 0;
  return shiftTimes.map((period) => {
    const { workStart, workEnd, restStartTime, restEndTime } = period;
    const { startFrom, startTo, endFrom, endTo } = period;
    const start = workStart ? after(workStart, last) : last;
    const end = workEnd ? after(workEnd, start) : start;
    const rest = restStartTime ? after(restStartTime, start) : start;
    last = end;
    return {
      workStart: workStart && clockOf(start),
      workEnd: workEnd && clockOf(end),
      restStartTime: restStartTime && clockOf(rest),
      restEndTime: restEndTime && clockOf(after(restEndTime, rest)),
      startFrom: startFrom && clockOf(before(startFrom, start)),
      startTo: startTo && clockOf(after(startTo, start)),
      endFrom: endFrom && clockOf(before(endFrom, end)),
      endTo: endTo && clockOf(after(endTo, end)),
    };
  });
}
