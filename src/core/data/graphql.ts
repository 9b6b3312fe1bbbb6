import { initGraphQLTada } from "gql.tada";
import type { introspection } from "./schema.gen";

/**
 * Writes a GraphQL document. Its variables and answer are typed from the back end's schema;
 * `npm run generate` takes up a change there.
 */
export const graphql = initGraphQLTada<{
  introspection: introspection;
  disableMasking: true;
}>();

export type { FragmentOf, ResultOf, VariablesOf } from "gql.tada";

/** One entry of a list in an answer, where lists and entries may be missing. */
export type ItemOf<L> = NonNullable<NonNullable<L>[number & keyof NonNullable<L>]>;

/** The entries that are there. */
export const itemsOf = <T>(list: readonly (T | null)[] | null | undefined): T[] =>
  (list ?? []).filter((item) => item !== null);
