/*
 * Asks the server for companies, departments, projects, friends and certified people. Where a read
 * falls back to the company or project in `appStore`, it does so at the moment of the call. Lists
 * are taken out with `itemsOf`, save by the two methods that return the whole answer of
 * `queryWrap`. `ask` yields the value of a query's one field, while `queryWrap` yields the answer
 * with all its fields, which the queries with several of them need.
 */
import { BaseStore } from "@/core/data/BaseStore";
import {
  graphql,
  type ItemOf,
  itemsOf,
  type ResultOf,
  type VariablesOf,
} from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import {
  GetCompanyDepartments,
  GetContacts,
  GetProjectMembers,
  GetProjectStaffs,
  SearchCompanyStaffs,
  SearchContacts,
  SearchProjectStaffs,
} from "./contactGql";

const GetProjectBuildChiefListGql = graphql(`
  query getProjectBuildChiefList($name: String, $projectId: String!) {
    getProjectBuildChiefList(name: $name, projectId: $projectId) {
      id
      name
      position
      positionStr
    }
  }
`);

const GetSpecialPersonAndBuildChief = graphql(`
  query getSpecialPersonAndBuildChief(
    $projectId: String!
    $name: String
    $buildOrgId: String
    $day: Int
    $isExpire: Boolean
  ) {
    getSpecialPersonAndBuildChief(
      projectId: $projectId
      name: $name
      buildOrgId: $buildOrgId
      day: $day
      isExpire: $isExpire
    ) {
      id
      name
      certificateName
      certificateCode
      certificateDate
      personType
      isEffective
      effectiveMsg
    }
  }
`);

const GetStandardUnitGql = graphql(`
  query getStandardUnit {
    getStandardUnit {
      name
      groupName
      orderSeq
    }
  }
`);

export type BuildChief = ItemOf<
  ResultOf<typeof GetProjectBuildChiefListGql>["getProjectBuildChiefList"]
>;
export type PersonCertificate = ItemOf<
  ResultOf<typeof GetSpecialPersonAndBuildChief>["getSpecialPersonAndBuildChief"]
>;

interface DepartmentsOf {
  companyId?: string;
  deptId?: string;
  /** Departments outside of which nobody is shown; an empty list is no limit. */
  manageDeptIds?: string[];
}

/** The reads behind every way of choosing people. It keeps nothing between them. */
export class ContactBaseStore extends BaseStore {
  /** A company's top departments, or one with what lies right below it. */
  async getCompanyDepartments({ companyId, ...limits }: DepartmentsOf) {
    // `companyId` is taken out of `limits` first, so the spread can't put an empty id back over
    // the fallback. `||` rather than `??` makes an empty string fall back, too.
    const variables = { companyId: companyId || appStore.companyId, ...limits };
    return itemsOf(await this.graphClient.ask(GetCompanyDepartments, variables));
  }

  /** A project with its members; an application's code narrows them to who may act in it. */
  async getProject({ projectId, appCode = "" }: { projectId?: string; appCode?: string }) {
    const variables = { projectId: projectId || appStore.projectId, appCode };
    // `ask` gives the project itself, so `name` and `members` are read straight from it; without a
    // project in the answer the name is empty.
    const data = await this.graphClient.ask(GetProjectMembers, variables);
    return { name: data?.name ?? "", members: itemsOf(data?.members) };
  }

  /** The company's people who work on a project. */
  async getProjectStaffs(of: { projectId?: string; companyId?: string }) {
    const variables = {
      projectId: of.projectId || appStore.projectId,
      companyId: of.companyId || appStore.companyId,
    };
    // The query has two fields, so the whole answer is needed: the people come from
    // `getProjectStaffs`, the name from `getProject`.
    const data = await this.graphClient.queryWrap({ query: GetProjectStaffs, variables });
    return { name: data.getProject?.name ?? "", staffs: itemsOf(data.getProjectStaffs) };
  }

  /** The user's own companies, projects and friends. */
  async getUser() {
    const variables = { id: appStore.userId };
    const user = await this.graphClient.ask(GetContacts, variables);
    return {
      companies: itemsOf(user?.myCompanies),
      projects: itemsOf(user?.memberProjects),
      friends: itemsOf(user?.contacts),
    };
  }

  /**
   * Without `manageDeptIds` an empty list is sent, so the search covers the whole company.
   */
  async searchCompanyStaffs(name: string, { companyId, manageDeptIds = [] }: DepartmentsOf) {
    const variables = { name, companyId: companyId || appStore.companyId, manageDeptIds };
    return itemsOf(await this.graphClient.ask(SearchCompanyStaffs, variables));
  }

  async searchProjectStaffs(name: string, projectId?: string) {
    const variables = { name, projectId: projectId || appStore.projectId };
    const data = await this.graphClient.ask(SearchProjectStaffs, variables);
    return itemsOf(data?.members);
  }

  /** Everybody whom the user may reach. */
  async searchContacts(name: string) {
    const variables = { name, id: appStore.userId };
    // One request brings three lists, which are returned apart; nothing here merges somebody who
    // stands in two of them.
    const data = await this.graphClient.queryWrap({ query: SearchContacts, variables });
    return {
      staffs: itemsOf(data.searchCompanyStaffsForContact),
      members: itemsOf(data.searchProjectMembersForContact),
      friends: itemsOf(data.getUser?.contacts),
    };
  }

  /**
   * Returns the whole answer, so the caller reads the field `getProjectBuildChiefList` from it and
   * deals with a null list.
   */
  getProjectBuildChiefList(variables: VariablesOf<typeof GetProjectBuildChiefListGql>) {
    return this.graphClient.queryWrap({ query: GetProjectBuildChiefListGql, variables });
  }

  /**
   * Unlike the project reads above, it takes nothing from `appStore`: the caller must give
   * `projectId`.
   */
  async getSpecialPersonAndBuildChief(
    variables: VariablesOf<typeof GetSpecialPersonAndBuildChief>,
  ) {
    return itemsOf(await this.graphClient.ask(GetSpecialPersonAndBuildChief, variables));
  }

  getStandardUnit() {
    return this.graphClient.queryWrap({ query: GetStandardUnitGql });
  }
}

export default new ContactBaseStore({ loading: false });
