/*
 * Serves a project's received documents: the fixed list of types, a filtered page, a single
 * record, and create, edit and delete. Edit and delete go through ownDoc, which finds the row and
 * checks the caller's right before anything changes; create checks the project named in the form.
 * Rows keep the bare code of their type, and the resolvers at the end turn codes into objects when
 * a record is read.
 */
import { type Context, defineArea } from "../core/area";
import { type Pageable, pageOf } from "../core/collection";
import { now } from "../core/days";
import { notFound } from "../core/errors";
import { seen } from "../people/rights";
import { mayManageProject } from "../project/rights";
import { postTypeOf } from "./postTypes";
import type { PostDocRow, RcvDocRow } from "./records";
import { receivedTypeOf, receivedTypes } from "./titles";

/** Only the project's managers keep the register. */
function ownDoc(id: string, context: Context) {
  const doc = context.db.of("rcvDocs").get(id);
  if (!doc) throw notFound("收文");
  mayManageProject(doc.projectId, context);
  return doc;
}

interface Query {
  projectId: string;
  key?: string;
  receiveType?: string;
  pageable?: Pageable;
}

export const rcvDocs = defineArea({
  query: {
    getProjectRcvDocumentTypes: () => receivedTypes,
    getProjectRcvDocuments: (query: Query, context) => {
      const { projectId, key, receiveType, pageable } = query;
      // An omitted key or receiveType filters nothing. The key may stand in the title or the code,
      // so "HF" finds HF-001.
      const rows = context.db
        .of("rcvDocs")
        .filter((doc) => doc.projectId === projectId)
        .filter((doc) => !key || `${doc.title} ${doc.code}`.includes(key))
        .filter((doc) => !receiveType || doc.receiveType === receiveType);
      return pageOf(rows, pageable);
    },
    getProjectRcvDocument: ({ id }, context) => seen(context.db.of("rcvDocs").get(id), context),
  },

  mutation: {
    projectRcvDocumentCreate: ({ form: { id: _, ...form } }, context) => {
      mayManageProject(form.projectId, context);
      const createTime = now();
      // The order of the spreads decides: the form may replace the two defaults but not
      // createTime.
      return context.db.of("rcvDocs").insert({ postDocId: "", files: [], ...form, createTime });
    },
    projectRcvDocumentEdit: ({ form }, context) => {
      const doc = ownDoc(form.id, context);
      // The last argument puts the project back, so an edit can't move a document to another one.
      return Object.assign(doc, form, { projectId: doc.projectId });
    },
    projectRcvDocumentDelete: ({ id }, context) =>
      context.db.of("rcvDocs").delete(ownDoc(id, context).id),
  },

  types: {
    AnsweredDocument: { postDocType: ({ postTypeId }: PostDocRow) => postTypeOf(postTypeId) },
    ReceivedDocument: {
      receiveType: (doc: RcvDocRow) => receivedTypeOf(doc.receiveType) ?? null,
    },
  },
});
