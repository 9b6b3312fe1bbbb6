import type { App } from "./app";

/** One way through the app; it throws where something isn't as it should be. */
export type Walk = (app: App) => Promise<void>;
