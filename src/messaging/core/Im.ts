import { getCurrentMonthFirst, getCurrentMonthLast } from "@/core/utils/dates";
import { uuid } from "@/core/utils/uuid";
import { mapMsgType, parseCustomMsg, sessionMsg } from "./messageTexts";
import { parseSession } from "./sessionId";
import { formatDate, stringifyDate } from "./sessionTime";
import { generateTeamSysmMsg, getNickNames, getTeamUpdateInfo } from "./teamNotice";

/** A copy by way of JSON. What occurs again, in a circle for instance, is there the first time only. */
function simpleClone<T>(value: T): T {
  const seen = new Set<unknown>();
  const text = JSON.stringify(value, (_, part) => {
    if (typeof part !== "object" || part === null) return part;
    if (seen.has(part)) return undefined;
    seen.add(part);
    return part;
  });
  return text === undefined ? value : JSON.parse(text);
}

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
  simpleClone,
  stringifyDate,
  uuid,
};
