interface TownVillageRow {
  id: string;
  projectId: string;
  name: string;
  townshipType: "Town" | "Village";
}

interface ResidentRow {
  id: string;
  villageId: string;
  name: string;
  number: string;
}

/** What was installed of a village's retrofit: equipment in a house, pipe, or boxes. */
export interface InstallRow {
  id: string;
  projectId: string;
  villageId: string;
  residentId: string;
  installTime: string;
  installUser: string;
  buildOrgId: string;
  checkUserId: string;
  installLength: number;
  installCount: number;
  installType: string;
  remark: string;
  photos: object[];
  /** Whoever wrote it first. */
  userId: string;
  isCommit: boolean;
  commitUserId: string;
  commitTime: string;
}

declare module "../core/database" {
  interface Records {
    townVillages: TownVillageRow;
    residents: ResidentRow;
    installs: InstallRow;
  }
}
