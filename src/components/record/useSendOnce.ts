import { useRef, useState } from "react";
import { type AttemptKeeper, type FindAlike, type Store, sendOnce } from "./sendOnce";
import { useWrite, type WriteOptions } from "./useWrite";

/**
 * How a small form stores its record: once (idempotent), whatever the hand and the line do. `find`
 * looks for the record whose answer was lost. What comes back takes what is filled in and a function
 * that sends it, as a change when it is given an id; and, for a stored record, its id.
 */
export function useSendOnce<T>(
  find: FindAlike<T>,
  { begun, onTry, ...options }: WriteOptions & AttemptKeeper<T> = {},
) {
  const latest = useRef(find);
  latest.current = find;
  const write = useWrite(options);
  const [store] = useState(() => sendOnce<T>((lost) => latest.current(lost), { begun, onTry }));
  return <R extends NonNullable<unknown>>(sent: T, send: Store<R>, stored?: string | null) =>
    write.ask(() => store(sent, send, stored));
}
