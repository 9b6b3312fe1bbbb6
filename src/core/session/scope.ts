import graphClient from "@/core/data/GraphqlClient";
import { graphql } from "@/core/data/graphql";
import appStore from "./AppStore";
import type { AppRight } from "./records";

interface Rights {
  /** Whether the user manages an application there. */
  getAuth(code: string): boolean;
  getHighAuth(code: string): boolean;
}

/** Where a record lives: its project, the user's own member record in it, and the user's rights there. */
export interface ProjectScope extends Rights {
  readonly projectId: string;
  readonly name: string;
  readonly memberId: string;
  readonly memberName: string;
  readonly isManager: boolean;
}

/** Where a company's record lives, and who the user is and what they may do there. */
export interface CompanyScope extends Rights {
  readonly companyId: string;
  readonly name: string;
  readonly staffId: string;
}

type Nullable<T> = { [K in keyof T]?: T[K] | null };

type Right = Nullable<Omit<AppRight, "application">> & {
  application?: Nullable<AppRight["application"]> | null;
};

/** The `project` of a record, as far as its query asks for it. */
export interface RecordProject {
  id?: string | null;
  name?: string | null;
  myMember?: {
    id?: string | null;
    name?: string | null;
    manager?: boolean | null;
    myProjectApps?: readonly (Right | null)[] | null;
  } | null;
}

/** The `company` of a record, as far as its query asks for it. */
interface RecordCompany {
  id?: string | null;
  name?: string | null;
  myStaff?: {
    id?: string | null;
    myCompanyApps?: readonly (Right | null)[] | null;
  } | null;
}

const rightsOf = (apps: readonly (Right | null)[] | null | undefined): Rights => {
  const has = (code: string, right: "isManager" | "isHighManager") =>
    apps?.some((app) => app?.application?.code === code && app[right] === true) ?? false;
  return {
    getAuth: (code) => has(code, "isManager"),
    getHighAuth: (code) => has(code, "isHighManager"),
  };
};

/**
 * A record keeps its own project, whichever one the user works in now; only what is new, and so
 * has none yet, belongs to the current project.
 */
export function projectScope(project?: RecordProject | null): ProjectScope {
  if (project?.id) {
    const member = project.myMember;
    return {
      projectId: project.id,
      name: project.name ?? "",
      memberId: member?.id ?? "",
      memberName: member?.name ?? "",
      isManager: member?.manager ?? false,
      ...rightsOf(member?.myProjectApps),
    };
  }
  const { projectMemberId, projectMemberName, isProjectManager, name } = appStore.project;
  return {
    projectId: appStore.projectId,
    name: name ?? "",
    memberId: projectMemberId ?? "",
    memberName: projectMemberName ?? "",
    isManager: isProjectManager ?? false,
    ...rightsOf(appStore.allApps),
  };
}

export function companyScope(company?: RecordCompany | null): CompanyScope {
  if (company?.id) {
    return {
      companyId: company.id,
      name: company.name ?? "",
      staffId: company.myStaff?.id ?? "",
      ...rightsOf(company.myStaff?.myCompanyApps),
    };
  }
  return {
    companyId: appStore.companyId,
    name: appStore.company.name ?? "",
    staffId: appStore.staffId,
    ...rightsOf(appStore.allApps),
  };
}

/** What a record's document asks of its project, for `projectScope`. */
const ScopeProject = graphql(`
  fragment ScopeProject on Project {
    id
    name
    myMember {
      id
      name
      manager
      myProjectApps {
        application {
          code
        }
        isManager
      }
    }
  }
`);

const ProjectScopeGql = graphql(
  `
    query getProjectScope($projectId: String!) {
      getProject(id: $projectId) {
        ...ScopeProject
      }
    }
  `,
  [ScopeProject],
);

/** For records that only say which project they belong to. */
export async function readProjectScope(projectId?: string | null): Promise<ProjectScope> {
  if (!projectId || projectId === appStore.projectId) return projectScope();
  const variables = { projectId };
  return projectScope({ ...(await graphClient.ask(ProjectScopeGql, variables)), id: projectId });
}

/** Which member the user is in a project by now; "" for none. */
export const readMemberId = async (projectId: string) =>
  (await graphClient.ask(ProjectScopeGql, { projectId }))?.myMember?.id ?? "";

const CompanyScopeGql = graphql(`
  query getCompanyScope($companyId: String!) {
    getCompanyById(id: $companyId) {
      name
      myStaff {
        id
        myCompanyApps(platType: "APP") {
          application {
            code
          }
          isManager
          isHighManager
        }
      }
    }
  }
`);

/**
 * For what doesn't name its company itself, but is opened with its id. The current company needs
 * no reading.
 */
export async function readCompanyScope(companyId?: string | null): Promise<CompanyScope> {
  if (!companyId || companyId === appStore.companyId) return companyScope();
  const variables = { companyId };
  return companyScope({ ...(await graphClient.ask(CompanyScopeGql, variables)), id: companyId });
}
