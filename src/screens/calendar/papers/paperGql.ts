/*
 * Declares the queries and mutations for project documents and matters. Types elsewhere are
 * derived from these texts, so a field added or dropped here changes what the stores and pages can
 * use. The saving mutations ask for the id alone, and the deleting ones select no fields.
 */
import { graphql } from "@/core/data/graphql";

/**
 * Both dates and both types are read, because noteOf chooses a pair only after seeing isReceive.
 */
export const GetProjectDocument = graphql(`
  query getProjectDocument($id: String!) {
    getProjectDocument(id: $id) {
      id
      project {
        id
      }
      name
      content
      code
      postDate
      receiveDate
      isReceive
      postType
      receiveType
      fromOrg
      toOrg
      files {
        fileType
        fileName
        uri
        size
      }
    }
  }
`);

export const ProjectDocumentPostCreate = graphql(`
  mutation projectDocumentPostCreate($form: PostDocInput!) {
    projectDocumentPostCreate(form: $form) {
      id
    }
  }
`);

export const ProjectDocumentPostModify = graphql(`
  mutation projectDocumentPostModify($form: PostDocEditInput!) {
    projectDocumentPostModify(form: $form) {
      id
    }
  }
`);

export const ProjectDocumentReceiveCreate = graphql(`
  mutation projectDocumentReceiveCreate($form: ReceiveDocInput!) {
    projectDocumentReceiveCreate(form: $form) {
      id
    }
  }
`);

export const ProjectDocumentReceiveModify = graphql(`
  mutation projectDocumentReceiveModify($form: ReceiveDocEditInput!) {
    projectDocumentReceiveModify(form: $form) {
      id
    }
  }
`);

export const ProjectDocumentDelete = graphql(`
  mutation projectDocumentDelete($id: String!) {
    projectDocumentDelete(id: $id)
  }
`);

/**
 * MatterForm needs the project's id to call liveIn before it fills its fields, and its findSent
 * compares the content read here.
 */
export const GetProjectImportMatter = graphql(`
  query getProjectImportMatter($id: String!) {
    getProjectImportMatter(id: $id) {
      id
      project {
        id
      }
      title
      date
      content
      pics {
        fileType
        fileName
        uri
        size
      }
    }
  }
`);

/**
 * MatterInput is taken from this mutation's form variable, so the input type named here also
 * shapes what saveMatter accepts.
 */
export const ProjectImportMattersCreate = graphql(`
  mutation projectImportMattersCreate($form: ImportantMattersInput!) {
    projectImportMattersCreate(form: $form) {
      id
    }
  }
`);

/**
 * The form carries the matter's id here; saveMatter leaves projectId out of it.
 */
export const ProjectImportMattersModify = graphql(`
  mutation projectImportMattersModify($form: ImportantMattersEditInput!) {
    projectImportMattersModify(form: $form) {
      id
    }
  }
`);

export const ProjectImportMattersDelete = graphql(`
  mutation projectImportMattersDelete($id: String!) {
    projectImportMattersDelete(id: $id)
  }
`);
