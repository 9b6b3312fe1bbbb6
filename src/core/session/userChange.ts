type Handler = () => void;

const handlers = new Set<Handler>();

/** Runs whenever what is in memory belongs to a user who is no longer the signed-in one. */
export const onUserChange = (handler: Handler) => void handlers.add(handler);

export function forgetLastUser() {
  for (const handler of handlers) handler();
}
