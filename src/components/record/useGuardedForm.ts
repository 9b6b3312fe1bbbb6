import { useCallback, useRef, useState } from "react";
import type { Navigation } from "@/core/navigation/navigation";
import { useLeaveCheck } from "./useLeaveCheck";

/**
 * The fields of a form; whoever leaves the page with changes is asked first. What the page reads or
 * proposes by itself goes through `open`: it is no change, and it leaves alone what the user has
 * begun. Only what was just stored takes the place of that.
 */
export function useGuardedForm<F extends object | string>(navigation: Navigation, initial: F) {
  const [kept, setKept] = useState(initial);
  const [form, setForm] = useState(kept);
  const isChanged = form !== kept;
  useLeaveCheck(navigation, isChanged);
  const begun = useRef(isChanged);
  begun.current = isChanged;
  const open = useCallback((next: F, isStored = false) => {
    if (begun.current && !isStored) return;
    setKept(next);
    setForm(next);
  }, []);
  return [form, setForm, open] as const;
}
