import { useCallback, useMemo, useRef, useState } from "react";
import type { Navigation } from "@/core/navigation/navigation";
import { changesOf, proposalsOf, withChanges } from "./changes";
import { useKeptPage } from "./useKeptPage";
import { useLeaveCheck } from "./useLeaveCheck";

/** Some fields take the place of those held so far; a text or a list does so as a whole. */
const changed = <F extends object | string>(now: F, next: Partial<F>): F =>
  typeof next === "string" || Array.isArray(next)
    ? (next as F)
    : { ...(now as F & object), ...next };

/**
 * The fields of a form. What is changed lies on the device until the page is gone, and whoever
 * leaves it is asked first. What the user changes goes through `change`, as fields or as a function
 * of what the form holds by then. What the page reads or proposes by itself goes through `open`: it
 * is no change, and it leaves alone what the user has begun. Only what was just stored takes the
 * place of that. A page that `hasDraft` keeps it by itself, and does neither.
 */
export function useForm<F extends object | string>(
  navigation: Navigation,
  initial: F,
  { hasDraft = false, isOfCompany }: { hasDraft?: boolean; isOfCompany?: boolean } = {},
) {
  const [baseline, setBaseline] = useState(initial);
  const [form, setForm] = useState(baseline);
  const proposals = useMemo(() => proposalsOf(baseline), [baseline]);
  const changes = useMemo(() => changesOf(form, baseline), [form, baseline]);
  const isChanged = changes.length > 0 && !hasDraft;
  const unsent = useMemo(
    () => ({ changes: isChanged ? [...proposals, ...changes] : [] }),
    [isChanged, proposals, changes],
  );
  useLeaveCheck(navigation, isChanged);
  useKeptPage(navigation, {
    form,
    unsent,
    hasDraft,
    isOfCompany,
    begin: (last) => last && setForm((now) => withChanges(now, last.changes)),
  });
  const begun = useRef(isChanged);
  begun.current = isChanged;
  const change = useCallback(
    (next: Partial<F> | ((now: F) => Partial<F>)) =>
      setForm((now) => changed(now, typeof next === "function" ? next(now) : next)),
    [],
  );
  const open = useCallback((next: F, isStored = false) => {
    if (begun.current && !isStored) return;
    setBaseline(next);
    setForm(next);
  }, []);
  return [form, change, open] as const;
}

/** The fields that hold a text. */
type TextField<F> = { [K in keyof F]-?: string extends F[K] ? K : never }[keyof F];

/** What a row that is typed in needs to know of its field: `<PanelInput title="编号" {...text("code")} />`. */
export const textsOf =
  <F extends object>(form: F, change: (next: Partial<F>) => void) =>
  <K extends TextField<F>>(field: K) => ({
    value: form[field] as Extract<F[K], string | null | undefined>,
    onChangeText: (text: string) => change({ [field]: text } as Partial<F>),
  });
