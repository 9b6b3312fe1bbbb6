import { useRef, useState } from "react";
import type { FilterTab } from "@/components/filter";
import { chosenIn } from "@/components/filter/filterTabs";
import type { PagedAnswer, RefreshListRef } from "@/components/list";
import { dealSysError } from "@/core/screen/session";

export interface Narrowing {
  text: string;
  tabs: readonly FilterTab[];
}

/** What a paged list is narrowed to: a searched text and filters. Any change loads it anew. */
export function useNarrowing<T>(
  tabs: readonly FilterTab[],
  loadPage: (page: number, narrowing: Narrowing) => Promise<PagedAnswer<T>>,
) {
  const list = useRef<RefreshListRef>(null);
  const latest = useRef<Narrowing>({ text: "", tabs });
  const [text, setText] = useState("");
  const change = (fields: Partial<Narrowing>) => {
    latest.current = { ...latest.current, ...fields };
    list.current?.onHeaderRefresh();
  };
  return {
    list,
    text,
    latest,
    search: (typed: string) => {
      setText(typed);
      change({ text: typed });
    },
    filter: (chosen: readonly FilterTab[]) => change({ tabs: chosen }),
    load: (page = 0) =>
      loadPage(page, latest.current).catch((failure) => void dealSysError(failure)),
  };
}

/** The value of each filter by its key, and the two days of a range; "" where nothing is chosen. */
export function chosenFilters(tabs: readonly FilterTab[]) {
  const chosen = (key: string) => chosenIn(tabs, key);
  const [startDate = "", endDate = ""] = chosen("date").split(",");
  return { chosen, startDate, endDate };
}
