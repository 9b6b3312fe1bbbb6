/*
 * Reads and writes a contract's payment plans and the payments made for them through GraphQL. The
 * company and the current staff member are taken from appStore when a call is made. findPlan and
 * findPayment serve the forms when a record may have been stored already: they read the stored
 * records again and look for one that equals what was sent.
 */
import { alike } from "@/components/record/alike";
import { AppError } from "@/core/config/ErrorCode";
import graphClient from "@/core/data/GraphqlClient";
import {
  type FragmentOf,
  type ItemOf,
  itemsOf,
  type ResultOf,
  type VariablesOf,
} from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import contractDetail from "../contract/ContractDetailStore";
import {
  CompanyContractPlanCreate,
  CompanyContractPlanDelete,
  CompanyContractPlanModify,
  ContractPlanUpdateRecoveryPerson,
  CreateContractReturnGql,
  DeleteCompanyContractReturnGql,
  GetCompanyContractPlan,
  GetCompanyContractPlanAndReturnList,
  GetCompanyContractPlans,
  GetCompanyStaff,
  type PaymentFields,
  UpdateContractReturnGql,
} from "./paymentGql";

/**
 * These types follow the GraphQL documents, so a field added to or dropped from a selection there
 * changes them here.
 */
export type Payment = FragmentOf<typeof PaymentFields>;
export type Plan = ItemOf<ResultOf<typeof GetCompanyContractPlans>["getCompanyContractPlans"]>;
export type NewPlan = VariablesOf<typeof CompanyContractPlanCreate>["form"];
type ChangedPlan = VariablesOf<typeof CompanyContractPlanModify>["form"];
export type NewPayment = VariablesOf<typeof CreateContractReturnGql>["returnForm"];
type ChangedPayment = VariablesOf<typeof UpdateContractReturnGql>["returnForm"];

const gone = () => new AppError("回款计划不存在或已删除");

/**
 * Read anew for each write, so the write carries the staff member that appStore holds at that
 * moment. The name is undefined while myStaff is not set.
 */
const lastUpdated = () => ({
  lastUpdatedBy: appStore.staffId,
  lastUpdatedByName: appStore.myStaff?.name,
});

/** What a contract is to bring in, and what has come in. Amounts are in yuan. */
const paymentStore = {
  async getCompanyContractPlans(contractId: string, companyId = appStore.companyId) {
    const variables = { contractId, companyId };
    const answer = await graphClient.queryWrap({ query: GetCompanyContractPlans, variables });
    return itemsOf(answer.getCompanyContractPlans);
  },

  async getCompanyContractPlan(id: string) {
    const variables = { id };
    const answer = await graphClient.queryWrap({ query: GetCompanyContractPlan, variables });
    // A missing plan is thrown as an error, so a caller that gets an answer has a plan to work
    // with.
    if (!answer.getCompanyContractPlan) throw gone();
    return answer.getCompanyContractPlan;
  },

  /** A plan with what has been paid for it. */
  async getPlanWithPayments(id: string, contractId: string) {
    // Plan and payments come with one request, so a missing plan fails the whole load, even if
    // payments were returned.
    const answer = await graphClient.queryWrap({
      query: GetCompanyContractPlanAndReturnList,
      variables: { id, contractId },
    });
    if (!answer.getCompanyContractPlan) throw gone();
    return {
      plan: answer.getCompanyContractPlan,
      payments: itemsOf(answer.getContractReturnList),
    };
  },

  companyContractPlanCreate(plan: NewPlan) {
    const form = { ...plan, companyId: appStore.companyId };
    return graphClient.mutateWrap({
      mutation: CompanyContractPlanCreate,
      variables: { form },
    });
  },

  companyContractPlanModify(plan: ChangedPlan) {
    const form = { ...plan, companyId: appStore.companyId };
    return graphClient.mutateWrap({
      mutation: CompanyContractPlanModify,
      variables: { form },
    });
  },

  async findPlan(contractId: string, sent: NewPlan) {
    // Compares the four fields that the user can edit. The stored id and the recovered amounts are
    // left out, as what was sent does not know them.
    const plans = await this.getCompanyContractPlans(contractId);
    return alike(plans, sent, ["name", "contractAmount", "contractDate", "remark"]);
  },

  companyContractPlanDelete(id: string) {
    return graphClient.mutateWrap({ mutation: CompanyContractPlanDelete, variables: { id } });
  },

  async getRecoveryStaff(id: string) {
    const answer = await graphClient.queryWrap({ query: GetCompanyStaff, variables: { id } });
    return answer.getCompanyStaff;
  },

  /** Says who of the staff sees to it that a contract is paid. */
  contractPlanUpdateRecoveryPerson(id: string, contractId: string) {
    const variables = { id, companyId: appStore.companyId, contractId };
    return graphClient.mutateWrap({ mutation: ContractPlanUpdateRecoveryPerson, variables });
  },

  // The id is the contract's, not the payment's. Creator and last editor are spread last, so they
  // win over fields of the same name in payment.
  createContractReturn(id: string, payment: NewPayment) {
    const by = { createdBy: appStore.staffId, createdByName: appStore.myStaff?.name };
    const returnForm = { ...payment, ...by, ...lastUpdated() };
    const variables = { id, returnForm };
    return graphClient.mutateWrap({ mutation: CreateContractReturnGql, variables });
  },

  /** Resolves with the payment as it is stored now. */
  async editContractReturn(id: string, payment: ChangedPayment) {
    // The answer carries a list of payments, out of which the edited one is picked by its id. The
    // result is undefined if the list lacks it.
    const answer = await graphClient.mutateWrap({
      mutation: UpdateContractReturnGql,
      variables: { id, returnForm: { ...payment, ...lastUpdated() } },
    });
    const payments = itemsOf(answer.companyContractReturnModify?.returnList);
    return payments.find((stored) => stored.id === payment.id);
  },

  async findPayment(contractId: string, sent: NewPayment) {
    const { returnList } = await contractDetail.getContractDetail(contractId);
    // A stored payment nests its plan, while a sent one names it by id. Lifting the id out gives
    // both the same shape: a payment with contractPlan { id: "7" } gets contractPlanId "7", and
    // one without a plan gets undefined.
    const payments = itemsOf(returnList).map((payment) => ({
      ...payment,
      contractPlanId: payment.contractPlan?.id,
    }));
    // The creator's name takes part in the comparison, so an equal payment entered by a colleague
    // with another name is not mistaken for this one.
    const by = { ...sent, createdByName: appStore.myStaff?.name };
    return alike(payments, by, [
      "createdByName",
      "contractPlanId",
      "moneyAmount",
      "returnDate",
      "code",
      "type",
      "remark",
    ]);
  },

  // Takes the contract's id first and the payment's second. Both are strings, so the type check
  // does not notice a swap.
  deleteCompanyContractReturn(id: string, returnId: string) {
    const variables = { id, returnId };
    return graphClient.mutateWrap({ mutation: DeleteCompanyContractReturnGql, variables });
  },
};

export default paymentStore;
