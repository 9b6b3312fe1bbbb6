import { formatDate } from "@/messaging/core/sessionTime";
import type { IMMessage } from "@/platform/messaging/types";

const PAUSE = 180_000;

/** The time above a message of a newest-first list, where a pause lies before it. */
export function timeLineOf(msgs: readonly Pick<IMMessage, "time">[], at: number): string | null {
  const own = msgs[at];
  if (!own) return null;
  const older = msgs[at + 1];
  const pause = older ? own.time - older.time : Date.now() - own.time;
  return pause > PAUSE ? formatDate(own.time) : null;
}
