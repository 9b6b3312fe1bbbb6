/** An entry of an enumeration map: a wire value with what the user sees for it. */
export interface EnumEntry<V = unknown> {
  readonly value: V;
  readonly label: string;
  readonly color?: string;
}

/** Absent, null, "", false and not-a-number; 0 is a value. */
const isEmpty = (value: unknown) => !value && value !== 0;

/** The label of a value: "" without a value, nothing when the map doesn't know it. */
export function getListLabel(value: unknown, list: readonly EnumEntry[]): string | undefined {
  return isEmpty(value) ? "" : list.find((entry) => entry.value === value)?.label;
}

export function getListColor(value: unknown, list: readonly EnumEntry[]): string {
  return isEmpty(value) ? "" : list.find((entry) => entry.value === value)?.color || "#000";
}

/** The first names, and how many there are when that isn't all: "张三、李四等5人". */
export function generateName(names: readonly string[] = [], count = names.length): string {
  const shown = names.slice(0, count).join("、");
  return names.length > count ? `${shown}等${names.length}人` : shown;
}

/** The first item of each distinct value of a property; 1 and "1" count as one. */
export function uniqueArray<T extends object>(list: readonly T[], key: keyof T): T[] {
  const seen = new Set<string>();
  return list.filter((item) => {
    const value = String(item[key]);
    return !seen.has(value) && seen.add(value);
  });
}

/** Whether two lists hold the same elements, in whatever order. */
export const isEqual = (a: readonly unknown[], b: readonly unknown[]) =>
  [...a].sort().join() === [...b].sort().join();

/** Deletes properties by name, at any depth, in place. */
export function removeProps(value: unknown, keys: readonly string[]): void {
  if (typeof value !== "object" || value === null) return;
  const record = value as Record<string, unknown>;
  for (const key of Object.keys(record)) {
    if (keys.includes(key)) delete record[key];
    else removeProps(record[key], keys);
  }
}

/** A list with an entry in the place of the old one; a new one, without a place, comes last. */
export const withEntry = <T>(list: readonly T[], entry: T, index = -1) =>
  index < 0 ? [...list, entry] : list.with(index, entry);

/** A list with what another one adds to it; what it has already, told by `key`, stays as it is. */
export const withNew = <T>(list: readonly T[], more: readonly T[], key: keyof T) => [
  ...list,
  ...more.filter((entry) => !list.some((old) => old[key] === entry[key])),
];
