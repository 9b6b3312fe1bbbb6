/*
 * Fetches what the charts of quality problems are drawn from: the units and organisations to
 * choose between, and the counts for one chart. Each method sends one of the two queries and
 * flattens the answer with itemsOf, so a screen gets plain lists. The row types are derived from
 * the query texts, so a field added or dropped there shows up in the types of the chart code.
 */
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type ItemOf, itemsOf, type ResultOf } from "@/core/data/graphql";

const GetProjectInfo = graphql(`
  query getProject($id: String!) {
    getProject(id: $id) {
      id
      breakdownEngineers(parentId: "0") {
        id
        name
      }
      organizations(orgType: "CON") {
        id
        companyName
      }
    }
  }
`);

const GetProjectProblemChart = graphql(`
  query getProjectProblemChart(
    $projectId: String!
    $chartType: String!
    $cycleType: String!
    $condition: String
  ) {
    getProjectProblemChart(
      projectId: $projectId
      chartType: $chartType
      cycleType: $cycleType
      condition: $condition
    ) {
      name
      date
      count
      resolved
    }
  }
`);

export type ProblemChartRow = ItemOf<
  ResultOf<typeof GetProjectProblemChart>["getProjectProblemChart"]
>;

export interface ChartQuery {
  projectId: string;
  chartType: "BuildOrgTrend" | "UnitEngineerTrend" | "Type" | "Location" | "Progress";
  cycleType: string;
  /** The organisation or unit project that a trend is of. */
  condition?: string;
}

/** The figures of a project's quality problems. It keeps nothing between its operations. */
class QualityAnalysisStore extends BaseStore {
  async getProjectInfo(id: string) {
    // The lists are read straight off the answer: ask hands back what lies under getProject,
    // without the wrapper.
    const answer = await this.graphClient.ask(GetProjectInfo, { id });
    return {
      units: itemsOf(answer?.breakdownEngineers),
      organizations: itemsOf(answer?.organizations),
    };
  }

  /**
   * A condition left out is sent as "", never as undefined.
   */
  async getProjectProblemChart({ condition = "", ...query }: ChartQuery) {
    return itemsOf(await this.graphClient.ask(GetProjectProblemChart, { ...query, condition }));
  }
}

export default new QualityAnalysisStore({ loading: false });
