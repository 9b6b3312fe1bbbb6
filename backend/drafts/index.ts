import { defineArea } from "../core/area";

export interface DraftRow {
  id: string;
  projectId: string;
  /** The member whose draft it is. */
  personId: string;
  draftType: string;
}

declare module "../core/database" {
  interface Records {
    drafts: DraftRow;
  }
}

export default defineArea({
  query: {
    getDraftDocumentCount: ({ projectId, personId, draftType }, { db }) =>
      db
        .of("drafts")
        .filter((draft) => draft.projectId === projectId && draft.personId === personId)
        .filter((draft) => !draftType || draft.draftType === draftType).length,
  },
});
