import { useCallback, useLayoutEffect, useRef, useState } from "react";
import { dealSysError } from "@/core/screen/session";

interface State<T> {
  data?: T;
  /** Nothing is there to show yet. */
  loading: boolean;
  /** The newest load failed, and there is nothing to show in its place. */
  failed: boolean;
  /** What the back end said when it refused. */
  reason?: string;
}

const nothingYet = { loading: true, failed: false };

/**
 * What a screen reads for itself when it opens, in the terms of the loading views. Only the newest
 * load counts; while a later one runs, what is there stays. Another subject (a filter, a record)
 * starts afresh.
 */
export function useLoad<T>(read: () => Promise<T>, subject = "") {
  const [state, setState] = useState<State<T>>(nothingYet);
  const latest = useRef(read);
  latest.current = read;
  const round = useRef(0);

  const reload = useCallback(async () => {
    round.current += 1;
    const mine = round.current;
    setState((now) => ({ ...now, loading: now.data === undefined, failed: false }));
    try {
      const data = await latest.current();
      if (mine === round.current) setState({ data, loading: false, failed: false });
    } catch (failure) {
      if (mine !== round.current) return;
      const reason = dealSysError(failure)?.message;
      setState((now) => ({ ...now, loading: false, failed: now.data === undefined, reason }));
    }
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useLayoutEffect(() => {
    setState(nothingYet);
    reload();
    return () => {
      round.current += 1;
    };
  }, [reload, subject]);
  return { ...state, reload };
}
