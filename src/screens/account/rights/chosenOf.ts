/** People and departments as pickers take them and settings keep them. */
export const chosenOf = (list: readonly { id?: string | null; name?: string | null }[]) =>
  list.map(({ id, name }) => ({ id: id ?? "", name: name ?? "" }));
