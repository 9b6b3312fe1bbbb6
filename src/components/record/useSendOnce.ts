import { useEffect, useRef, useState } from "react";
import { emit } from "@/core/utils/events";
import { type FindAlike, type Store, sendOnce } from "./sendOnce";
import { singleRequest } from "./singleRequest";

export const tellLists = () => {
  emit("refreshList");
  emit("refreshDraftsNum");
};

interface Options {
  /** For records that say in which minute they were made, as `sendOnce` takes it. */
  kind?: string;
  /** What the overlay says meanwhile. */
  text?: string;
  /** Has the lists read again that don't listen to "refreshList". */
  reload?: () => void;
}

/**
 * How a small form stores its record: once, whatever the hand and the line do. `find` looks for the
 * record whose answer was lost. What comes back takes what is filled in and a function that sends
 * it, as a change when it is given an id; and, for a stored record, its id. It resolves with the
 * answer, or with null when the user has been told why there is none. After such a try the lists
 * read again when the form is left: it may have got through.
 */
export function useSendOnce<T>(
  find: FindAlike<T>,
  { kind, text = "提交中", reload }: Options = {},
) {
  const latest = useRef({ find, reload });
  latest.current = { find, reload };
  const isUnsure = useRef(false);
  useEffect(
    () => () => {
      if (!isUnsure.current) return;
      tellLists();
      latest.current.reload?.();
    },
    [],
  );
  const [request] = useState(singleRequest);
  const [store] = useState(() => sendOnce<T>((lost) => latest.current.find(lost), kind));
  return async <R extends NonNullable<unknown>>(
    sent: T,
    send: Store<R>,
    stored?: string | null,
  ): Promise<R | null> => {
    const answer = await request(() => store(sent, send, stored), text);
    isUnsure.current = answer === null;
    return answer;
  };
}
