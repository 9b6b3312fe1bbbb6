/*
 * Connects a second messaging user to the app's own server from Node, without a browser.
 * `colleague` looks the account up by mobile and resolves once the client is connected, so a
 * caller can write straight away.
 */
import { WebSocket } from "ws";
import { imTokenOf } from "../backend/people/imToken";
import { MessagingClient } from "../src/platform/messaging/MessagingClient";
import type { IMMessage } from "../src/platform/messaging/types";
import type { App } from "./app";

// Node 20 has none of its own.
Object.assign(globalThis, { WebSocket });

/** A colleague who writes from a phone of their own. */
export function colleague(
  { backend, url }: App,
  mobile: string,
  onmsg?: (message: IMMessage) => void,
) {
  const user = backend.db.of("users").find((row) => row.mobile === mobile);
  if (!user) throw new Error("The demonstration has no such account");
  return new Promise<MessagingClient>((resolve) => {
    const client: MessagingClient = new MessagingClient({
      url: `${url}/messaging`,
      appKey: "",
      account: `u${user.id}`,
      token: imTokenOf(user.id),
      onmsg,
      onconnect: () => resolve(client),
    });
  });
}

/**
 * Builds the same name that `colleague` connects with, so the two must change together.
 */
export const accountOf = ({ backend }: App, mobile: string) =>
  `u${backend.db.of("users").find((row) => row.mobile === mobile)?.id}`;
