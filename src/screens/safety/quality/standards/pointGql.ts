/*
 * Holds the GraphQL documents that QualityPointStore sends. The two queries for check points share
 * the PointFields fragment, so a point has the same shape whether it comes from a list or alone.
 */
import { PointFields } from "@/components/quality/QualityInspectionStore";
import { graphql } from "@/core/data/graphql";

/**
 * A fragment that the text spreads must also be in the array, which gives the document its
 * definition and its type.
 */
export const GetProjectQualityInspectionList = graphql(
  `
    query getProjectQualityInspectionList(
      $projectId: String!
      $type: String!
      $categoryId: String
    ) {
      getProjectQualityInspectionList(
        projectId: $projectId
        type: $type
        categoryId: $categoryId
      ) {
        ...PointFields
      }
    }
  `,
  [PointFields],
);

export const GetProjectQualityInspection = graphql(
  `
    query getProjectQualityInspection($id: String!) {
      getProjectQualityInspection(id: $id) {
        ...PointFields
      }
    }
  `,
  [PointFields],
);

/**
 * Only the id comes back, so a screen that needs the other fields has to read the point again.
 */
export const ProjectQualityInspectionCreate = graphql(`
  mutation projectQualityInspectionCreate($form: QualityInspectionForm!) {
    projectQualityInspectionCreate(form: $form) {
      id
    }
  }
`);

export const ProjectQualityInspectionEdit = graphql(`
  mutation projectQualityInspectionEdit($form: QualityInspectionEditForm!) {
    projectQualityInspectionEdit(form: $form) {
      id
    }
  }
`);

/**
 * The result has no selection because the field returns no object.
 */
export const ProjectQualityInspectionDelete = graphql(`
  mutation projectQualityInspectionDelete($id: String!) {
    projectQualityInspectionDelete(id: $id)
  }
`);

/**
 * The literal parent 0 limits the answer to the topmost categories.
 */
export const GetCompanyQualityInspectionCategory = graphql(`
  query getCompanyQualityInspectionCategory($projectType: String!, $companyId: String!) {
    getCompanyQualityInspectionCategory(
      projectType: $projectType
      parentId: "0"
      companyId: $companyId
    ) {
      id
      name
      parentId
      companyId
    }
  }
`);

/**
 * The list of ids is required, though the type would allow null entries in it.
 */
export const ProjectQualityInspectionImport = graphql(`
  mutation projectQualityInspectionImport($projectId: String!, $ids: [String]!) {
    projectQualityInspectionImport(projectId: $projectId, ids: $ids) {
      code
      message
    }
  }
`);

/**
 * The title and content of each part are what chapterMarkup joins.
 */
export const GetBaseStandardChapterContent = graphql(`
  query getBaseStandardChapterContent($id: String!) {
    getBaseStandardChapterContent(id: $id) {
      id
      textContent
      allContents {
        title
        content
      }
    }
  }
`);
