/*
 * Publishes a company's documents to its staff and keeps track of who has read them. The targets
 * of a form, staff or departments, are resolved once at publishing into a list of receivers stored
 * on the document, each with a read time. Lists, read flags and counts are all derived from that
 * list, so later changes of staff don't alter it until the document is edited. Publishing, editing
 * and deleting are reserved for the company's owner.
 */
import { randomUUID } from "node:crypto";
import { wordFile } from "../console/wordFile";
import { type Context, defineArea } from "../core/area";
import { type Pageable, pageOf } from "../core/collection";
import type { Database } from "../core/database";
import { now } from "../core/days";
import { notAllowed, notFound } from "../core/errors";
import { store } from "../files/store";
import type { CompanyRow } from "../people/records";
import { tellReceivers } from "./notices";
import type { CompanyDocRow } from "./records";

export const receivedBy = (db: Database, companyId: string, userId: string) =>
  db
    .of("companyDocs")
    .filter((doc) => doc.companyId === companyId)
    .filter((doc) => doc.receivers.some((receiver) => receiver.userId === userId));

/**
 * An empty readTime means unread. Somebody who is not a receiver has not read it either.
 */
export const hasRead = (doc: CompanyDocRow, userId: string) =>
  doc.receivers.some((receiver) => receiver.userId === userId && receiver.readTime !== "");

/** Keeps the text of a document as the office page opens it. */
export function keepText(name: string, lines: readonly string[]) {
  // The random part keeps files of the same name apart, so a new text doesn't overwrite an earlier
  // one.
  const key = `documents/${randomUUID()}/${name}`;
  store.put(key, wordFile(lines));
  return store.urlOf(key);
}

function mayPublish(companyId: string, { db, userId }: Context) {
  // An unknown company has no owner to match and is refused in the same way.
  if (db.of("companies").get(companyId)?.ownerUserId !== userId) throw notAllowed();
}

function ownDoc(id: string, context: Context) {
  const doc = context.db.of("companyDocs").get(id);
  if (!doc) throw notFound("发文");
  // The right is checked against the company stored on the document, not against one named in the
  // request.
  mayPublish(doc.companyId, context);
  return doc;
}

interface Targets {
  targetStaffIds?: string[] | null;
  targetDeptIds?: string[] | null;
}

/** Everybody who gets a document: named, or in a department or one below it; "0" is all. */
export function receiversOf(db: Database, companyId: string, targets: Targets) {
  const { targetStaffIds, targetDeptIds } = targets;
  const departments = new Set(targetDeptIds ?? []);
  // Climbs from a department to its parents until one is a target or "0" is reached. With target 5
  // and a person in 9, whose parent is 5, the first step fails and the second matches. A
  // department that isn't found counts as lying directly under "0", so target "0" matches
  // everybody.
  const isIn = (deptId: string): boolean =>
    departments.has(deptId) ||
    (deptId !== "0" && isIn(db.of("departments").get(deptId)?.parentId ?? "0"));
  // Goes through the staff and not the targets, so somebody who is both named and in a chosen
  // department is listed once. Inactive staff are left out even when named.
  return db
    .of("staffs")
    .filter((staff) => staff.companyId === companyId && staff.isActive)
    .filter((staff) => targetStaffIds?.includes(staff.id) || isIn(staff.departmentId))
    .map((staff) => ({ staffId: staff.id, userId: staff.userId, readTime: "" }));
}

/**
 * The targets belong to the form only; what is stored in their place is the list of receivers.
 */
type Form = Omit<CompanyDocRow, "receivers"> & Targets;

/** Whoever has read the document before has still read it. */
function withReceivers(
  { targetStaffIds, targetDeptIds, ...fields }: Form,
  context: Context,
  before?: CompanyDocRow,
) {
  const { db } = context;
  // An edit cannot move a document to another company: the stored one wins over the form.
  const companyId = before?.companyId ?? fields.companyId;
  // Takes over the old entry with its readTime where the person was a receiver before. Whoever is
  // no longer a target drops out, and their read time is lost with them.
  const receivers = receiversOf(db, companyId, { targetStaffIds, targetDeptIds }).map(
    (receiver) => before?.receivers.find(({ staffId }) => staffId === receiver.staffId) ?? receiver,
  );
  // An edit also renews the time of publishing.
  return { ...fields, companyId, receivers, publishTime: now() };
}

interface Query {
  id?: string;
  type?: string;
  queryValue?: string;
  classifyId?: string;
  pageable?: Pageable;
}

/**
 * Resolves the documents field of a company, so the company comes from the parent and not from the
 * query.
 */
function managedDocs(company: CompanyRow, query: Query, context: Context) {
  const { id, type, queryValue, classifyId, pageable } = query;
  mayPublish(company.id, context);
  // The search text may stand in the title or in the code, and upper and lower case must match.
  const rows = context.db
    .of("companyDocs")
    .filter((doc) => doc.companyId === company.id)
    .filter((doc) => (!id || doc.id === id) && (!type || doc.type === type))
    .filter((doc) => !classifyId || doc.classifyId === classifyId)
    .filter((doc) => !queryValue || `${doc.title} ${doc.code}`.includes(queryValue));
  return pageOf(rows, pageable);
}

export const companyDocs = defineArea({
  query: {
    getMyCompanyReceiveDocs: ({ companyId, title, type, unread, pageable }, { db, userId }) =>
      pageOf(
        receivedBy(db, companyId, userId)
          .filter((doc) => doc.title.includes(title ?? "") && (!type || doc.type === type))
          .filter((doc) => !unread || !hasRead(doc, userId)),
        pageable,
      ),
    // One that has been revoked answers without an id.
    getCompanyDocument: ({ id }, context) => {
      const doc = context.db.of("companyDocs").get(id);
      if (!doc) return {};
      // Receivers may open the document; anybody else must have the right to publish.
      const isReceiver = doc.receivers.some(({ userId }) => userId === context.userId);
      if (!isReceiver) mayPublish(doc.companyId, context);
      return doc;
    },
    listClassify: ({ companyId }, { db }) =>
      db.of("docClasses").filter((row) => row.companyId === companyId),
  },

  mutation: {
    officialWPSDocCreate: ({ companyId }, context) => {
      mayPublish(companyId, context);
      // Starts with an empty file and answers with its full address, as the caller needs the
      // origin too.
      return context.origin + keepText("正文.docx", []);
    },
    officialDocCreate: ({ doc }, context) => {
      mayPublish(doc.companyId, context);
      const sent = context.db.of("companyDocs").insert(withReceivers(doc, context));
      tellReceivers(context.db, sent, context.userId);
      return sent;
    },
    officialDocEdit: ({ doc }, context) => {
      const before = ownDoc(doc.id, context);
      // The new receivers are worked out before anything is assigned, so the old list with its
      // read times is still there to be read.
      const sent = Object.assign(before, withReceivers(doc, context, before));
      // All receivers but the sender are told again after an edit, including those who have read
      // the document.
      tellReceivers(context.db, sent, context.userId);
      return sent;
    },
    officialDocRead: ({ id }, { db, userId }) => {
      const doc = db.of("companyDocs").get(id);
      if (!doc) throw notFound("发文");
      const receiver = doc.receivers.find((row) => row.userId === userId);
      // Keeps the time of the first reading; opening the document again changes nothing.
      if (receiver) receiver.readTime ||= now();
      return doc;
    },
    officialDocDelete: ({ id }, context) =>
      context.db.of("companyDocs").delete(ownDoc(id, context).id),
  },

  types: {
    Company: { documents: managedDocs },
    DocUser: {
      avatar: ({ avatar }: { avatar: string }, _, { origin }) => store.addressOf(avatar, origin),
    },
    CompanyDoc: {
      contentUrl: (doc: CompanyDocRow, _, { origin }) =>
        store.addressOf(doc.contentUrl ?? "", origin),
      published: () => true,
      publisher: (doc: CompanyDocRow, _, { db }) => db.of("staffs").get(doc.publisherId),
      // Department "0" stands for the company as a whole and so takes the company's name.
      dept: ({ deptId, companyId }: CompanyDocRow, _, { db }) =>
        deptId === "0"
          ? { id: "0", name: db.of("companies").get(companyId)?.name }
          : (db.of("departments").get(deptId) ?? null),
      // A revoked document arrives here as an empty object, so receivers may be missing; the same
      // holds for the read flag and the counts below.
      targets: (doc: CompanyDocRow, _, { db }) =>
        (doc.receivers ?? []).map(({ staffId, readTime }) => ({
          staff: db.of("staffs").get(staffId),
          readFlag: readTime !== "",
          readTime,
        })),
      myReadFlag: (doc: CompanyDocRow, _, { userId }) => doc.id && hasRead(doc, userId),
      havaReadNum: ({ receivers }: CompanyDocRow) =>
        receivers?.filter(({ readTime }) => readTime !== "").length,
      totalNum: ({ receivers }: CompanyDocRow) => receivers?.length,
    },
  },
});
