import { parseNum } from "@/core/utils/numbers";

/** Contracts are kept in yuan, but written and read in ten thousand yuan. */
const WAN = 10_000;

type Amount = number | null | undefined;

/** An amount as a form's row takes it; "" where there is none. */
export const amountText = (amount: Amount) => (typeof amount === "number" ? String(amount) : "");

/** The number that is typed in a row, or null for none. */
export const amountOf = (text: string) => {
  const amount = Number(text);
  return text.trim() === "" || Number.isNaN(amount) ? null : amount;
};

/** To the fen as well: a quotient may trail digits that nobody typed. */
export const toWan = (yuan: Amount) =>
  typeof yuan === "number" ? Number((yuan / WAN).toFixed(6)) : null;

/** To the fen: what is typed has no more, but its product may. */
export const toYuan = (wan: number | null) =>
  wan === null ? null : Math.round(wan * WAN * 100) / 100;

export const wanText = (wan: Amount) => (typeof wan === "number" ? parseNum(wan, 6) : "");

export const yuanText = (yuan: Amount) => parseNum(yuan ?? 0);

/** What the fee is of the investment, in percent; nothing while one of the two is missing. */
export function feeRate(fee: string, investment: string): string {
  const [part, whole] = [amountOf(fee), amountOf(investment)];
  return part && whole ? String(Math.round((part / whole) * 1000) / 10) : "";
}
