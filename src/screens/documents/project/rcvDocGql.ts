/*
 * Holds the queries and mutations for received documents: a paged list, the types to filter it by,
 * one document in full, and creating, editing and deleting. Creating and editing share one input
 * type.
 */
import { graphql } from "@/core/data/graphql";

/**
 * `receiveType` is a plain string as a filter but an object with code and name in the items.
 */
export const GetRcvDocsGql = graphql(`
  query getProjectRcvDocuments(
    $pageable: Pageable
    $projectId: ID!
    $key: String
    $receiveType: String
  ) {
    getProjectRcvDocuments(
      pageable: $pageable
      projectId: $projectId
      key: $key
      receiveType: $receiveType
    ) {
      page { totalElements pageNumber pageSize }
      items {
        id title code receiveTime fromOrg
        receivePerson { id name }
        receiveType { code name }
      }
    }
  }
`);

export const GetRcvTypesGql = graphql(`
  query getProjectRcvDocumentTypes {
    getProjectRcvDocumentTypes { code name }
  }
`);

/**
 * Adds what the list leaves out, such as content and files. `postDoc` is the outgoing document
 * linked to this one, with just enough to build its title from type name and code.
 */
export const GetRcvDocGql = graphql(`
  query getProjectRcvDocument($id: ID!) {
    getProjectRcvDocument(id: $id) {
      id title code receiveTime createTime fromOrg content
      project { id name }
      receivePerson { id name }
      receiveType { code name }
      postDoc { id code postDocType { name } }
      files { fileName fileType size uri processUri(process: "video/snapshot,t_1000,m_fast") }
    }
  }
`);

export const CreateRcvDocGql = graphql(`
  mutation projectRcvDocumentCreate($form: ProjectRcvDocInput!) {
    projectRcvDocumentCreate(form: $form) { id }
  }
`);

export const EditRcvDocGql = graphql(`
  mutation projectRcvDocumentEdit($form: ProjectRcvDocInput!) {
    projectRcvDocumentEdit(form: $form) { id }
  }
`);

/**
 * Answers with a plain value, so there are no fields to select.
 */
export const DeleteRcvDocGql = graphql(`
  mutation ProjectRcvDocumentDelete($id: ID!) {
    projectRcvDocumentDelete(id: $id)
  }
`);
