import { useEffect, useRef, useState } from "react";
import { emit } from "@/core/utils/events";
import { useRequest } from "./singleRequest";

export interface WriteOptions {
  /** What the overlay says meanwhile. */
  text?: string;
  /** Has the screens read again that don't listen to "refreshList". */
  reload?: () => void;
  /** The page shows what it changes: the lists are read again after a failure, too. */
  isShown?: boolean;
}

/**
 * Sends what a page changes, as `request` does, then has the lists read again. What seems to have
 * failed may have got through all the same: then they are read again once the page is left.
 */
export function useWrite({ text = "提交中", reload, isShown }: WriteOptions = {}) {
  const latest = useRef(reload);
  latest.current = reload;
  const isUnsure = useRef(false);
  const [tell] = useState(() => () => {
    emit("refreshList");
    latest.current?.();
  });
  useEffect(
    () => () => {
      if (isUnsure.current) tell();
    },
    [tell],
  );
  const request = useRequest();
  const ask = async <R extends NonNullable<unknown>>(send: () => Promise<R>, saying = text) => {
    const answer = await request.ask(send, saying);
    isUnsure.current = answer === null;
    if (answer !== null || isShown) tell();
    return answer;
  };
  const write = async (send: () => Promise<unknown>, saying?: string) =>
    (await ask(() => send().then(() => true), saying)) === true;
  return Object.assign(write, { ask });
}
