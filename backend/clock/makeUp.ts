import type { Database } from "../core/database";
import { localTime } from "../core/localTime";
import { cardOf, type DayCard, dayOf, momentOf } from "./day";

const DAY = 86_400_000;
const DAYS_SHOWN = 31;

const labels: Record<string, string> = {
  Earlier: "早退",
  Late: "迟到",
  MissCard: "缺卡",
  Out: "外勤",
  AbsentLate: "旷工迟到",
  SeriousLate: "严重迟到",
};

const isAsked = ({ reply }: DayCard) =>
  reply?.status === "Approving" || reply?.status === "Approved";

/** The cards of a day that may be made up for, those missed first. */
export const replyCardsOn = (db: Database, staffId: string, date: string) =>
  dayOf(db, staffId, date)
    .cards.filter((card) => card.requireTime && card.statuses.length > 0 && !isAsked(card))
    .sort((a, b) => Number(a.isCarded) - Number(b.isCarded))
    .map((card) => ({
      cardId: card.id,
      date,
      cardTime: localTime(momentOf(date, card.requireTime)),
      startFlag: card.startFlag,
      status: card.statuses.map((status) => labels[status] ?? status).join("、"),
    }));

/** The punches of the last weeks that somebody missed and hasn't made up for, the latest first. */
export const missedCards = (db: Database, staffId: string) =>
  Array.from({ length: DAYS_SHOWN }, (_, back) => {
    const date = localTime(Date.now() - back * DAY).slice(0, 10);
    const cards = replyCardsOn(db, staffId, date);
    return cards.filter(({ status }) => status === labels.MissCard).reverse();
  }).flat();

interface Rule {
  usedNum: number;
  surplusNum: number;
  replyDay: number;
}

/** Whether a card may be made up for, and the limit that speaks against it. */
export function checkReply(db: Database, cardId: string, rule: Rule) {
  const { usedNum, surplusNum, replyDay } = rule;
  const card = cardOf(db, cardId);
  if (!card?.requireTime) return { type: "NotAllow", num: 0 };
  if (surplusNum === 0) return { type: "OverReplyNum", num: usedNum };
  const missed = momentOf(card.date, card.requireTime);
  const dateOf = (time: number) => localTime(time).slice(0, 10);
  const isInTime =
    replyDay === 0 ? dateOf(missed) === dateOf(Date.now()) : (Date.now() - missed) / DAY < replyDay;
  return isInTime ? { type: "Success", num: 0 } : { type: "OverReplyDay", num: replyDay };
}
