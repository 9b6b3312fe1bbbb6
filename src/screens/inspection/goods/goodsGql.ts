/*
 * Holds the GraphQL documents with which acceptance sheets of goods are read, listed, saved,
 * committed, deleted and shared, and two lookups that answer for a project and a type. One query
 * reads a whole sheet with its inspections and files, while both list queries spread one short
 * fragment, so a row has the same fields whichever list it comes from. Saving and committing take
 * different input types and answer with no more than an id, so whatever else a page needs has to
 * be read again. The documents keep no state; `graphql` types their variables and answers for the
 * code that runs them.
 */
import { graphql } from "@/core/data/graphql";
import { SheetFile } from "../sheetGql";

/**
 * SheetFile stands in the array behind the text because the text spreads it: a fragment that is
 * spread but not handed over leaves the document incomplete. It serves `testFiles`, `fileList` and
 * `files`; `attaches` names its fields itself, so a field added to the fragment doesn't reach it.
 * Models are asked for twice with different depth: those of `goods` with batch, licence and
 * warranty numbers, those of an `inspectObject` with name, quantity and unit.
 */
export const GetProjectSiteAcceptSheet = graphql(
  `
    query getProjectSiteAcceptSheet($id: String!) {
      getProjectSiteAcceptSheet(id: $id) {
        id
        deleted
        project {
          id
        }
        buildOrg {
          id
          companyName
        }
        goods {
          name
          goodsType
          supplier
          brandName
          unit
          location
          deliveryNumber
          tradingNumber
          models {
            name
            quantity
            unit
            batchNumber
            productUnit
            licenseNumber
            warrantyNumber
            appearanceStatus
          }
        }
        enterTime
        enterStatus
        acceptPersons {
          memberId
          name
        }
        otherAcceptPerson
        isInspection
        isWitness
        isParallel
        inspects {
          id
          buildOrg {
            id
            companyName
          }
          inspectType
          targetType
          inspectObject {
            name
            brandName
            unit
            unitEngineer {
              id
              name
            }
            location
            models {
              name
              quantity
              unit
            }
          }
          witnessItem
          witnessUser {
            memberId
            name
          }
          otherWitness
          sampleTime
          sampleInfo
          remark
          testNo
          testAgency
          testFiles {
            ...SheetFile
          }
          fileList {
            ...SheetFile
          }
          isPass
          status
        }
        isCommit
        remark
        files {
          ...SheetFile
        }
        attaches {
          fileType
          fileName
          uri
          size
          previewUri
        }
      }
    }
  `,
  [SheetFile],
);

/** By itself: a back end that doesn't say it here answers the rest all the same. */
export const GetSubmissionTimes = graphql(`
  query getSubmissionTimes($id: String!) {
    getProjectSiteAcceptSheet(id: $id) {
      inspects {
        id
        submissionTime
      }
    }
  }
`);

/**
 * What a row of a list needs, without files or inspections. It is spread in the filtered list and
 * in both halves of the query for submitted sheets and drafts, so a field added here is fetched in
 * all three places. `isCommit` comes along so that a row can still be told from a draft once the
 * lists are put together.
 */
const ListedGoods = graphql(`
  fragment ListedGoods on SiteAcceptSheet {
    id
    goods {
      name
      goodsType
      models {
        name
        quantity
      }
    }
    enterTime
    enterStatus
    isCommit
    acceptPersons {
      memberId
      name
    }
  }
`);

/**
 * `isCommit: true` is written into the text and isn't a variable, so drafts stay out whatever
 * filters are given. Apart from the project each variable may be left out. The answer lies under
 * `getProjectSiteAcceptSheets`, the name of the field, and not under the operation's longer name.
 * `page` gives the total beside the items, from which a caller can tell whether more pages follow.
 */
export const GetProjectAllSiteAcceptSheets = graphql(
  `
    query getProjectAllSiteAcceptSheets(
      $projectId: String!
      $startDate: String
      $endDate: String
      $pageable: Pageable
      $goodsType: String
      $name: String
      $enterStatus: String
      $acceptPersonId: String
    ) {
      getProjectSiteAcceptSheets(
        projectId: $projectId
        pageable: $pageable
        startDate: $startDate
        endDate: $endDate
        goodsType: $goodsType
        acceptPersonId: $acceptPersonId
        enterStatus: $enterStatus
        name: $name
        isCommit: true
      ) {
        page {
          totalElements
          pageNumber
          pageSize
        }
        items {
          ...ListedGoods
        }
      }
    }
  `,
  [ListedGoods],
);

/** Everybody's submitted sheets of a day, and the drafts of one member. */
export const GetProjectSiteAcceptSheets = graphql(
  `
    query getProjectSiteAcceptSheets(
      $projectId: String!
      $startDate: String
      $endDate: String
      $pageable: Pageable
      $acceptPersonId: String
    ) {
      getProjectSiteAcceptSheets(
        projectId: $projectId
        pageable: $pageable
        startDate: $startDate
        endDate: $endDate
        isCommit: true
      ) {
        items {
          ...ListedGoods
        }
      }
      unCommitAccepts: getProjectSiteAcceptSheets(
        projectId: $projectId
        pageable: $pageable
        startDate: $startDate
        endDate: $endDate
        acceptPersonId: $acceptPersonId
        isCommit: false
      ) {
        items {
          ...ListedGoods
        }
      }
    }
  `,
  [ListedGoods],
);

/**
 * Takes a `SiteAcceptForm`, where committing takes a `SiteAcceptEditForm`: variables typed for one
 * aren't interchangeable with the other's.
 */
export const ProjectSiteAcceptSave = graphql(`
  mutation projectSiteAcceptSave($form: SiteAcceptForm!) {
    projectSiteAcceptSave(form: $form) {
      id
    }
  }
`);

/**
 * A step of its own beside saving; the lists above tell its result from a draft by `isCommit`.
 */
export const ProjectSiteAcceptCommit = graphql(`
  mutation projectSiteAcceptCommit($form: SiteAcceptEditForm!) {
    projectSiteAcceptCommit(form: $form) {
      id
    }
  }
`);

/**
 * There are no braces behind the field because it answers with a plain value; selecting fields of
 * it would make the document invalid.
 */
export const ProjectSiteAcceptDeleteGql = graphql(`
  mutation projectSiteAcceptDelete($id: String!) {
    projectSiteAcceptDelete(id: $id)
  }
`);

/**
 * Declared as a query, so it is run like the reads and not like the mutations above.
 */
export const ShareSiteAccept = graphql(`
  query shareSiteAccept($id: String!) {
    shareSiteAccept(id: $id)
  }
`);

/**
 * `key` is required here and `goodsName` may be left out.
 */
export const SearchByKeyNew = graphql(`
  query searchByKeyNew($type: String!, $goodsName: String, $projectId: String!, $key: String!) {
    searchByKeyNew(type: $type, goodsName: $goodsName, projectId: $projectId, key: $key)
  }
`);

/**
 * Takes the same variables as `searchByKeyNew` but for the key, so it suits a field in which
 * nothing was typed yet.
 */
export const SearchAll = graphql(`
  query searchAll($type: String!, $goodsName: String, $projectId: String!) {
    searchAll(type: $type, goodsName: $goodsName, projectId: $projectId)
  }
`);
