type Text = string | null | undefined;

interface PlacedWork {
  location?: Text;
  unitEngineers?: readonly ({ name?: Text } | null)[] | null;
}

interface TypedWork {
  dangerousEngineerType?: { id?: Text; name?: Text } | null;
}

/** The works of one kind. */
export interface WorkGroup<W> {
  /** The kind's id; "" for works without one. */
  key: string;
  typeName: string;
  engineers: W[];
}

/** Groups and works keep the order in which they come. */
export function groupWorks<W extends TypedWork>(works: readonly W[]): WorkGroup<W>[] {
  const groups = new Map<string, WorkGroup<W>>();
  for (const work of works) {
    const { id, name } = work.dangerousEngineerType ?? {};
    const key = id ?? "";
    const group = groups.get(key) ?? { key, typeName: name ?? "", engineers: [] };
    groups.set(key, group);
    group.engineers.push(work);
  }
  return [...groups.values()];
}

export const unitNames = ({ unitEngineers }: PlacedWork, separator = ",") =>
  (unitEngineers ?? []).map((unit) => unit?.name ?? "").join(separator);

/** Where a work is. */
export const placeOf = (work: PlacedWork) => `${unitNames(work)} ${work.location ?? ""}`;
