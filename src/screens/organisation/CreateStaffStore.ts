import { BaseStore } from "@/core/data/BaseStore";
import { graphql, itemsOf, type VariablesOf } from "@/core/data/graphql";

const GetCompanyStaffGql = graphql(`
  query getCompanyStaff($id: String!) {
    getCompanyStaff(id: $id) {
      id
      name
      mobile
      sex
      position
      email
      address
      residence
      idNumber
      education
      startJobDate
      code
      isShowMobile
      professional
      remark
      companyId
      entryDate
      birthDate
      emergencyContact
      department {
        id
        name
        isSubsidiary
      }
      workSite
      fireType
      promotionType
      trialPeriod
      planPromotionDate
      promotionDate
    }
  }
`);

const StaffCreateGql = graphql(`
  mutation staffCreate($staff: StaffForm!) {
    staffCreate(staff: $staff) {
      id
    }
  }
`);

const StaffEditGql = graphql(`
  mutation staffCreate($staff: StaffEditForm!) {
    staffEdit(staff: $staff) {
      id
    }
  }
`);

const StaffDeleteGql = graphql(`
  mutation staffDelete($staffId: String!) {
    staffDelete(staffId: $staffId)
  }
`);

const ExamExpireGql = graphql(`
  query getExamExpireStaffs($companyId: String!) {
    getExamExpireStaffs(companyId: $companyId) {
      id
      name
      user {
        avatar
      }
      physicalExaminationInfo {
        expireDate
      }
    }
  }
`);

const InsuranceExpireGql = graphql(`
  query getInsuranceExpireStaffs($companyId: String!) {
    getInsuranceExpireStaffs(companyId: $companyId) {
      id
      name
      user {
        avatar
      }
      insuranceInfo {
        expireDate
      }
    }
  }
`);

export type NewStaff = VariablesOf<typeof StaffCreateGql>["staff"];

/** Reads and changes one person of a company's staff, and lists whose papers run out. */
export class CreateStaffStore extends BaseStore {
  getCompanyStaff(id: string) {
    return this.graphClient.find("员工", GetCompanyStaffGql, { id });
  }

  staffCreate(staff: NewStaff) {
    return this.graphClient.mutateWrap({ mutation: StaffCreateGql, variables: { staff } });
  }

  staffEdit(staff: VariablesOf<typeof StaffEditGql>["staff"]) {
    return this.graphClient.mutateWrap({ mutation: StaffEditGql, variables: { staff } });
  }

  staffDelete(staffId: string) {
    return this.graphClient.mutateWrap({ mutation: StaffDeleteGql, variables: { staffId } });
  }

  async getExamExpireStaffs(companyId: string) {
    return itemsOf(await this.graphClient.ask(ExamExpireGql, { companyId })).map(
      ({ physicalExaminationInfo, ...staff }) => ({
        ...staff,
        expireDate: physicalExaminationInfo?.expireDate,
      }),
    );
  }

  async getInsuranceExpireStaffs(companyId: string) {
    return itemsOf(await this.graphClient.ask(InsuranceExpireGql, { companyId })).map(
      ({ insuranceInfo, ...staff }) => ({
        ...staff,
        expireDate: insuranceInfo?.expireDate,
      }),
    );
  }
}

export default new CreateStaffStore();
