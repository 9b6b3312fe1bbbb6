import { useEffect, useRef } from "react";
import type { Navigation } from "@/core/navigation/navigation";
import { holdUnsaved } from "@/core/navigation/unsaved";
import { askToLeave } from "./askFirst";

/** Whoever leaves the page while something on it is unsaved is asked first. */
export function useLeaveCheck(navigation: Navigation, isChanged: boolean, onLeave?: () => void) {
  const latest = useRef(onLeave);
  latest.current = onLeave;
  useEffect(() => {
    const leave = () => {
      latest.current?.();
      navigation.goBack();
    };
    navigation.setParams({ back: isChanged ? () => askToLeave(leave) : leave });
    return isChanged ? holdUnsaved() : undefined;
  }, [navigation, isChanged]);
}
