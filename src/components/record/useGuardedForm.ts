import { useState } from "react";
import type { Navigation } from "@/core/navigation/navigation";
import { useLeaveCheck } from "./useLeaveCheck";

/** The fields of a form; whoever leaves the page with changes is asked first. */
export function useGuardedForm<F>(navigation: Navigation, initial: F) {
  const [kept] = useState(initial);
  const [form, setForm] = useState(kept);
  useLeaveCheck(navigation, form !== kept);
  return [form, setForm] as const;
}
