/*
 * Holds the GraphQL documents for the two kinds of builder staff: managers, called chiefs here,
 * and certified workers. For each there is a list, a single read, and mutations to create, change
 * and delete, plus queries for the choices of the filters. Stores derive their result and form
 * types from these documents, so a field that is dropped here disappears from the types that
 * screens and forms rely on.
 */
import { graphql } from "@/core/data/graphql";

/**
 * Only projectId is required; a filter that is left out doesn't have to be sent as null. The row
 * in the list needs positionStr, isDuty and the builder's name, so these are selected here
 * already.
 */
export const GetProjectBuildChiefListGql = graphql(`
  query getProjectBuildChiefList(
    $name: String
    $projectId: String!
    $isThree: Boolean
    $positionStr: String
    $buildOrgId: String
    $isDuty: Boolean
  ) {
    getProjectBuildChiefList(
      name: $name
      projectId: $projectId
      isThree: $isThree
      buildOrgId: $buildOrgId
      positionStr: $positionStr
      isDuty: $isDuty
    ) {
      id
      name
      positionStr
      isDuty
      buildOrg {
        id
        companyName
      }
    }
  }
`);

/**
 * Feeds the form as well as the page. The nested builder becomes buildOrgId and builderName there,
 * and effectiveMsg is taken off the certificates before they are sent back.
 */
export const GetProjectBuildChiefGql = graphql(`
  query getProjectBuildChief($id: String!) {
    getProjectBuildChief(id: $id) {
      id
      name
      mobile
      positionStr
      isThree
      title
      inDate
      outDate
      isDuty
      buildOrg {
        id
        companyName
      }
      certificates {
        certificateName
        certificateCode
        certificateDate
        certificatePics {
          fileType
          uri
          size
          ext
          fileName
          processUri
        }
        effectiveMsg
        remark
      }
    }
  }
`);

/**
 * Gets builders and positions in one request. The positions have no selection of their own, so
 * they arrive as plain values and not as objects.
 */
export const GetChiefChoicesGql = graphql(`
  query getProject($projectId: String!, $orgType: String) {
    getProject(id: $projectId) {
      id
      organizations(orgType: $orgType) {
        id
        companyName
        type
      }
    }
    getProjectChiefPositionList(projectId: $projectId)
  }
`);

/**
 * Answers with the id only, so a screen that shows the new person has to read them again.
 */
export const ProjectQualityBuildChiefCreateGql = graphql(`
  mutation projectQualityBuildChiefCreate($form: BuildChiefForm!) {
    projectQualityBuildChiefCreate(form: $form) {
      id
    }
  }
`);

/**
 * Uses a different input type from creating, so the two forms can't be assumed to be
 * interchangeable.
 */
export const ProjectQualityBuildChiefModifyGql = graphql(`
  mutation projectQualityBuildChiefModify($form: BuildChiefEditForm!) {
    projectQualityBuildChiefModify(form: $form) {
      id
    }
  }
`);

/**
 * Takes a bare id instead of a form, and its answer has no fields to select.
 */
export const ProjectQualityBuildChiefDeleteGql = graphql(`
  mutation projectQualityBuildChiefDelete($id: String!) {
    projectQualityBuildChiefDelete(id: $id)
  }
`);

/**
 * Selects just the task type of each certificate, which is what the row joins into its note. The
 * register sends an operation of the same name with other fields, so the two results have
 * different shapes.
 */
export const GetProjectSpecialPersonListGql = graphql(`
  query getProjectSpecialPersonList(
    $projectId: String!
    $name: String
    $buildOrgId: String
    $isDuty: Boolean
  ) {
    getProjectSpecialPersonList(
      name: $name
      projectId: $projectId
      buildOrgId: $buildOrgId
      isDuty: $isDuty
    ) {
      id
      name
      isDuty
      certificates {
        taskType
      }
    }
  }
`);

/**
 * Certificates are a nested list here, each with its own pictures. The register's query for a
 * single person reads certificate fields from the person directly instead.
 */
export const GetProjectSpecialPersonGql = graphql(`
  query getProjectSpecialPerson($id: String!) {
    getProjectSpecialPerson(id: $id) {
      id
      name
      mobile
      buildOrg {
        id
        companyName
      }
      type
      isDuty
      position
      idNumber
      location
      inDate
      outDate
      certificates {
        certificateType
        taskType
        certificateName
        certificateDate
        certificateCode
        certificatePics {
          fileType
          fileName
          ext
          uri
          processUri
          size
        }
        remark
        effectiveMsg
      }
    }
  }
`);

/**
 * Shares its operation name with the query for chief choices, but names its variable id instead of
 * projectId and asks for no positions.
 */
export const GetBuildersGql = graphql(`
  query getProject($id: String!, $orgType: String) {
    getProject(id: $id) {
      id
      name
      organizations(orgType: $orgType) {
        id
        companyName
        type
      }
    }
  }
`);

export const CreateQualitySpecialPersonGql = graphql(`
  mutation projectQualitySpecialPersonCreate($form: SpecialPersonForm!) {
    projectQualitySpecialPersonCreate(form: $form) {
      id
    }
  }
`);

export const ModifyQualitySpecialPersonGql = graphql(`
  mutation projectQualitySpecialPersonModify($form: SpecialPersonEditForm!) {
    projectQualitySpecialPersonModify(form: $form) {
      id
    }
  }
`);

/**
 * Used from both the worker's page and the register's page, as each works with the same kind of
 * id.
 */
export const DeleteQualitySpecialPersonGql = graphql(`
  mutation projectQualitySpecialPersonDelete($id: String!) {
    projectQualitySpecialPersonDelete(id: $id)
  }
`);
