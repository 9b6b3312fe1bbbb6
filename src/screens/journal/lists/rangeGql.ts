/*
 * Keeps the paged queries behind a project's lists, one for each kind, all with the same four
 * variables and with the answer named `journals`. `JournalListStore` relies on this likeness: it
 * views the table through one common page type, picks a query by kind and hands the answer to
 * `pagedAnswer`. The store also fills `pageable` with the page, a size of 10 and an order such as
 * "date|desc". The kinds differ in the period that they select: `date` for day, patrol and
 * security, `month` for month, `month` and `week` for week, and `createTime` for site.
 */
import { graphql } from "@/core/data/graphql";

/**
 * Shared by all kinds but site, whose rows name the building company and `commitMember` instead.
 * The section stays outside because its place differs: day, patrol and security select it in
 * `conContract`, week and month in `buildOrg`, and `scopeOf` tries them in that order.
 * `allowOtherEdit` is asked for by day, week and month; elsewhere it is undefined, which
 * `isEditedByMany` takes as no. Removing a member field here can go unnoticed by the compiler,
 * since the row type has these as optional: the row would just show "无" for `acceptMember`.
 */
const ListedJournal = graphql(`
  fragment ListedJournal on ClaimedLog {
    id
    status
    logRuleType
    unitEngineer {
      name
    }
    acceptMember {
      name
    }
    auditMember {
      name
    }
  }
`);

/** A project's journals of one kind within a range of days, in pages. */
export const rangeGql = {
  day: graphql(
    `
    query getProjectSupervisorDayLogsGql(
      $projectId: String!
      $startDate: String
      $endDate: String
      $pageable: Pageable
    ) {
      journals: getProjectSupervisorDayLogs(
        projectId: $projectId
        startDate: $startDate
        endDate: $endDate
        pageable: $pageable
      ) {
        page {
          totalElements
          pageNumber
          pageSize
        }
        items {
          ...ListedJournal
          date
          conContract {
            sectionName
          }
          allowOtherEdit
        }
      }
    }
  `,
    [ListedJournal],
  ),
  site: graphql(`
    query getProjectWorkSuperviseLogsGql(
      $projectId: String!
      $startDate: String
      $endDate: String
      $pageable: Pageable
    ) {
      journals: getProjectWorkSuperviseLogs(
        projectId: $projectId
        startDate: $startDate
        endDate: $endDate
        pageable: $pageable
      ) {
        page {
          totalElements
          pageNumber
          pageSize
        }
        items {
          id
          status
          createTime
          buildOrg {
            companyName
          }
          commitMember {
            name
          }
        }
      }
    }
  `),
  patrol: graphql(
    `
    query getProjectSupervisorPatrolLogs(
      $projectId: String!
      $startDate: String
      $endDate: String
      $pageable: Pageable
    ) {
      journals: getProjectSupervisorPatrolLogs(
        projectId: $projectId
        startDate: $startDate
        endDate: $endDate
        pageable: $pageable
      ) {
        page {
          totalElements
          pageNumber
          pageSize
        }
        items {
          ...ListedJournal
          date
          conContract {
            sectionName
          }
        }
      }
    }
  `,
    [ListedJournal],
  ),
  security: graphql(
    `
    query getProjectSupervisorSecurityLogs(
      $projectId: String!
      $startDate: String
      $endDate: String
      $pageable: Pageable
    ) {
      journals: getProjectSupervisorSecurityLogs(
        projectId: $projectId
        startDate: $startDate
        endDate: $endDate
        pageable: $pageable
      ) {
        page {
          totalElements
          pageNumber
          pageSize
        }
        items {
          ...ListedJournal
          date
          conContract {
            sectionName
          }
        }
      }
    }
  `,
    [ListedJournal],
  ),
  week: graphql(
    `
    query getProjectSuperviseWeekLogsGql(
      $projectId: String!
      $startDate: String
      $endDate: String
      $pageable: Pageable
    ) {
      journals: getProjectSuperviseWeekLogs(
        projectId: $projectId
        startDate: $startDate
        endDate: $endDate
        pageable: $pageable
      ) {
        page {
          totalElements
          pageNumber
          pageSize
        }
        items {
          ...ListedJournal
          month
          week
          buildOrg {
            sectionName
          }
          allowOtherEdit
        }
      }
    }
  `,
    [ListedJournal],
  ),
  month: graphql(
    `
    query getProjectSuperviseMonthLogsGql(
      $projectId: String!
      $startDate: String
      $endDate: String
      $pageable: Pageable
    ) {
      journals: getProjectSuperviseMonthLogs(
        projectId: $projectId
        startDate: $startDate
        endDate: $endDate
        pageable: $pageable
      ) {
        page {
          totalElements
          pageNumber
          pageSize
        }
        items {
          ...ListedJournal
          month
          buildOrg {
            sectionName
          }
          allowOtherEdit
        }
      }
    }
  `,
    [ListedJournal],
  ),
};
