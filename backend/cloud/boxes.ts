/*
 * Keeps the files and folders of companies and projects as one table of rows, in which parentId
 * makes the tree. Questions about a row climb its parents, while moving, deleting and counting
 * gather what lies below it. Listing passes mayRead, and each change passes mayChange before a row
 * is touched. Documents made here go into the file store first, and their rows then carry the url.
 * Changes are written straight into the rows that the database hands out, without a separate save.
 */
import { randomUUID } from "node:crypto";
import { wordFile } from "../console/wordFile";
import type { Context } from "../core/area";
import { type Pageable, pageOf } from "../core/collection";
import type { Database } from "../core/database";
import { now } from "../core/days";
import { notAllowed, notFound, Refusal } from "../core/errors";
import { store } from "../files/store";
import { memberOf, staffOf } from "../people/rights";
import { mayManageProject } from "../project/rights";
import type { BoxRow } from "./records";

/**
 * The least that a caller has to give; addItem fills in the rest.
 */
type NewItem = Pick<BoxRow, "name" | "isFile" | "parentId"> & Partial<BoxRow>;

/**
 * An id without a company gives undefined, so it counts as not owned.
 */
const ownsCompany = (companyId: string, { db, userId }: Context) =>
  db.of("companies").get(companyId)?.ownerUserId === userId;

/**
 * Refuses by throwing, so callers ignore the result. A projectId decides first; the company's
 * staff are asked about only when there is none.
 */
function mayRead({ companyId, projectId }: Partial<BoxRow>, context: Context) {
  // The owner of the project's company may read without being a member of the project.
  const isIn = projectId
    ? memberOf(projectId, context) ||
      ownsCompany(context.db.of("projects").get(projectId)?.companyId ?? "", context)
    : staffOf(companyId, context);
  if (!isIn) throw notAllowed();
}

/**
 * The order of the cases matters: a dangerous item asks only for the right to read, even in a
 * project whose other items need mayManageProject. That call's result isn't used, so it has to
 * refuse by throwing.
 */
function mayChange(item: Partial<BoxRow>, context: Context) {
  const { companyId = "", projectId, isDangerous } = item;
  if (isDangerous) mayRead(item, context);
  else if (projectId) mayManageProject(projectId, context);
  else if (!ownsCompany(companyId, context)) throw notAllowed();
}

/** An item that the caller may change. */
export function itemOf(id: string, context: Context): BoxRow {
  const item = context.db.of("boxFiles").get(id);
  if (!item) throw notFound("文件");
  // Callers write to the row they get from here, so the check has to come before it is handed out.
  mayChange(item, context);
  return item;
}

/**
 * Looks through the whole table, so every level that allBelow descends costs a scan for each of
 * its items.
 */
export const childrenOf = ({ id }: { id: string }, db: Database): BoxRow[] =>
  db.of("boxFiles").filter((row) => row.parentId === id);

/** Everything inside a folder, on all levels. */
export const allBelow = (folder: BoxRow, db: Database): BoxRow[] =>
  childrenOf(folder, db).flatMap((child) => [child, ...allBelow(child, db)]);

/**
 * Climbs from the row through its parents and gives up with false when a parent id has no row. A
 * folder isn't below itself. A ring of parents would never end, which is why moveItem refuses to
 * make one.
 */
const isBelow = (row: BoxRow | undefined, folderId: string, db: Database): boolean =>
  row !== undefined &&
  (row.parentId === folderId || isBelow(db.of("boxFiles").get(row.parentId), folderId, db));

interface Query {
  /**
   * Without it the items of the whole box are listed, on all levels.
   */
  parentId?: string;
  name?: string;
  /**
   * Left out, it means false: dangerous items show up only when asked for.
   */
  isDangerous?: boolean;
  pageable?: Pageable;
}

/** The items of one box: on one level, or on all below it those whose name holds the text. */
export function listItems(box: Partial<BoxRow>, query: Query, context: Context) {
  mayRead(box, context);
  const { db } = context;
  const { parentId, name, isDangerous = false, pageable } = query;
  // Hiding counts only in a company's box, where the owner alone sees everything; a box without a
  // companyId shows its private items too.
  const seesAll = !box.companyId || ownsCompany(box.companyId, context);
  // Privacy is inherited: a file whose own flag is false is still hidden when any folder above it
  // is private.
  const isHidden = (row: BoxRow | undefined): boolean =>
    row !== undefined && (row.isPrivate || isHidden(db.of("boxFiles").get(row.parentId)));
  // A row belongs to the box when it equals it in each given field, so { projectId, isPublicStore:
  // false } leaves out the project's public space.
  const rows = db
    .of("boxFiles")
    .filter((row) =>
      Object.entries(box).every(([key, value]) => row[key as keyof BoxRow] === value),
    )
    .filter((row) => (row.isDangerous ?? false) === isDangerous)
    .filter((row) => !parentId || (name ? isBelow(row, parentId, db) : row.parentId === parentId))
    .filter((row) => !name || row.name.toLowerCase().includes(name.toLowerCase()))
    .filter((row) => seesAll || !isHidden(row));
  // Pages are cut last, from only what the caller may see.
  return pageOf(rows, pageable);
}

/** The folder that something is put into, in the same box; none for the top level. */
function folderOf(parentId: string, box: Partial<BoxRow>, db: Database) {
  // The top level has no row of its own, so null stands for it.
  if (parentId === "0") return null;
  const folder = db.of("boxFiles").get(parentId);
  const isThere =
    folder &&
    !folder.isFile &&
    (folder.projectId || folder.companyId) === (box.projectId || box.companyId);
  // A file, a missing id and a folder of another box all get the same answer.
  if (!isThere) throw notFound("文件夹");
  return folder;
}

/** The folder into which the caller may put something. */
function openFolder(place: Partial<BoxRow> & { parentId: string }, context: Context) {
  // The folder is fetched before the rights are checked, because it decides which rights are
  // needed.
  const folder = folderOf(place.parentId, place, context.db);
  // The folder's flag replaces whatever the caller sent. On the top level it is undefined, so the
  // stricter rules for the project or company apply.
  mayChange({ ...place, isDangerous: folder?.isDangerous }, context);
  return folder;
}

export function addItem(form: NewItem, context: Context) {
  const { db, userId } = context;
  const folder = openFolder(form, context);
  if (!form.name.trim()) throw new Refusal("NAME_EMPTY", "名称不能为空");
  // The order of the fields matters: defaults come first, the form overrides them, and what stands
  // after the form can't be set by it. The public flag follows the folder, and the form's own
  // value counts only on the top level.
  return db.of("boxFiles").insert({
    companyId: "",
    projectId: "",
    isPrivate: false,
    isCheck: false,
    companyCheck: false,
    url: "",
    ext: "",
    fileType: form.isFile ? "Other" : "",
    size: 0,
    ...form,
    isPublicStore: folder?.isPublicStore ?? form.isPublicStore ?? false,
    isDangerous: folder?.isDangerous ?? false,
    createTime: now(),
    creator: db.of("users").get(userId)?.name ?? "",
  });
}

/** Keeps a file under its own name, which the console's pages show. */
export function keepFile(name: string, content: Buffer) {
  // The random part keeps two files of the same name apart, while the last part stays readable.
  const key = `cloud/${randomUUID()}/${name}`;
  store.put(key, content);
  return store.urlOf(key);
}

const blanks: Record<string, [name: string, ext: string]> = {
  doc: ["新建文档", "docx"],
  xls: ["新建表格", "xlsx"],
  ppt: ["新建幻灯片", "pptx"],
};

/** An empty document. The console's office page edits each kind as plain text. */
export function addBlank(
  type: string,
  place: Partial<BoxRow> & { parentId: string },
  context: Context,
) {
  // addItem checks this again, but only after the content is stored; without this call a refused
  // caller would leave a file behind.
  openFolder(place, context);
  // An unknown type gives an empty list, so both parts are undefined and the next line refuses it.
  const [title, ext] = blanks[type] ?? [];
  if (!title || !ext) throw new Refusal("TYPE_UNKNOWN", "不支持的文件类型");
  const content = wordFile([]);
  const name = `${title}.${ext}`;
  const url = keepFile(name, content);
  return addItem({ ...place, name, isFile: true, url, ext, size: content.length }, context);
}

export function moveItem(id: string, toParentId: string, context: Context) {
  const { db } = context;
  const item = itemOf(id, context);
  // The target has to be in the item's own box, so the right to change the item covers the target
  // as well.
  const folder = folderOf(toParentId, item, db);
  // What one box lets everybody change, the other doesn't.
  if ((folder?.isDangerous ?? false) !== (item.isDangerous ?? false)) throw notAllowed();
  // Gathered while the old parentId still stands, and with the item itself, so that moving a
  // folder into itself is refused too.
  const inside = [item, ...allBelow(item, db)];
  // Compares objects, not ids, so it relies on the database giving the same object for a row each
  // time.
  if (folder && inside.includes(folder))
    throw new Refusal("INTO_ITSELF", "不能移动到自身或其子文件夹");
  // On the top level there is no folder to follow, and the item stays in its space.
  const isPublicStore = folder?.isPublicStore ?? item.isPublicStore;
  for (const row of inside) row.isPublicStore = isPublicStore;
  item.parentId = toParentId;
  return item;
}

export function deleteItem(id: string, context: Context) {
  const item = itemOf(id, context);
  // The list is complete before the first row goes; deleting on the way down would cut the links
  // by which the deeper rows are found.
  for (const row of [item, ...allBelow(item, context.db)]) context.db.of("boxFiles").delete(row.id);
  return true;
}
