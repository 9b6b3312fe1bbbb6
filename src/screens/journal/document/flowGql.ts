/*
 * Holds the GraphQL mutations that carry a journal from claim to commit to verdict. Apart from the
 * personal commit they are grouped in maps keyed by kind, from which JournalStore picks. The alias
 * journal gives differently named server fields one answer shape, so a single type covers a whole
 * map. Entries of one map must also declare the same variables, as the store sends the same set
 * whatever the kind. The server's names follow no single pattern (projectSupervisorDayLogAccept,
 * but projectSuperviseWeekLogAccept), so they are written out and can't be put together from the
 * kind.
 */
import { graphql } from "@/core/data/graphql";

/** Claims a journal; the answer tells its period, of which its title is made. */
export const claimGql = {
  day: graphql(`
    mutation projectSupervisorDayLogAcceptGql($id: String!, $acceptMemberId: String!) {
      journal: projectSupervisorDayLogAccept(id: $id, acceptMemberId: $acceptMemberId) {
        id
        date
      }
    }
  `),
  week: graphql(`
    mutation projectSupervisorWeekLogAcceptGql($id: String!, $acceptMemberId: String!) {
      journal: projectSuperviseWeekLogAccept(id: $id, acceptMemberId: $acceptMemberId) {
        id
        month
        week
      }
    }
  `),
  month: graphql(`
    mutation projectSupervisorMonthLogAcceptGql($id: String!, $acceptMemberId: String!) {
      journal: projectSuperviseMonthLogAccept(id: $id, acceptMemberId: $acceptMemberId) {
        id
        month
      }
    }
  `),
  patrol: graphql(`
    mutation projectSupervisorPatrolLogAccept($id: String!, $acceptMemberId: String!) {
      journal: projectSupervisorPatrolLogAccept(id: $id, acceptMemberId: $acceptMemberId) {
        id
        date
      }
    }
  `),
  security: graphql(`
    mutation projectSupervisorSecurityLogAccept($id: String!, $acceptMemberId: String!) {
      journal: projectSupervisorSecurityLogAccept(id: $id, acceptMemberId: $acceptMemberId) {
        id
        date
      }
    }
  `),
};

/** Hands a journal to the member who approves it. */
export const commitGql = {
  day: graphql(`
    mutation projectSupervisorDayLogCommitGql($id: String!, $commitMemberId: String!, $auditMemberId: String!) {
      journal: projectSupervisorDayLogCommit(
        id: $id
        commitMemberId: $commitMemberId
        auditMemberId: $auditMemberId
      ) {
        id
      }
    }
  `),
  week: graphql(`
    mutation projectSupervisorWeekLogCommitGql($id: String!, $commitMemberId: String!, $auditMemberId: String!) {
      journal: projectSuperviseWeekLogCommit(
        id: $id
        commitMemberId: $commitMemberId
        auditMemberId: $auditMemberId
      ) {
        id
      }
    }
  `),
  month: graphql(`
    mutation projectSupervisorMonthLogCommitGql($id: String!, $commitMemberId: String!, $auditMemberId: String!) {
      journal: projectSuperviseMonthLogCommit(
        id: $id
        commitMemberId: $commitMemberId
        auditMemberId: $auditMemberId
      ) {
        id
      }
    }
  `),
  site: graphql(`
    mutation projectSupervisorSiteLogCommitGql($id: String!, $commitMemberId: String!, $auditMemberId: String!) {
      journal: projectWorkSuperviseLogCommit(
        id: $id
        commitMemberId: $commitMemberId
        auditMemberId: $auditMemberId
      ) {
        id
      }
    }
  `),
  patrol: graphql(`
    mutation projectSupervisorPatrolLogCommit($id: String!, $commitMemberId: String!, $auditMemberId: String!) {
      journal: projectSupervisorPatrolLogCommit(
        id: $id
        commitMemberId: $commitMemberId
        auditMemberId: $auditMemberId
      ) {
        id
      }
    }
  `),
  security: graphql(`
    mutation projectSupervisorSecurityLogCommit($id: String!, $commitMemberId: String!, $auditMemberId: String!) {
      journal: projectSupervisorSecurityLogCommit(
        id: $id
        commitMemberId: $commitMemberId
        auditMemberId: $auditMemberId
      ) {
        id
      }
    }
  `),
};

/**
 * Commits a personal log. It stands apart from commitGql because it takes one form object in place
 * of three ids, and JournalFoot puts no auditor in that form: journalAccess never offers an audit
 * for such a log. JournalStore.commitPersonalLog derives the type of its argument from the
 * variables declared here, so a change to the input type reaches its callers through the compiler.
 * The answer holds just the id, and the page learns the new state by reloading.
 */
export const PersonalCommitGql = graphql(`
  mutation projectPersonalLogCommit($form: PersonalDayLogCommitInput!) {
    projectPersonalLogCommit(form: $form) {
      id
    }
  }
`);

/** Reports take no signature. */
export const reportAuditGql = {
  week: graphql(`
    mutation auditProjectSupervisorWeekLog($id: String!, $auditMemberId: String!, $isPass: Boolean) {
      journal: projectSuperviseWeekLogAudit(id: $id, auditMemberId: $auditMemberId, isPass: $isPass) {
        id
      }
    }
  `),
  month: graphql(`
    mutation auditProjectSupervisorMonthLog($id: String!, $auditMemberId: String!, $isPass: Boolean) {
      journal: projectSuperviseMonthLogAudit(id: $id, auditMemberId: $auditMemberId, isPass: $isPass) {
        id
      }
    }
  `),
};

/**
 * Gives the verdict on the kinds that can carry a signature; isPass tells passing from rejecting,
 * so there is no separate mutation for a refusal. Together with the reports above, the keys cover
 * the same six kinds as commitGql, so whatever can be committed can also be judged.
 * JournalStore.audit names week and month itself to choose between the two maps, so a kind moved
 * from one to the other needs a change there too. The signature is nullable, unlike the two ids,
 * and an audit without one is valid for GraphQL.
 */
export const auditGql = {
  day: graphql(`
    mutation auditProjectSupervisorDayLog(
      $id: String!
      $auditMemberId: String!
      $isPass: Boolean
      $signatureUrl: String
    ) {
      journal: projectSupervisorDayLogAudit(
        id: $id
        auditMemberId: $auditMemberId
        isPass: $isPass
        signatureUrl: $signatureUrl
      ) {
        id
      }
    }
  `),
  site: graphql(`
    mutation auditProjectSupervisorSiteLog(
      $id: String!
      $auditMemberId: String!
      $isPass: Boolean
      $signatureUrl: String
    ) {
      journal: projectWorkSuperviseLogAudit(
        id: $id
        auditMemberId: $auditMemberId
        isPass: $isPass
        signatureUrl: $signatureUrl
      ) {
        id
      }
    }
  `),
  patrol: graphql(`
    mutation projectSupervisorPatrolLogAudit(
      $id: String!
      $auditMemberId: String!
      $isPass: Boolean
      $signatureUrl: String
    ) {
      journal: projectSupervisorPatrolLogAudit(
        id: $id
        auditMemberId: $auditMemberId
        isPass: $isPass
        signatureUrl: $signatureUrl
      ) {
        id
      }
    }
  `),
  security: graphql(`
    mutation projectSupervisorSecurityLogAudit(
      $id: String!
      $auditMemberId: String!
      $isPass: Boolean
      $signatureUrl: String
    ) {
      journal: projectSupervisorSecurityLogAudit(
        id: $id
        auditMemberId: $auditMemberId
        isPass: $isPass
        signatureUrl: $signatureUrl
      ) {
        id
      }
    }
  `),
};
