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
