import { createContext, useContext, useEffect } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";

/** How high the phone's own bar is, for what is shown from within a screen. */
export const LowerEdge = createContext<number | null>(null);

/** For sheets over the whole window: a screen ends above the phone's bar, and knows nothing of it. */
export function useLowerEdge() {
  const { bottom } = useSafeAreaInsets();
  return useContext(LowerEdge) ?? bottom;
}

/** Counts the white bars at a screen's foot; what it returns takes one away. */
export const WhiteFoot = createContext<() => () => void>(() => () => {});

/** For a white bar at the foot of a screen: its ground goes on behind the phone's own bar. */
export function useWhiteFoot() {
  const addFoot = useContext(WhiteFoot);
  useEffect(addFoot, [addFoot]);
}
