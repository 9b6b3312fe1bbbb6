import { useRef } from "react";
import { useNavigation } from "@/core/navigation/context";
import { type AttemptKeeper, type FindAlike, type Store, sendOnce } from "./sendOnce";
import { keptPage } from "./useKeptPage";
import { useWrite, type WriteOptions } from "./useWrite";

/**
 * How a small form stores its record: once (idempotent), whatever the hand and the line do. `find`
 * looks for the record whose answer was lost. What comes back takes what is filled in and a function
 * that sends it, as a change when it is given an id; and, for a stored record, its id. It resolves
 * with whether the record is there, `ask` with the answer.
 */
export function useSendOnce<T>(
  find: FindAlike<T>,
  { begun, onTry, ...options }: WriteOptions & AttemptKeeper<T> = {},
) {
  const navigation = useNavigation();
  const latest = useRef(find);
  latest.current = find;
  const write = useWrite(options);
  const once = useRef<ReturnType<typeof sendOnce<T>>>(undefined);
  const ask = <R extends NonNullable<unknown>>(sent: T, send: Store<R>, stored?: string | null) =>
    write.ask(async () => {
      // What was begun before the app ended is known by now.
      const page = keptPage(navigation);
      const keeper = onTry ? { begun, onTry } : page;
      once.current ??= sendOnce<T>((lost) => latest.current(lost), keeper);
      const answer = await once.current(sent, send, stored);
      if (page) page.begun = null;
      return answer;
    });
  const store = async (sent: T, send: Store<unknown>, stored?: string | null) => {
    const sendNews = async (id?: string, isDone?: boolean) => {
      // Sent again, it would undo what colleagues have done with it since.
      if (!isDone) await send(id);
      return true;
    };
    return (await ask(sent, sendNews, stored)) === true;
  };
  return Object.assign(store, { ask });
}
