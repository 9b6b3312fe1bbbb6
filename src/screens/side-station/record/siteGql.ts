/*
 * Holds the GraphQL documents that read, list, create, change, commit, audit, share and delete a
 * site record, with the lookups of its project and members. GetSiteGql fetches the whole record
 * and builds on the fragments declared before it, while most of the mutations answer with little
 * more than an id. A caller that needs the rest of a record after such a write has to ask
 * GetSiteGql. Creating takes a ProjectSiteForm, whereas changing and committing take a
 * ProjectSiteEditForm.
 */
import { RecordProblem } from "@/components/detail/recordProblem";
import { graphql } from "@/core/data/graphql";

/**
 * The resized picture needs the alias `processedUri` because plain `uri` is selected too, and
 * GraphQL refuses one response name for a field with different arguments. `processUri` is a field
 * of its own and needs none.
 */
const SiteFile = graphql(`
  fragment SiteFile on StoredFile {
    fileType
    fileName
    processedUri: uri(process: "image/resize,m_mfit,h_100,w_100")
    processUri(process: "video/snapshot,t_1000,m_fast")
    uri
    size
  }
`);

/**
 * Shared by `readyCheckPoints` and `processCheckPoints`, so both lists arrive in the same shape
 * and a field added here reaches both.
 */
const SitePoint = graphql(`
  fragment SitePoint on SiteCheckPoint {
    name
    desc
    isCustom
    content {
      name
      isPass
      checkItemDesc
      sourceName
      desc
      inputs {
        key
        value
      }
      contentType
    }
  }
`);

/**
 * Each fragment spread in the text must also stand in the array at the end, or the document names
 * a fragment that it doesn't define. `supervisorList` comes back as `supervisor`, the name that
 * siteRights reads together with `commitPerson` and `status`. The pictures of a problem are
 * selected in place, without the video snapshot that SiteFile asks for.
 */
export const GetSiteGql = graphql(
  `
    query getProjectWorkSupervise($id: String!) {
      getProjectWorkSupervise(id: $id) {
        id
        project {
          id
          name
          projectConfig {
            siteAuditFlag
          }
        }
        operation
        log {
          file {
            uri
            previewUri
            fileName
            fileType
          }
          auditMember {
            id
          }
        }
        weather {
          temperature
          wind
          desc
        }
        workSuperviseType
        content
        unitEngineer {
          id
          name
        }
        buildOrg {
          id
          companyName
        }
        manageMan
        builderMan
        startTime
        endTime
        location
        readyCheckPoints {
          ...SitePoint
        }
        processCheckPoints {
          ...SitePoint
        }
        workPerson {
          name
          count
        }
        conMaterial {
          name
          count
        }
        conManager {
          id
          name
          position
          positionStr
        }
        supervisor: supervisorList {
          memberId
          name
          position
        }
        remark
        problems {
          ...RecordProblem
          pics {
            fileType
            fileName
            processedUri: uri(process: "image/resize,m_mfit,h_100,w_100")
            uri
            size
          }
          unitEngineer {
            id
            name
          }
          conUser
          hiddenPoints
        }
        attaches {
          ...SiteFile
        }
        isCommit
        commitPerson {
          memberId
          name
        }
        status
      }
    }
  `,
  [SiteFile, SitePoint, RecordProblem],
);

/**
 * The answer carries the log's file, its auditor and the project's `siteAuditFlag`, so a caller
 * can go on to the sheet or the audit without reading the record again. Its file has no name or
 * type, which GetSiteGql does ask for.
 */
export const ModifySiteGql = graphql(`
  mutation projectWorkSuperviseModify($site: ProjectSiteEditForm!) {
    projectWorkSuperviseModify(site: $site) {
      id
      log {
        id
        file {
          uri
          previewUri
        }
        auditMember {
          id
          name
        }
      }
      project {
        projectConfig {
          siteAuditFlag
        }
      }
    }
  }
`);

/**
 * `$id` may be left out, since a record that isn't stored yet has none; the four other values are
 * required. The answer is a plain value and so has no selection.
 */
export const CheckSiteExistsGql = graphql(`
  query checkSiteExists(
    $id: String
    $projectId: String!
    $unitEngineerId: String!
    $workSuperviseType: String!
    $location: String!
  ) {
    checkSiteExists(
      id: $id
      projectId: $projectId
      unitEngineerId: $unitEngineerId
      workSuperviseType: $workSuperviseType
      location: $location
    )
  }
`);

/**
 * The whole form travels with the commit, so the latest entries go in the same request.
 * `$auditMemberId` is optional, as it is in the `submit` that EditSiteLog takes.
 */
export const CommitSiteGql = graphql(`
  mutation projectWorkSuperviseCommit(
    $commitPersonId: String!
    $site: ProjectSiteEditForm!
    $auditMemberId: String
  ) {
    projectWorkSuperviseCommit(
      commitPersonId: $commitPersonId
      site: $site
      auditMemberId: $auditMemberId
    ) {
      id
    }
  }
`);

/**
 * The result is found under the field, `projectWorkSuperviseDelete`, and not under the longer
 * operation name.
 */
export const DeleteSiteGql = graphql(`
  mutation projectWorkSuperviseDeleteGql($id: String!) {
    projectWorkSuperviseDelete(id: $id)
  }
`);

/**
 * Takes the id of the record, not of its log; the `id` in the answer belongs to the log.
 */
export const RecreateLogGql = graphql(`
  mutation recreateWorkSuperviseLog($workSuperviseId: String!) {
    recreateWorkSuperviseLog(workSuperviseId: $workSuperviseId) {
      id
      file {
        uri
      }
    }
  }
`);

/**
 * `$isPass` and `$signatureUrl` are nullable, so GraphQL accepts the request without them; the
 * caller decides when they are given.
 */
export const AuditSiteGql = graphql(`
  mutation auditProjectSupervisorSiteLog(
    $id: String!
    $auditMemberId: String!
    $isPass: Boolean
    $signatureUrl: String
  ) {
    projectWorkSuperviseLogAudit(
      id: $id
      auditMemberId: $auditMemberId
      isPass: $isPass
      signatureUrl: $signatureUrl
    ) {
      id
    }
  }
`);

export const ShareSiteGql = graphql(`
  query shareSite($id: String!) {
    shareSite(id: $id)
  }
`);

/**
 * Has the same operation name as GetSiteProjectGql, so in a trace only the selection and the
 * variables tell them apart. Here the members are narrowed by `appCode`.
 */
export const SiteMembersGql = graphql(`
  query getProject($id: String!, $appCode: String!) {
    getProject(id: $id) {
      members(appCode: $appCode) {
        id
        name
        user {
          avatar
        }
      }
    }
  }
`);

export const CreateSiteGql = graphql(`
  mutation projectWorkSuperviseCreateGql($site: ProjectSiteForm!) {
    projectWorkSuperviseCreate(site: $site) {
      id
    }
  }
`);

/**
 * `page` lets a caller know when to stop: with 45 elements and a page size of 20, the third page
 * is the last. `supervisorList` keeps its own name and `commitPerson` isn't selected, so an item
 * doesn't have the shape that siteRights takes.
 */
export const GetSiteListGql = graphql(`
  query getsiteStationListGql($query: WorkSuperviseQuery) {
    getProjectWorkSuperviseList(query: $query) {
      page {
        totalElements
        pageNumber
        pageSize
      }
      items {
        id
        workSuperviseType
        startTime
        unitEngineer {
          id
          name
        }
        status
        location
        commitTime
        isCommit
        confirmPerson {
          memberId
          name
          position
        }
        log {
          auditMember {
            id
            name
          }
          file {
            uri
            fileName
          }
        }
        supervisorList {
          memberId
          name
          position
        }
      }
    }
  }
`);

/**
 * Fetches the user's own member, all members and the units under `$parentId` in one request;
 * `$parentId` may be left out.
 */
export const GetSiteProjectGql = graphql(`
  query getProject($id: String!, $parentId: String) {
    getProject(id: $id) {
      id
      myMember {
        id
      }
      members {
        id
        name
      }
      breakdownEngineers(parentId: $parentId) {
        id
        name
        orgId
        parentId
        breakType
        funType
      }
    }
  }
`);
