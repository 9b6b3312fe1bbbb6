import { BaseStore } from "@/core/data/BaseStore";
import { graphql, itemsOf } from "@/core/data/graphql";

const ProblemAnalysisGql = graphql(`
  query problemAnalysisTrend($params: Analysis) {
    problemAnalysisTrend(params: $params) {
      date
      count
    }
    problemAnalysisCategory(params: $params) {
      name
      count
    }
    problemAnalysisDistribution(params: $params) {
      unitEngineer {
        id
        name
      }
      count
    }
  }
`);

const CheckCountsGql = graphql(`
  query checkTotalCount($projectId: String!) {
    checkTotalCount(projectId: $projectId) {
      patrolCount
      problemAll
      problemProcess
    }
    checkPartCount(projectId: $projectId) {
      unitEngineerId
      problemAll
      problemProcess
      patrolCount
      unitEngineer {
        id
        name
      }
    }
  }
`);

/** The figures of a project's safety; the back end works them out. */
class SafetyStatisticsStore extends BaseStore {
  /** The safety problems found in a range of days: by day, by danger source, by unit project. */
  async getProblemAnalysisTrend(projectId: string, startTime: string, endTime: string) {
    const params = { projectId, startTime, endTime, type: "Security" };
    const answer = await this.graphClient.queryWrap({
      query: ProblemAnalysisGql,
      variables: { params },
    });
    return {
      days: itemsOf(answer.problemAnalysisTrend),
      dangers: itemsOf(answer.problemAnalysisCategory),
      units: itemsOf(answer.problemAnalysisDistribution),
    };
  }

  /** All patrols and problems, and those of each unit project. */
  async checkTotalCount(projectId: string) {
    const variables = { projectId };
    const answer = await this.graphClient.queryWrap({ query: CheckCountsGql, variables });
    return { total: answer.checkTotalCount, units: itemsOf(answer.checkPartCount) };
  }
}

export default new SafetyStatisticsStore({ loading: false });
