import { bulkStore } from "@/platform/bulkStore";
import type { IMMessage } from "@/platform/messaging/types";

const PAUSE = 500;

const waiting = new Map<string, ReturnType<typeof setTimeout>>();
const keyOf = (userId: string, sessionId: string) => `${userId}/${sessionId}`;

/** Messages on the device: one entry for each session, so that a new message writes little. */
export const messageCache = {
  async read(userId: string, sessionId: string): Promise<IMMessage[]> {
    try {
      const kept = JSON.parse((await bulkStore.read(keyOf(userId, sessionId))) ?? "[]");
      return Array.isArray(kept) ? kept : [];
    } catch {
      return [];
    }
  },

  /** Writes a moment later, whatever the list then is. */
  write(userId: string, sessionId: string, list: () => readonly IMMessage[]) {
    const key = keyOf(userId, sessionId);
    clearTimeout(waiting.get(key));
    const save = () => {
      waiting.delete(key);
      bulkStore.write(key, JSON.stringify(list())).catch(() => {});
    };
    waiting.set(key, setTimeout(save, PAUSE));
  },

  clear() {
    for (const timer of waiting.values()) clearTimeout(timer);
    waiting.clear();
    return bulkStore.clear().catch(() => {});
  },
};
