/** The list without the entry of this id, or with it at the end. */
export function toggled<T extends { id?: string | null }>(list: readonly T[], item: T): T[] {
  const others = list.filter(({ id }) => id !== item.id);
  return others.length < list.length ? others : [...list, item];
}
