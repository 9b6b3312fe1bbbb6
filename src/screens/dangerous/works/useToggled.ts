import { useState } from "react";

/** Which groups the user has pressed: the open ones of a closed list, or the other way round. */
export function useToggled() {
  const [toggled, setToggled] = useState<ReadonlySet<string>>(new Set());
  const toggle = (key: string) =>
    setToggled((now) => {
      const next = new Set(now);
      if (!next.delete(key)) next.add(key);
      return next;
    });
  return { toggled, toggle };
}
