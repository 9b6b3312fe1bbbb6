/*
 * Holds the queries for companies, projects, staff and friends, and derives the record types from
 * their results, so a field added to a selection or dropped from it changes the types as well.
 * Fields that several queries share are fragments; a query that spreads one must also list it in
 * the array after its text. The results are nullable at several levels, which `NonNullable` and
 * `ItemOf` take off before the type of a single record is reached.
 */
import { graphql, type ItemOf, type ResultOf } from "@/core/data/graphql";

/** Somebody's account, with whether they use it. */
const AccountFields = graphql(`
  fragment AccountFields on ContactAccount {
    id
    name
    avatar
    imAccount
    isActive
    mobile
  }
`);

/**
 * A staff entry found by name: unlike one from `getCompanyDepartments`, its `user` also has
 * `isActive` and `mobile`.
 */
const FoundStaffFields = graphql(
  `
    fragment FoundStaffFields on FoundStaff {
      id
      name
      mobile
      isActive
      isShowMobile
      position
      user {
        ...AccountFields
      }
      department {
        id
        name
      }
    }
  `,
  [AccountFields],
);

const FriendFields = graphql(`
  fragment FriendFields on User {
    id
    name
    sex
    mobile
    avatar
    isFriend
    isActive
    companies
    imAccount
  }
`);

/**
 * Goes one level deep: `directChildren` come without staff or children of their own, so opening
 * one means asking again with its id as `deptId`.
 */
export const GetCompanyDepartments = graphql(`
  query getCompanyDepartments($companyId: String!, $manageDeptIds: [String], $deptId: String) {
    getCompanyDepartments(companyId: $companyId, manageDeptIds: $manageDeptIds, deptId: $deptId) {
      id
      name
      isSubsidiary
      staffNum
      directChildren {
        id
        name
        isSubsidiary
        staffNum
      }
      staffs {
        id
        name
        mobile
        isActive
        isShowMobile
        position
        user {
          id
          name
          avatar
          imAccount
        }
        department {
          id
          name
        }
      }
    }
  }
`);

/**
 * `user` spells out the same six fields as `AccountFields`, and `Account` is derived from here; a
 * change to one belongs in the other, too.
 */
const MemberFields = graphql(`
  fragment MemberFields on ProjectMember {
    id
    name
    isActive
    mobile
    isShowMobile
    project {
      id
      name
    }
    user {
      id
      name
      avatar
      imAccount
      isActive
      mobile
    }
  }
`);

export const GetProjectMembers = graphql(
  `
    query getProject($projectId: String!, $appCode: String) {
      getProject(id: $projectId) {
        id
        name
        members(appCode: $appCode) {
          ...MemberFields
        }
      }
    }
  `,
  [MemberFields],
);

/**
 * Two fields in one request: the people, and the project for its name. Its operation is called
 * `getProject` like two others here, so the name alone doesn't tell them apart.
 */
export const GetProjectStaffs = graphql(
  `
    query getProject($projectId: String!, $companyId: String!) {
      getProjectStaffs(projectId: $projectId, companyId: $companyId) {
        id
        name
        isActive
        mobile
        user {
          ...AccountFields
        }
      }
      getProject(id: $projectId) {
        id
        name
      }
    }
  `,
  [AccountFields],
);

export const GetContacts = graphql(
  `
    query getUser($id: String!) {
      getUser(id: $id) {
        id
        myCompanies(isMailList: true) {
          id
          name
          logoUrl
        }
        memberProjects {
          id
          name
          status
        }
        contacts {
          ...FriendFields
        }
      }
    }
  `,
  [FriendFields],
);

/**
 * `orgId` may be left out; `companyId` and `name` may not.
 */
export const SearchCompanyStaffs = graphql(
  `
    query searchCompanyStaffs(
      $companyId: String!
      $orgId: String
      $name: String!
      $manageDeptIds: [String]
    ) {
      searchCompanyStaffs(
        companyId: $companyId
        orgId: $orgId
        name: $name
        manageDeptIds: $manageDeptIds
      ) {
        ...FoundStaffFields
      }
    }
  `,
  [FoundStaffFields],
);

export const SearchProjectStaffs = graphql(
  `
    query getProject($projectId: String!, $name: String) {
      getProject(id: $projectId) {
        id
        name
        members(name: $name) {
          ...MemberFields
        }
      }
    }
  `,
  [MemberFields],
);

/**
 * `id` serves only the user's own contacts; the two other searches take nothing but the name.
 */
export const SearchContacts = graphql(
  `
    query searchContacts($id: String!, $name: String!) {
      getUser(id: $id) {
        id
        name
        contacts(name: $name) {
          ...FriendFields
        }
      }
      searchCompanyStaffsForContact(name: $name) {
        ...FoundStaffFields
      }
      searchProjectMembersForContact(name: $name) {
        id
        name
        isActive
        mobile
        isShowMobile
        project {
          id
          name
        }
        user {
          ...AccountFields
        }
      }
    }
  `,
  [FriendFields, FoundStaffFields, AccountFields],
);

type ContactsUser = NonNullable<ResultOf<typeof GetContacts>["getUser"]>;

type TopDepartment = ItemOf<ResultOf<typeof GetCompanyDepartments>["getCompanyDepartments"]>;
/**
 * Derived from `directChildren`, so it has neither `staffs` nor children.
 */
export type Department = ItemOf<TopDepartment["directChildren"]>;
type DepartmentStaff = ItemOf<TopDepartment["staffs"]>;
/** Somebody of a company; who was found by name comes with the account's number, too. */
export type Staff = Omit<DepartmentStaff, "user"> & {
  /**
   * `mobile` is optional since `getCompanyDepartments` doesn't select it on the account; there
   * only the staff entry's own `mobile` is at hand.
   */
  user: (NonNullable<DepartmentStaff["user"]> & { mobile?: string | null }) | null;
};
export type Member = ItemOf<
  NonNullable<ResultOf<typeof GetProjectMembers>["getProject"]>["members"]
>;
export type ProjectStaff = ItemOf<ResultOf<typeof GetProjectStaffs>["getProjectStaffs"]>;
export type Friend = ItemOf<ContactsUser["contacts"]>;
export type ContactCompany = ItemOf<ContactsUser["myCompanies"]>;
export type ContactProject = ItemOf<ContactsUser["memberProjects"]>;
/** Whoever has an account, with whether they use it. */
export type Account = NonNullable<Member["user"]>;
