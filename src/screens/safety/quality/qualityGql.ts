import { PointFields } from "@/components/quality/QualityInspectionStore";
import { graphql } from "@/core/data/graphql";

export const GetProjectProblemSheetsGql = graphql(`
  query getProjectProblemSheetsGql($query: ProblemSheetQuery!) {
    getProjectProblemSheets(query: $query) {
      page {
        totalElements
        pageNumber
        pageSize
      }
      items {
        id
        type
        qualityType
        desc
        discoveryTime
        status
        pics {
          fileType
          fileName
          size
          uri
          processedUri: uri(process: "image/resize,m_mfit,h_100,w_100")
          processUri(process: "video/snapshot,t_1000,m_fast")
        }
        unitEngineer {
          id
          name
        }
        location
      }
    }
  }
`);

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
