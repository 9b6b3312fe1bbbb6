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

export function forgetDraft(
  db: Database,
  { recordId, draftType }: Pick<DraftRow, "recordId" | "draftType">,
) {
  const draft = db
    .of("drafts")
    .find((row) => row.recordId === recordId && row.draftType === draftType);
  if (draft) db.of("drafts").delete(draft.id);
}
