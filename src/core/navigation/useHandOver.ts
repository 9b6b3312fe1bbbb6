import { useState } from "react";
import type { Navigation } from "./navigation";

/** What the screen that opened a picker says to a choice: false, also later, keeps it open. */
// biome-ignore lint/suspicious/noConfusingVoidType: most callers say nothing
export type Answer = void | boolean | Promise<void | boolean>;

export type HandOver = (confirm: () => Answer) => Promise<boolean>;

/**
 * Gives a choice to the screen that opened a picker, then closes the picker with all that it has
 * opened. It stays open when the answer is false: until the choice is mended, or below the page
 * that comes next. Says whether the choice was taken; pressed twice, it is given once.
 */
export function useHandOver(navigation: Navigation): HandOver {
  const [handOver] = useState(() => {
    let isGiven = false;
    return async (confirm: () => Answer) => {
      if (isGiven) return true;
      let isTaken = false;
      isGiven = true;
      try {
        isTaken = (await confirm()) !== false;
      } finally {
        isGiven = isTaken;
      }
      if (isTaken) navigation.goBack();
      return isTaken;
    };
  });
  return handOver;
}
