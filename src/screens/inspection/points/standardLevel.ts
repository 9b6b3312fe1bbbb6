/*
 * Asks the GraphQL service for the children of one node in the standard breakdown and returns them
 * as a list.
 */
import graphClient from "@/core/data/GraphqlClient";
import { graphql, type ItemOf, itemsOf, type ResultOf } from "@/core/data/graphql";

const StandardLevelGql = graphql(`
  query getStandardProjectBreakdownEngineers(
    $projectId: String!
    $funType: String!
    $parentId: String
  ) {
    getStandardProjectBreakdownEngineers(
      funType: $funType
      projectId: $projectId
      parentId: $parentId
    ) {
      id
      name
      isHaveChild
    }
  }
`);

/**
 * Derived from the query, so a field added to or taken from the selection above changes this type
 * and whatever uses it.
 */
export type StandardNode = ItemOf<
  ResultOf<typeof StandardLevelGql>["getStandardProjectBreakdownEngineers"]
>;

/** What works of a kind are broken down into, below one node; "0" is the top. */
export async function readStandardLevel(projectId: string, funType: string, parentId: string) {
  // The names must match the variables that the query declares.
  const variables = { projectId, funType, parentId };
  return itemsOf(await graphClient.ask(StandardLevelGql, variables));
}
