import { useGuardedForm } from "@/components/record/useGuardedForm";
import type { Navigation } from "@/core/navigation/navigation";

/** A form while it is filled in. Whoever leaves it with changes is asked first. */
export function useForm<F extends object>(navigation: Navigation, initial: F) {
  const [form, setForm, open] = useGuardedForm(navigation, initial);
  return {
    form,
    /** What the user changes. */
    set: (fields: Partial<F>) => setForm((now) => ({ ...now, ...fields })),
    /** What the record holds; a late answer leaves alone what the user has begun. */
    fill: (stored: F) => open(stored),
  };
}
