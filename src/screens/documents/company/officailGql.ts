/*
 * Holds the GraphQL texts for company documents: lists, a single document, its preview address,
 * the classes, and the mutations that create, edit, read and revoke. Nothing is sent from here.
 * The two list queries ask for the same page and item fields, so their rows can be treated alike,
 * while the query for a single document adds its receivers, files and contentUrl.
 */
import { graphql } from "@/core/data/graphql";

/**
 * The page of documents lies inside an entry of myCompanies, which itself lies inside the user, so
 * an answer has to be unwrapped further than that of getRecieve.
 */
export const GetManagedDocumentsGql = graphql(`
  query getUser(
    $userId: String
    $companyId: String
    $queryValue: String
    $pageable: Pageable
    $classifyId: String
  ) {
    getUser(id: $userId) {
      id
      myCompanies(companyId: $companyId) {
        id
        documents(queryValue: $queryValue, pageable: $pageable, classifyId: $classifyId) {
          page { totalElements pageNumber pageSize }
          items {
            id code title type content author publishTime myReadFlag havaReadNum totalNum
          }
        }
      }
    }
  }
`);

/**
 * The search text has the same variable name as in the managed list, but here it is passed on as
 * title.
 */
export const GetReceivedDocumentsGql = graphql(`
  query getRecieve($companyId: String!, $queryValue: String, $pageable: Pageable, $unread: Boolean) {
    getMyCompanyReceiveDocs(
      companyId: $companyId
      title: $queryValue
      pageable: $pageable
      unread: $unread
    ) {
      page { totalElements pageNumber pageSize }
      items {
        id code title type content author publishTime myReadFlag havaReadNum totalNum
      }
    }
  }
`);

/**
 * Each target pairs a receiver with readFlag and readTime, besides the plain counts that the lists
 * have too.
 */
export const GetDocumentGql = graphql(`
  query getDocumentDetail($id: String!) {
    getCompanyDocument(id: $id) {
      id code title type content author contentUrl outLine publishTime havaReadNum totalNum
      dept { id name }
      classify { id name }
      publisher { id name }
      targets {
        staff { id name user { id avatar } }
        readFlag
        readTime
      }
      files { uri fileType fileName size ext previewUri }
    }
  }
`);

/**
 * The field has no selection of its own, so the answer is a bare value and not an object.
 */
export const GetPreviewUrlGql = graphql(`
  query getPreviewUrl($uri: String!) {
    getPreviewUrl(uri: $uri)
  }
`);

/**
 * The tree comes as a flat list, in which parentId ties a class to the one above it.
 */
export const GetClassesGql = graphql(`
  query listClassify($companyId: String!) {
    listClassify(companyId: $companyId) { id name parentId }
  }
`);

export const CreateTextGql = graphql(`
  mutation officialWPSDocCreate($companyId: String!) {
    officialWPSDocCreate(companyId: $companyId)
  }
`);

export const CreateDocumentGql = graphql(`
  mutation create($doc: OfficailDocumentInput!) {
    officialDocCreate(doc: $doc) { id }
  }
`);

/**
 * Takes another input type than creating does, so a field added to one has to be added to the
 * other as well.
 */
export const EditDocumentGql = graphql(`
  mutation edit($doc: OfficailDocumentEditInput!) {
    officialDocEdit(doc: $doc) { id }
  }
`);

/**
 * Asks for the count back, so that a screen can show the new number without fetching the document
 * again.
 */
export const ReadDocumentGql = graphql(`
  mutation read($id: String!, $staffId: String!) {
    officialDocRead(id: $id, staffId: $staffId) { havaReadNum }
  }
`);

export const DeleteDocumentGql = graphql(`
  mutation revoke($id: String!) {
    officialDocDelete(id: $id)
  }
`);
