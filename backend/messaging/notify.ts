import { randomUUID } from "node:crypto";
import type { Database } from "../core/database";
import type { MessagingHub } from "./hub";

const hubs = new WeakMap<Database, MessagingHub>();

export const reachThrough = (hub: MessagingHub, db: Database) => hubs.set(db, hub);

/** Tells a user something about their work. */
export function notify(db: Database, userId: string, notice: object) {
  // The list of messages shows a title, also of what needs none in its card.
  const { fileName, msgName }: { fileName?: string; msgName?: string } = notice;
  const msg = JSON.stringify({ title: fileName ?? msgName, ...notice });
  hubs.get(db)?.deliver({
    sessionId: "",
    idClient: randomUUID(),
    time: Date.now(),
    flow: "out",
    type: "custom",
    scene: "p2p",
    from: "brl_job_notice",
    to: `u${userId}`,
    content: JSON.stringify({ msg }),
  });
}
