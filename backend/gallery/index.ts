/*
 * Serves a project's pictures with their work types and labels, and a recycle bin between use and
 * final deletion. Queries and mutations first check the caller's rights, then work on rows picked
 * by entriesOf, chosen or recycled. Recycling only flips isRecycled on the stored row; deletion
 * reaches only entries that have the flag. Members read and add pictures, while the bin, the batch
 * operations and the work types are for managers.
 */
import { type Context, defineArea, defineFields } from "../core/area";
import { type Pageable, pageOf } from "../core/collection";
import { isWithin } from "../core/days";
import { notAllowed, notFound, Refusal } from "../core/errors";
import { address } from "../files";
import { store } from "../files/store";
import { manages, mustBelong, mustManage } from "../people/rights";
import { type GalleryRow, seedGallery } from "./records";

interface Query {
  projectId?: string;
  startDate?: string;
  endDate?: string;
  workTypeId?: string;
  unitEngineerId?: string;
  commitId?: string;
  labelIds?: string[];
  pageable?: Pageable;
}

/**
 * An unset filter lets everything pass. Of several labels one is enough: asking for 1 and 2 also
 * finds an entry that has only 2.
 */
const matches = (entry: GalleryRow, query: Query) =>
  isWithin(entry.commitTime, query) &&
  (!query.workTypeId || entry.workTypeId === query.workTypeId) &&
  (!query.unitEngineerId || entry.unitEngineerId === query.unitEngineerId) &&
  (!query.commitId || entry.committorId === query.commitId) &&
  (!query.labelIds?.length || query.labelIds.some((id) => entry.labelIds.includes(id)));

/**
 * The flag splits a project's entries in two, so an entry is either in the gallery or in the bin,
 * never in both lists.
 */
const entriesOf = ({ db }: Context, projectId: string | undefined, isRecycled: boolean) =>
  db
    .of("galleryEntries")
    .filter((entry) => entry.projectId === projectId && entry.isRecycled === isRecycled);

const GALLERY = "P_2200";

/**
 * One unknown id or one entry of a project the caller isn't in throws for the whole list. Callers
 * change rows only after this returns, so a refused batch changes nothing.
 */
function chosen(ids: string[], context: Context) {
  return ids.map((id) => {
    const entry = context.db.of("galleryEntries").get(id);
    if (!entry) throw notFound("图片");
    mustBelong(entry.projectId, context);
    return entry;
  });
}

/** Entries in the recycle bin, which only managers open. */
function recycled(ids: string[], context: Context) {
  const entries = chosen(ids, context);
  for (const { projectId } of entries) mustManage(GALLERY, projectId, context);
  // Entries outside the bin are dropped silently, so a batch naming one recycled and one kept
  // entry touches the first alone.
  return entries.filter(({ isRecycled }) => isRecycled);
}

/**
 * Writes to the stored rows themselves; an empty list also gives true.
 */
function setRecycled(entries: GalleryRow[], isRecycled: boolean) {
  for (const entry of entries) entry.isRecycled = isRecycled;
  return true;
}

function deleteAll(entries: GalleryRow[], { db }: Context) {
  for (const { id } of entries) db.of("galleryEntries").delete(id);
  return true;
}

/** Those that every project has, and the project's own. */
const optionsOf = (
  { db }: Context,
  kind: "galleryWorkTypes" | "galleryLabels",
  projectId: string | undefined,
) => db.of(kind).filter((option) => option.isSystem || option.projectId === projectId);

/** What an entry is filed under must be the project's. */
function mustBeFiled(
  projectId: string,
  { workTypeId, unitEngineerId }: Partial<GalleryRow>,
  context: Context,
) {
  // Goes through optionsOf, so a system type or one of the project's own passes, but another
  // project's doesn't.
  const types = optionsOf(context, "galleryWorkTypes", projectId);
  if (!types.some(({ id }) => id === workTypeId)) {
    throw new Refusal("NO_WORK_TYPE", "请选择工作类型");
  }
  // A missing unit, an unknown one and one of another project all fail this single comparison.
  if (context.db.of("breakdown").get(unitEngineerId ?? "")?.projectId !== projectId) {
    throw new Refusal("NO_UNIT", "请选择单位工程");
  }
}

/** A name that no other work type of the project bears. */
function freeName(projectId: string, text: string, context: Context, ownId?: string) {
  // Trimmed before both checks, so " 巡视 " collides with "巡视" and a name of blanks counts as none.
  const name = text.trim();
  if (!name) throw new Refusal("NO_NAME", "请填写类型名");
  // Names of system types are taken too, as optionsOf includes them. The ownId leaves out the type
  // being renamed, which may thus keep its name.
  const types = optionsOf(context, "galleryWorkTypes", projectId);
  if (types.some((type) => type.name === name && type.id !== ownId)) {
    throw new Refusal("NAME_TAKEN", "该工作类型已存在");
  }
  return name;
}

/** A project's own work type, to be changed by its managers. */
function workTypeOf(id: string, context: Context) {
  const type = context.db.of("galleryWorkTypes").get(id);
  if (!type) throw notFound("工作类型");
  // System types belong to all projects, so they are refused to managers as well, before any
  // project right is looked at.
  if (type.isSystem) throw notAllowed();
  mustManage(GALLERY, type.projectId, context);
  return type;
}

const entryFields = defineFields({
  labels: ({ labelIds }: GalleryRow, _, { db }) => db.of("galleryLabels").getAll(labelIds),
});

export default defineArea({
  after: ["project", "home"],
  seed: seedGallery,
  behindIds: { committor: "members", workType: "galleryWorkTypes" },

  query: {
    getProjectGalleries: ({ query }, context) => {
      mustBelong(query.projectId, context);
      const entries = entriesOf(context, query.projectId, false);
      // Filtered before paging, so that pages are cut from the matching entries only.
      return pageOf(
        entries.filter((entry) => matches(entry, query)),
        query.pageable,
      );
    },
    getProjectRecycleGalleries: ({ projectId, pageable }, context) => {
      mustManage(GALLERY, projectId, context);
      return pageOf(entriesOf(context, projectId, true), pageable);
    },
    getProjectGallery: ({ id }, context) => chosen([id], context)[0],
    getProjectGalleryWorkTypes: ({ projectId }, context) => {
      mustBelong(projectId, context);
      return optionsOf(context, "galleryWorkTypes", projectId);
    },
    getProjectGalleryLabels: ({ projectId }, context) => {
      mustBelong(projectId, context);
      return optionsOf(context, "galleryLabels", projectId);
    },
    getProjectGalleryDownloadUri: ({ id }, context) => {
      const [entry] = chosen([id], context);
      const { uri = "" } = (entry?.file ?? {}) as { uri?: string };
      // The address is signed and stops working after the store's READ_TIME, one day.
      return store.signedAddressOf(uri, context.origin);
    },
  },

  mutation: {
    projectGalleryCreate: ({ form: { files, ...fields } }, context) => {
      const { id: committorId } = mustBelong(fields.projectId, context);
      if (!files?.length) throw new Refusal("NO_FILES", "请上传至少一张图片");
      // The last check before the loop: once inserting starts, nothing here refuses, so no partial
      // set is left by a bad form.
      mustBeFiled(fields.projectId, fields, context);
      // Each file becomes an entry of its own with the same fields: three files make three
      // entries. The committor and the flag come after the form's fields, so a form can't set
      // them.
      for (const file of files) {
        context.db.of("galleryEntries").insert({
          ...fields,
          content: fields.content ?? "",
          labelIds: fields.labelIds ?? [],
          file,
          committorId,
          isRecycled: false,
        });
      }
      return true;
    },
    projectGalleryEdit: ({ form }, context) => {
      const [entry] = chosen([form.id], context);
      if (!entry) return null;
      const member = mustBelong(entry.projectId, context);
      // Members may edit what they committed themselves; anyone else must manage the gallery.
      if (entry.committorId !== member.id && !manages(GALLERY, member, context)) throw notAllowed();
      // Looks at the form and not at the stored entry, so an edit must send work type and unit
      // even when they stay the same.
      mustBeFiled(entry.projectId, form, context);
      return Object.assign(entry, form);
    },
    projectGalleryRecycle: ({ id }, context) => {
      // Being a member of the project is enough here, unlike in the batch form below, which needs
      // a manager.
      const [entry] = chosen([id], context);
      return Object.assign(entry ?? {}, { isRecycled: true });
    },
    projectGalleryRecycleByBatch: ({ ids }, context) => {
      const entries = chosen(ids, context);
      // Rights are checked for every entry before the first one is changed, as the ids may span
      // several projects.
      for (const { projectId } of entries) mustManage(GALLERY, projectId, context);
      return setRecycled(entries, true);
    },
    projectGalleryRestoreByBatch: ({ ids }, context) => setRecycled(recycled(ids, context), false),
    projectGalleryDeleteByBatch: ({ ids }, context) => deleteAll(recycled(ids, context), context),
    projectGalleryRestoreTheRecycle: ({ projectId }, context) => {
      // One check is enough, since entriesOf picks entries of this project only.
      mustManage(GALLERY, projectId, context);
      return setRecycled(entriesOf(context, projectId, true), false);
    },
    projectGalleryEmptyTheRecycle: ({ projectId }, context) => {
      mustManage(GALLERY, projectId, context);
      return deleteAll(entriesOf(context, projectId, true), context);
    },
    projectGalleryWorkTypeCreate: ({ projectId, name }, context) => {
      mustManage(GALLERY, projectId, context);
      return context.db
        .of("galleryWorkTypes")
        .insert({ projectId, name: freeName(projectId, name, context), isSystem: false });
    },
    projectGalleryWorkTypeEdit: ({ workTypeId, name }, context) => {
      const type = workTypeOf(workTypeId, context);
      // Passing the type's own id lets a rename to the same name succeed.
      return Object.assign(type, { name: freeName(type.projectId, name, context, type.id) });
    },
    projectGalleryWorkTypeDelete: ({ workTypeId }, context) => {
      const { id } = workTypeOf(workTypeId, context);
      // Searches all entries, those in the recycle bin included, so a type stays until its
      // recycled pictures are deleted too. A restored entry therefore still finds its type.
      if (context.db.of("galleryEntries").find((entry) => entry.workTypeId === id)) {
        throw new Refusal("TYPE_IN_USE", "该工作类型下有图片，不能删除");
      }
      return context.db.of("galleryWorkTypes").delete(id);
    },
  },

  types: {
    GalleryFile: { uri: address, processUri: address },
    GalleryFileDetail: { uri: address, processUri: address },
    GalleryEntryDetail: entryFields,
    GalleryEntry: {
      ...entryFields,
    },
  },
});
