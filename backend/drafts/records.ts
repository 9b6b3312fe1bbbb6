import type { Database } from "../core/database";

/** That a record isn't submitted yet. */
interface DraftRow {
  id: string;
  /** Ids are unique among the records of one kind only. */
  recordId: string;
  draftType: string;
  projectId: string;
  /** The member whose draft it is. */
  personId: string;
  title: string;
  createTime: string;
}

declare module "../core/database" {
  interface Records {
    drafts: DraftRow;
  }
}

type DraftKey = Pick<DraftRow, "recordId" | "draftType">;

export const draftOf = (db: Database, { recordId, draftType }: DraftKey) =>
  db.of("drafts").find((row) => row.recordId === recordId && row.draftType === draftType);

export function forgetDraft(db: Database, record: DraftKey) {
  const draft = draftOf(db, record);
  if (draft) db.of("drafts").delete(draft.id);
}
