import { itemsOf } from "@/core/data/graphql";
import type { AppRight } from "@/core/session/records";
import type { AppGroup, Application, ApplicationsUser } from "./homeGql";

/** The groups of the company and of the project that the answer is about. */
export function groupsOf(user: ApplicationsUser | null | undefined) {
  return {
    companyApps: itemsOf<AppGroup>(user?.myCompanies?.[0]?.myStaff?.myCompanyAppGroups),
    projectApps: itemsOf<AppGroup>(user?.memberProjects?.[0]?.myMember?.myProjectAppGroups),
  };
}

/** Every right of the user, hidden applications included; the company's come last. */
export function rightsOf(user: ApplicationsUser | null | undefined): AppRight[] {
  const { companyApps, projectApps } = groupsOf(user);
  return [...projectApps, ...companyApps].flatMap((group) =>
    itemsOf(group.applications).map(
      (right) => ({ ...right, application: right.application ?? {} }) as AppRight,
    ),
  );
}

/** The common applications that the user may still see. */
export function keepVisible(commonApps: readonly Application[], rights: readonly AppRight[]) {
  const visible = new Map(rights.map((right) => [right.application.code, right.isVisible]));
  return commonApps.filter(({ code }) => code && visible.get(code) === true);
}
