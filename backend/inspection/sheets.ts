import { randomUUID } from "node:crypto";
import type { Context } from "../core/area";
import { notAllowed, notFound, Refusal } from "../core/errors";
import { given } from "../core/given";
import { localTime } from "../core/localTime";
import { forgetDraft } from "../drafts/records";
import { manages, mustBelong } from "../people/rights";
import type { InspectRow, LotAcceptRow, SiteAcceptRow } from "./records";

interface Sheets {
  inspects: InspectRow;
  siteAccepts: SiteAcceptRow;
  lotAccepts: LotAcceptRow;
}

type Kind = keyof Sheets;

const kinds = {
  inspects: { draftType: "Inspect", label: "检验单" },
  siteAccepts: { draftType: "SiteAccept", label: "进场验收" },
  lotAccepts: { draftType: "LotAccept", label: "工程验收" },
} as const;

/** The application whose managers may change every sheet, and the members whose own it is. */
const ownersOf: { [K in Kind]: (sheet: Sheets[K]) => [application: string, own: string[]] } = {
  inspects: (sheet) => ["P_0800", [sheet.witnessUserId]],
  siteAccepts: (sheet) => ["P_0700", sheet.acceptPersonIds],
  // Older acceptances, which have no type, belong to those of goods.
  lotAccepts: (sheet) => [sheet.type ? "P_2400" : "P_0700", sheet.supervisorIds],
};

/** A stored sheet that the caller may see. */
export function sheetOf<K extends Kind>(kind: K, id: string, context: Context): Sheets[K] {
  const sheet = context.db.of(kind).get(id) as Sheets[K] | undefined;
  if (!sheet) throw notFound(kinds[kind].label);
  mustBelong(sheet.projectId, context);
  return sheet;
}

/** Refuses whoever may not change or delete a stored sheet; without an id there is none yet. */
export function mayChange<K extends Kind>(kind: K, id: string | null | undefined, at: Context) {
  if (!id) return;
  const sheet = sheetOf(kind, id, at);
  const member = mustBelong(sheet.projectId, at);
  const [application, own] = ownersOf[kind](sheet);
  const isTheirs = [sheet.authorId, ...own].includes(member.id);
  if (!isTheirs && !manages(application, member, at)) throw notAllowed();
}

interface Saving<K extends Kind> {
  form: { id?: string | null; projectId?: string | null };
  /** What a new sheet has where the form is silent. */
  blank: Omit<Sheets[K], "id" | "projectId" | keyof Common>;
  isCommit: boolean;
  titleOf: (sheet: Sheets[K]) => string;
}
type Common = Pick<
  InspectRow,
  "buildOrgId" | "remark" | "isCommit" | "authorId" | "createTime" | "commitTime" | "shareKey"
>;

/** Stores what a form holds; a draft is then to be found among its author's drafts. */
export function saveSheet<K extends Kind>(kind: K, saving: Saving<K>, context: Context) {
  const { form, blank, isCommit, titleOf } = saving;
  const { db } = context;
  const { draftType, label } = kinds[kind];
  const now = localTime(Date.now());
  const known = form.id ? sheetOf(kind, form.id, context) : undefined;
  if (known?.isCommit && !isCommit) throw new Refusal("ALREADY_COMMITTED", `${label}已提交`);
  const author = known ? undefined : mustBelong(form.projectId, context);
  const sheet =
    known ??
    (db.of(kind).insert({
      buildOrgId: "",
      remark: "",
      authorId: author?.id,
      createTime: now,
      commitTime: "",
      shareKey: randomUUID(),
      ...blank,
      projectId: author?.projectId,
    } as never) as unknown as Sheets[K]);
  const { id, projectId } = sheet;
  Object.assign(sheet, given(form), { id, projectId, isCommit });
  if (isCommit && !sheet.commitTime) sheet.commitTime = now;

  const draft = { recordId: id, draftType };
  forgetDraft(db, draft);
  if (!isCommit) {
    const { authorId: personId, createTime } = sheet;
    const title = titleOf(sheet).trim() || label;
    db.of("drafts").insert({ ...draft, projectId, personId, createTime, title });
  }
  return sheet;
}

export function deleteSheet(kind: Kind, id: string, context: Context) {
  const { db } = context;
  forgetDraft(db, { recordId: sheetOf(kind, id, context).id, draftType: kinds[kind].draftType });
  return db.of(kind).delete(id);
}
