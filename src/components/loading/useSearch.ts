import { useCallback, useRef, useState } from "react";
import { useLoad } from "./useLoad";

/**
 * A list that follows what is typed. What is there stays until the answer to the newest text is in,
 * and answers to older texts are dropped.
 */
export function useSearch<T>(read: (text: string) => Promise<T>, initial = "") {
  const [text, setText] = useState(initial);
  const typed = useRef(initial);
  const { reload, ...state } = useLoad(() => read(typed.current));
  const search = useCallback(
    (next: string) => {
      typed.current = next;
      setText(next);
      reload();
    },
    [reload],
  );
  return { ...state, reload, text, search };
}
