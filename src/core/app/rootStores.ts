import { configure } from "mobx";
import { createContext, useContext } from "react";
import appStore from "@/core/session/AppStore";
import { createIMStores } from "@/messaging/core";

// Observable state changes only inside actions, everywhere.
configure({ enforceActions: "always" });

/** The stores that live as long as the app; screens may also import each by itself. */
export const rootStores = { AppStore: appStore, ...createIMStores() };

export const StoreContext = createContext(rootStores);

export const useStores = () => useContext(StoreContext);
