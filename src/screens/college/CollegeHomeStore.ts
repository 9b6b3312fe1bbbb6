import { BaseStore } from "@/core/data/BaseStore";
import { graphql } from "@/core/data/graphql";

const GetStaffGql = graphql(`
  query getStaff($companyId: String!) {
    getCompanyById(id: $companyId) {
      myStaff {
        id
      }
    }
  }
`);

const GetOpenExamsGql = graphql(`
  query getCollegeRequiredExamTasks($staffId: String!) {
    getCollegeRequiredExamTasks(
      staffId: $staffId
      status: "NotFinish"
      pageable: { page: 0, size: 1 }
    ) {
      page {
        totalElements
      }
    }
  }
`);

const GetOpenStudiesGql = graphql(`
  query getCollegeRequiredStudyTasks($staffId: String!) {
    getCollegeRequiredStudyTasks(
      staffId: $staffId
      status: "OnGoing"
      isCompleted: false
      pageable: { page: 0, size: 1 }
    ) {
      page {
        totalElements
      }
    }
  }
`);

/** Who the user is in a company's college, and how much is still open there. */
class CollegeHomeStore extends BaseStore {
  /** The user's staff record in a company, which needn't be the current one; "" without any. */
  async getStaffId(companyId: string) {
    const getCompanyById = await this.graphClient.ask(GetStaffGql, { companyId });
    return getCompanyById?.myStaff?.id ?? "";
  }

  async countOpenExams(staffId: string) {
    const answer = await this.graphClient.ask(GetOpenExamsGql, { staffId });
    return answer?.page?.totalElements ?? 0;
  }

  async countOpenStudies(staffId: string) {
    const answer = await this.graphClient.ask(GetOpenStudiesGql, { staffId });
    return answer?.page?.totalElements ?? 0;
  }
}

export default new CollegeHomeStore({ loading: false });
