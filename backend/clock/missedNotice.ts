/*
 * Builds the message that lists a user's missed punches of the last 31 days, so that they can ask
 * to make up for them.
 */
import type { Database } from "../core/database";
import { missedCards } from "./makeUp";

/** Reminds a user of the punches that they missed; nothing when there are none. */
export function missedNotice(db: Database, userId: string) {
  const staff = db.of("staffs").find((row) => row.userId === userId);
  const cards = staff ? missedCards(db, staff.id) : [];
  if (!staff || cards.length === 0) return undefined;
  const { companyId } = staff;
  const flow = db
    .of("flowApps")
    .find((app) => app.companyId === companyId && app.appType === "Card");
  // The id lets a row be traced to its card; "2024-05-06 09:00:00" is shown as "05-06 09:00".
  const rows = cards.map(({ cardId, cardTime, startFlag }) => ({
    content: `${cardTime.slice(5, 16)} ${startFlag ? "上班" : "下班"}缺卡`,
    id: cardId,
    startFlag,
    cardTime,
  }));
  return {
    type: "CompanyUnCardNotice",
    msgName: "考勤提醒",
    title: "以下时间没有打卡，可以申请补卡",
    listContent: JSON.stringify(rows),
    workAppId: flow?.id,
    companyId,
  };
}
