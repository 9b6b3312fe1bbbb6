/*
 * Holds the gallery's GraphQL documents, from which the store derives its types. The gallery and
 * the recycle bin share one fragment, so their entries have the same shape and can be shown by the
 * same grid and viewer. The detail query picks its own fields for the form. Operation names are
 * chosen here, while the field inside decides what the server does, and the two don't always
 * agree.
 */
import { graphql } from "@/core/data/graphql";

/** Grids show small pictures: a full one each would cost a phone's data. */
const EntryFields = graphql(`
  fragment EntryFields on GalleryEntry {
    id
    file {
      fileType
      fileName
      processUri(process: "video/snapshot,t_1000,m_fast")
      processedUri: uri(process: "image/resize,m_mfit,h_130,w_130")
      ext
      uri
      size
    }
    content
    workType {
      id
      name
    }
    labels {
      id
      name
    }
    commitTime
    unitEngineer {
      id
      name
    }
    committor {
      id
      name
    }
  }
`);

/**
 * The fragment is named in the text and also passed in the list behind it, which the typed
 * `graphql` needs to know its fields.
 */
export const GetGalleryListGql = graphql(
  `
    query getProjectGalleries($query: GalleryQuery!) {
      getProjectGalleries(query: $query) {
        page {
          totalElements
          pageNumber
          pageSize
        }
        items {
          ...EntryFields
        }
      }
    }
  `,
  [EntryFields],
);

/**
 * Takes the project and the page as variables of their own, where the gallery's query wraps them
 * in one object; the bin has no conditions to narrow it by.
 */
export const GetGalleryRecycleListGql = graphql(
  `
    query getRecycleProjectGalleries($projectId: String!, $pageable: Pageable) {
      getProjectRecycleGalleries(projectId: $projectId, pageable: $pageable) {
        page {
          totalElements
          pageNumber
          pageSize
        }
        items {
          ...EntryFields
        }
      }
    }
  `,
  [EntryFields],
);

/**
 * Unlike the fragment it asks for `isSystem` of the work type and labels, and leaves out the
 * committer, the file size and the small picture. A detail therefore can't stand in for a list
 * entry.
 */
export const GetPhotoDetailGql = graphql(`
  query getPhotoDetail($id: String!) {
    getProjectGallery(id: $id) {
      id
      file {
        fileType
        fileName
        processUri(process: "video/snapshot,t_1000,m_fast")
        ext
        uri
      }
      commitTime
      workType {
        id
        name
        isSystem
      }
      labels {
        id
        name
        isSystem
      }
      unitEngineer {
        id
        name
      }
      content
    }
  }
`);

/**
 * Answers with a plain value, so there is no selection of fields and the new entry's id can't be
 * read by name from it.
 */
export const ProjectGalleryCreateGql = graphql(`
  mutation projectGalleryCreate($form: GalleryInfoForm!) {
    projectGalleryCreate(form: $form)
  }
`);

export const EditProjectGalleryGql = graphql(`
  mutation projectGalleryEdit($form: GalleryInfoEditForm!) {
    projectGalleryEdit(form: $form) {
      id
    }
  }
`);

/**
 * Called delete, yet the field is `projectGalleryRecycle`: the entry moves to the bin and can be
 * restored from there.
 */
export const DeleteProjectGalleryGql = graphql(`
  mutation projectGalleryDelete($id: String!) {
    projectGalleryRecycle(id: $id) {
      id
    }
  }
`);

export const ProjectGalleryRecycleByBatchGql = graphql(`
  mutation projectGalleryRecycleByBatch($ids: [String]!) {
    projectGalleryRecycleByBatch(ids: $ids)
  }
`);

/**
 * Works on the ids given, within the bin; the counterpart for the whole bin is
 * `RestoreGalleryGql`.
 */
export const RestorePhotoGql = graphql(`
  mutation restorePhoto($ids: [String]!) {
    projectGalleryRestoreByBatch(ids: $ids)
  }
`);

/**
 * This one deletes entries in the bin itself, so nothing is left to restore.
 */
export const DeleteGalleryPhotoGql = graphql(`
  mutation deleteGalleryPhoto($ids: [String]!) {
    projectGalleryDeleteByBatch(ids: $ids)
  }
`);

export const RestoreGalleryGql = graphql(`
  mutation restoreGallery($projectId: String!) {
    projectGalleryRestoreTheRecycle(projectId: $projectId)
  }
`);

/**
 * Needs only the project, as it clears the bin whatever is in it.
 */
export const EmptyGalleryGql = graphql(`
  mutation projectGalleryEmptyTheRecycle($projectId: String!) {
    projectGalleryEmptyTheRecycle(projectId: $projectId)
  }
`);

/**
 * `$watermark` may be null by its type, though the store passes a boolean each time.
 */
export const GetDownloadUriGql = graphql(`
  query getDownloadUri($id: String!, $watermark: Boolean) {
    getProjectGalleryDownloadUri(id: $id, watermark: $watermark)
  }
`);
