/*
 * Holds the GraphQL documents for managing a journal outside its way to the auditor: writing it
 * anew, deleting it, sharing its editing and asking whether audits need a signature. The mutations
 * are keyed by kind for JournalStore, and a missing key means that the kind lacks the step: site
 * can be neither regenerated nor deleted here. The alias done gives the first two maps one answer
 * type, although the personal regeneration answers with an object.
 */
import { graphql } from "@/core/data/graphql";

/** Writes the document anew from the project's records. */
export const regenerateGql = {
  day: graphql(`
    mutation projectWorkSuperviseLogSyncGql($id: String!) {
      done: projectWorkSuperviseLogSync(id: $id)
    }
  `),
  week: graphql(`
    mutation projectWorkSuperviseWeekLogSync($id: String!) {
      done: projectWorkSuperviseWeekLogSync(id: $id)
    }
  `),
  month: graphql(`
    mutation projectWorkSuperviseMonthLogSync($id: String!) {
      done: projectWorkSuperviseMonthLogSync(id: $id)
    }
  `),
  patrol: graphql(`
    mutation projectSupervisorPatrolLogSync($id: String!) {
      done: projectSupervisorPatrolLogSync(id: $id)
    }
  `),
  security: graphql(`
    mutation projectSupervisorSecurityLogSync($id: String!) {
      done: projectSupervisorSecurityLogSync(id: $id)
    }
  `),
  personal: graphql(`
    mutation projectPersonalLogRecreate($id: String!) {
      done: projectPersonalLogRecreate(id: $id) {
        id
      }
    }
  `),
};

/**
 * Takes the same kinds as regenerateGql. The store reads nothing from the answer; the caller goes
 * by whether the call succeeded.
 */
export const deleteGql = {
  day: graphql(`
    mutation projectWorkSuperviseLogDelete($id: String!) {
      done: projectWorkSuperviseLogDelete(id: $id)
    }
  `),
  week: graphql(`
    mutation projectSuperviseWeekLogDelete($id: String!) {
      done: projectSuperviseWeekLogDelete(id: $id)
    }
  `),
  month: graphql(`
    mutation projectSuperviseMonthLogDelete($id: String!) {
      done: projectSuperviseMonthLogDelete(id: $id)
    }
  `),
  patrol: graphql(`
    mutation projectSupervisorPatrolLogDelete($id: String!) {
      done: projectSupervisorPatrolLogDelete(id: $id)
    }
  `),
  security: graphql(`
    mutation projectSupervisorSecurityLogDelete($id: String!) {
      done: projectSupervisorSecurityLogDelete(id: $id)
    }
  `),
  personal: graphql(`
    mutation projectPersonalLogDelete($id: String!) {
      done: projectPersonalLogDelete(id: $id)
    }
  `),
};

/** Lets the other members edit the document, or keeps it to its owner. */
export const allowOthersGql = {
  day: graphql(`
    mutation projectSupervisorDayLogAllowOtherEdit($id: String!, $isAllow: Boolean!) {
      journal: projectSupervisorDayLogAllowOtherEdit(id: $id, isAllow: $isAllow) {
        allowOtherEdit
      }
    }
  `),
  week: graphql(`
    mutation projectSuperviseWeekLogAllowOtherEdit($id: String!, $isAllow: Boolean!) {
      journal: projectSuperviseWeekLogAllowOtherEdit(id: $id, isAllow: $isAllow) {
        allowOtherEdit
      }
    }
  `),
  month: graphql(`
    mutation projectSuperviseMonthLogAllowOtherEdit($id: String!, $isAllow: Boolean!) {
      journal: projectSuperviseMonthLogAllowOtherEdit(id: $id, isAllow: $isAllow) {
        allowOtherEdit
      }
    }
  `),
};

/**
 * Asks for both places where a signature can be required: one flag for record sheets, and a list
 * with an entry per log type for the others. JournalStore.needsSignature picks the one that fits
 * the kind, and compares logType with its own table of names.
 */
export const SignatureSettingsGql = graphql(`
  query getProjectConfigGql($id: String!) {
    getProject(id: $id) {
      projectConfig {
        siteLogSignature
        logConfigs {
          logType
          logSignature
        }
      }
    }
  }
`);
