import { graphql, type ItemOf, type ResultOf } from "@/core/data/graphql";

const AccountFields = graphql(`
  fragment AccountFields on User {
    id
    name
    avatar
    imAccount
    isActive
    mobile
  }
`);

const StaffFields = graphql(
  `
    fragment StaffFields on Staff {
      id
      name
      mobile
      isExternal
      sex
      position
      email
      address
      residence
      idNumber
      education
      startJobDate
      code
      isActive
      isShowMobile
      professional
      remark
      entryDate
      birthDate
      user {
        ...AccountFields
      }
      department {
        isIndependent
        id
        name
        parentId
        isSubsidiary
        manager {
          id
          name
        }
      }
      partTimeDepts {
        department {
          id
          name
        }
        position
      }
    }
  `,
  [AccountFields],
);

const DepartmentFields = graphql(`
  fragment DepartmentFields on Department {
    id
    name
    isIndependent
    parentId
    isSubsidiary
    staffNum
    manager {
      id
      name
    }
    parent {
      id
      name
      isSubsidiary
    }
  }
`);

const MemberFields = graphql(
  `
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
        ...AccountFields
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

export const GetCompanyDepartments = graphql(
  `
    query getCompanyDepartments($companyId: String!, $manageDeptIds: [String], $deptId: String) {
      getCompanyDepartments(companyId: $companyId, manageDeptIds: $manageDeptIds, deptId: $deptId) {
        ...DepartmentFields
        directChildren {
          ...DepartmentFields
        }
        staffs {
          ...StaffFields
        }
      }
    }
  `,
  [DepartmentFields, StaffFields],
);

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
        ...StaffFields
      }
    }
  `,
  [StaffFields],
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
        ...StaffFields
      }
      searchProjectMembersForContact(name: $name) {
        ...MemberFields
      }
    }
  `,
  [FriendFields, StaffFields, MemberFields],
);

type ContactsUser = NonNullable<ResultOf<typeof GetContacts>["getUser"]>;

export type TopDepartment = ItemOf<ResultOf<typeof GetCompanyDepartments>["getCompanyDepartments"]>;
export type Department = ItemOf<TopDepartment["directChildren"]>;
export type Staff = ItemOf<TopDepartment["staffs"]>;
export type Member = ItemOf<
  NonNullable<ResultOf<typeof GetProjectMembers>["getProject"]>["members"]
>;
export type ProjectStaff = ItemOf<ResultOf<typeof GetProjectStaffs>["getProjectStaffs"]>;
export type Friend = ItemOf<ContactsUser["contacts"]>;
export type ContactCompany = ItemOf<ContactsUser["myCompanies"]>;
export type ContactProject = ItemOf<ContactsUser["memberProjects"]>;
/** Whoever has an account, with whether they use it. */
export type Account = NonNullable<Member["user"]>;
