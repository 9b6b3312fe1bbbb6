/*
 * Keeps one GraphQL query for each kind of journal, each taking an id and answering under the
 * alias `journal`, so that a caller can pick by kind and treat the results alike. `owner` is an
 * alias too, because the member's field has another name in some kinds. The project kinds share a
 * fragment, while the personal one selects its own fields: it asks for the written text and
 * `isCommit`, but for no status, auditor or building company.
 */
import { graphql } from "@/core/data/graphql";

/**
 * The spread in a query's text is only a name, so gql.tada needs this document in the second
 * argument to type the result and send the definition along. A field added here is asked for in
 * all six queries that list it and must exist on `SuperviseLog`; a field that only some kinds need
 * belongs in their own queries, as `allowOtherEdit` does for day, week and month.
 */
const JournalFields = graphql(`
  fragment JournalFields on SuperviseLog {
    id
    project {
      id
      myMember {
        id
      }
    }
    buildOrg {
      companyName
    }
    file {
      fileType
      fileName
      uri
      previewUri
      size
    }
    auditMember {
      id
      name
    }
    status
  }
`);

/** Reads one journal; the answer is the same `journal` whatever its kind. */
export const readGql = {
  day: graphql(
    `
    query getProjectSupervisorDayLogGql($id: String!) {
      journal: getProjectSupervisorDayLog(id: $id) {
        ...JournalFields
        owner: acceptMember {
          id
          name
        }
        allowOtherEdit
      }
    }
  `,
    [JournalFields],
  ),
  week: graphql(
    `
    query getProjectSupervisorWeekLogGql($id: String!) {
      journal: getProjectSuperviseWeekLog(id: $id) {
        ...JournalFields
        owner: acceptMember {
          id
          name
        }
        allowOtherEdit
      }
    }
  `,
    [JournalFields],
  ),
  month: graphql(
    `
    query getProjectSupervisorMonthLogGql($id: String!) {
      journal: getProjectSuperviseMonthLog(id: $id) {
        ...JournalFields
        owner: acceptMember {
          id
          name
        }
        allowOtherEdit
      }
    }
  `,
    [JournalFields],
  ),
  site: graphql(
    `
    query getProjectSupervisorSiteLogGql($id: String!) {
      journal: getProjectWorkSuperviseLog(id: $id) {
        ...JournalFields
        owner: cmomitMember {
          id
          name
        }
      }
    }
  `,
    [JournalFields],
  ),
  patrol: graphql(
    `
    query getProjectSupervisorPatrolLog($id: String!) {
      journal: getProjectSupervisorPatrolLog(id: $id) {
        ...JournalFields
        owner: acceptMember {
          id
          name
        }
      }
    }
  `,
    [JournalFields],
  ),
  security: graphql(
    `
    query getProjectSupervisorSecurityLog($id: String!) {
      journal: getProjectSupervisorSecurityLog(id: $id) {
        ...JournalFields
        owner: acceptMember {
          id
          name
        }
      }
    }
  `,
    [JournalFields],
  ),
  personal: graphql(`
    query getProjectPersonDayLog($id: String!) {
      journal: getProjectPersonDayLog(id: $id) {
        id
        project {
          id
          myMember {
            id
          }
        }
        file {
          fileType
          fileName
          uri
          previewUri
          size
        }
        owner: member {
          id
          name
        }
        date
        isCommit
        workContent
        workSummary
        tomorrowPlan
      }
    }
  `),
};
