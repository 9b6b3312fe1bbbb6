import { useCallback, useEffect, useRef } from "react";

/** Tells a late answer whether the user still waits for it on this screen. */
export function useIsOpen() {
  const open = useRef(true);
  useEffect(() => {
    open.current = true;
    return () => {
      open.current = false;
    };
  }, []);
  return useCallback(() => open.current, []);
}
