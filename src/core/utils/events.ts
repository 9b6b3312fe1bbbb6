/** App-wide events and what they carry; "refreshList" and its kin carry nothing that is read. */
export interface EventMap {
  makeRelation: { id: string; navigation: unknown };
}

type Payload<E extends string> = E extends keyof EventMap ? EventMap[E] : unknown;
type Handler = (payload?: unknown) => void;

const handlers = new Map<string, Set<{ run: Handler }>>();

/** Runs the handlers at once, in the order in which they were added. */
export function emit<E extends string>(
  name: E,
  ...payload: E extends keyof EventMap ? [Payload<E>] : [payload?: unknown]
) {
  for (const entry of [...(handlers.get(name) ?? [])]) {
    // One removed by an earlier handler of this same event no longer runs.
    if (handlers.get(name)?.has(entry)) entry.run(payload[0]);
  }
}

export function addListener<E extends string>(name: E, handler: (payload: Payload<E>) => void) {
  const entry = { run: handler as Handler };
  const listening = handlers.get(name) ?? new Set();
  handlers.set(name, listening.add(entry));
  return { remove: () => void listening.delete(entry) };
}
