/*
 * Asks the server about the user's companies, projects and applications, and sends new
 * applications to join. Reads go through `graphClient.ask`, whose answer is the content of the
 * query's root field, and lists are then unwrapped with `itemsOf`. Writes go through `mutateWrap`
 * and are handed back as they are. The user's id and mobile number are taken from `appStore` at
 * each call, so a call made after a change of user asks for the new one.
 */
import graphClient from "@/core/data/GraphqlClient";
import {
  graphql,
  type ItemOf,
  itemsOf,
  type ResultOf,
  type VariablesOf,
} from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";

/**
 * `myPose` is what MyCompany groups by, and `myStaff` is needed when another company takes the
 * place of one that was left.
 */
const GetMyCompanies = graphql(`
  query getMyCompanies($userId: String) {
    getUser(id: $userId) {
      id
      myCompanies {
        id
        name
        logo
        owner {
          id
          name
          mobile
        }
        myPose
        myStaff {
          id
          name
        }
      }
    }
  }
`);

/**
 * `managerMember.id` identifies the membership; the person is `managerMember.user.id`, and that is
 * the one to compare with the user's id.
 */
const GetMyProjects = graphql(`
  query getMemberProjects($userId: String) {
    getUser(id: $userId) {
      id
      memberProjects {
        id
        name
        region {
          fullName
        }
        managerMember {
          id
          user {
            id
          }
        }
      }
    }
  }
`);

const GetCompanyList = graphql(`
  query getCompanyList($name: String!) {
    getCompanies(name: $name) {
      id
      name
      isAuth
      region {
        name
        parent {
          fullName
        }
      }
      logo
    }
  }
`);

/**
 * The picture is called `logoUrl` here but `logo` in the lists, so the two results can't stand in
 * for one another.
 */
const GetCompany = graphql(`
  query getCompanyById($id: String!) {
    getCompanyById(id: $id) {
      id
      name
      logoUrl
    }
  }
`);

const GetProject = graphql(`
  query getProject($id: String!) {
    getProject(id: $id) {
      id
      name
    }
  }
`);

const ApplyToCompany = graphql(`
  mutation companyJoinApplyCreate($form: StaffJoinApplyInput!) {
    companyJoinApplyCreate(form: $form) {
      id
    }
  }
`);

const ApplyToProject = graphql(`
  mutation projectJoinApplyCreate($form: MemberJoinApplyInput!) {
    projectJoinApplyCreate(form: $form) {
      id
    }
  }
`);

const GetApplications = graphql(`
  query getCompanyJoinApplies($mobile: String, $pageable: Pageable) {
    getCompanyJoinApplies(mobile: $mobile, pageable: $pageable) {
      items {
        id
        company {
          id
          name
          logo
        }
        status
        applyTime
        auditOpinion
      }
    }
  }
`);

/**
 * One entry of the search result, derived from the query so that the two can't drift apart.
 */
export type FoundCompany = ItemOf<ResultOf<typeof GetCompanyList>["getCompanies"]>;

/** Where the user belongs, and the ways to belong elsewhere. It keeps nothing. */
const membershipStore = {
  // The query's root is the user, so the companies are one level down in the answer. Without an
  // answer `itemsOf` gets undefined.
  async getMyCompanies() {
    const variables = { userId: appStore.userId };
    const answer = await graphClient.ask(GetMyCompanies, variables);
    return itemsOf(answer?.myCompanies);
  },

  async getMemberProjects() {
    const variables = { userId: appStore.userId };
    const answer = await graphClient.ask(GetMyProjects, variables);
    return itemsOf(answer?.memberProjects);
  },

  // Here the root field is the list itself, so there is nothing to step into.
  async getCompanyListByName(name: string) {
    return itemsOf(await graphClient.ask(GetCompanyList, { name }));
  },

  getCompanyById(id: string) {
    return graphClient.ask(GetCompany, { id });
  },

  // A project has no picture of its own in this query. The added `logoUrl: null` gives it the same
  // fields as a company, so ApplyJoin can read either without telling them apart; a missing answer
  // is passed on as it is.
  async getProject(id: string) {
    const answer = await graphClient.ask(GetProject, { id });
    return answer && { ...answer, logoUrl: null };
  },

  // The mutation's input type sets the shape of the form, here with a `companyId` and in the
  // project's counterpart with a `projectId`.
  companyJoinApplyCreate(form: VariablesOf<typeof ApplyToCompany>["form"]) {
    return graphClient.mutateWrap({ mutation: ApplyToCompany, variables: { form } });
  },

  projectJoinApplyCreate(form: VariablesOf<typeof ApplyToProject>["form"]) {
    return graphClient.mutateWrap({ mutation: ApplyToProject, variables: { form } });
  },

  /** The user's own applications to companies, the latest first. */
  async getApplyList() {
    // Applications are looked up by mobile number, not by user id. One page of up to 999 stands
    // for the whole list, as no second page is asked for.
    const variables = {
      mobile: appStore.user?.mobile,
      pageable: { page: 0, size: 999, order: "id|desc" },
    };
    const answer = await graphClient.ask(GetApplications, variables);
    return itemsOf(answer?.items);
  },
};

export default membershipStore;
