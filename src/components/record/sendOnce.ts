import { ErrorCode, toSystemError } from "@/core/config/ErrorCode";
import { formatDate, toDate } from "@/core/utils/dates";

type Id = string | null | undefined;

/** What was sent and never answered. */
interface Unanswered<T> {
  sent: T;
  /** When it was. */
  at: number;
  /** Nothing was changed since: what is there is all that is to be sent. */
  isWhole: boolean;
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

const isLost = (failure: unknown) => toSystemError(failure).code === ErrorCode.ConnectWrong;

/** A gateway that gave up says something, too, but nothing about the record. */
export const isUnclear = (failure: unknown) =>
  isLost(failure) || toSystemError(failure).code === ErrorCode.SystemError;

/** Keeps what was sent last, if nobody answered. */
function memory<T>() {
  let unanswered: { sent: T; at: number } | null = null;
  return {
    /** Hands it out until `send` is called again. */
    lost: (sent: T): Unanswered<T> | null =>
      unanswered && {
        ...unanswered,
        isWhole: JSON.stringify(unanswered.sent) === JSON.stringify(sent),
      },
    send: async <R>(sent: T, send: () => Promise<R>): Promise<R> => {
      unanswered = null;
      const at = Date.now();
      try {
        return await send();
      } catch (failure) {
        if (isUnclear(failure)) unanswered = { sent, at };
        throw failure;
      }
    },
  };
}

/** The ids that the back end has answered with, by kind of record. */
const told = new Map<string, Set<Id>>();

function toldOf(kind: string) {
  const ids = told.get(kind) ?? new Set();
  told.set(kind, ids);
  return ids;
}

const idOf = (answer: unknown) =>
  typeof answer === "string" ? answer : (answer as Stored | null | undefined)?.id;

/**
 * Stores something new once. When the line fails, nobody knows whether it had arrived: the next try
 * looks for it first, and `send` is told the id of what is there, to go on with that.
 *
 * What was there before is never taken for it, however alike. So each first try looks for that, too.
 * Records that say in which minute they were made can do without, as all their ids of that minute
 * have gone through here: they name their `kind`, and `send` resolves with the id, or with the
 * record. `stored` is the id of a record that is changed.
 */
export function sendOnce<T>(find: FindAlike<T>, kind?: string) {
  const known = kind ? toldOf(kind) : new Set<Id>();
  const { lost, send } = memory<T>();
  let arrived: Id;
  const look = async (what: Unanswered<T>) => {
    try {
      return (await find(what)).map((alike) => alike?.id);
    } catch (failure) {
      if (isLost(failure)) throw failure;
      // Who may not read such records can make one all the same.
      return [];
    }
  };
  return async <R>(sent: T, store: Store<R>, stored?: Id): Promise<R> => {
    const unanswered = lost(sent);
    let isDone = false;
    if (!stored && !arrived && unanswered) {
      arrived = (await look(unanswered)).find((id) => id && !known.has(id));
      isDone = Boolean(arrived) && unanswered.isWhole;
    }
    const id = stored || arrived || undefined;
    if (!id && !kind) {
      for (const there of await look({ sent, at: Date.now(), isWhole: true })) known.add(there);
    }
    const answer = await send(sent, () => store(id, isDone));
    known.add(id).add(idOf(answer));
    arrived = null;
    return answer;
  };
}

/** Does something to a stored record once: after a lost answer it may be done already. */
export function actOnce<T>(isDone: (lost: Unanswered<T>) => Promise<boolean>) {
  const { lost, send } = memory<T>();
  return async <R>(sent: T, act: () => Promise<R>): Promise<R | true> => {
    const unanswered = lost(sent);
    const wasDone = unanswered !== null && (await isDone(unanswered));
    return send<R | true>(sent, async () => wasDone || act());
  };
}

const CLOCKS_DIFFER = 300_000;

/** Whether the back end dates something later than it was sent. */
export const isAfter = (time: string | null | undefined, sent: number) =>
  toDate(time ?? "").getTime() > sent - CLOCKS_DIFFER;

const minuteOf = (time: Id) => formatDate(time, "yyyy-MM-dd hh:mm");

/** Whether two times are the same to the minute: the wheel knows no seconds, the back end does. */
export const isSameMinute = (one: Id, other: Id) => minuteOf(one) === minuteOf(other);
