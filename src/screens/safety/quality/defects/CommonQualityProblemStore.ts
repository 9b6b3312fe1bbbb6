import { pagedAnswer } from "@/components/list";
import { BaseStore } from "@/core/data/BaseStore";
import { GetProjectCommonQualityProblem, GetProjectCommonQualityProblemList } from "./defectGql";

const PAGE = 15;

/** The common defects of projects. It keeps nothing between its operations. */
class CommonQualityProblemStore extends BaseStore {
  async getProjectCommonQualityProblemList(projectId: string, categoryId: string, page = 0) {
    const answer = await this.graphClient.queryWrap({
      query: GetProjectCommonQualityProblemList,
      variables: { projectId, categoryId, pageable: { page, size: PAGE } },
    });
    return pagedAnswer(answer.getProjectCommonQualityProblemList);
  }

  /** Null once the defect is gone. */
  async getProjectCommonQualityProblem(id: string) {
    const answer = await this.graphClient.queryWrap({
      query: GetProjectCommonQualityProblem,
      variables: { id },
    });
    return answer.getProjectCommonQualityProblem;
  }
}

export default new CommonQualityProblemStore({ loading: false });
