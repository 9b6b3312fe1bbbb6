/** An entry that leads to entries of its own in the next column: { 上海市: ["浦东新区", …] }. */
type LinkedEntry = { [entry: string]: PickerData | undefined };

/** One column of values, several columns side by side, or columns that depend on each other. */
export type PickerData =
  readonly string[] | readonly (readonly string[])[] | readonly LinkedEntry[];

const isLinked = (entry: unknown): entry is LinkedEntry =>
  typeof entry === "object" && !Array.isArray(entry);

/**
 * The columns to show for these values, and the values that stand then: one that its column doesn't
 * hold gives way to the column's first.
 */
export function columnsOf(data: PickerData, values: readonly string[]) {
  const columns: (readonly string[])[] = [];
  const chosen: string[] = [];
  const add = (column: readonly string[]) => {
    const value = values[columns.length];
    columns.push(column);
    chosen.push(value !== undefined && column.includes(value) ? value : (column[0] ?? ""));
  };
  let rest: PickerData | undefined = data;
  while (rest?.some(isLinked)) {
    const entries: LinkedEntry[] = rest.filter(isLinked);
    add(entries.flatMap((entry) => Object.keys(entry)));
    const value = chosen.at(-1) ?? "";
    rest = entries.find((entry) => value in entry)?.[value];
  }
  const plain = rest ?? [];
  if (plain.some(Array.isArray)) (plain as readonly (readonly string[])[]).forEach(add);
  else add(plain as readonly string[]);
  return { columns, values: chosen };
}
