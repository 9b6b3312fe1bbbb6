/*
 * Counts and pages one person's drafts in one project. Both queries share draftsOf, so the count
 * and the pages follow the same filters.
 */
import { defineArea } from "../core/area";
import { pageOf } from "../core/collection";
import type { Database } from "../core/database";
import { isWithin } from "../core/days";

interface Query {
  projectId?: string | null;
  personId?: string | null;
  draftType?: string | null;
  startDate?: string | null;
  endDate?: string | null;
}

/**
 * Project and person must match exactly, while type and dates narrow the result only when given.
 */
const draftsOf = (db: Database, { projectId, personId, draftType, ...days }: Query) =>
  db
    .of("drafts")
    .filter((draft) => draft.projectId === projectId && draft.personId === personId)
    .filter((draft) => !draftType || draft.draftType === draftType)
    .filter((draft) => isWithin(draft.createTime, days));

export default defineArea({
  query: {
    getDraftDocumentCount: (query, { db }) => draftsOf(db, query).length,
    // The caller gets the record's id in place of the draft's own; such ids are unique only
    // together with draftType.
    getDraftDocumentPage: ({ query }, { db }) =>
      pageOf(
        draftsOf(db, query).map((draft) => ({ ...draft, id: draft.recordId })),
        query.pageable,
      ),
  },
});
