/*
 * Holds the queries for the lists of a day's records, one for each kind, sent by the methods of
 * `MoreRecords`. Most of them take a single filter object, while goods and important matters take
 * separate variables. The result types follow from the selections, so a field removed here also
 * disappears from the records that the lists work with.
 */
import { graphql } from "@/core/data/graphql";

/**
 * Carries enough of the progress and safety checks to sum a patrol up in a list. Dangers come with
 * the id of their source alone, so they can be counted here but not named.
 */
export const GetProjectPatrolDayList = graphql(`
  query getProjectPatrolDayList($query: PatrolDayQuery) {
    getProjectPatrolDayList(query: $query) {
      items {
        id
        patrolDate
        unitEngineer {
          id
          name
        }
        location
        job
        progressCheck {
          isNeedCheck
          manageMan
          builderMan
          devices {
            name
            quantity
          }
        }
        securityCheck {
          isNeedCheck
          dangers {
            dangerSource {
              id
            }
          }
        }
      }
    }
  }
`);

/**
 * Has neither `items` nor paging: the field itself is the list. `quantity` and `unOutQuantity` are
 * both asked for, along with the status that the machine tabs filter by.
 */
export const GetDayMachines = graphql(`
  query getProjectBuildMachinesGql($query: BuildMachineQuery) {
    getProjectBuildMachines(query: $query) {
      id
      brand
      model
      recorder {
        name
      }
      quantity
      unOutQuantity
      enterTime
      status
    }
  }
`);

/**
 * The one query here whose filter object is required; leaving `$query` out is an error and doesn't
 * mean all problems.
 */
export const GetDayProblems = graphql(`
  query getProjectProblemSheetsGql($query: ProblemSheetQuery!) {
    getProjectProblemSheets(query: $query) {
      items {
        id
        type
        desc
        discoveryTime
        status
        unitEngineer {
          name
        }
        location
      }
    }
  }
`);

/**
 * Serves documents sent and received alike: the caller's `isReceive` chooses between them, and
 * both dates are selected so that either sort has its own.
 */
export const GetProjectDocuments = graphql(`
  query getProjectDocuments($query: SuperviseDocumentQuery) {
    getProjectDocuments(query: $query) {
      items {
        id
        name
        postDate
        receiveDate
        isReceive
      }
    }
  }
`);

/**
 * Filters by a single `date`, not by a range, which is why the caller spreads the day itself.
 */
export const GetProjectImportMatters = graphql(`
  query getProjectImportMatters($projectId: String!, $date: String, $pageable: Pageable) {
    getProjectImportMatters(projectId: $projectId, date: $date, pageable: $pageable) {
      items {
        id
        title
        date
      }
    }
  }
`);

/**
 * `isCommit: true` is written into the query, so callers can't ask for sheets that aren't
 * committed. The remaining filters are variables that have to be named as the caller spells them,
 * since a misspelt one wouldn't reach the filter.
 */
export const GetDayGoods = graphql(`
  query getProjectSiteAcceptSheets(
    $projectId: String!
    $startDate: String
    $endDate: String
    $pageable: Pageable
    $goodsType: String
  ) {
    getProjectSiteAcceptSheets(
      projectId: $projectId
      pageable: $pageable
      startDate: $startDate
      endDate: $endDate
      goodsType: $goodsType
      isCommit: true
    ) {
      items {
        id
        goods {
          name
        }
        enterTime
        acceptPersons {
          name
        }
      }
    }
  }
`);

/**
 * The type of inspection and the demand that it be finished are both set by the caller inside
 * `$query`; nothing in the text here limits the answer.
 */
export const GetDayInspections = graphql(`
  query getProjectInspectSheetsGql($query: InspectSheetQuery) {
    getProjectInspectSheets(query: $query) {
      items {
        id
        inspectObject {
          name
        }
        sampleTime
        witnessUser {
          name
        }
      }
    }
  }
`);

/**
 * Unlike the goods above, the demand for committed sheets isn't part of this text but comes in
 * `$query`, together with the `startTime` and `endTime` that bound the day.
 */
export const GetDayAcceptances = graphql(`
  query getProjectLotAcceptSheets($query: LotQuery) {
    getProjectLotAcceptSheets(query: $query) {
      items {
        id
        unitEngineer {
          name
        }
        divisionEngineer
        location
        supervisors {
          name
        }
        commitTime
      }
    }
  }
`);

/**
 * The filter goes by `meetingQuery` both as variable and as argument, where the other queries say
 * `query`.
 */
export const GetDayMeetings = graphql(`
  query getProjectMeetingLogList($meetingQuery: MeetingQuery) {
    getProjectMeetingLogList(meetingQuery: $meetingQuery) {
      items {
        id
        type
        title
        time
        hostPerson
      }
    }
  }
`);
