import type { IMMessage, Relation, Session, Team } from "./types";

/** Joins two lists so that the newer entry of each key stays, where the older one stood. */
function merge<T>(list: readonly T[], more: T | readonly T[], keyOf: (item: T) => string): T[] {
  const merged = new Map(list.map((item) => [keyOf(item), item]));
  for (const item of [more].flat() as T[]) merged.set(keyOf(item), item);
  return [...merged.values()];
}

const changedAt = ({ updateTime }: Session) => updateTime ?? 0;

/** The newest session first. What was asked for earlier and came late replaces nothing newer. */
export function mergeSessions(list: readonly Session[], more: Session | readonly Session[]) {
  const held = new Map(list.map((session) => [session.id, session]));
  const fresh = ([more].flat() as Session[]).filter((session) => {
    const before = held.get(session.id);
    return !before || changedAt(session) >= changedAt(before);
  });
  return merge(list, fresh, ({ id }) => id).sort((a, b) => changedAt(b) - changedAt(a));
}

export const cutSessionsByIds = (list: readonly Session[], ids: readonly string[]) =>
  list.filter(({ id }) => !ids.includes(id));

/** The oldest message first. */
export const mergeMsgs = (list: readonly IMMessage[], more: IMMessage | readonly IMMessage[]) =>
  merge(list, more, ({ idClient }) => idClient).sort((a, b) => a.time - b.time);

export const mergeTeams = <T extends Team>(list: readonly T[], more: T | readonly T[]) =>
  merge(list, more, ({ teamId }) => teamId);

export const cutTeams = <T extends Team>(list: readonly T[], ids: readonly string[]) =>
  list.filter(({ teamId }) => !ids.includes(teamId));

export const mergeRelations = (list: readonly Relation[], more: Relation) =>
  merge(list, more, ({ account }) => account);

export const cutRelations = (list: readonly Relation[], { account }: Relation) =>
  list.filter((relation) => relation.account !== account);
