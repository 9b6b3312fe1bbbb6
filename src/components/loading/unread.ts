import { observable } from "mobx";

/** The keys of the screens that don't show yet what they were opened for. */
export const unread = observable.set<string>();
