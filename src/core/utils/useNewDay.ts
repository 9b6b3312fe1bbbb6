import { useRef, useState } from "react";
import { getDayTime } from "./dates";
import { useEvent } from "./useEvent";

/** Goes on to the new day where the one on show was today; another that the user has picked stays. */
export function useNewDay(shown: string, open: (today: string) => void) {
  const today = useRef(getDayTime(0));
  useEvent("newDay", () => {
    const before = today.current;
    today.current = getDayTime(0);
    if (shown === before) open(today.current);
  });
}

/** Draws anew on the next day what is told as seen from today, such as "昨天". */
export function useDailyRedraw() {
  const [, setDay] = useState("");
  useEvent("newDay", () => setDay(getDayTime(0)));
}
