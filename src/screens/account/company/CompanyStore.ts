/*
 * Reads and changes one company through GraphQL for the company screens. `getCompany` resolves to
 * a company or rejects, so callers have no null to handle. The three changes share one order: the
 * mutation is awaited first, then `CommonFetch.refreshSelection` runs, and a rejected mutation
 * skips that refresh. The user's id comes from `appStore`, while the company's id is handed in by
 * the caller.
 */
import { AppError } from "@/core/config/ErrorCode";
import { BaseStore } from "@/core/data/BaseStore";
import {
  graphql,
  type ItemOf,
  itemsOf,
  type ResultOf,
  type VariablesOf,
} from "@/core/data/graphql";
import CommonFetch from "@/core/screen/CommonFetch";
import appStore from "@/core/session/AppStore";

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

/**
 * Derived from the query, so a field added to or dropped from `GetCompany` changes this type, and
 * with it what `companyFormOf` can read.
 */
export type CompanyRecord = ItemOf<
  NonNullable<ResultOf<typeof GetCompany>["getUser"]>["myCompanies"]
>;
type CompanyEdit = VariablesOf<typeof UpdateCompany>["company"] & { region?: string };

/** One of the user's companies as its owner keeps it. */
class CompanyStore extends BaseStore {
  async getCompany(companyId: string) {
    const variables = { userId: appStore.userId, companyId };
    // `ask` hands back what lies under `getUser`, so `myCompanies` is read from the answer
    // directly.
    const answer = await this.graphClient.ask(GetCompany, variables);
    const [company] = itemsOf(answer?.myCompanies);
    // The server answers with a list even for one id; an empty one means the user has no such
    // company.
    if (!company) throw new AppError("您已不在该企业中");
    return company;
  }

  /**
   * `region` is split off so that the name isn't sent: `regionCode` alone tells the place. Other
   * fields go as they are, so `{ email: "", staffSize: "" }` sends the email as an empty text but
   * the size as undefined.
   */
  async updateCompany({ staffSize, regionCode, region: _, ...fields }: CompanyEdit) {
    // What nobody has chosen yet isn't sent: an empty text is neither a size nor a place.
    const company = {
      ...fields,
      staffSize: staffSize || undefined,
      regionCode: regionCode || undefined,
    };
    await this.graphClient.mutateWrap({ mutation: UpdateCompany, variables: { company } });
    await CommonFetch.refreshSelection();
  }

  async changeOwner(companyId: string, ownerId: string, code: string) {
    const variables = { companyId, ownerId, code };
    await this.graphClient.mutateWrap({ mutation: ChangeOwner, variables });
    await CommonFetch.refreshSelection();
  }

  /**
   * `code` is the verification code typed on the dissolving page, not the company's own `code`
   * that `getCompany` reads.
   */
  async dismiss(companyId: string, code: string) {
    const variables = { companyId, code };
    await this.graphClient.mutateWrap({ mutation: DismissCompany, variables });
    await CommonFetch.refreshSelection();
  }
}

export default new CompanyStore({ loading: false });
