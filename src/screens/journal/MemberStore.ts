/*
 * Finds who can be chosen to approve a journal of a given kind. For "site", getAuditors takes the
 * members on duty and filters them here by their applications; for other kinds it takes the back
 * end's own list for the log type.
 */
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, itemsOf, type VariablesOf } from "@/core/data/graphql";

const AuditMembersGql = graphql(`
  query getProject($id: String!, $logType: LogType!) {
    getProject(id: $id) {
      logAuditMembers(logType: $logType) {
        id
        name
        user {
          avatar
        }
      }
    }
  }
`);

const DutyMembersGql = graphql(`
  query getProject($id: String!) {
    getProject(id: $id) {
      members(dutyFlag: true) {
        id
        name
        myProjectApps {
          application {
            code
            name
          }
          isVisible
          isManager
        }
      }
    }
  }
`);

type LogType = VariablesOf<typeof AuditMembersGql>["logType"];

/**
 * The user is optional because the query for duty members doesn't ask for it, so those come
 * without an avatar.
 */
export interface AuditMember {
  id: string | null;
  name: string | null;
  user?: { avatar: string | null } | null;
}

/**
 * A kind that has no entry here is asked for as "Person".
 */
const logTypes: Record<string, LogType> = {
  day: "Day",
  week: "Week",
  month: "Month",
  patrol: "Patrol",
  security: "Security",
};

/** Who may approve the journals of a project. */
export class MemberStore extends BaseStore {
  async getMembers(id: string, logType: LogType) {
    const variables = { id, logType };
    // What stands under getProject is handed back directly, so the members are read straight off
    // the answer.
    const answer = await this.graphClient.ask(AuditMembersGql, variables);
    return itemsOf(answer?.logAuditMembers);
  }

  async getDutyMembers(id: string) {
    const answer = await this.graphClient.ask(DutyMembersGql, { id });
    return itemsOf(answer?.members);
  }

  /** A side-station record is approved by whoever on duty manages that application. */
  async getAuditors(projectId: string, kind: string): Promise<AuditMember[]> {
    if (kind.toLowerCase() !== "site") {
      return this.getMembers(projectId, logTypes[kind] ?? "Person");
    }
    const members = await this.getDutyMembers(projectId);
    // The code and the manager's right must belong to the same application; managing another one
    // doesn't count.
    return members.filter(({ myProjectApps }) =>
      itemsOf(myProjectApps).some((app) => app.application?.code === "P_0600" && app.isManager),
    );
  }
}

export default new MemberStore({ loading: false });
