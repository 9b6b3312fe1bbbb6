/*
 * Holds the current user's view of a company and sends the requests about applications to join it.
 * Company details and the number of waiting applications are observable and shared by whoever
 * imports the single instance; lists, details and department trees are returned to the caller and
 * not kept. Most queries take the company from appStore, while decisions and department trees take
 * it from the caller.
 */
import { computed, observable, runInAction } from "mobx";
import { pagedAnswer } from "@/components/list";
import { BaseStore } from "@/core/data/BaseStore";
import { itemsOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import {
  type CompanyInfo,
  GetCompanyInfoGql,
  GetCompanyJoinApplies,
  GetCompanyJoinAppliesGql,
  GetCompanyJoinApplyDetailGql,
  GetCompanyTodoListGql,
  GetDepartmentTreeGql,
  JoinApplyApproveGql,
  JoinApplyRejectGql,
} from "./companyOrgGql";

/**
 * Descending ids give the pages a fixed order, so that consecutive pages fit together.
 */
const PAGE = { size: 10, order: "id|desc" };

/** A company as its people see it, and the applications of those who want to join it. */
export class CompanyOrgStore extends BaseStore {
  companyInfo: Partial<CompanyInfo> = {};
  /** How many applications wait. */
  companyUPNum = 0;

  constructor() {
    super({ loading: false });
    this.track({ companyInfo: observable, companyUPNum: observable, mayReview: computed });
  }

  /** The owner and those who see the organisation's management review who joins. */
  get mayReview() {
    // Before pullCompany has filled companyInfo both values are undefined, so the answer is false
    // until the company is known.
    const { myPose, myStaff } = this.companyInfo;
    const apps = itemsOf(myStaff?.myCompanyApps);
    return (
      myPose === "Owner" ||
      apps.some(({ application, isVisible }) => application?.code === "C_0100" && isVisible)
    );
  }

  /**
   * Asks for the user narrowed to one company, which is why the answer holds a list of which only
   * the first entry counts. When there is none, companyInfo becomes an empty object, so readers
   * need no null check.
   */
  pullCompany(companyId: string) {
    const variables = { userId: appStore.userId, companyId };
    return this.load({
      name: "company",
      subject: variables,
      fields: ["companyInfo"],
      read: () => this.graphClient.queryWrap({ query: GetCompanyInfoGql, variables }),
      show: (data) => ({ companyInfo: data.getUser?.myCompanies?.[0] ?? {} }),
    });
  }

  async getCUPApplyNum() {
    const variables = { companyId: appStore.companyId, status: "Unprocessed" };
    const data = await this.graphClient.ask(GetCompanyJoinApplies, variables);
    // The count is the total over all pages, not the length of the page that was fetched. An
    // answer without a page counts as 0.
    this.setCUPNum(data?.page?.totalElements ?? 0);
  }

  /**
   * The action wrapper is needed because getCUPApplyNum arrives here after an await, where MobX no
   * longer treats the code as part of an action.
   */
  setCUPNum(count: number) {
    runInAction(() => (this.companyUPNum = count));
  }

  async getCompanyTodoList() {
    const variables = { companyId: appStore.companyId, userId: appStore.userId };
    return this.graphClient.ask(GetCompanyTodoListGql, variables);
  }

  /** One page for `RefreshListViewWrap`. */
  async getAuditApplyList(page = 0, onlyUnprocessed = false) {
    // A null status asks for applications in every state. The page number is spread in last,
    // beside the fixed size and order: page 2 gives size 10, order "id|desc", page 2.
    const variables = {
      companyId: appStore.companyId,
      pageable: { ...PAGE, page },
      status: onlyUnprocessed ? "Unprocessed" : null,
    };
    return pagedAnswer(await this.graphClient.ask(GetCompanyJoinAppliesGql, variables));
  }

  getAuditApplyDetail(id: string) {
    return this.graphClient.find("申请", GetCompanyJoinApplyDetailGql, { id });
  }

  /** An application is decided under its own company, not under the current one. */
  approveApply(apply: Decision, form: { deptId?: string; position?: string }) {
    // The ids and the form become one flat set of variables, so their names must match those in
    // the mutation.
    const variables = { ...apply, ...form };
    return this.graphClient.mutateWrap({ mutation: JoinApplyApproveGql, variables });
  }

  rejectApply(apply: Decision, auditOpinion: string) {
    const variables = { ...apply, auditOpinion };
    return this.graphClient.mutateWrap({ mutation: JoinApplyRejectGql, variables });
  }

  /** The departments that the user manages, as a JSON text. */
  async getDepartmentTree(companyId: string) {
    const variables = { companyId, isManageDept: true };
    const data = await this.graphClient.ask(GetDepartmentTreeGql, variables);
    // The tree is undefined when the answer names no company, so callers must be ready for that
    // before they parse it.
    return data?.myCompanies?.[0]?.departmentTree;
  }
}

/**
 * Both ids belong together: companyId has to be that of the application named by applyId.
 */
interface Decision {
  applyId: string;
  companyId: string;
}

export default new CompanyOrgStore();
