import { addressOf, type UploadItem } from "@/components/media/uploadItem";

type Fields = Record<string, unknown>;
type List = readonly unknown[];

export const isSame = (one: unknown, other: unknown) =>
  JSON.stringify(one) === JSON.stringify(other);

/**
 * Tells an entry from the others of its list: its id, where its file lies, however that address is
 * signed, what it asks, or its name. "" for one that is new and has none of these.
 */
function nameOf(entry: unknown): string {
  const { id, name, content, ...file } = Object(entry) as Fields & UploadItem;
  if (id) return String(id);
  if (Array.isArray(content)) return content.map(nameOf).join();
  return addressOf(file).split("?")[0] || String(name ?? "");
}

/** What a user changes of an entry: nothing of a file, of a check point what was found. */
function findingOf(entry: unknown): unknown {
  const { content, ...file } = Object(entry) as Fields & UploadItem;
  return addressOf(file) ? null : (content ?? entry);
}

/** Whether each entry can be told from the others; new ones of the user's own needn't have a name. */
function isNamed(list: List, mayBeNew = false) {
  const names = list.map(nameOf).filter((name) => name || !mayBeNew);
  return !names.includes("") && new Set(names).size === names.length;
}

const byName = (list: List) => new Map(list.map((entry) => [nameOf(entry), entry]));

function mergedList(mine: List, before: List, theirs: List, isUnsure: boolean): List {
  // What a lost try has added may be there by now, under an id that nobody here knows.
  if (!isNamed(before) || !isNamed(theirs) || !isNamed(mine, !isUnsure)) return mine;
  const old = byName(before);
  const now = byName(theirs);
  const own = byName(mine);
  const left = mine.flatMap((entry) => {
    const name = nameOf(entry);
    const was = old.get(name);
    const is = now.get(name);
    if (!was) return [entry];
    if (isSame(findingOf(entry), findingOf(was))) return is ? [is] : [];
    // Without an id it holds whole: a verdict goes with its reason.
    return [is && (entry as Fields).id ? mergedValue(entry, was, is, isUnsure) : entry];
  });
  const isNew = (name: string) => !old.has(name) && !own.has(name);
  return [...left, ...theirs.filter((entry) => isNew(nameOf(entry)))];
}

/** Forms make a text of what was nothing. */
const given = (value: unknown) => (value === "" ? undefined : (value ?? undefined));

const isFields = (value: unknown): value is Fields =>
  value instanceof Object && !Array.isArray(value);

function mergedValue<T>(mine: T, before: T, theirs: T, isUnsure: boolean): T {
  if (isSame(given(mine), given(before))) return theirs;
  if (isSame(theirs, before)) return mine;
  if (Array.isArray(mine) && Array.isArray(before) && Array.isArray(theirs)) {
    return mergedList(mine, before, theirs, isUnsure) as T;
  }
  if (!isFields(mine) || !isFields(before) || !isFields(theirs)) return mine;
  // Another was chosen: its name goes with it.
  if (mine.id !== before.id) return mine;
  const names = Object.keys({ ...theirs, ...mine });
  return Object.fromEntries(
    names.map((name) => [name, mergedValue(mine[name], before[name], theirs[name], isUnsure)]),
  ) as T;
}

/**
 * What the user has changed since `before`, laid over what others have made of that meanwhile:
 * field by field, and in lists entry by entry. Where both have changed the same, the user's holds.
 * `tried` is what was sent since, if nobody has answered: it may have got through.
 */
export const merged = <T>(mine: T, before: T, theirs: T, tried?: T | null): T =>
  tried
    ? mergedValue(mine, tried, mergedValue(tried, before, theirs, true), false)
    : mergedValue(mine, before, theirs, false);
