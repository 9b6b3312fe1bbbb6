/**
 * Describes a project's tree of phases and work packages and the documents filed under them, and
 * adds both row types to Records, the database's list of collections.
 */
export interface PhaseWorkRow {
  id: string;
  projectId: string;
  /** "0" at the top. */
  parentId: string;
  name: string;
  isWorkPackage: boolean;
  planStartDate: string;
  planEndDate: string;
  status: string;
  progress: number;
  principalId: string;
}

export interface PhaseDocRow {
  id: string;
  projectId: string;
  phaseWorkId: string;
  /** The file's key in the object store. */
  key: string;
  fileName: string;
  size: number;
  submitMemberId: string;
  approveMemberId: string;
  uploadTime: string;
  launchTime: string;
  /**
   * Seeded as "" while the document waits for its approval.
   */
  approveTime: string;
  remark: string;
  status: string;
  isArchive: boolean;
}

declare module "../core/database" {
  interface Records {
    phaseWorks: PhaseWorkRow;
    phaseDocs: PhaseDocRow;
  }
}
