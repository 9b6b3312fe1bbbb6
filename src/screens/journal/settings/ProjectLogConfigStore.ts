/*
 * Reads and changes the journal settings of a project over GraphQL. One query serves all readers:
 * it brings a record for each journal kind and, on request, the project's members and units. Edits
 * go the other way, one kind's form at a time. The types for records and forms are derived from
 * the query and the mutation, so they follow any change made there.
 */
import { BaseStore } from "@/core/data/BaseStore";
import {
  graphql,
  type ItemOf,
  itemsOf,
  type ResultOf,
  type VariablesOf,
} from "@/core/data/graphql";

const ConfigListGql = graphql(`
  query getProject(
    $id: String!
    $needMember: Boolean!
    $type: String
    $needEngineers: Boolean!
  ) {
    getProject(id: $id) {
      breakdownEngineers(type: $type) @include(if: $needEngineers) {
        id
        name
      }
      members @include(if: $needMember) {
        id
        name
        dutyFlag
      }
      projectConfig {
        logConfigs {
          logType
          logSwitchFlag
          logAutoCreate
          logFileUrl
          logSignature
          logRule
          logMember {
            memberId
            member {
              id
              name
            }
            sectionMembers {
              member {
                id
                name
              }
              sectionId
            }
          }
          statusList
          logAutoAudit
          logAutoAuditTime
          personLogAutoCommit
          personLogAutoCommitTime
          isAssignAuditor
          auditPersons {
            id
            name
          }
        }
      }
    }
  }
`);

const ConfigEditGql = graphql(`
  mutation projectLogConfigEdit($projectId: String!, $config: ProjectLogConfigForm!) {
    projectLogConfigEdit(projectId: $projectId, config: $config) {
      id
    }
  }
`);

/**
 * The answer, the config and the list can each be null, so null is stripped at every level before
 * the next one is indexed.
 */
type Project = NonNullable<ResultOf<typeof ConfigListGql>["getProject"]>;
export type LogConfig = ItemOf<NonNullable<Project["projectConfig"]>["logConfigs"]>;
export type LogConfigForm = VariablesOf<typeof ConfigEditGql>["config"];

/** How a project's journals are made, claimed and approved, one record for each kind. */
export class ProjectLogConfigStore extends BaseStore {
  /**
   * The flags are positional, units before members, and two bare booleans are easily swapped.
   * Where the project is missing or a list wasn't asked for, `itemsOf` is given undefined.
   */
  async getProjectConfigList(id: string, needEngineers = false, needMember = false) {
    const answer = await this.graphClient.ask(ConfigListGql, {
      id,
      type: "Unit",
      needEngineers,
      needMember,
    });
    const project = answer;
    return {
      configs: itemsOf(project?.projectConfig?.logConfigs),
      members: itemsOf(project?.members),
      engineers: itemsOf(project?.breakdownEngineers),
    };
  }

  /** The kinds of journal that the project keeps, by the back end's names. */
  async getKeptKinds(projectId: string) {
    const { configs } = await this.getProjectConfigList(projectId);
    // With "Day" switched on and "Person" off, the result is ["Day"]. A record without a type
    // comes out as an empty string.
    return configs.filter(({ logSwitchFlag }) => logSwitchFlag).map(({ logType }) => logType ?? "");
  }

  /**
   * The result is passed on as it comes; JournalSetting runs this through its `write` and judges
   * success there.
   */
  projectLogConfigEdit(projectId: string, config: LogConfigForm) {
    const variables = { projectId, config };
    return this.graphClient.mutateWrap({ mutation: ConfigEditGql, variables });
  }
}

export default new ProjectLogConfigStore({ loading: false });
