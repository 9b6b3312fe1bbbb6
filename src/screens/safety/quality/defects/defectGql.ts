/*
 * The queries for common defects: a page of them with just what a row shows, and a single one with
 * its measures and files.
 */
import { graphql } from "@/core/data/graphql";

export const GetProjectCommonQualityProblemList = graphql(`
  query getProjectCommonQualityProblemList(
    $projectId: String!
    $categoryId: String
    $name: String
    $pageable: Pageable
  ) {
    getProjectCommonQualityProblemList(
      projectId: $projectId
      categoryId: $categoryId
      name: $name
      pageable: $pageable
    ) {
      page {
        totalElements
        pageNumber
        pageSize
      }
      items {
        id
        info
      }
    }
  }
`);

/**
 * The file address is selected twice, plain and scaled; GraphQL requires the alias because the two
 * differ in their arguments.
 */
export const GetProjectCommonQualityProblem = graphql(`
  query getProjectCommonQualityProblem($id: String!) {
    getProjectCommonQualityProblem(id: $id) {
      id
      info
      files {
        uri
        processedUri: uri(process: "image/resize,m_mfit,h_103,w_160")
        fileType
        fileName
        size
      }
      dealDesc
    }
  }
`);
