import { useCallback, useMemo, useState } from "react";
import type { PagedAnswer } from "@/components/list";
import { usePagedList } from "@/components/list/usePagedList";
import type { GalleryEntry } from "./GalleryStore";

/** The entries of a grid, page by page, and those that are ticked in it. */
export function useEntries(read: (page: number) => Promise<PagedAnswer<GalleryEntry>>) {
  const { list, shown } = usePagedList(read);
  /** Null outside the mode in which entries are ticked. */
  const [ticked, setTicked] = useState<readonly string[] | null>(null);

  const rows = shown.rows;
  const toggle = useCallback(
    (id: string) =>
      setTicked((ids) => {
        if (!ids) return ids;
        return ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id];
      }),
    [],
  );
  const select = useMemo(
    () => ({
      start: () => setTicked([]),
      end: () => setTicked(null),
      /** Stays in the mode where it is on. */
      none: () => setTicked((ids) => ids && []),
      all: () => setTicked(rows.map(({ id }) => id ?? "")),
    }),
    [rows],
  );
  return { list, shown, ticked, toggle, select };
}

export type Entries = ReturnType<typeof useEntries>;
