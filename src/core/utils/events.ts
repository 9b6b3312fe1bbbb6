/** What "refreshList" and its kin carry isn't read. */
type Handler = (payload?: unknown) => void;

const handlers = new Map<string, Set<{ run: Handler }>>();

/** Runs the handlers at once, in the order in which they were added. */
export function emit(name: string, payload?: unknown) {
  for (const entry of [...(handlers.get(name) ?? [])]) {
    // One removed by an earlier handler of this same event no longer runs.
    if (handlers.get(name)?.has(entry)) entry.run(payload);
  }
}

export function addListener(name: string, handler: Handler) {
  const entry = { run: handler };
  const listening = handlers.get(name) ?? new Set();
  handlers.set(name, listening.add(entry));
  return { remove: () => void listening.delete(entry) };
}
