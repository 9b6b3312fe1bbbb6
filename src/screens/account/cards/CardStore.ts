import { BaseStore } from "@/core/data/BaseStore";
import { graphql, itemsOf, type ResultOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import { ToggleStore } from "@/screens/home/ToggleStore";
import { companyAfter } from "../membership/companyAfter";

const GetCompanyCard = graphql(`
  query getCompanyBaseInfo($userId: String, $companyId: String) {
    getUser(id: $userId) {
      id
      myCompanies(companyId: $companyId) {
        id
        name
        logo
        telephone
        staffSize
        myPose
        owner {
          name
          mobile
        }
        region {
          fullName
        }
        myStaff {
          id
        }
      }
    }
  }
`);

const GetProjectCard = graphql(`
  query getProject($projectId: String!) {
    getProject(id: $projectId) {
      id
      name
      planStart
      planEnd
      funType
      region {
        fullName
      }
      myMember {
        id
        name
      }
    }
    checkUserIsProjectManager(projectId: $projectId)
  }
`);

const LeaveCompany = graphql(`
  mutation staffDropOut($staffId: String!) {
    staffDropOut(staffId: $staffId) {
      id
    }
  }
`);

const LeaveProject = graphql(`
  mutation projectMemberDelete($id: String!) {
    projectMemberDelete(id: $id)
  }
`);

export type ProjectCardInfo = NonNullable<ResultOf<typeof GetProjectCard>["getProject"]>;

/** The cards that let others join, and the ways out. */
class CardStore extends BaseStore {
  async pullCompany(companyId: string) {
    const variables = { userId: appStore.userId, companyId };
    const answer = await this.graphClient.queryWrap({ query: GetCompanyCard, variables });
    return itemsOf(answer.getUser?.myCompanies)[0] ?? null;
  }

  async pullProject(projectId: string) {
    const answer = await this.graphClient.queryWrap({
      query: GetProjectCard,
      variables: { projectId },
    });
    const isManager = answer.checkUserIsProjectManager === true;
    return answer.getProject && { ...answer.getProject, isManager };
  }

  async leaveCompany(companyId: string, staffId: string) {
    const moveOn = await companyAfter(companyId);
    await this.graphClient.mutateWrap({ mutation: LeaveCompany, variables: { staffId } });
    moveOn();
  }

  async leaveProject(projectId: string, id: string) {
    const isCurrent = projectId === appStore.projectId;
    const choices = new ToggleStore();
    // Read beforehand, so that nothing can fail once the user is out.
    if (isCurrent) await choices.init();
    await this.graphClient.mutateWrap({ mutation: LeaveProject, variables: { id } });
    if (!isCurrent) return;
    const next = choices.userProjectList.find((project) => project.id !== projectId);
    if (next) choices.setProject(next);
    else appStore.setProject({ projectId: "", name: "" });
  }
}

export default new CardStore({ loading: false });
