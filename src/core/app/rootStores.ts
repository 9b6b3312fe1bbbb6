import { configure } from "mobx";
import { createContext } from "react";
import appStore from "@/core/session/AppStore";
import { createIMStores } from "@/messaging/core";

// Observable state changes only inside actions, everywhere.
configure({ enforceActions: "always" });

/** The stores that live as long as the app; the app's own code imports each by itself. */
export const rootStores = { AppStore: appStore, ...createIMStores() };

export const StoreContext = createContext(rootStores);
