/*
 * Handles a project's outgoing letters from draft to verdict. A letter starts as WaitCommit,
 * becomes WaitAudit when its submitter hands it to an auditor, and ends as Passed or Rejected; a
 * rejected one can be corrected and goes back to WaitAudit. Its office file is generated from its
 * fields and is generated again on edits for as long as nobody has written into it. Rows are
 * changed in place, and the auditor or submitter is notified after the change, since the notice is
 * built from the row.
 */
import { wordFile } from "../console/wordFile";
import { type Context, defineArea } from "../core/area";
import { type Pageable, pageOf } from "../core/collection";
import type { Database } from "../core/database";
import { isWithin, now } from "../core/days";
import { notAllowed, notFound, Refusal } from "../core/errors";
import { address } from "../files";
import { store } from "../files/store";
import { notify } from "../messaging/notify";
import { mustBelong, seen } from "../people/rights";
import { mayManageProject } from "../project/rights";
import { keepText } from "./companyDocs";
import { askAuditor, tellVerdict } from "./notices";
import { postTypeOf, postTypesOf } from "./postTypes";
import type { PostDocRow, RcvDocRow } from "./records";
import { postTitle, rcvTitle, receivedTypeOf } from "./titles";

/**
 * Treats a deleted letter like a missing one. It also returns the caller's member row in the
 * letter's project, because submitter and auditor are stored as member ids and not as user ids.
 */
function docOf(id: string, context: Context) {
  const doc = context.db.of("postDocs").get(id);
  if (!doc || doc.isDelete) throw notFound("发文");
  return { doc, member: mustBelong(doc.projectId, context) };
}

/**
 * The text of the file can be made before the row exists, so neither an id nor an address may be
 * needed for it.
 */
type NewRow = Omit<PostDocRow, "id" | "fileUrl">;

/** What the office file of a document says before anybody writes into it. */
function linesOf(db: Database, doc: NewRow) {
  // Follows the properties of the type and not the values given, so a property without a value
  // still gets its line, such as "事由：". An unknown type adds no such lines.
  const texts = postTypeOf(doc.postTypeId)?.extPropList.map(({ id, name }) => {
    const value = doc.extPropValues.find(({ extId }) => extId === id)?.value ?? "";
    return `${name}：${value}`;
  });
  return [
    postTitle(doc),
    `工程名称：${db.of("projects").get(doc.projectId)?.name ?? ""}`,
    `致：${doc.toOrgs.join("、")}`,
    ...(texts ?? []),
    `发文时间：${doc.postTime}`,
  ];
}

/** Makes the office file that a document is read, approved and printed as. */
export const writeFile = (db: Database, doc: NewRow) =>
  keepText(`${doc.code}.docx`, linesOf(db, doc));

/** Whether the file still says only what the document gave it. */
const isUntouched = (db: Database, doc: PostDocRow) =>
  store.get(doc.fileUrl)?.content.equals(wordFile(linesOf(db, doc))) ?? true;

type Form = Partial<PostDocRow> &
  Pick<PostDocRow, "projectId" | "postTypeId" | "code" | "postTime">;

function create({ id: _, ...form }: Form, context: Context) {
  const member = mustBelong(form.projectId, context);
  // The order matters: lists above the form are defaults that it may replace, while the fields
  // below it override whatever it says about submitter, auditor or status. An id in the form is
  // dropped.
  const doc = {
    toOrgs: [],
    extPropValues: [],
    relateList: [],
    files: [],
    ...form,
    submitterId: member.id,
    submitTime: now(),
    auditorId: "",
    auditTime: "",
    status: "WaitCommit" as const,
    isDelete: false,
  };
  // The file is written first, so the row is inserted with its address already set.
  return context.db.of("postDocs").insert({ ...doc, fileUrl: writeFile(context.db, doc) });
}

/** Its submitter, its auditor and the project's manager may correct a document. */
function edit({ id = "", ...form }: Form, context: Context) {
  const { doc, member } = docOf(id, context);
  // The right to manage the project is asked for only when the caller is neither submitter nor
  // auditor.
  if (![doc.submitterId, doc.auditorId].includes(member.id)) {
    mayManageProject(doc.projectId, context);
  }
  // Must be settled before the fields change, as the check rebuilds the text from the current ones
  // and compares it byte for byte with the file; afterwards an untouched file would look edited.
  // It relies on wordFile giving equal bytes for equal lines. A missing file counts as untouched
  // and is made again.
  const follows = isUntouched(context.db, doc);
  // The project is put back last, so a form cannot move the letter to another one.
  Object.assign(doc, form, { projectId: doc.projectId });
  if (follows) doc.fileUrl = writeFile(context.db, doc);
  return doc;
}

interface AuditQuery {
  projectId: string;
  auditMemberId: string;
  postTypeId?: string;
  startDate?: string;
  endDate?: string;
}

export function auditRows(query: AuditQuery, isDone: boolean, context: Context) {
  const { projectId, auditMemberId, postTypeId, startDate, endDate } = query;
  mustBelong(projectId, context);
  // There is no separate log: each entry is made from the letter itself and carries its id. The
  // comparison with isDone picks the side: for a Passed letter it is true === true in the
  // completed list, for one in WaitAudit false === false in the waiting list. A rejected letter
  // counts as completed until it is submitted again.
  return context.db
    .of("postDocs")
    .filter((doc) => doc.projectId === projectId && !doc.isDelete)
    .filter((doc) => doc.auditorId === auditMemberId && (doc.status !== "WaitAudit") === isDone)
    .filter((doc) => !postTypeId || doc.postTypeId === postTypeId)
    .filter((doc) => isWithin(doc.postTime, { startDate, endDate }))
    .map((doc) => ({
      logId: doc.id,
      type: "PostDoc",
      title: postTitle(doc),
      status: doc.status,
      projectId,
      commitMemberId: doc.submitterId,
      auditMemberId,
    }));
}

const repliesTo = ({ id }: PostDocRow, _: object, { db }: Context) =>
  db.of("rcvDocs").filter((received) => received.postDocId === id);

interface Query {
  projectId: string;
  key?: string;
  postTypeId?: string;
  status?: string;
  startDate?: string;
  endDate?: string;
  pageable?: Pageable;
}

export const postDocs = defineArea({
  query: {
    getProjectPostDocumentTypeList: ({ projectId }, { db }) => postTypesOf(db, projectId),
    getProjectPostDocuments: (query: Query, context) => {
      const { projectId, key, postTypeId, status, startDate, endDate, pageable } = query;
      // The search text is compared with the title as it is shown, not with a stored field.
      const rows = context.db
        .of("postDocs")
        .filter((doc) => doc.projectId === projectId && !doc.isDelete)
        .filter((doc) => !key || postTitle(doc).includes(key))
        .filter((doc) => !postTypeId || doc.postTypeId === postTypeId)
        .filter((doc) => !status || doc.status === status)
        .filter((doc) => isWithin(doc.postTime, { startDate, endDate }));
      return pageOf(rows, pageable);
    },
    getProjectPostDocument: ({ id }, context) => seen(context.db.of("postDocs").get(id), context),
    getPostDocWaitAuditLogs: (query, context) => auditRows(query, false, context),
    getPostDocCompletedLogs: (query, context) => auditRows(query, true, context),
  },

  mutation: {
    projectPostDocumentCreate: ({ form }, context) => create(form, context),
    projectPostDocumentEdit: ({ form }, context) => edit(form, context),
    projectPostDocumentReCommit: ({ form }, context) => {
      // Comes before the edit, so a refused resubmission leaves the letter unchanged.
      if (docOf(form.id, context).doc.status !== "Rejected") {
        throw new Refusal("WRONG_STATE", "只有已拒绝的发文可以重新提交");
      }
      // The edit brings its own check of who may do this. Clearing auditTime makes the old verdict
      // disappear from auditLog, and the auditor stays the same unless the form says otherwise.
      const doc = Object.assign(edit(form, context), { status: "WaitAudit", auditTime: "" });
      askAuditor(context.db, doc);
      return doc;
    },
    projectPostDocumentCommit: ({ id, auditorId }, context) => {
      const { doc, member } = docOf(id, context);
      if (doc.submitterId !== member.id) throw notAllowed();
      // A letter can be handed in once; after a rejection the way back is the resubmission above.
      if (doc.status !== "WaitCommit") throw new Refusal("WRONG_STATE", "发文已提交");
      // The auditor must be a member of the same project. An unknown id has no project and fails
      // here too.
      if (context.db.of("members").get(auditorId)?.projectId !== doc.projectId) {
        throw notFound("审核人");
      }
      Object.assign(doc, { auditorId, status: "WaitAudit" });
      askAuditor(context.db, doc);
      return doc;
    },
    projectPostDocumentAudit: ({ id, isPass }, context) => {
      const { doc, member } = docOf(id, context);
      if (doc.auditorId !== member.id) throw notAllowed();
      // A verdict is final for this round, so a second one can't overwrite it.
      if (doc.status !== "WaitAudit") throw new Refusal("WRONG_STATE", "发文已审核");
      const auditTime = now();
      Object.assign(doc, { status: isPass ? "Passed" : "Rejected", auditTime });
      // Has to follow the assignment, because the title of the notice depends on the new status.
      tellVerdict(context.db, doc);
      return doc;
    },
    projectPostDocumentReCreateFile: ({ id }, context) => {
      const { doc } = docOf(id, context);
      // Makes a new file even if somebody has written into the old one; the letter then no longer
      // points to that text.
      return Object.assign(doc, { fileUrl: writeFile(context.db, doc) });
    },
    projectPostDocumentDelete: ({ id }, context) => {
      const { doc } = docOf(id, context);
      mayManageProject(doc.projectId, context);
      // The row is only marked. Lists skip it, but it still counts for the next automatic number,
      // so its place is not given out again.
      doc.isDelete = true;
      return true;
    },
    projectPostDocumentPrint: ({ id }, context) => {
      const { doc } = docOf(id, context);
      // The key is what follows the last ".com/" in the address, decoded; an address without it is
      // used whole.
      const fileKey = decodeURIComponent(doc.fileUrl.split(".com/").at(-1) ?? "");
      const fileSize = store.get(doc.fileUrl)?.content.length;
      const file = { fileName: `${doc.code}.docx`, fileSize, fileKey };
      // The file goes to the caller as a notification, while the mutation itself just answers
      // true.
      notify(context.db, context.userId, { type: "File", msgName: "文件下载", ...file });
      return true;
    },
  },

  types: {
    PostDocumentFile: { uri: address },
    PostDocumentReply: {
      receiveType: ({ receiveType }: RcvDocRow) => receivedTypeOf(receiveType) ?? null,
    },
    PostDocument: {
      postDocType: (doc: PostDocRow) => postTypeOf(doc.postTypeId),
      relateList: (doc: PostDocRow, _, { db }) =>
        doc.relateList.map(({ relateId, isPost }) => {
          // isPost tells which table the id belongs to, as the same id may exist in both. If no
          // row is found, the title is empty.
          const post = isPost && db.of("postDocs").get(relateId);
          const received = !isPost && db.of("rcvDocs").get(relateId);
          const relateTitle = (post && postTitle(post)) || (received && rcvTitle(received)) || "";
          return { relateId, isPost, relateTitle };
        }),
      // The address is encoded because it travels as a parameter inside another address.
      file: ({ fileUrl: uri }: PostDocRow, _, { origin }) => ({
        uri,
        previewUri: `${origin}/console/preview?file=${encodeURIComponent(uri)}`,
      }),
      // An empty auditTime means no verdict yet, so the answer is null until there is one.
      auditLog: (doc: PostDocRow, _, { db }) =>
        doc.auditTime
          ? {
              isPass: doc.status === "Passed",
              auditTime: doc.auditTime,
              auditor: db.of("members").get(doc.auditorId),
            }
          : null,
      rcvDocs: repliesTo,
      // Gives just the first reply, or null where there is none.
      rcvDoc: (doc: PostDocRow, _, context) => repliesTo(doc, _, context)[0] ?? null,
    },
  },
});
