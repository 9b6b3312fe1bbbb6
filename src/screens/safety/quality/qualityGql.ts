/*
 * The queries of the quality library: the members and units of a project, its problem categories,
 * and its check points.
 */
import { PointFields } from "@/components/quality/QualityInspectionStore";
import { graphql } from "@/core/data/graphql";

export const GetProjectInfo = graphql(`
  query getProject($id: String!) {
    getProject(id: $id) {
      id
      members {
        id
        name
      }
      breakdownEngineers(parentId: "0") {
        id
        name
      }
    }
  }
`);

/**
 * Asks for the categories under one parent, so a tree is read level by level.
 */
export const GetProjectQualityProblemCategory = graphql(`
  query getProjectQualityProblemCategory($projectId: String!, $parentId: String) {
    getProjectQualityProblemCategory(projectId: $projectId, parentId: $parentId) {
      id
      name
      isHaveChild(type: "QualityProblem")
      parentId
      typeCount
    }
  }
`);

/**
 * Fetches the project's funType along with the points, which saves a second request. PointFields
 * must be both spread in the text and passed in the list, since the spread only names it and the
 * definition comes from there.
 */
export const GetProjectQualityInspectionList = graphql(
  `
    query getProjectQualityInspectionList($projectId: String!, $type: String!, $name: String) {
      getProject(id: $projectId) {
        id
        funType
      }
      getProjectQualityInspectionList(projectId: $projectId, type: $type, name: $name) {
        ...PointFields
      }
    }
  `,
  [PointFields],
);
