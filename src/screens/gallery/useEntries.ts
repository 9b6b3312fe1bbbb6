import { useCallback, useMemo, useState } from "react";
import type { PagedAnswer } from "@/components/list";
import { usePagedList } from "@/components/list/usePagedList";
import type { GalleryEntry } from "./GalleryStore";

/** The entries of a grid, page by page, and those that are ticked in it. */
export function useEntries(read: (page: number) => Promise<PagedAnswer<GalleryEntry>>) {
  const { list, shown, reason } = usePagedList(read);
  const [chosen, setChosen] = useState<readonly string[]>();

  const rows = shown.rows;
  /** None outside the mode in which entries are ticked; those that are gone don't count. */
  const ticked = useMemo(
    () => chosen?.filter((one) => rows.some(({ id }) => id === one)),
    [chosen, rows],
  );
  const toggle = useCallback(
    (id: string) =>
      setChosen((ids) => {
        if (!ids) return ids;
        return ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id];
      }),
    [],
  );
  const select = useMemo(
    () => ({
      start: () => setChosen([]),
      end: () => setChosen(undefined),
      /** Stays in the mode where it is on. */
      none: () => setChosen((ids) => ids && []),
      all: () => setChosen(rows.map(({ id }) => id ?? "")),
    }),
    [rows],
  );
  return { list, shown, reason, ticked, toggle, select };
}

export type Entries = ReturnType<typeof useEntries>;
