import { graphql } from "@/core/data/graphql";
import type { AppRight, Company, Project, StaffRef } from "./records";

type Text = string | null | undefined;
type List<T> = readonly (T | null)[] | null | undefined;

interface Person {
  id?: Text;
  name?: Text;
}

interface CompanyAnswer extends Person {
  myPose?: Text;
  myStaff?: Person | null;
}

interface ProjectAnswer extends Person {
  myMember?:
    | (Person & { manager?: boolean | null; myProjectApps?: readonly unknown[] | null })
    | null;
}

/** Where a user belongs, as the back end lists it. */
export interface Belongings {
  myCompanies?: List<CompanyAnswer>;
  memberProjects?: List<ProjectAnswer>;
}

/** What the user works in, as `AppStore` keeps it. */
export interface Selection {
  company: Company;
  staff: StaffRef;
  project: Project;
}

function companyOf({ id, name, myPose }: CompanyAnswer): Company {
  return { companyId: id ?? "", name: name ?? "", myPose: myPose ?? "" };
}

/** What a document asks of a project for `projectOf`. */
export const OwnProject = graphql(`
  fragment OwnProject on Project {
    id
    name
    myMember {
      id
      name
      manager
      myProjectApps {
        application {
          id
          name
        }
        isVisible
        isManager
      }
    }
  }
`);

/** A project as the current one, with the user's own place in it. */
export function projectOf({ id, name, myMember: member }: ProjectAnswer): Project {
  const project: Project = { projectId: id ?? "", name: name ?? "" };
  if (!member) return project;
  return {
    ...project,
    projectMemberId: member.id ?? "",
    projectMemberName: member.name ?? "",
    myProjectApps: (member.myProjectApps ?? []) as AppRight[],
    isProjectManager: member.manager ?? false,
  };
}

/** The one with this id, else the first. */
const pick = <T extends Person>(list: List<T>, id: string) =>
  list?.find((item) => item?.id === id) ?? list?.[0];

/** The user goes on where they were, as long as they belong there. */
export function selectionOf(
  user: Belongings,
  last: { companyId: string; projectId: string },
): Selection {
  const company = pick(user.myCompanies, last.companyId);
  const projects = user.memberProjects?.filter((project) => project?.myMember);
  const project = pick(projects?.length ? projects : user.memberProjects, last.projectId);
  return {
    company: company ? companyOf(company) : {},
    staff: { id: company?.myStaff?.id ?? "", name: company?.myStaff?.name ?? "" },
    project: project ? projectOf(project) : {},
  };
}
