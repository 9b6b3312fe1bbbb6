import { useEffect, useRef } from "react";

/** What was come to by the tab key; a field would bring the keyboard back. */
const isKept = (element: Element) => element.matches(":focus-visible:not(input, textarea)");

/** Whoever works by the tab key goes on where they were when a screen comes to the front again. */
export function useKeptFocus(isInFront: boolean) {
  const last = useRef<HTMLElement>(null);
  useEffect(() => {
    if (!isInFront) return;
    if (document.activeElement === document.body) last.current?.focus({ preventScroll: true });
    const follow = ({ target }: FocusEvent) => {
      if (!(target instanceof HTMLElement) || target.closest('[aria-modal="true"]')) return;
      last.current = isKept(target) ? target : null;
    };
    document.addEventListener("focusin", follow);
    return () => document.removeEventListener("focusin", follow);
  }, [isInFront]);
}
