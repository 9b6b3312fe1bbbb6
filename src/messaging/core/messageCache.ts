import { bulkStore } from "@/platform/bulkStore";
import type { IMMessage } from "@/platform/messaging/types";

const PAUSE = 500;

/** What the device has of a session. */
export interface Kept {
  msgs: readonly IMMessage[];
  /** The ids of what the user has deleted: the service goes on sending it. */
  deleted: readonly string[];
}

const waiting = new Map<string, ReturnType<typeof setTimeout>>();
const keyOf = (userId: string, sessionId: string) => `${userId}/${sessionId}`;

/** Messages on the device: one entry for each session, so that a new message writes little. */
export const messageCache = {
  async read(userId: string, sessionId: string): Promise<Kept> {
    const nothing: Kept = { msgs: [], deleted: [] };
    try {
      const kept = JSON.parse((await bulkStore.read(keyOf(userId, sessionId))) ?? "{}");
      // Earlier versions kept the messages alone.
      return Array.isArray(kept) ? { ...nothing, msgs: kept } : { ...nothing, ...kept };
    } catch {
      return nothing;
    }
  },

  /** Writes a moment later, whatever there then is; at once what mustn't come back. */
  write(userId: string, sessionId: string, kept: () => Kept, isUrgent = false) {
    const key = keyOf(userId, sessionId);
    clearTimeout(waiting.get(key));
    const save = () => {
      waiting.delete(key);
      bulkStore.write(key, JSON.stringify(kept())).catch(() => {});
    };
    if (isUrgent) save();
    else waiting.set(key, setTimeout(save, PAUSE));
  },

  clear() {
    for (const timer of waiting.values()) clearTimeout(timer);
    waiting.clear();
    return bulkStore.clear().catch(() => {});
  },
};
