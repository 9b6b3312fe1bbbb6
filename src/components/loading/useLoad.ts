import { useCallback, useLayoutEffect, useRef, useState } from "react";
import { dealSysError } from "@/core/screen/session";
import { useEvent } from "@/core/utils/useEvent";

interface State<T> {
  data?: T;
  /** Nothing is there to show yet. */
  loading: boolean;
  /** What is there is being read again. */
  reloading: boolean;
  /** The newest load failed, and there is nothing to show in its place. */
  failed: boolean;
  /** What the back end said when it refused. */
  reason?: string;
}

const nothingYet = { loading: true, reloading: false, failed: false };

/** The tries to load one subject. */
const newTries = () => ({ newest: 0, isAnswered: false });

/**
 * What a screen reads for itself when it opens, in the terms of the loading views. Loads may race:
 * only the newest counts, so that no stale answer takes its place; while it runs, what is there
 * stays. Another subject (a filter, a record) starts afresh.
 */
export function useLoad<T>(read: () => Promise<T>, subject = "") {
  const [state, setState] = useState<State<T>>(nothingYet);
  const latest = useRef(read);
  latest.current = read;
  const tries = useRef(newTries());

  const reload = useCallback(async () => {
    const mine = tries.current;
    mine.newest += 1;
    const number = mine.newest;
    const isNewest = () => mine === tries.current && mine.newest === number;
    setState((now) => {
      const isThere = now.data !== undefined;
      return { ...now, loading: !isThere, reloading: isThere, failed: false };
    });
    try {
      const data = await latest.current();
      // On a slow line an earlier try may bring the first answer: waiting for the newest alone, who
      // keeps asking would never see one.
      if (!isNewest() && (mine !== tries.current || mine.isAnswered)) return;
      mine.isAnswered = true;
      setState({ data, loading: false, reloading: !isNewest(), failed: false });
    } catch (failure) {
      if (!isNewest()) return;
      const reason = dealSysError(failure)?.message;
      const ended = { loading: false, reloading: false, reason };
      setState((now) => ({ ...now, ...ended, failed: now.data === undefined }));
    }
  }, []);

  /** For what answers no more to what is asked, as yesterday's records to today's. */
  const restart = useCallback(() => {
    tries.current = newTries();
    setState(nothingYet);
    reload();
  }, [reload]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useLayoutEffect(() => {
    restart();
    return () => {
      tries.current = newTries();
    };
  }, [restart, subject]);
  const { data, ...rest } = state;
  /** For the view around what is shown. */
  const frame = { ...rest, reload, timeFirstLoad: true };
  return { ...state, reload, restart, frame };
}

/** The same for details and counts: what was changed elsewhere is read again, as lists do by themselves. */
export function useFreshLoad<T>(read: () => Promise<T>, subject?: string) {
  const state = useLoad(read, subject);
  useEvent("refreshList", state.reload);
  return state;
}
