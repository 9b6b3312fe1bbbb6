/** What a figure of a dashboard counted: the tab it belongs to, and a state of problems. */
export interface WorkBoard {
  curIdx?: number;
  status?: string;
}

/** What each tab of a dangerous work is told. */
export interface WorkTabProps {
  id: string;
  /** The work's project. Only in the current one are patrols and problems begun. */
  projectId: string;
  name?: string;
  board?: WorkBoard;
}
