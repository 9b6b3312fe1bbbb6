/*
 * Holds the queries and mutations for outgoing documents, from reading types and lists to
 * committing, auditing and deleting. Variables marked with `!` must be sent, while the others may
 * be left out to leave a list unfiltered. Three mutations share one form input; the rest name
 * their document by id.
 */
import { graphql } from "@/core/data/graphql";

/**
 * `extPropList` defines the extra properties of a type; the texts written for them belong to a
 * document and are read by `GetPostDocGql` as `extPropValues`.
 */
export const GetPostTypesGql = graphql(`
  query getProjectPostDocumentTypeList($projectId: String!) {
    getProjectPostDocumentTypeList(projectId: $projectId) {
      id
      name
      docAutoCode
      extPropList { id name defaultValue }
    }
  }
`);

/**
 * `page` comes with the items so that a caller can tell whether more follow. The items leave out
 * property values, files and references, which need `GetPostDocGql`.
 */
export const GetPostDocsGql = graphql(`
  query getProjectPostDocuments(
    $pageable: Pageable
    $projectId: ID!
    $key: String
    $postTypeId: String
    $status: String
    $startDate: String
    $endDate: String
  ) {
    getProjectPostDocuments(
      pageable: $pageable
      projectId: $projectId
      key: $key
      postTypeId: $postTypeId
      status: $status
      startDate: $startDate
      endDate: $endDate
    ) {
      page { totalElements pageNumber pageSize }
      items {
        id code postTime toOrgs status
        project { id myMember { id } }
        postDocType { id name }
        submitter { id name }
        auditor { id name }
      }
    }
  }
`);

/**
 * `myMember` gives the user's member in this project, whose id differs in meaning from the project
 * id beside it.
 */
export const GetMemberGql = graphql(`
  query getMember($id: String!) {
    getProject(id: $id) { id name myMember { id name } }
  }
`);

/**
 * Takes the same filters and selects the same fields as `GetCompletedGql`, so one kind of row can
 * show both. Unlike the document list it has no `pageable`: the answer comes as one list.
 */
export const GetWaitingGql = graphql(`
  query getPostDocWaitAuditLogs(
    $projectId: String!
    $auditMemberId: String!
    $postTypeId: String
    $startDate: String
    $endDate: String
  ) {
    getPostDocWaitAuditLogs(
      projectId: $projectId
      auditMemberId: $auditMemberId
      postTypeId: $postTypeId
      startDate: $startDate
      endDate: $endDate
    ) { logId title status commitMember { id name } }
  }
`);

/**
 * Keep the selection equal to that of `GetWaitingGql` if rows of both are handled alike.
 */
export const GetCompletedGql = graphql(`
  query getPostDocCompletedLogs(
    $projectId: String!
    $auditMemberId: String!
    $postTypeId: String
    $startDate: String
    $endDate: String
  ) {
    getPostDocCompletedLogs(
      projectId: $projectId
      auditMemberId: $auditMemberId
      postTypeId: $postTypeId
      startDate: $startDate
      endDate: $endDate
    ) { logId title status commitMember { id name } }
  }
`);

/**
 * Property definitions and values arrive apart: an `extId` in `extPropValues` refers to an `id` in
 * `extPropList`, so both are needed to show a text under its name. `processUri` asks for a
 * snapshot, which lets a video be shown as a picture.
 */
export const GetPostDocGql = graphql(`
  query getProjectPostDocument($id: ID!) {
    getProjectPostDocument(id: $id) {
      id code isDelete postTime toOrgs submitTime status
      project { id name myMember { id name } }
      postDocType { id name extPropList { id name defaultValue } }
      extPropValues { extId value }
      relateList { relateId relateTitle isPost }
      submitter { id name }
      auditor { id name }
      auditLog { isPass auditTime }
      file { uri previewUri }
      files { fileType fileName size uri previewUri processUri(process: "video/snapshot,t_1000,m_fast") }
      rcvDocs { id code receiveType { name } }
    }
  }
`);

export const CreatePostDocGql = graphql(`
  mutation projectPostDocumentCreate($form: ProjectPostDocInput!) {
    projectPostDocumentCreate(form: $form) { id }
  }
`);

/**
 * Also selects `status`, which creating and recommitting don't, so the caller learns the state
 * after the edit.
 */
export const EditPostDocGql = graphql(`
  mutation projectPostDocumentEdit($form: ProjectPostDocInput!) {
    projectPostDocumentEdit(form: $form) { id status }
  }
`);

/**
 * Takes the same input type as creating and editing, so one form can feed the three.
 */
export const ReCommitPostDocGql = graphql(`
  mutation projectPostDocumentReCommit($form: ProjectPostDocInput!) {
    projectPostDocumentReCommit(form: $form) { id }
  }
`);

/**
 * The auditor is required here and is named apart from the form.
 */
export const CommitPostDocGql = graphql(`
  mutation projectPostDocumentCommit($id: ID!, $auditorId: String!) {
    projectPostDocumentCommit(id: $id, auditorId: $auditorId) { id }
  }
`);

/**
 * One mutation serves both outcomes: `isPass` true approves, false rejects.
 */
export const AuditPostDocGql = graphql(`
  mutation projectPostDocumentAudit($id: ID!, $auditorId: String!, $isPass: Boolean!) {
    projectPostDocumentAudit(id: $id, auditorId: $auditorId, isPass: $isPass) { id }
  }
`);

export const ReCreateFileGql = graphql(`
  mutation projectPostDocumentReCreateFile($id: ID!) {
    projectPostDocumentReCreateFile(id: $id) { id }
  }
`);

/**
 * Has no selection after the field, as the answer is a plain value and not an object; the same
 * goes for printing.
 */
export const DeletePostDocGql = graphql(`
  mutation ProjectPostDocumentDelete($id: ID!) {
    projectPostDocumentDelete(id: $id)
  }
`);

export const PrintPostDocGql = graphql(`
  mutation ProjectPostDocumentPrint($id: ID!) {
    projectPostDocumentPrint(id: $id)
  }
`);
