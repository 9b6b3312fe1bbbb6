/*
 * Defines the GraphQL documents for a project's supervision types and for the project settings
 * beside them. Types are listed or read by queries, brought in from a library, created, edited or
 * deleted by mutations. The fields selected here decide what a caller can read from an answer.
 * Create, edit and import answer with no more than an id, so the new content of a type has to be
 * queried again.
 */
import { graphql } from "@/core/data/graphql";

/**
 * Shared by the ready and the process check points of GetStartTypesGql. That query spreads it by
 * name and also has to list it in its second argument, or the spread has no definition.
 */
const TypePoint = graphql(`
  fragment TypePoint on SiteCheckPoint {
    desc
    content {
      name
      sourceName
      inputs {
        key
        value
      }
      contentType
    }
  }
`);

/** The types with what a record takes from them. */
export const GetStartTypesGql = graphql(
  `
    query getProjectWorkSuperviseTypeList(
      $projectId: String
      $projectType: String
      $categoryIds: [String]
    ) {
      getProjectWorkSuperviseTypeList(
        projectId: $projectId
        projectType: $projectType
        categoryIds: $categoryIds
      ) {
        id
        name
        readyCheckPoints {
          ...TypePoint
        }
        processCheckPoints {
          ...TypePoint
        }
      }
    }
  `,
  [TypePoint],
);

export const GetUnitEngineersGql = graphql(`
  query getProjectUnitEngineers($projectId: String!) {
    getProjectUnitEngineers(projectId: $projectId) {
      id
      name
    }
  }
`);

/**
 * Asks the same field as GetStartTypesGql, under the same operation name, but without categoryIds
 * and with the points as one plain list.
 */
export const GetTypeListGql = graphql(`
  query getProjectWorkSuperviseTypeList($projectId: String, $projectType: String) {
    getProjectWorkSuperviseTypeList(projectId: $projectId, projectType: $projectType) {
      id
      name
      desc
      checkPoints {
        name
        desc
      }
      projectType
    }
  }
`);

export const GetLibraryGql = graphql(`
  query getWorkSuperviseTypeList($projectId: String, $projectType: String) {
    getWorkSuperviseTypeList(projectId: $projectId, projectType: $projectType) {
      id
      name
      desc
      isImport
    }
  }
`);

/**
 * The ids go as one String and not as a list, so several have to be packed into it by the caller.
 */
export const ImportTypesGql = graphql(`
  mutation projectWorkSuperviseTypeImport($ids: String!, $projectId: String!) {
    projectWorkSuperviseTypeImport(ids: $ids, projectId: $projectId) {
      id
    }
  }
`);

export const CreateTypeGql = graphql(`
  mutation projectWorkSuperviseTypeCreate($siteType: WorkSuperviseTypeInput!) {
    projectWorkSuperviseTypeCreate(siteType: $siteType) {
      id
    }
  }
`);

export const GetTypeGql = graphql(`
  query getProjectWorkSuperviseType($id: String!) {
    getProjectWorkSuperviseType(id: $id) {
      id
      name
      desc
      checkPoints {
        name
        desc
      }
      projectType
    }
  }
`);

export const GetFunTypeGql = graphql(`
  query getProject($id: String!) {
    getProject(id: $id) {
      funType
    }
  }
`);

export const ModifyTypeGql = graphql(`
  mutation projectWorkSuperviseTypeModify($siteType: WorkSuperviseTypeEditInput!) {
    projectWorkSuperviseTypeModify(siteType: $siteType) {
      id
    }
  }
`);

/**
 * Nothing is selected below the field, so the answer is a bare scalar and not an object with an
 * id.
 */
export const DeleteTypeGql = graphql(`
  mutation projectWorkSuperviseTypeDelete($id: String!) {
    projectWorkSuperviseTypeDelete(id: $id)
  }
`);

export const GetSiteSettingGql = graphql(`
  query getProjectDetail($id: String!) {
    getProject(id: $id) {
      id
      name
      projectConfig {
        siteAuditFlag
        workSuperviseLogFileUrl
      }
    }
  }
`);

/**
 * Answers with id and name alone; the settings as saved have to be read through GetSiteSettingGql.
 */
export const SubmitSettingGql = graphql(`
  mutation submitSetting($config: ProjectConfigForm!) {
    projectConfigEdit(config: $config) {
      id
      name
    }
  }
`);
