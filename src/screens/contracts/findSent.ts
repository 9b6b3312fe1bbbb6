type Stored<F extends string> = { id?: string | null } & { [field in F]?: unknown };

const textOf = (value: unknown) => JSON.stringify(value ?? "");

/**
 * The id of the record that was sent and arrived although its answer got lost: the newest that is
 * the same in all of these fields.
 */
export const findSent = <F extends string>(
  stored: readonly Stored<F>[],
  sent: { [field in F]?: unknown },
  fields: readonly F[],
) =>
  stored.findLast((record) =>
    fields.every((field) => textOf(record[field]) === textOf(sent[field])),
  )?.id;
