import { useRef, useState } from "react";
import { singleRequest } from "@/components/record";
import { useLeaveCheck } from "@/components/record/useLeaveCheck";
import type { Navigation } from "@/core/navigation/navigation";

/** A form while it is filled in. Whoever leaves it with changes is asked first. */
export function useForm<F extends object>(navigation: Navigation, initial: F) {
  const [kept, keep] = useState(initial);
  const [form, setForm] = useState(kept);
  const request = useRef(singleRequest()).current;
  useLeaveCheck(navigation, JSON.stringify(form) !== JSON.stringify(kept));
  return {
    form,
    /** What the user changes. */
    set: (fields: Partial<F>) => setForm((now) => ({ ...now, ...fields })),
    /** What the record held when it was opened. */
    fill: (stored: F) => {
      keep(stored);
      setForm(stored);
    },
    /** Resolves with true once the back end has taken it; the user is told of a failure. */
    send: async (write: () => Promise<unknown>) =>
      (await request(() => write().then(() => true), "提交中")) === true,
  };
}
