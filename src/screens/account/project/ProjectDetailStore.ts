import { AppError } from "@/core/config/ErrorCode";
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
  async getProjectInformation(projectId: string) {
    const answer = await this.graphClient.ask(GetProjectInfo, { projectId });
    if (!answer) throw new AppError("项目不存在或已删除");
    return answer;
  }
}

export default new ProjectDetailStore({ loading: false });
