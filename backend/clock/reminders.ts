/*
 * Sends punch reminders: once a minute the active staff with a user account are checked, and a
 * notice goes out for each open card whose reminder falls in that minute. Nothing records what was
 * sent, so a second run within the same minute would notify twice, and a skipped minute is not
 * caught up.
 */
import type { Database } from "../core/database";
import { localTime } from "../core/localTime";
import { notify } from "../messaging/notify";
import { cardConfigOf } from "./cardConfig";
import { dayOf, momentOf } from "./day";

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

const minuteOf = (time: number) => Math.floor(time / MINUTE);

/** The cards for whose punch a staff member has asked to be reminded just now. */
export function cardsToRemindOf(db: Database, staffId: string, now: number) {
  const { startNotice, startMinute, endNotice, endMinute } = cardConfigOf(db, staffId);
  // A night shift ends on the next day.
  const dates = [now - DAY, now].map((time) => localTime(time).slice(0, 10));
  return dates
    .flatMap((date) => dayOf(db, staffId, date, now).cards)
    .filter((card) => card.requireTime && !card.isCarded && card.sheetNames.length === 0)
    .filter(({ startFlag, date, requireTime }) => {
      // With 10 minutes set for the start and 5 for the end, 09:00 reminds at 08:50 and 18:00 at
      // 18:05.
      const minutes = startFlag ? -startMinute : endMinute;
      const time = momentOf(date, requireTime) + minutes * MINUTE;
      // Whole minutes are compared, so a run at 08:50:37 still matches 08:50:00.
      return (startFlag ? startNotice : endNotice) && minuteOf(time) === minuteOf(now);
    });
}

/** Runs once a minute. */
export function remindOfPunches(db: Database) {
  const now = Date.now();
  for (const { id, userId, companyId } of db.of("staffs").filter((staff) => staff.isActive)) {
    if (!userId) continue;
    for (const { startFlag } of cardsToRemindOf(db, id, now)) {
      const msgName = startFlag ? "上班打卡提醒" : "下班打卡提醒";
      notify(db, userId, { type: "CompanyCardNotice", msgName, startFlag, companyId });
    }
  }
}
