/*
 * Serves a project's phases, their work packages and the documents filed under them, and lets the
 * appointed approver decide on a document. Queries by id and the approval go through docOf, which
 * turns a document that can't be had into a refusal, while lists start from docsIn and narrow it
 * down. An approval changes the stored row first and then notifies the submitter. The type
 * resolvers work out at reading time what the rows don't hold, such as the preview address.
 */
import { type Context, defineArea } from "../core/area";
import { pageOf } from "../core/collection";
import { now } from "../core/days";
import { notAllowed, notFound, Refusal } from "../core/errors";
import { store } from "../files/store";
import { notify } from "../messaging/notify";
import { memberRef } from "../people/memberRef";
import { mustBelong, seen } from "../people/rights";
import type { PhaseDocRow, PhaseWorkRow } from "./records";
import { seedPhaseWork } from "./seed";

/**
 * Unknown ids and rows that seen gives nothing for end in the same refusal, so callers can rely on
 * having a document.
 */
function docOf(id: string, context: Context) {
  const doc = seen(context.db.of("phaseDocs").get(id), context);
  if (!doc) throw notFound("文件");
  return doc;
}

const docsIn = (projectId: string, { db }: Context) =>
  db.of("phaseDocs").filter((doc) => doc.projectId === projectId);

export default defineArea({
  after: ["people", "project"],
  seed: seedPhaseWork,
  behindIds: { phaseWork: "phaseWorks", submitMember: "members", approveMember: "members" },

  query: {
    // With parentId "0" this lists the phases, with a phase's id its work packages.
    getProjectPhaseWorkList: ({ parentId, projectId }, { db }) =>
      db
        .of("phaseWorks")
        .filter((work) => work.projectId === projectId && work.parentId === parentId),
    getProjectPhaseWorkDocFileList: ({ phaseWorkId, projectId }, context) =>
      docsIn(projectId, context).filter((doc) => doc.phaseWorkId === phaseWorkId),
    getProjectPhaseWorkDocFilePage: ({ projectId, status, approveMemberId, pageable }, context) => {
      // Several states come in one string: "WaitAudit|Rejected" keeps documents in either. Without
      // a status, documents in every state stay.
      const states = status?.split("|");
      const docs = docsIn(projectId, context)
        .filter((doc) => !states || states.includes(doc.status))
        .filter((doc) => !approveMemberId || doc.approveMemberId === approveMemberId)
        .map((doc) => Object.assign(doc, { date: doc.launchTime }));
      return pageOf(docs, pageable);
    },
    getProjectPhaseWorkDocFile: ({ id }, context) => docOf(id, context),
    postPhaseWorkFile: ({ id }, context) => {
      const { key, fileName, size } = docOf(id, context);
      const file = { fileName, fileSize: size, fileKey: key };
      // The file reaches the user who asks as a message that carries its key, not as the answer to
      // this call.
      notify(context.db, context.userId, { type: "File", msgName: "文件下载", ...file });
      return true;
    },
  },

  mutation: {
    approvePhaseWorkDocFile: ({ id, form }, context) => {
      const doc = docOf(id, context);
      // approveMemberId is the id of a project membership, so it is compared with the caller's
      // member and not with the user id.
      if (mustBelong(doc.projectId, context).id !== doc.approveMemberId) throw notAllowed();
      // A decision is final: a document that is already Published or Rejected can't be decided
      // again.
      if (doc.status !== "WaitAudit") throw new Refusal("WRONG_STATE", "文件已审批");
      // Any status other than "Published" counts as a rejection.
      const isPassed = form.status === "Published";
      Object.assign(doc, {
        remark: form.remark ?? "",
        status: isPassed ? "Published" : "Rejected",
        approveTime: now().slice(0, 16),
      });
      // Messages go to users but the document names a member, hence the step through members. If
      // that member is gone, the decision stands and nobody is told.
      const submitter = context.db.of("members").get(doc.submitMemberId)?.userId;
      if (submitter) {
        notify(context.db, submitter, {
          type: "ProjectPhaseWork",
          msgName: "阶段工作",
          title: `阶段工作资料${isPassed ? "已通过" : "未通过"}审批`,
          content: doc.fileName,
          keyId: doc.id,
        });
      }
      return doc;
    },
  },

  types: {
    PhaseWork: {
      principalMember: (work: PhaseWorkRow, _, { db }) => memberRef(db, work.principalId),
    },
    PhaseWorkDoc: {
      // Archiving hides the status without overwriting it.
      statusNew: ({ isArchive, status }: PhaseDocRow) => (isArchive ? "Archived" : status),
      // The type follows from the file name alone, in either case of letters: "a.JPG" is a Pic,
      // "a.docx" is Other with the ext "docx". The store's address is encoded so that its own
      // special characters stay inside the file parameter.
      file: ({ key, fileName, size }: PhaseDocRow, _, { origin }) => ({
        uri: key,
        fileType: /\.(jpe?g|png)$/i.test(fileName) ? "Pic" : "Other",
        fileName,
        ext: fileName.split(".").at(-1),
        size,
        previewUri: `${origin}/console/preview?file=${encodeURIComponent(store.urlOf(key))}`,
      }),
    },
  },
});
