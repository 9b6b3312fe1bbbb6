import { useEffect, useState } from "react";
import { LoadingUtil } from "@/core/screen/LoadingUtil";
import { dealSysError } from "@/core/screen/session";
import type { UploadItem } from "./uploadItem";
import { type StoredFile, uploadFailure, uploadState } from "./uploads";
import { useUploads } from "./useUploads";

const PATIENCE = 10_000;

/**
 * The picked files of a row whose form takes only stored ones: each is handed over once it is
 * stored, and one that failed stays, to be sent again. Only for observers.
 */
export function usePickedFiles(onStored: (file: StoredFile, item: UploadItem) => void) {
  const [picked, setPicked] = useState<readonly UploadItem[]>([]);
  const remove = (item: UploadItem) => setPicked((all) => all.filter((other) => other !== item));
  useUploads(picked, (_, file, item) => {
    remove(item);
    onStored(file, item);
  });

  const isRunning = picked.some((item) => uploadState(item) === "ready");
  useEffect(() => {
    if (!isRunning) return;
    LoadingUtil.showLoading("操作中");
    // The row says how far a slow file is, and its form waits for it: the user may go on meanwhile.
    const timer = setTimeout(LoadingUtil.hideLoading, PATIENCE);
    return () => {
      clearTimeout(timer);
      LoadingUtil.hideLoading();
    };
  }, [isRunning]);

  const failure = picked.map(uploadFailure).find(Boolean);
  useEffect(() => {
    if (failure) dealSysError(failure);
  }, [failure]);

  const add = (items: readonly Omit<UploadItem, "status">[]) =>
    setPicked((all) => [...all, ...items.map((item) => ({ ...item, status: "ready" as const }))]);
  return { picked, add, remove };
}
