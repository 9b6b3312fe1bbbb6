/*
 * Asks the back end for the company's staff with their faces, counts those without one, and
 * deletes a face. Each call reads the company from appStore when it runs, except the deletion,
 * which needs the staff id alone. Nothing is kept here between calls, so whoever shows the data
 * has to load it again after a change.
 */
import { pagedAnswer } from "@/components/list";
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type ItemOf, type ResultOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";

/** The staff of the whole company. */
const GetCompanyStaffs = graphql(`
  query getCompanyStaffs($companyId: String!, $queryValue: String, $pageable: Pageable) {
    getCompanyStaffs(
      companyId: $companyId
      queryValue: $queryValue
      deptId: "0"
      isHaveChild: true
      isMailList: true
      pageable: $pageable
    ) {
      page {
        totalElements
        pageNumber
        pageSize
      }
      items {
        id
        faceUrl
        name
      }
    }
  }
`);

const GetCompanyNotEnterFaceUrlNum = graphql(`
  query getCompanyNotEnterFaceUrlNum($companyId: String!) {
    getCompanyNotEnterFaceUrlNum(companyId: $companyId)
  }
`);

const CompanyStaffFaceUrlDelete = graphql(`
  mutation companyStaffFaceUrlDelete($staffId: String!) {
    companyStaffFaceUrlDelete(staffId: $staffId) {
      id
    }
  }
`);

/**
 * Taken from the query, so a field added to or dropped from its items changes FaceStaff too. Both
 * the answer and its items may be null.
 */
type StaffsAnswer = ResultOf<typeof GetCompanyStaffs>["getCompanyStaffs"];
export type FaceStaff = ItemOf<NonNullable<StaffsAnswer>["items"]>;

const PAGE_SIZE = 15;

/** The enrolled faces of the company's staff. */
export class GroupSettingStore extends BaseStore {
  /**
   * Pages count from 0, so with 15 to a page, 40 staff come as 15, 15 and 10.
   */
  async getCompanyStaffs(queryValue: string, page = 0) {
    return pagedAnswer(
      await this.graphClient.ask(GetCompanyStaffs, {
        companyId: appStore.companyId,
        queryValue,
        pageable: { page, size: PAGE_SIZE },
      }),
    );
  }

  /**
   * A null answer counts as 0.
   */
  async getCompanyNotEnterFaceUrlNum() {
    return (
      (await this.graphClient.ask(GetCompanyNotEnterFaceUrlNum, {
        companyId: appStore.companyId,
      })) ?? 0
    );
  }

  companyStaffFaceUrlDelete(staffId: string) {
    return this.graphClient.mutateWrap({
      mutation: CompanyStaffFaceUrlDelete,
      variables: { staffId },
    });
  }
}

export default new GroupSettingStore();
