import { BaseStore } from "@/core/data/BaseStore";
import { graphql, itemsOf, type ResultOf, type VariablesOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import { companyAfter } from "../membership/companyAfter";

const GetCompany = graphql(`
  query getCompanyBaseInfo($userId: String, $companyId: String) {
    getUser(id: $userId) {
      id
      myCompanies(companyId: $companyId) {
        id
        name
        code
        desc
        logo
        email
        telephone
        staffSize
        regionCode
        address
        funType
        region {
          fullName
        }
        isAuth
        myPose
        owner {
          id
          name
          mobile
        }
      }
    }
  }
`);

const UpdateCompany = graphql(`
  mutation update($company: CompanyEditForm!) {
    companyEdit(company: $company) {
      id
      name
      myStaff {
        id
        name
      }
    }
  }
`);

const ChangeOwner = graphql(`
  mutation companyChangeOwner($code: String!, $companyId: String!, $ownerId: String!) {
    companyChangeOwner(code: $code, companyId: $companyId, ownerId: $ownerId) {
      id
      myPose
    }
  }
`);

const DismissCompany = graphql(`
  mutation dismiss($code: String!, $companyId: String!) {
    companyDismiss(companyId: $companyId, code: $code) {
      id
    }
  }
`);

export type CompanyRecord = NonNullable<
  NonNullable<NonNullable<ResultOf<typeof GetCompany>["getUser"]>["myCompanies"]>[number]
>;
export type CompanyEdit = VariablesOf<typeof UpdateCompany>["company"];

/** One of the user's companies as its owner keeps it. */
class CompanyStore extends BaseStore {
  async getCompany(companyId: string) {
    const variables = { userId: appStore.userId, companyId };
    const answer = await this.graphClient.queryWrap({ query: GetCompany, variables });
    const [company] = itemsOf(answer.getUser?.myCompanies);
    if (!company) throw { code: "NOT_FOUND", message: "您已不在该企业中" };
    return company;
  }

  async updateCompany(company: CompanyEdit) {
    const answer = await this.graphClient.mutateWrap({
      mutation: UpdateCompany,
      variables: { company },
    });
    const saved = answer.companyEdit;
    if (!saved || saved.id !== appStore.companyId) return;
    appStore.setCompany({ ...appStore.company, name: saved.name ?? "" });
    const { id, name } = saved.myStaff ?? {};
    if (id) appStore.setMyStaff({ id, name: name ?? "" });
  }

  async changeOwner(companyId: string, ownerId: string, code: string) {
    const variables = { companyId, ownerId, code };
    const answer = await this.graphClient.mutateWrap({ mutation: ChangeOwner, variables });
    if (companyId !== appStore.companyId) return;
    appStore.setCompany({
      ...appStore.company,
      myPose: answer.companyChangeOwner?.myPose ?? "",
    });
  }

  async dismiss(companyId: string, code: string) {
    const moveOn = await companyAfter(companyId);
    const variables = { companyId, code };
    await this.graphClient.mutateWrap({ mutation: DismissCompany, variables });
    moveOn();
  }
}

export default new CompanyStore({ loading: false });
