/*
 * Sends the application for a new company, and holds the duties that an applicant can choose from.
 * The user's id is added here, so the form on the screen needn't know about it.
 */
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type VariablesOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";

const ApplyForCompany = graphql(`
  mutation companyCreateApply($companyApply: CompanyCreateApplyForm!) {
    companyCreateApply(companyApply: $companyApply) {
      id
    }
  }
`);

/**
 * Taken from the mutation's own variables, so a change to its input type shows up as a type error
 * at the callers.
 */
type CompanyApply = VariablesOf<typeof ApplyForCompany>["companyApply"];

/** What an applicant does in their company. */
export const duties = [
  { value: "Duty", label: "负责人" },
  { value: "Admin", label: "管理层" },
  { value: "ProjectAdmin", label: "工程管理部" },
  { value: "ProjectCPO", label: "项目总监" },
  { value: "Hr", label: "人事" },
  { value: "Ad", label: "行政" },
  { value: "It", label: "IT" },
  { value: "Staff", label: "员工" },
  { value: "Other", label: "其他" },
];

/** Asks for new companies. */
class CreateCompanyStore extends BaseStore {
  companyCreateApply(form: CompanyApply) {
    // The id is read at the time of sending, not when the store is built. The form is spread last,
    // so an `ownerId` in it would win over the user's.
    const companyApply = { ownerId: appStore.userId, ...form };
    return this.graphClient.mutateWrap({ mutation: ApplyForCompany, variables: { companyApply } });
  }
}

export default new CreateCompanyStore({ loading: false });
