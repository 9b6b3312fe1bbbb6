import { useEffect, useRef } from "react";
import type { Navigation } from "@/core/navigation/navigation";
import { HeaderRightMore } from "./HeaderRightMore";

/** Puts one action at the right of the screen's header. */
export function useHeaderAction(navigation: Navigation, text: string, action: () => void) {
  const latest = useRef(action);
  latest.current = action;
  useEffect(() => {
    const headerRight = (
      <HeaderRightMore text={text} isSingle singleEvent={() => latest.current()} />
    );
    navigation.setParams({ headerRight });
  }, [navigation, text]);
}
