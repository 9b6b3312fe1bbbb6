/*
 * Holds the GraphQL documents that RemodelStore sends, and from which it derives its types. The
 * list and the single record share one fragment, so the fields in both come from one place.
 */
import { graphql } from "@/core/data/graphql";

/**
 * Lists need more than they display: findSent compares the village and resident ids, the time and
 * the kind from here. The alias processedUri asks for a second, resized address of the same photo
 * beside the original uri.
 */
const InstallFields = graphql(`
  fragment InstallFields on Install {
    id
    village {
      id
      name
    }
    resident {
      id
      name
      number
    }
    installTime
    installUser
    buildOrg {
      id
      companyName
    }
    checkUser {
      memberId
      name
    }
    installLength
    installCount
    installType
    photos {
      fileType
      fileName
      size
      uri
      processedUri: uri(process: "image/resize,m_mfit,h_100,w_100")
    }
    isCommit
    commitTime
    commitUser {
      memberId
      name
    }
  }
`);

/**
 * Adds what only the reading page and the form use: the remark, the project with the user's own
 * membership, and commitUserId, which is compared with that membership to allow editing.
 */
export const GetInstallGql = graphql(
  `
    query getInstall($id: String!) {
      getInstall(id: $id) {
        project {
          id
          name
          myMember {
            id
          }
        }
        ...InstallFields
        commitUserId
        remark
      }
    }
  `,
  [InstallFields],
);

export const GetInstallPageGql = graphql(
  `
    query getInstallPage($query: InstallPageReq) {
      getInstallPage(query: $query) {
        page {
          totalElements
          pageNumber
          pageSize
        }
        items {
          ...InstallFields
        }
      }
    }
  `,
  [InstallFields],
);

export const SaveInstallGql = graphql(`
  mutation saveInstall($install: SaveInstall!) {
    saveInstall(install: $install) {
      id
    }
  }
`);

/**
 * Unlike saving, this needs the committing user, and its input has a type of its own on the
 * server.
 */
export const SubmitInstallGql = graphql(`
  mutation submitInstall($install: SubmitInstall!, $commitUserId: String!) {
    submitInstall(install: $install, commitUserId: $commitUserId) {
      id
    }
  }
`);

export const DelInstallGql = graphql(`
  mutation delInstall($id: String!) {
    delInstall(id: $id)
  }
`);

/**
 * townshipType has to stay in the selection, since the store filters by it.
 */
export const GetTownVillageGql = graphql(`
  query getTownVillage($id: String!) {
    getTownVillage(projectId: $id) {
      id
      name
      townshipType
    }
  }
`);

/**
 * No page totals are requested, because the store reads the houses in one go.
 */
export const GetResidentPageGql = graphql(`
  query getResidentPage($query: ResidentPageReq!) {
    getResidentPage(query: $query) {
      items {
        id
        name
        number
      }
    }
  }
`);

export const CheckUserIsProjectManagerGql = graphql(`
  query checkUserIsProjectManagerGql($projectId: String!) {
    checkUserIsProjectManager(projectId: $projectId)
  }
`);
