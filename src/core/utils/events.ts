/** Every event of the app; most say what should be read again. */
export type EventName =
  /** Every open list, detail and count. */
  | "refreshList"
  /** An approval was sent or decided: the punches that it may concern. */
  | "refreshAditApply"
  /** The app comes to the front on another day than it was left on: what shows today. */
  | "newDay"
  | "refreshSession"
  /** The back end has refused to renew the session. */
  | "sessionOver"
  /** Uploads of the open form that failed are sent again. */
  | "uploadAgain";

const handlers = new Map<EventName, Set<{ run: () => void }>>();

/** Runs the handlers at once, in the order in which they were added. */
export function emit(name: EventName) {
  for (const entry of [...(handlers.get(name) ?? [])]) {
    // One removed by an earlier handler of this same event no longer runs.
    if (handlers.get(name)?.has(entry)) entry.run();
  }
}

export function addListener(name: EventName, handler: () => void) {
  const entry = { run: handler };
  const listening = handlers.get(name) ?? new Set();
  handlers.set(name, listening.add(entry));
  return { remove: () => void listening.delete(entry) };
}
