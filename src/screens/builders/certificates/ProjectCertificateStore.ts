import contactBaseStore from "@/components/contacts/ContactBaseStore";
import { BaseStore } from "@/core/data/BaseStore";
import { graphql } from "@/core/data/graphql";
import { projectScope } from "@/core/session/scope";

const GetReminderGql = graphql(`
  query getProject($id: String!) {
    getProject(id: $id) {
      id
      myMember {
        id
        myProjectApps {
          application {
            code
          }
          isManager
        }
      }
      projectConfig {
        expireRemindDays
      }
    }
  }
`);

const EditProjectConfigGql = graphql(`
  mutation projectConfigEdit($config: ProjectConfigForm!) {
    projectConfigEdit(config: $config) {
      projectConfig {
        expireRemindDays
      }
    }
  }
`);

interface Conditions {
  name?: string;
  buildOrgId?: string;
  /** Those that run out within so many days. */
  day?: number | null;
  isExpire: boolean;
}

/** When the certificates of a project's people run out, and how early the project is reminded. */
class ProjectCertificateStore extends BaseStore {
  getCertificates(projectId: string, conditions: Conditions) {
    return contactBaseStore.getSpecialPersonAndBuildChief({ projectId, ...conditions });
  }

  /** How early a project is reminded, and whether the user may change that there. */
  async getReminder(projectId: string) {
    const { getProject } = await this.graphClient.queryWrap({
      query: GetReminderGql,
      variables: { id: projectId },
    });
    return {
      days: getProject?.projectConfig?.expireRemindDays ?? 0,
      mayChange: projectScope(getProject).getAuth("P_2100"),
    };
  }

  editRemindDays(projectId: string, expireRemindDays: number | null) {
    return this.graphClient.mutateWrap({
      mutation: EditProjectConfigGql,
      variables: { config: { projectId, expireRemindDays } },
    });
  }
}

export default new ProjectCertificateStore({ loading: false });
