/*
 * Holds the GraphQL documents for two file stores: a company's storage and a project's box, whose
 * public part has a list query of its own. The three list queries ask for nearly the same item
 * fields, so the same rows can show what any of them returns. The mutations come in company and
 * project pairs with different fields and inputs. createBox, renameBox and deleteBox each name two
 * operations here, so the operation name alone doesn't tell which store is meant; the exported
 * constant does.
 */
import { graphql } from "@/core/data/graphql";

/**
 * Of the three lists only this one asks for isPrivate, which decides between the plain and the
 * locked folder icon.
 */
export const GetCompanyFilesGql = graphql(`
  query getCompanyFileList($companyId: String!, $parentId: String, $name: String, $pageable: Pageable) {
    getCompanyStorageFiles(companyId: $companyId, parentId: $parentId, name: $name, pageable: $pageable) {
      page { totalElements pageNumber pageSize }
      items {
        id name isFile isPrivate url previewUrl fileType size ext createTime creator
        fileNum allChildFileNum
      }
    }
  }
`);

/**
 * Takes isDangerous as a filter and asks for two separate check flags, isCheck and companyCheck.
 */
export const GetProjectFilesGql = graphql(`
  query getProjectFileList($projectId: String!, $parentId: String, $name: String, $isDangerous: Boolean, $pageable: Pageable) {
    getProjectBoxFiles(projectId: $projectId, parentId: $parentId, name: $name, isDangerous: $isDangerous, pageable: $pageable) {
      page { totalElements pageNumber pageSize }
      items {
        id name isFile isCheck companyCheck url previewUrl fileType size ext createTime creator
        fileNum allChildFileNum
      }
    }
  }
`);

/**
 * Differs from the project list in having neither the isDangerous filter nor companyCheck, so code
 * shared by both must cope without them.
 */
export const GetPublicFilesGql = graphql(`
  query getProjectPublicFileList($projectId: String!, $parentId: String, $name: String, $pageable: Pageable) {
    getProjectPublicBoxFiles(projectId: $projectId, parentId: $parentId, name: $name, pageable: $pageable) {
      page { totalElements pageNumber pageSize }
      items {
        id name isFile isCheck url previewUrl fileType size ext createTime creator
        fileNum allChildFileNum
      }
    }
  }
`);

export const CreateCompanyItemGql = graphql(`
  mutation createBox($form: StorageFileInput!) {
    companyStorageFileCreate(form: $form) { id name }
  }
`);

/**
 * Unlike in the list query, parentId is required here. Only the id comes back, so the new
 * document's name has to be read some other way.
 */
export const CreateCompanyDocumentGql = graphql(`
  mutation companyStorageFileCreate($companyId: String!, $parentId: String!, $type: String!) {
    companyStorageFileCreateFast(companyId: $companyId, parentId: $parentId, type: $type) { id }
  }
`);

/**
 * Name is required even when only isPrivate changes, so the current name must then be sent along.
 */
export const RenameCompanyItemGql = graphql(`
  mutation renameBox($id: String!, $name: String!, $isPrivate: Boolean) {
    companyStorageFileRename(id: $id, name: $name, isPrivate: $isPrivate) { id name }
  }
`);

export const MoveCompanyItemGql = graphql(`
  mutation moveCompanyFileBox($id: String!, $toParentId: String!) {
    companyStorageFileMove(id: $id, toParentId: $toParentId) { id name }
  }
`);

/**
 * The result is a plain value, hence no selection of fields.
 */
export const DeleteCompanyItemGql = graphql(`
  mutation deleteBox($id: String!) {
    companyStorageFileDelete(id: $id)
  }
`);

export const CreateProjectItemGql = graphql(`
  mutation createBox($form: BoxFileInput!) {
    projectBoxFileCreate(form: $form) { id name }
  }
`);

export const CreateProjectDocumentGql = graphql(`
  mutation projectBoxFileCreate(
    $projectId: String!
    $parentId: String!
    $type: String!
    $isPublicStore: Boolean
  ) {
    projectBoxFileCreateFast(
      projectId: $projectId
      parentId: $parentId
      type: $type
      isPublicStore: $isPublicStore
    ) { id }
  }
`);

/**
 * There is no isPrivate here: a project's folder can't be hidden through this mutation.
 */
export const RenameProjectItemGql = graphql(`
  mutation renameBox($id: String!, $name: String!) {
    projectBoxFileRename(id: $id, name: $name) { id name }
  }
`);

export const MoveProjectItemGql = graphql(`
  mutation moveBox($id: String!, $toParentId: String!) {
    projectBoxFileMove(id: $id, toParentId: $toParentId) { id name }
  }
`);

export const DeleteProjectItemGql = graphql(`
  mutation deleteBox($id: String!) {
    projectBoxFileDelete(id: $id)
  }
`);

/**
 * Sends the wanted state rather than a toggle. Only the id comes back, so the new flag must be set
 * or fetched by the caller.
 */
export const CheckFileGql = graphql(`
  mutation projectBoxFileCheck($id: String!, $isCheck: Boolean!) {
    projectBoxFileCheck(id: $id, isCheck: $isCheck) { id }
  }
`);

/**
 * Takes the same variables as CheckFileGql, so a mix-up of the two would not show as a wrong
 * variable.
 */
export const CompanyCheckFileGql = graphql(`
  mutation projectBoxFileCompanyCheck($id: String!, $isCheck: Boolean!) {
    projectBoxFileCompanyCheck(id: $id, isCheck: $isCheck) { id }
  }
`);

export const ShareFolderGql = graphql(`
  mutation projectBoxDirShareCreate($form: BoxDirShareInput!) {
    projectBoxDirShareCreate(form: $form) { url password }
  }
`);

/**
 * Rights are nested per company and per project: each application code comes with its own
 * isManager, to be read together with the id above it.
 */
export const GetMyRightsGql = graphql(`
  query getMyInfo($userId: String) {
    getUser(id: $userId) {
      id
      myCompanies {
        id
        myStaff { id myCompanyApps(platType: "APP") { application { code } isManager } }
      }
      memberProjects {
        id
        myMember { id myProjectApps { application { code } isManager } }
      }
    }
  }
`);
