import { useCallback, useState } from "react";
import type { Navigation } from "@/core/navigation/navigation";
import { useLeaveCheck } from "./useLeaveCheck";

/**
 * The fields of a form; whoever leaves the page with changes is asked first. What the page reads or
 * proposes by itself goes through `open`: it is no change.
 */
export function useGuardedForm<F extends object | string>(navigation: Navigation, initial: F) {
  const [kept, setKept] = useState(initial);
  const [form, setForm] = useState(kept);
  useLeaveCheck(navigation, form !== kept);
  const open = useCallback((next: F) => {
    setKept(next);
    setForm(next);
  }, []);
  return [form, setForm, open] as const;
}
