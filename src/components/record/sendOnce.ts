import { ErrorCode, toSystemError } from "@/core/config/ErrorCode";
import { toDate } from "@/core/utils/dates";

type Id = string | null | undefined;

/** What was sent and never answered. */
export interface Unanswered<T> {
  sent: T;
  /** When it was. */
  at: number;
  /** Nothing was changed since: what is there is all that is to be sent. */
  isWhole: boolean;
}

/**
 * Sends something new so that it is stored once. When the line fails, nobody knows whether it had
 * arrived: the next try looks for it first, and `send` is told the id of what is there, to go on
 * with that.
 */
export function sendOnce<T>(find: (lost: Unanswered<T>) => Promise<Id>) {
  let unanswered: { sent: T; at: number } | null = null;
  let known: Id;
  return async <R>(sent: T, send: (id?: string) => Promise<R>): Promise<R> => {
    if (unanswered) {
      const isWhole = JSON.stringify(unanswered.sent) === JSON.stringify(sent);
      known = await find({ ...unanswered, isWhole });
    }
    unanswered = null;
    const at = Date.now();
    try {
      const answer = await send(known || undefined);
      known = null;
      return answer;
    } catch (failure) {
      const isLost = toSystemError(failure).code === ErrorCode.ConnectWrong;
      if (!known && isLost) unanswered = { sent, at };
      throw failure;
    }
  };
}

const CLOCKS_DIFFER = 300_000;

/** Whether the back end dates something later than it was sent. */
export const isAfter = (time: string | null | undefined, sent: number) =>
  toDate(time ?? "").getTime() > sent - CLOCKS_DIFFER;
