/*
 * Reads and writes the application settings of the company in `appStore`, one organisation at a
 * time. A caller first resolves an organisation with `getOrganisation`, passes its id to
 * `getApplications`, and hands one edited setting back to `modifyApplication`, which flattens it
 * to the ids the mutation takes. The methods keep nothing they fetch, and read `companyId` afresh
 * at each call.
 */
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type ItemOf, itemsOf, type ResultOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import { CompanyStaffOrgsGql } from "@/screens/pickers/organisations/AffiliationPickStore";

const GetCompanyApplications = graphql(`
  query GetCompanyByIdGql($id: String!, $orgId: String!) {
    getCompanyById(id: $id) {
      id
      applications(orgId: $orgId) {
        org {
          id
          name
        }
        application {
          id
          code
          name
          manageType
          forceEnabled
        }
        enable
        allVisibleFlag
        staffs {
          id
          name
        }
        departments {
          id
          name
        }
        manageStaffs {
          id
          name
        }
        manageDepartments {
          id
          name
        }
      }
    }
  }
`);

/**
 * The answer selects just the organisation's id, so it can't refresh a setting on screen; the
 * pages go on with the value they sent.
 */
const ModifyApplication = graphql(`
  mutation ModifyApplication($companyId: String!, $appConfig: ApplicationConfigForm) {
    applicationModify(companyId: $companyId, appConfig: $appConfig) {
      org {
        id
      }
    }
  }
`);

/**
 * Derived from the query's result, so adding or dropping a field in the query changes `AppSetting`
 * along with it.
 */
type Company = NonNullable<ResultOf<typeof GetCompanyApplications>["getCompanyById"]>;
/** How one organisation of a company uses an application. */
export type AppSetting = ItemOf<Company["applications"]>;

const idsOf = (list: readonly ({ id: string | null } | null)[] | null) =>
  itemsOf(list).map(({ id }) => id);

/** Which applications the current company uses, who sees them and who manages them. */
class AppAuthStore extends BaseStore {
  /** The organisation with this id; when there is none, the first of those at the top. */
  async getOrganisation(orgId: string) {
    const variables = { companyId: appStore.companyId, isHaveChild: true };
    const answer = await this.graphClient.ask(CompanyStaffOrgsGql, variables);
    const organisations = itemsOf(answer);
    // A missing level counts as 0. With levels 2, 1 and 1 `top` is 1, and the fallback picks the
    // first organisation at level 1. For an empty list `Math.min` gives Infinity, neither search
    // matches and the result is undefined.
    const top = Math.min(...organisations.map(({ level }) => level ?? 0));
    return (
      organisations.find((organisation) => organisation.orgId === orgId) ??
      organisations.find(({ level }) => (level ?? 0) === top)
    );
  }

  async getApplications(orgId: string) {
    const variables = { id: appStore.companyId, orgId };
    const answer = await this.graphClient.ask(GetCompanyApplications, variables);
    return itemsOf(answer?.applications);
  }

  modifyApplication(setting: AppSetting) {
    // The form wants flat id lists where the setting nests people and departments, and keeps those
    // who see (`staffIds`, `deptIds`) apart from those who manage. Both groups are sent even if a
    // single switch changed, so the setting passed in has to be complete.
    const appConfig = {
      orgId: setting.org?.id,
      code: setting.application?.code,
      enable: setting.enable,
      allVisibleFlag: setting.allVisibleFlag,
      staffIds: idsOf(setting.staffs),
      deptIds: idsOf(setting.departments),
      manageStaffIds: idsOf(setting.manageStaffs),
      manageDeptIds: idsOf(setting.manageDepartments),
    };
    const variables = { companyId: appStore.companyId, appConfig };
    return this.graphClient.mutateWrap({ mutation: ModifyApplication, variables });
  }
}

export default new AppAuthStore({ loading: false });
