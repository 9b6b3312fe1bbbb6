import { parseJson } from "@/core/utils/json";
import { mergeMsgs } from "@/platform/messaging/lists";
import type { IMMessage } from "@/platform/messaging/types";

/** What this app writes into `custom` of the messages it sends. */
export interface MessageCustom {
  avatar?: string;
  toAvatar?: string;
  toName?: string;
  loading?: boolean;
  /** The id of the entry that stood in the list while the message was on its way. */
  fakeId?: string;
}

export function customOf({ custom }: Pick<IMMessage, "custom">): MessageCustom {
  const value = parseJson(custom);
  return typeof value === "object" && value !== null ? value : {};
}

/**
 * Joins messages into a list, newest first. One that arrived after all replaces its own entry; what
 * is still on its way will be newer than all that is there.
 */
export function mergeNewest(list: readonly IMMessage[], more: readonly IMMessage[]): IMMessage[] {
  const arrived = new Set(
    more.flatMap((msg) => (msg.flow === "out" ? (customOf(msg).fakeId ?? []) : [])),
  );
  const rest = list.filter(({ idClient }) => !arrived.has(idClient));
  const all = mergeMsgs(rest, more).reverse();
  return [...all.filter(({ sending }) => sending), ...all.filter(({ sending }) => !sending)];
}

/** The entry of a message that didn't get through. */
export const failedOf = (msg: IMMessage): IMMessage => ({
  ...msg,
  status: "fail",
  sending: false,
  custom: JSON.stringify({ ...customOf(msg), loading: false }),
});

/**
 * An entry from an earlier run of the app: what was on its way then never arrived, and the picked
 * file may be gone from where it lay.
 */
export function keptOf(msg: IMMessage): IMMessage {
  if (msg.sending) return failedOf(msg);
  return msg.idServer && msg.file?.fakeUrl
    ? { ...msg, file: { ...msg.file, fakeUrl: undefined } }
    : msg;
}

const NEWEST = 21;

/** What stays of a conversation once it is closed: the newest, and all that still waits for the user. */
export const trimmed = (list: readonly IMMessage[]) =>
  list.filter((msg, place) => place < NEWEST || msg.sending || msg.status === "fail");
