import { useEffect, useRef } from "react";
import type { Navigation } from "@/core/navigation/navigation";
import { HeaderRightMore } from "./HeaderRightMore";

/** Puts one action at the right of the screen's header; without a text there is none. */
export function useHeaderAction(navigation: Navigation, text: string | null, action: () => void) {
  const latest = useRef(action);
  latest.current = action;
  useEffect(() => {
    if (!text) return;
    const headerRight = (
      <HeaderRightMore text={text} isSingle singleEvent={() => latest.current()} />
    );
    navigation.setParams({ headerRight });
  }, [navigation, text]);
}
