import { useEffect, useRef } from "react";
import { addListener, type EventName } from "./events";

/** Runs the newest `handler` at each such event while the component is there. */
export function useEvent(name: EventName, handler: () => void) {
  const latest = useRef(handler);
  latest.current = handler;
  useEffect(() => {
    const events = addListener(name, () => latest.current());
    return () => events.remove();
  }, [name]);
}
