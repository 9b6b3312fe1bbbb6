import { BaseStore } from "@/core/data/BaseStore";
import { graphql } from "@/core/data/graphql";

const GetProjectInfo = graphql(`
  query getProjectInfo($projectId: String!) {
    getProject(id: $projectId) {
      id
      name
      code
      funType
      status
      location {
        address
      }
      department {
        id
        name
      }
      managerMember {
        id
        name
      }
      scale
      totalCost
      tabs
      planStart
      planEnd
      actualStart
      actualEnd
      desc
      aerialView
    }
  }
`);

/** Everything that is recorded of a project itself. */
class ProjectDetailStore extends BaseStore {
  getProjectInformation(projectId: string) {
    return this.graphClient.find("项目", GetProjectInfo, { projectId });
  }
}

export default new ProjectDetailStore({ loading: false });
