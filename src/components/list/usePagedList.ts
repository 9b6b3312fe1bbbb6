import { useEffect, useRef, useState } from "react";
import { addListener } from "@/core/utils/events";
import { type PagedAnswer, PagedList } from "./pagedList";

type Load<T> = (page: number) => Promise<PagedAnswer<T> | undefined | null>;

/** A list read page by page while its screen is open; "refreshList" starts it again. */
export function usePagedList<T>(load: Load<T>, first: readonly T[] = []) {
  const latest = useRef(load);
  latest.current = load;
  const [list] = useState(
    () =>
      new PagedList<T>(
        first,
        (page) => latest.current(page),
        (next) => set(next),
      ),
  );
  const [shown, set] = useState(list.state);
  useEffect(() => {
    list.begin();
    const events = addListener("refreshList", () => list.refresh());
    return () => {
      events.remove();
      list.stop();
    };
  }, [list]);
  return { list, shown };
}
