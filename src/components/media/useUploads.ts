import { useCallback, useEffect, useRef, useState } from "react";
import type { UploadItem } from "./uploadItem";
import { type StoredFile, uploadOnce } from "./uploads";

type Report = (index: number, file: StoredFile, item: UploadItem) => void;

/**
 * Uploads every picked item of a list, and reports each to the place it has in the list by then; one
 * that was taken out meanwhile is dropped. Returns what failed, by local address, and a way to retry.
 */
export function useUploads(items: readonly UploadItem[], report: Report) {
  const [failed, setFailed] = useState<ReadonlySet<string>>(new Set());
  const begun = useRef(new Set<string>());
  const latest = useRef({ items, report });
  latest.current = { items, report };
  const mounted = useRef(true);
  useEffect(() => {
    mounted.current = true;
    return () => {
      mounted.current = false;
    };
  }, []);

  const start = useCallback((item: UploadItem, position: number) => {
    const key = item.uri ?? "";
    begun.current.add(key);
    setFailed((keys) => new Set([...keys].filter((other) => other !== key)));
    uploadOnce(item, position).then(
      (file) => {
        const { items: now, report: tell } = latest.current;
        const at = now.findIndex((other) => other.uri === key && other.status === "ready");
        if (mounted.current && at >= 0) tell(at, file, now[at] as UploadItem);
      },
      () => {
        begun.current.delete(key);
        if (mounted.current) setFailed((keys) => new Set(keys).add(key));
      },
    );
  }, []);

  useEffect(() => {
    items.forEach((item, position) => {
      const key = item.uri ?? "";
      if (item.status === "ready" && !begun.current.has(key) && !failed.has(key)) {
        start(item, position);
      }
    });
  }, [items, failed, start]);

  return { failed, retry: start };
}
