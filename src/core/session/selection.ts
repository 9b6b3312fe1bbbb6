import type { AppRight, Project, StaffRef } from "./records";

type Text = string | null | undefined;

export interface ProjectAnswer {
  id: Text;
  name: Text;
  myMember?: {
    id: Text;
    name: Text;
    manager?: boolean | null;
    myProjectApps?: readonly unknown[] | null;
  } | null;
}

/** A person's record as `AppStore` keeps it; empty for who has none. */
export const staffOf = (staff?: { id: Text; name: Text } | null): StaffRef => ({
  id: staff?.id ?? "",
  name: staff?.name ?? "",
});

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
