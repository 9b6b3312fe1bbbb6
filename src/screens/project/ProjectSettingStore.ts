/*
 * Reads a project's basic data and changes its status on the server. The store keeps no copy:
 * pullProject returns the data to the screen that asked, and archiving or restoring leaves what
 * that screen holds untouched. Recycling has a second step, since the project may be among those
 * the user can select.
 */
import { BaseStore } from "@/core/data/BaseStore";
import { graphql } from "@/core/data/graphql";
import CommonFetch from "@/core/screen/CommonFetch";

/**
 * The settings screen takes name, address, photo and sysStatus from this answer; the last tells it
 * whether to offer archiving or restoring.
 */
const GetProjectBaseInfoGql = graphql(`
  query getCompanyBaseInfo($projectId: String!) {
    getProject(id: $projectId) {
      id
      name
      planStart
      planEnd
      funType
      aerialView
      sysStatus
      region {
        fullName
      }
      location {
        longitude
        latitude
        address
        remark
      }
    }
  }
`);

const ArchiveProjectGql = graphql(`
  mutation projectArchive($projectId: String!) {
    projectArchive(projectId: $projectId) {
      id
    }
  }
`);

const RestoreProjectGql = graphql(`
  mutation projectRestore($projectId: String!) {
    projectRestore(projectId: $projectId) {
      id
    }
  }
`);

const RecycleProjectGql = graphql(`
  mutation recycleRestore($projectId: String!) {
    projectRecycle(projectId: $projectId) {
      id
    }
  }
`);

/** A project as a whole: what it is, and whether work goes on in it. */
export class ProjectSettingStore extends BaseStore {
  /**
   * The result goes straight to the caller, who holds it and decides when to read again.
   */
  pullProject(projectId: string) {
    return this.graphClient.find("项目", GetProjectBaseInfoGql, { projectId });
  }

  archiveProject(projectId: string) {
    return this.graphClient.mutateWrap({ mutation: ArchiveProjectGql, variables: { projectId } });
  }

  restoreProject(projectId: string) {
    return this.graphClient.mutateWrap({ mutation: RestoreProjectGql, variables: { projectId } });
  }

  /**
   * The returned promise settles after both steps, so the screen that waits for it leaves when the
   * selection has been refreshed as well.
   */
  async recycleProject(projectId: string) {
    await this.graphClient.mutateWrap({ mutation: RecycleProjectGql, variables: { projectId } });
    // Must follow the mutation: asked for earlier, the selection could still contain the project.
    // If the mutation is rejected, this is not reached.
    await CommonFetch.refreshSelection();
  }
}

export default new ProjectSettingStore();
