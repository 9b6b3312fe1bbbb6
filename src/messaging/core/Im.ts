import { type DateLike, formatDate as formatAs, toDate } from "@/core/utils/dates";
import { uuid } from "@/core/utils/uuid";
import { mapMsgType, parseCustomMsg, sessionMsg } from "./messageTexts";
import { parseSession } from "./sessionId";
import { formatDate, stringifyDate } from "./sessionTime";
import { generateTeamSysmMsg, getNickNames, getTeamUpdateInfo } from "./teamNotice";

function dayOfMonth(value: DateLike, months: number, day: number) {
  const date = toDate(value);
  return formatAs(new Date(date.getFullYear(), date.getMonth() + months, day), "yyyy-MM-dd");
}

export const getCurrentMonthFirst = (date: DateLike = Date.now()) => dayOfMonth(date, 0, 1);
export const getCurrentMonthLast = (date: DateLike = Date.now()) => dayOfMonth(date, 1, 0);

/** What messaging records say, in words. */
export const Im = {
  formatDate,
  generateTeamSysmMsg,
  getCurrentMonthFirst,
  getCurrentMonthLast,
  getNickNames,
  getTeamUpdateInfo,
  mapMsgType,
  parseCustomMsg,
  parseSession,
  sessionMsg,
  stringifyDate,
  uuid,
};
