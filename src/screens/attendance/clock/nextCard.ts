import type { AttendanceCard } from "./clockInGql";
import { momentOf } from "./clockTime";

type Card = Pick<AttendanceCard, "isCarded" | "statuses" | "sheetNames" | "date" | "requireTime">;

/** When a card is out of its turn: as the next is due, or with its day. */
function endOfTurn(card: Card, next: Card | undefined, now: number): number {
  if (next?.requireTime) return momentOf(next.date ?? now, next.requireTime);
  return momentOf(momentOf(card.date ?? now, card.requireTime ?? "00:00"), "00:00+1");
}

/**
 * The card to punch now; those after it wait. Whoever is excused may punch all the same, but needn't:
 * their card holds nothing up.
 */
export const nextCard = <T extends Card>(cards: readonly T[], now: number): T | undefined =>
  cards.find((card, at) => {
    if (card.isCarded || card.statuses?.length) return false;
    return !card.sheetNames?.length || now < endOfTurn(card, cards[at + 1], now);
  });
