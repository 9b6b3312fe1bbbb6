/*
 * Files documents under a type of dangerous work and, if given, under a single work, then lists,
 * edits and deletes them. Filing checks membership once for the whole list, while editing and
 * deleting reach their row through `documentAt`, which checks that it exists and that the caller
 * belongs to its project. A document holds no units itself, so these are found through its work.
 */
import type { Context } from "../core/area";
import { type Pageable, pageOf } from "../core/collection";
import type { Database } from "../core/database";
import { now } from "../core/days";
import { notFound } from "../core/errors";
import { mustBelong } from "../people/rights";

type Text = string | null;

interface Filing {
  dangerTypeId: string;
  dangerEngineerId?: Text;
  attachType: string;
}

interface StoredFile {
  fileType?: Text;
  fileName?: Text;
  ext?: Text;
  size?: number | null;
  uri?: Text;
}

export interface DocumentRow extends Filing, StoredFile {
  id: string;
  projectId: string;
  creator: string;
  createTime: string;
}

declare module "../core/database" {
  interface Records {
    dangerousDocuments: DocumentRow;
  }
}

interface Query {
  projectId: string;
  dangerTypeId?: Text;
  unitEngineerId?: Text;
  attachType?: Text;
  name?: Text;
  pageable?: Pageable;
}

export const workOfDocument = ({ dangerEngineerId }: DocumentRow, db: Database) =>
  db.of("dangerousWorks").get(dangerEngineerId);

export function listDocuments(db: Database, { projectId, pageable, ...query }: Query) {
  const { dangerTypeId, unitEngineerId, attachType, name } = query;
  // An empty or missing filter lets all rows pass. With a unit given, a document without a work
  // drops out.
  const rows = db
    .of("dangerousDocuments")
    .filter((row) => row.projectId === projectId)
    .filter((row) => !dangerTypeId || row.dangerTypeId === dangerTypeId)
    .filter((row) => !attachType || row.attachType === attachType)
    .filter((row) => !name || row.fileName?.includes(name))
    .filter(
      (row) => !unitEngineerId || workOfDocument(row, db)?.unitEngineerIds.includes(unitEngineerId),
    );
  return pageOf(rows, pageable);
}

export function fileDocuments(
  { fileList, ...form }: Filing & { projectId: string; fileList: StoredFile[] },
  context: Context,
) {
  // Checked before the loop, so a refusal files none of the documents.
  const creator = mustBelong(form.projectId, context).name;
  const createTime = now();
  for (const file of fileList) {
    // Later fields win: the common filing overrides what a file says of itself, and the id,
    // creator and time can't come from the upload.
    const fields = { ...file, ...form, id: undefined, creator, createTime };
    context.db.of("dangerousDocuments").insert(fields);
  }
  return true;
}

function documentAt(id: string, context: Context) {
  const document = context.db.of("dangerousDocuments").get(id);
  if (!document) throw notFound("文件");
  mustBelong(document.projectId, context);
  return document;
}

export const editDocument = (id: string, form: Filing & { fileName: string }, context: Context) =>
  Object.assign(documentAt(id, context), form);

/**
 * Passing the id through `documentAt` puts its checks before the deletion.
 */
export const deleteDocument = (id: string, context: Context) =>
  context.db.of("dangerousDocuments").delete(documentAt(id, context).id);
