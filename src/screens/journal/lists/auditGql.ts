/*
 * Keeps the queries for an auditor's lists in two tables of the same shape, one for journals that
 * still wait and one for those already handled. `getAuditJournals` picks the table by its `isDone`
 * flag and the query by kind, then sends the same variables whichever it is. This works because
 * each query takes a project id and a member id, names its answer `journals` and selects the same
 * fragment. No query here pages: the store takes the length of the list as its total. A new kind
 * needs an entry in both tables.
 */
import { graphql } from "@/core/data/graphql";

/**
 * The fields fit `ListedJournal` in `journalRow`. The id comes as `logId`, so the list screen
 * falls back to it when a row has no `id`. No period is selected, so the row depends on `title`
 * being there. With `logRuleType` "Section" the name is read from `buildOrg`, as no `conContract`
 * is asked for. `companyName` and `commitMember` are for site rows, whose people differ.
 * `auditMember` is left out, so these rows show no auditor.
 */
const JournalAuditRow = graphql(`
  fragment JournalAuditRow on AuditLog {
    logId
    logRuleType
    title
    status
    buildOrg {
      companyName
      sectionName
    }
    unitEngineer {
      name
    }
    acceptMember {
      name
    }
    commitMember {
      name
    }
  }
`);

/** The journals of one kind that wait for a member's word. */
export const waitingGql = {
  day: graphql(
    `
    query getSupervisorWaitAuditLogs($projectId: String!, $auditMemberId: String!) {
      journals: getSupervisorWaitAuditLogs(projectId: $projectId, auditMemberId: $auditMemberId) {
        ...JournalAuditRow
      }
    }
  `,
    [JournalAuditRow],
  ),
  site: graphql(
    `
    query getSiteWaitAuditLogs($projectId: String!, $auditMemberId: String!) {
      journals: getSiteWaitAuditLogs(projectId: $projectId, auditMemberId: $auditMemberId) {
        ...JournalAuditRow
      }
    }
  `,
    [JournalAuditRow],
  ),
  patrol: graphql(
    `
    query getPatrolWaitAuditLogs($projectId: String!, $auditMemberId: String!) {
      journals: getPatrolWaitAuditLogs(projectId: $projectId, auditMemberId: $auditMemberId) {
        ...JournalAuditRow
      }
    }
  `,
    [JournalAuditRow],
  ),
  security: graphql(
    `
    query getSecurityWaitAuditLogs($projectId: String!, $auditMemberId: String!) {
      journals: getSecurityWaitAuditLogs(projectId: $projectId, auditMemberId: $auditMemberId) {
        ...JournalAuditRow
      }
    }
  `,
    [JournalAuditRow],
  ),
  week: graphql(
    `
    query getWeekWaitAuditLogs($projectId: String!, $auditMemberId: String!) {
      journals: getWeekWaitAuditLogs(projectId: $projectId, auditMemberId: $auditMemberId) {
        ...JournalAuditRow
      }
    }
  `,
    [JournalAuditRow],
  ),
  month: graphql(
    `
    query getMonthWaitAuditLogs($projectId: String!, $auditMemberId: String!) {
      journals: getMonthWaitAuditLogs(projectId: $projectId, auditMemberId: $auditMemberId) {
        ...JournalAuditRow
      }
    }
  `,
    [JournalAuditRow],
  ),
};

/** Those that the member has passed or sent back. */
export const auditedGql = {
  day: graphql(
    `
    query getSupervisorCompletedLogs($projectId: String!, $auditMemberId: String!) {
      journals: getSupervisorCompletedLogs(projectId: $projectId, auditMemberId: $auditMemberId) {
        ...JournalAuditRow
      }
    }
  `,
    [JournalAuditRow],
  ),
  site: graphql(
    `
    query getSiteCompletedLogs($projectId: String!, $auditMemberId: String!) {
      journals: getSiteCompletedLogs(projectId: $projectId, auditMemberId: $auditMemberId) {
        ...JournalAuditRow
      }
    }
  `,
    [JournalAuditRow],
  ),
  patrol: graphql(
    `
    query getPatrolCompletedLogs($projectId: String!, $auditMemberId: String!) {
      journals: getPatrolCompletedLogs(projectId: $projectId, auditMemberId: $auditMemberId) {
        ...JournalAuditRow
      }
    }
  `,
    [JournalAuditRow],
  ),
  security: graphql(
    `
    query getSecurityCompletedLogs($projectId: String!, $auditMemberId: String!) {
      journals: getSecurityCompletedLogs(projectId: $projectId, auditMemberId: $auditMemberId) {
        ...JournalAuditRow
      }
    }
  `,
    [JournalAuditRow],
  ),
  week: graphql(
    `
    query getWeekCompletedLogs($projectId: String!, $auditMemberId: String!) {
      journals: getWeekCompletedLogs(projectId: $projectId, auditMemberId: $auditMemberId) {
        ...JournalAuditRow
      }
    }
  `,
    [JournalAuditRow],
  ),
  month: graphql(
    `
    query getMonthCompletedLogs($projectId: String!, $auditMemberId: String!) {
      journals: getMonthCompletedLogs(projectId: $projectId, auditMemberId: $auditMemberId) {
        ...JournalAuditRow
      }
    }
  `,
    [JournalAuditRow],
  ),
};
