import { createContext, useContext } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";

/** How high the phone's own bar is, for what is shown from within a screen. */
export const LowerEdge = createContext<number | null>(null);

/** For sheets over the whole window: a screen ends above the phone's bar, and knows nothing of it. */
export function useLowerEdge() {
  const { bottom } = useSafeAreaInsets();
  return useContext(LowerEdge) ?? bottom;
}
