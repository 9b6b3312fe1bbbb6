/** Where something was done on site, and by whom. */
export interface Place {
  unitEngineerId: string;
  buildOrgId: string;
  /** The names behind the two ids. */
  backupName: { unitEngineerName: string; buildOrgName: string };
  location: string;
  operation: string;
}

export const emptyPlace: Place = {
  unitEngineerId: "",
  buildOrgId: "",
  backupName: { unitEngineerName: "", buildOrgName: "" },
  location: "",
  operation: "",
};

/** Where something new is proposed to be: where its record is, or the newest one in the project. */
export const isProposed = (field: string) =>
  ["unitEngineerId", "buildOrgId", "backupName", "location"].includes(field);
