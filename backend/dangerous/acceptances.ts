/*
 * Keeps the acceptances of dangerous works from draft through submission to deletion.
 * `saveAcceptance` checks completeness when submitting, then the right to change a known row, and
 * updates or inserts it; after that it passes on the problems and renews the draft box entry, both
 * of which need the row's id. Submission goes one way: a submitted row can be saved again, but not
 * as a draft. Changing and deleting share one check of rights, and the list shows submitted rows
 * alone.
 */
import type { Context } from "../core/area";
import { type Pageable, pageOf } from "../core/collection";
import type { Database } from "../core/database";
import { notAllowed, notFound, Refusal } from "../core/errors";
import { localTime } from "../core/localTime";
import { forgetDraft } from "../drafts/records";
import { mustBelong } from "../people/rights";
import { keepProblemsOf, type ProblemForm } from "../problems/records";

type Text = string | null;

interface CheckItem {
  name?: Text;
  isPass?: boolean | null;
  isMaster?: boolean | null;
  desc?: Text;
}

interface AcceptFields {
  dangerEngineerId?: Text;
  content?: Text;
  checkItems?: CheckItem[] | null;
  files?: object[] | null;
  isPass?: boolean | null;
  remark?: Text;
  supervisorIds?: string[] | null;
  otherAcceptPerson?: Text;
  acceptTime?: Text;
}

/**
 * `commitTime` is an empty string as long as `isCommit` is false; `saveAcceptance` sets the two
 * together.
 */
export interface AcceptanceRow extends AcceptFields {
  id: string;
  projectId: string;
  /** The member who began it. */
  authorId: string;
  isCommit: boolean;
  commitTime: string;
}

declare module "../core/database" {
  interface Records {
    dangerousAcceptances: AcceptanceRow;
  }
}

interface AcceptForm extends AcceptFields {
  id?: Text;
  projectId: string;
  problems?: ProblemForm[] | null;
}

/**
 * Together with the acceptance's id this ties problems and draft entries to their acceptance.
 * Saving, deleting and the `problems` field in index.ts must use the same value, or they would
 * miss each other's rows.
 */
export const sourceType = "DangerAccept";

/** A draft is its author's; what was submitted belongs to those who accepted the work. */
function acceptanceToChange(id: string, context: Context) {
  const acceptance = context.db.of("dangerousAcceptances").get(id);
  if (!acceptance) throw notFound("验收");
  const member = mustBelong(acceptance.projectId, context);
  // The stored row decides, not the form: an author who isn't among the stored supervisors can't
  // change the acceptance after submission, and nobody can add themselves by sending a new list. A
  // submitted row with a null list lets nobody through.
  const mayChange = acceptance.isCommit
    ? acceptance.supervisorIds?.includes(member.id)
    : acceptance.authorId === member.id;
  if (!mayChange) throw notAllowed();
  return acceptance;
}

function refuseIncomplete({ problems, ...form }: AcceptForm, db: Database) {
  // The order is the order in which gaps are reported, one at a time: a form without check items
  // and without a time is refused for the check items. Having no problems is fine, but one
  // incomplete problem blocks the submission. Drafts don't come here, so they may have gaps.
  const missing = [
    [!db.of("dangerousWorks").get(form.dangerEngineerId), "请选择危大工程"],
    [!form.checkItems?.length, "请添加检查项"],
    [problems?.some((problem) => !problem.isComplete), "请完善问题"],
    [!form.supervisorIds?.length, "请选择验收人"],
    [!form.acceptTime, "请选择验收时间"],
  ] as const;
  const first = missing.find(([isMissing]) => isMissing);
  if (first) throw new Refusal("ACCEPTANCE_INCOMPLETE", first[1]);
}

export function saveAcceptance(form: AcceptForm, isCommit: boolean, context: Context) {
  const { db } = context;
  if (isCommit) refuseIncomplete(form, db);
  // `id` and `projectId` are taken out so that assigning `fields` to a known row leaves its
  // identity and project alone; `problems` are kept apart from the row.
  const { id, projectId, problems, ...fields } = form;
  const known = id ? acceptanceToChange(id, context) : undefined;
  // A submitted row may be submitted again, which renews its `commitTime`, but it can't return to
  // the draft state.
  if (known?.isCommit && !isCommit) throw new Refusal("ALREADY_COMMITTED", "验收已提交");
  const now = localTime(Date.now());
  const state = { isCommit, commitTime: isCommit ? now : "" };
  // For a new row `mustBelong` is evaluated before `insert` runs, so a refusal there leaves no row
  // behind.
  const acceptance = known
    ? Object.assign(known, fields, state)
    : db.of("dangerousAcceptances").insert({
        ...fields,
        ...state,
        projectId,
        authorId: mustBelong(projectId, context).id,
      });
  // The project comes from the row, because for a known acceptance the form's `projectId` is not
  // used.
  const source = { projectId: acceptance.projectId, sourceType, sourceId: acceptance.id };
  keepProblemsOf(db, { ...source, isDraft: !isCommit }, problems ?? []);

  const draft = { recordId: acceptance.id, draftType: sourceType };
  // The old entry goes first on each save: saving a draft again replaces its entry instead of
  // adding a second, and submitting leaves none.
  forgetDraft(db, draft);
  if (!isCommit) {
    const work = db.of("dangerousWorks").get(acceptance.dangerEngineerId);
    // The title joins what is there: a work and a content give "name content", one of them stands
    // alone without a space, and with neither the fixed title is used.
    db.of("drafts").insert({
      ...draft,
      projectId: acceptance.projectId,
      personId: acceptance.authorId,
      title: [work?.name, acceptance.content].filter(Boolean).join(" ") || "危大验收",
      createTime: now,
    });
  }
  return acceptance;
}

export function deleteAcceptance(id: string, context: Context) {
  const { db } = context;
  // Rights are checked before anything is removed, so a refusal leaves the problems, the draft
  // entry and the row untouched.
  const { projectId } = acceptanceToChange(id, context);
  keepProblemsOf(db, { projectId, sourceType, sourceId: id, isDraft: true }, []);
  forgetDraft(db, { recordId: id, draftType: sourceType });
  return db.of("dangerousAcceptances").delete(id);
}

interface Query {
  projectId: string;
  dangerTypeId?: Text;
  unitEngineerId?: Text;
  pageable?: Pageable | null;
}

/** What was submitted; drafts are found in their author's draft box alone. */
export function listAcceptances(db: Database, query: Query) {
  const { projectId, dangerTypeId, unitEngineerId, pageable } = query;
  const rows = db
    .of("dangerousAcceptances")
    .filter((row) => row.projectId === projectId && row.isCommit)
    .filter((row) => {
      // A row whose work is gone still shows without these two filters, but fails either of them,
      // since `undefined` matches no id.
      const work = db.of("dangerousWorks").get(row.dangerEngineerId);
      return (
        (!dangerTypeId || work?.typeId === dangerTypeId) &&
        (!unitEngineerId || work?.unitEngineerIds.includes(unitEngineerId))
      );
    });
  return pageOf(rows, pageable);
}

const DAY = 86_400_000;

/** Each project has accepted its first dangerous work. */
export function seedAcceptances(db: Database) {
  for (const { id: projectId } of db.of("projects").all()) {
    const work = db.of("dangerousWorks").find((row) => row.projectId === projectId);
    const supervisors = db.of("members").filter((member) => member.projectId === projectId);
    // The row needs a work to point to and a member as its author, so a project lacking either
    // gets no acceptance.
    if (!work || !supervisors[0]) continue;
    const items = db.of("dangerousTypes").get(work.typeId)?.checkItems ?? [];
    // Cutting at 16 characters drops the seconds: "2026-12-01 08:00:00" becomes "2026-12-01
    // 08:00".
    const acceptTime = localTime(Date.now() - 6 * DAY).slice(0, 16);
    db.of("dangerousAcceptances").insert({
      dangerEngineerId: work.id,
      content: "第一层土方开挖及支撑",
      checkItems: items.flatMap((item) =>
        item.checkPoints.map(({ name }) => ({ name: `【${item.name}】 ${name}`, isPass: true })),
      ),
      files: [],
      isPass: true,
      remark: "符合专项施工方案，同意进入下一道工序",
      supervisorIds: supervisors.slice(0, 2).map(({ id }) => id),
      otherAcceptPerson: "",
      authorId: supervisors[0].id,
      isCommit: true,
      commitTime: acceptTime,
      acceptTime,
      projectId,
    });
  }
}
