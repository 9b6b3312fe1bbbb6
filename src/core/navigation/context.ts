import { createContext, useContext } from "react";
import type { Navigation } from "./navigation";
import { rootNavigation } from "./rootNavigation";

/** The handle of the screen around a component; outside any screen, the app's own. */
export const NavigationContext = createContext<Navigation>(rootNavigation);

export const useNavigation = () => useContext(NavigationContext);
