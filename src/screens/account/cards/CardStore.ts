/*
 * Loads what the company and project cards show, and takes the user out of either. Each pull
 * resolves with one record or something empty, which the screen must handle. Each way out waits
 * for its mutation and then refreshes the selection, so a rejected mutation skips the refresh and
 * reaches the caller.
 */
import graphClient from "@/core/data/GraphqlClient";
import { graphql, itemsOf } from "@/core/data/graphql";
import CommonFetch from "@/core/screen/CommonFetch";
import appStore from "@/core/session/AppStore";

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

/** The cards that let others join, and the ways out. */
const cardStore = {
  async pullCompany(companyId: string) {
    const variables = { userId: appStore.userId, companyId };
    const answer = await graphClient.ask(GetCompanyCard, variables);
    // The query hangs the company under the user and filters by its id, so the wanted one is the
    // first item; an empty list gives null.
    return itemsOf(answer?.myCompanies)[0] ?? null;
  },

  async pullProject(projectId: string) {
    // Two root fields are needed here, the project and the manager check, so the whole answer is
    // read instead of a single field.
    const answer = await graphClient.queryWrap({
      query: GetProjectCard,
      variables: { projectId },
    });
    // A null or absent check counts as not being the manager.
    const isManager = answer.checkUserIsProjectManager === true;
    return answer.getProject && { ...answer.getProject, isManager };
  },

  // Takes the id of the staff record, not the user's id; `leaveProject` likewise takes the member
  // record's id.
  async leaveCompany(staffId: string) {
    await graphClient.mutateWrap({ mutation: LeaveCompany, variables: { staffId } });
    await CommonFetch.refreshSelection();
  },

  async leaveProject(id: string) {
    await graphClient.mutateWrap({ mutation: LeaveProject, variables: { id } });
    await CommonFetch.refreshSelection();
  },
};

export default cardStore;
