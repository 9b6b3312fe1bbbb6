/*
 * Holds the GraphQL queries behind the board. ProjectKanbanStore sends them, and its exported
 * types are derived from them, so adding or dropping a field here changes what the blocks and
 * charts can read at compile time. Four queries ask for different parts of
 * getProjectKanbanSupervises, so each part can load by itself with its own dates. Queries with a
 * single root field suit ask; the others are sent with queryWrap.
 */
import { graphql } from "@/core/data/graphql";

export const GetBoardProjectGql = graphql(`
  query getProject($id: String!) {
    getProject(id: $id) {
      id
      name
      planStart
      planEnd
      actualStart
      location {
        address
      }
    }
  }
`);

/**
 * The details come grouped per entry of problemInfo and not summed by type; problemBuckets adds
 * them up on the device.
 */
export const GetContructsGql = graphql(`
  query getProjectKanbanContructs($projectId: String!, $startDate: String, $endDate: String) {
    getProjectKanbanContructs(projectId: $projectId, startDate: $startDate, endDate: $endDate) {
      problemInfo {
        details {
          type
          resolved
          unResolved
        }
      }
    }
  }
`);

/**
 * The type and days are arguments of the nested workBriefing field, not of the root field, which
 * takes just the project. The variable names carry a prefix, so the store has to map the period
 * onto them.
 */
export const GetBriefingGql = graphql(`
  query getProjectKanbanSupervises(
    $projectId: String!
    $workBriefType: String
    $workBriefStartDate: String
    $workBriefEndDate: String
  ) {
    getProjectKanbanSupervises(projectId: $projectId) {
      workBriefing(
        type: $workBriefType
        startDate: $workBriefStartDate
        endDate: $workBriefEndDate
      ) {
        patrolNum
        siteNum
        siteAcceptNum
        engineerAcceptNum
        postAndRcvDocNum
        witnessInspectNum
        parallelInspectNum
        meetingNum
      }
    }
  }
`);

/**
 * Here the date belongs to the root field. Members are asked for by name only, next to the counts,
 * so one answer serves both the figures and the lists of people.
 */
export const GetArrivalsGql = graphql(`
  query getProjectKanbanSupervises($projectId: String!, $date: String) {
    getProjectKanbanSupervises(projectId: $projectId, date: $date) {
      arrivalInfosBydate {
        cardNum
        dueNum
        tripNum
        missCardNum
        leaveNum
        outWorkNum
        missCardMembers {
          staff {
            name
          }
        }
        outWorkMembers {
          staff {
            name
          }
        }
        tripMembers {
          staff {
            name
          }
        }
      }
    }
  }
`);

/**
 * Kept apart from GetArrivalsGql because a GraphQL server rejects a whole query over one field it
 * doesn't know. Merged into that query, leaveMembers would take the other arrival figures down
 * with it; alone, its failure just ends in null.
 */
export const GetLeaveMembersGql = graphql(`
  query getProjectKanbanSupervises($projectId: String!, $date: String) {
    getProjectKanbanSupervises(projectId: $projectId, date: $date) {
      arrivalInfosBydate {
        leaveMembers {
          staff {
            name
          }
        }
      }
    }
  }
`);

/**
 * Variables must be passed with the capital D they have here, since GraphQL names are
 * case-sensitive.
 */
export const GetDocumentCountGql = graphql(`
  query getProjectKanbanSupervises(
    $projectId: String!
    $DocumentStartDate: String
    $DocumentEndDate: String
  ) {
    getProjectKanbanSupervises(projectId: $projectId) {
      projectDocumentCount(startDate: $DocumentStartDate, endDate: $DocumentEndDate) {
        date
        fileNum
      }
    }
  }
`);

/**
 * Three root fields share one project and date, which saves two requests but means that they are
 * loaded together. The work face and machine lists feed a chart each; the photos come with them.
 */
export const GetSiteActivityGql = graphql(`
  query getWorkFaceCount($projectId: String, $date: String) {
    getWorkFaceCount(projectId: $projectId, date: $date) {
      time
      workFace
      builderMan
      manageMan
    }
    getMachineCount(projectId: $projectId, date: $date) {
      time
      inCount
      outCount
    }
    getFaceWorkPhoto(projectId: $projectId, date: $date) {
      id
      workFace
      fileInfo {
        fileType
        fileName
        uri
        processUri(process: "video/snapshot,t_1000,m_fast")
        size
        label
        remark
        info
      }
    }
  }
`);

/**
 * Three views of the same problems under one filter: by builder, by unit project and day, and as
 * totals per unit project. Only unitCount goes into unitChart, which needs the date and count of
 * each day.
 */
export const GetProblemCountGql = graphql(`
  query getProblemCount($projectId: String, $startDate: String, $endDate: String, $type: String) {
    getProblemCount(projectId: $projectId, startDate: $startDate, endDate: $endDate, type: $type) {
      buildOrgCount {
        buildOrgId
        buildOrg {
          id
          companyName
        }
        count
      }
      unitCount {
        unitEngineer {
          id
          name
        }
        detail {
          date
          count
        }
      }
      unitCountList {
        unitEngineerId
        unitEngineer {
          id
          name
        }
        total
        resolved
        processing
      }
    }
  }
`);

/**
 * The records are nested in their work face, so the screen that shows them needs no request of its
 * own. A record has room for both a patrol and a site part, each with its own people.
 */
export const GetWorkFaceListGql = graphql(`
  query getWorkFaceList($projectId: String, $date: String) {
    getWorkFaceList(projectId: $projectId, date: $date) {
      workFace
      detail {
        id
        dateTime
        type
        problems
        builderMan
        manageMan
        patrol {
          range
          patrolMan {
            name
          }
        }
        site {
          unitEngineer {
            name
          }
          supervisorList {
            name
          }
          location
        }
      }
    }
  }
`);

/**
 * Names of fields are also the keys of the answer, so a spelling such as unResovleProNum has to
 * stay the same here and where it is read.
 */
export const GetBoardDangersGql = graphql(`
  query getDangerousEngineers($projectId: String!) {
    getDangerousEngineers(projectId: $projectId) {
      id
      name
      unResovleProNum
      problemNum
      onSiteNum
      status
    }
    getDangerousEngineersCount(projectId: $projectId) {
      unitEngineerId
      unitEngineer {
        id
        name
      }
      count
    }
  }
`);
