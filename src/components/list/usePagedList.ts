import { useEffect, useRef, useState } from "react";
import { dealSysError } from "@/core/screen/session";
import { addListener } from "@/core/utils/events";
import { type LoadPage, PagedList } from "./pagedList";

/**
 * A list read page by page while its screen is open; "refreshList" starts it again. The user is told
 * of what fails, and `reason` says why, unless it was the network.
 */
export function usePagedList<T>(load: LoadPage<T>, first: readonly T[] = []) {
  const latest = useRef(load);
  latest.current = load;
  const [reason, setReason] = useState<string>();
  const [list] = useState(
    () =>
      new PagedList<T>(
        first,
        (page) =>
          latest.current(page).catch((failure) => void setReason(dealSysError(failure)?.message)),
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
  return { list, shown, reason };
}
