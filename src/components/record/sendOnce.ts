import { ErrorCode, toSystemError } from "@/core/config/ErrorCode";
import { trackWrite } from "@/core/data/writes";
import { formatDate } from "@/core/utils/dates";

type Id = string | null | undefined;

/** What was sent and never answered. */
interface Unanswered<T> {
  sent: T;
  /** Nothing was changed since: what is there is all that is to be sent. */
  isWhole: boolean;
}

interface Found<T> extends Unanswered<T> {
  id: string;
}

/** What has to be known of a try to store something new, should nobody answer it. */
export interface Attempt<T> {
  sent: T;
  /** The records that said the same before: none of them is the one that was lost. */
  before: readonly Id[];
  /** What an earlier try had stored, and this one changes. */
  id?: Id;
}

interface Stored {
  id?: Id;
}

/** Finds all stored records that say the same as what was sent. */
export type FindAlike<T> = (lost: Unanswered<T>) => Promise<readonly (Stored | null)[]>;

/**
 * Sends what is filled in: as a change, when there is an id. `isDone` says that the record is there
 * just as it is to be sent.
 */
export type Store<R> = (id?: string, isDone?: boolean) => Promise<R>;

/** For a form that may outlive the app, and with it the knowledge of its last try. */
export interface AttemptKeeper<T> {
  begun?: Attempt<T> | null;
  /** Is told of each try before it goes out. */
  onTry?: (attempt: Attempt<T>) => void;
}

const isLost = (failure: unknown) => toSystemError(failure).code === ErrorCode.ConnectWrong;

/** A gateway that gave up says something, too, but nothing about the record. */
export const isUnclear = (failure: unknown) =>
  isLost(failure) || toSystemError(failure).code === ErrorCode.SystemError;

/** Keeps what was sent last, if nobody answered. */
function memory<T>(begun: { sent: T } | null = null) {
  let unanswered = begun;
  return {
    /** Hands it out until `send` is called again. */
    lost: (sent: T): Unanswered<T> | null =>
      unanswered && {
        sent: unanswered.sent,
        isWhole: JSON.stringify(unanswered.sent) === JSON.stringify(sent),
      },
    send: async <R>(sent: T, send: () => Promise<R>): Promise<R> => {
      unanswered = null;
      try {
        return await trackWrite(send());
      } catch (failure) {
        if (isUnclear(failure)) unanswered = { sent };
        throw failure;
      }
    },
  };
}

/**
 * Makes creating a record idempotent: what is new is stored once, however often it is sent. When the
 * line fails, nobody knows whether it had arrived: the next try looks for it first, and `store` is
 * told the id of what is there, to go on with that.
 *
 * What was there before is never taken for it, however alike. So each first try looks, too. `stored`
 * is the id of a record that is changed.
 */
export function sendOnce<T>(find: FindAlike<T>, { begun, onTry }: AttemptKeeper<T> = {}) {
  const before = new Set(begun?.before);
  const { lost, send } = memory<T>(begun);
  let arrived = begun?.id;
  /** The back end was in trouble when it was last asked what was there before. */
  let isBlind = false;
  const look = async (what: Unanswered<T>) => {
    try {
      // What is typed while it lasts would be in no record: the overlay stays as for the save itself.
      return (await trackWrite(find(what))).map((alike) => alike?.id);
    } catch (failure) {
      if (isUnclear(failure)) throw failure;
      // Who may not read such records can make one all the same.
      return [];
    }
  };
  /** Trouble holds back one press. Where it lasts, the next goes out, though any record may be older. */
  const lookBefore = async (sent: T) => {
    const wasBlind = isBlind;
    isBlind = false;
    try {
      for (const there of await look({ sent, isWhole: true })) before.add(there);
    } catch (failure) {
      isBlind = !isLost(failure);
      if (!isBlind || !wasBlind) throw failure;
    }
  };
  /** What the last try has sent, if it got through unanswered, and its id; `stored` as below. */
  const findLost = async (sent: T, stored?: Id): Promise<Found<T> | null> => {
    const unanswered = lost(sent);
    if (!unanswered) return null;
    const alike = await look(unanswered);
    // A second record is plain to see, a missing one isn't.
    if (isBlind) for (const there of alike) before.add(there);
    isBlind = false;
    const id = stored || arrived || alike.find((other) => other && !before.has(other));
    if (!id || !alike.includes(id)) return null;
    if (!stored) arrived = id;
    return { ...unanswered, id };
  };
  const sendNew = async <R>(sent: T, store: Store<R>, stored?: Id): Promise<R> => {
    const found = stored || arrived ? null : await findLost(sent);
    const id = stored || arrived || undefined;
    // What is sent again unchanged was just looked for.
    if (!id && !lost(sent)?.isWhole) await lookBefore(sent);
    const answer = await send(sent, () => {
      if (!isBlind) onTry?.({ sent, before: [...before], id });
      return store(id, found?.isWhole);
    });
    arrived = null;
    isBlind = false;
    return answer;
  };
  return Object.assign(sendNew, { findLost });
}

/**
 * Does something to a stored record once: after a lost answer it may be done already. Something else
 * than was sent then isn't.
 */
export function actOnce<T>(isDone: (sent: T) => Promise<boolean>) {
  const { lost, send } = memory<T>();
  return async <R>(sent: T, act: () => Promise<R>): Promise<R | true> => {
    const wasDone = lost(sent)?.isWhole === true && (await trackWrite(isDone(sent)));
    return send<R | true>(sent, async () => wasDone || act());
  };
}

const minuteOf = (time: Id) => formatDate(time, "yyyy-MM-dd hh:mm");

/** Whether two times are the same to the minute: the wheel knows no seconds, the back end does. */
export const isSameMinute = (one: Id, other: Id) => minuteOf(one) === minuteOf(other);
