import { useState } from "react";
import { LoadingUtil } from "@/core/screen/LoadingUtil";
import { dealSysError } from "@/core/screen/session";

/**
 * Sends one request at a time, under the overlay: a second press meanwhile creates nothing.
 * `request(send)` resolves with whether it got through, `request.ask(read)` with its answer, or with
 * null when nothing was sent or the user has been told why it failed.
 */
export function singleRequest() {
  let isRunning = false;
  const ask = async <T>(send: () => Promise<T>, text?: string): Promise<T | null> => {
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
  const request = async (send: () => Promise<unknown>, text?: string) =>
    (await ask(() => send().then(() => true), text)) === true;
  return Object.assign(request, { ask });
}

/** The requests of one screen. */
export const useRequest = () => useState(singleRequest)[0];
