/*
 * Fetches a single project's descriptive fields by id through the shared GraphQL client, keeping
 * no state here.
 */
import graphClient from "@/core/data/GraphqlClient";
import { graphql } from "@/core/data/graphql";

/**
 * A field the detail page shows has to be selected here first, since the typed result holds just
 * what is listed.
 */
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
const projectDetailStore = {
  // Returns what `find` gives without catching, so a failure reaches the caller.
  getProjectInformation(projectId: string) {
    return graphClient.find("项目", GetProjectInfo, { projectId });
  },
};

export default projectDetailStore;
