import { useState } from "react";
import { LoadingUtil } from "@/core/screen/LoadingUtil";
import { dealSysError } from "@/core/screen/session";

/**
 * Sends one request at a time, under the overlay: a second press meanwhile creates nothing.
 * Resolves with null when nothing was sent, or when it failed and the user has been told.
 */
export function singleRequest() {
  let isRunning = false;
  return async <T>(send: () => Promise<T>, text?: string): Promise<T | null> => {
    if (isRunning) {
      // The overlay of a read ends before a slow line does: whoever presses again sees it again.
      LoadingUtil.showLoading(text);
      return null;
    }
    isRunning = true;
    try {
      return await LoadingUtil.keepLoading(send, text);
    } catch (failure) {
      dealSysError(failure);
      return null;
    } finally {
      isRunning = false;
    }
  };
}

/** The requests of one screen. */
export const useRequest = () => useState(singleRequest)[0];
