import { graphql } from "@/core/data/graphql";

/** What records read of the problems found with them. */
export const RecordProblem = graphql(`
  fragment RecordProblem on FoundProblem {
    id
    isComplete
    type
    qualityType
    desc
    severity
    tracker {
      memberId
      name
    }
    dangerousEngineer {
      id
      name
    }
    buildOrg {
      id
      companyName
    }
    discoverPerson {
      memberId
      name
    }
    discoveryTime
    limitTime
    dealType
    dealDesc
    status
    hiddenDangerLevelName
    hiddenTypeName
  }
`);
