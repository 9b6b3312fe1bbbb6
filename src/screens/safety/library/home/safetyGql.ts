/*
 * Holds the queries behind the safety home screen and its lists: the project's type, the filter
 * choices and the patrols.
 */
import { graphql } from "@/core/data/graphql";
import { PatrolRow } from "@/screens/patrol/patrolGql";

/**
 * Shares its operation name with the query below but asks only for the type, which spares loading
 * members and unit projects.
 */
export const GetProjectInfoGql = graphql(`
  query getProject($projectId: String!) {
    getProject(id: $projectId) {
      funType
    }
  }
`);

/** What the lists can be filtered by. */
export const GetProjectInfo = graphql(`
  query getProject($id: String!) {
    getProject(id: $id) {
      id
      breakdownEngineers(type: "Unit") {
        id
        name
      }
      members {
        id
        name
      }
    }
    getHiddenDangers(projectId: $id) {
      id
      name
    }
  }
`);

/**
 * `PatrolRow` decides what a patrol row can show.
 */
export const ProjectPatrolList = graphql(
  `
  query getProjectPatrolList($patrolQuery: PatrolQuery) {
    getProjectPatrolList(patrolQuery: $patrolQuery) {
      page {
        totalElements
        pageNumber
        pageSize
      }
      items {
        ...PatrolRow
      }
    }
  }
`,
  [PatrolRow],
);
