import { pagedAnswer } from "@/components/list";
import { BaseStore } from "@/core/data/BaseStore";
import { GetProjectCommonQualityProblem, GetProjectCommonQualityProblemList } from "./defectGql";

const PAGE = 15;

/** The common defects of projects. It keeps nothing between its operations. */
class CommonQualityProblemStore extends BaseStore {
  async getProjectCommonQualityProblemList(projectId: string, categoryId: string, page = 0) {
    return pagedAnswer(
      await this.graphClient.ask(GetProjectCommonQualityProblemList, {
        projectId,
        categoryId,
        pageable: { page, size: PAGE },
      }),
    );
  }

  /** Null once the defect is gone. */
  getProjectCommonQualityProblem(id: string) {
    return this.graphClient.ask(GetProjectCommonQualityProblem, { id });
  }
}

export default new CommonQualityProblemStore({ loading: false });
