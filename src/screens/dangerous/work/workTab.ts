import appStore from "@/core/session/AppStore";
import type { ProjectScope } from "@/core/session/scope";

/** What a figure of a dashboard counted: the tab it belongs to, and a state of problems. */
export interface WorkBoard {
  curIdx?: number;
  status?: string;
}

/** What each tab of a dangerous work is told. */
export interface WorkTabProps {
  id: string;
  /** Where the work is. Who isn't a member there only looks on. */
  scope: ProjectScope;
  name?: string;
  board?: WorkBoard;
}

/** Patrols and problems are begun in the current project alone. */
export const mayBegin = ({ projectId, memberId }: ProjectScope) =>
  memberId !== "" && projectId === appStore.projectId;
