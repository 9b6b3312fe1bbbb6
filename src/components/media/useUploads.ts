import { useEffect, useLayoutEffect, useRef } from "react";
import { useNavigation } from "@/core/navigation/context";
import { useEvent } from "@/core/utils/useEvent";
import { holdBack } from "./unsentFiles";
import { isStored, type UploadItem } from "./uploadItem";
import { type StoredFile, startUpload, storedFile, uploadState } from "./uploads";

type Report = (index: number, file: StoredFile, item: UploadItem) => void;

/**
 * Uploads the picked items of a list and reports each to the place that it has in the list by then;
 * one that was taken out meanwhile is reported to nobody. Until all are stored, `passes` holds the
 * form back. Only for observers: they are drawn again when an upload ends.
 */
export function useUploads(items: readonly UploadItem[], report: Report) {
  const begun = useRef(new Set<string>());
  const told = useRef<{ items: readonly UploadItem[]; uri: string } | null>(null);
  const index = items.findIndex((item) => storedFile(item));

  useLayoutEffect(() => {
    items.forEach((item, position) => {
      const { status, uri } = item;
      if (status !== "ready" || !uri || begun.current.has(uri)) return;
      begun.current.add(uri);
      startUpload(item, position);
    });
  });

  const latest = useRef(items);
  latest.current = items;
  useEvent("uploadAgain", () =>
    latest.current.forEach((item, position) => {
      if (uploadState(item) === "error") startUpload(item, position);
    }),
  );

  const navigation = useNavigation();
  const isWaiting = items.some((item) => !isStored(item));
  useEffect(() => {
    // Wrapped, so that two rows of one screen count apart.
    if (isWaiting) return holdBack(() => navigation.isFocused());
  }, [isWaiting, navigation]);

  // One at a time: a form that builds its next list from the one it drew last would lose the first
  // of two. The next one follows when the form has drawn its new list.
  useLayoutEffect(() => {
    const item = items[index];
    const file = item && storedFile(item);
    const uri = item?.uri ?? "";
    if (!file || (told.current?.items === items && told.current.uri === uri)) return;
    told.current = { items, uri };
    report(index, file, item);
  });
}
