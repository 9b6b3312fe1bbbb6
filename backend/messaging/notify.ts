import { randomUUID } from "node:crypto";
import type { Database } from "../core/database";
import type { MessagingHub } from "./hub";

const hubs = new WeakMap<Database, MessagingHub>();

export const reachThrough = (hub: MessagingHub, db: Database) => hubs.set(db, hub);

/** Tells a user something about their work. */
export const notify = (db: Database, userId: string, notice: object) =>
  hubs.get(db)?.deliver({
    sessionId: "",
    idClient: randomUUID(),
    time: Date.now(),
    flow: "out",
    type: "custom",
    scene: "p2p",
    from: "brl_job_notice",
    to: `u${userId}`,
    content: JSON.stringify({ msg: JSON.stringify(notice) }),
  });
