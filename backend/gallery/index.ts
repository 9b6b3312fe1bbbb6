import { type Context, defineArea } from "../core/area";
import { type Pageable, pageOf } from "../core/collection";
import { notAllowed, notFound, Refusal } from "../core/errors";
import { store } from "../files/store";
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

const matches = (entry: GalleryRow, query: Query) => {
  const day = entry.commitTime.slice(0, 10);
  return (
    (!query.startDate || day >= query.startDate) &&
    (!query.endDate || day <= query.endDate) &&
    (!query.workTypeId || entry.workTypeId === query.workTypeId) &&
    (!query.unitEngineerId || entry.unitEngineerId === query.unitEngineerId) &&
    (!query.commitId || entry.committorId === query.commitId) &&
    (!query.labelIds?.length || query.labelIds.some((id) => entry.labelIds.includes(id)))
  );
};

const entriesOf = ({ db }: Context, projectId: string | undefined, isRecycled: boolean) =>
  db
    .of("galleryEntries")
    .filter((entry) => entry.projectId === projectId && entry.isRecycled === isRecycled);

function memberOf(projectId: string, { db, userId }: Context) {
  const member = db
    .of("members")
    .find((row) => row.projectId === projectId && row.userId === userId);
  if (!member) throw notAllowed();
  return member;
}

function mustManage(projectId: string, context: Context) {
  if (!memberOf(projectId, context).manager) throw notAllowed();
}

function chosen(ids: string[], context: Context) {
  return ids.map((id) => {
    const entry = context.db.of("galleryEntries").get(id);
    if (!entry) throw notFound("图片");
    memberOf(entry.projectId, context);
    return entry;
  });
}

function setRecycled(entries: GalleryRow[], isRecycled: boolean) {
  for (const entry of entries) entry.isRecycled = isRecycled;
  return true;
}

function deleteAll(entries: GalleryRow[], { db }: Context) {
  for (const { id } of entries) db.of("galleryEntries").delete(id);
  return true;
}

/** A project's own work type, to be changed by its managers. */
function workTypeOf(id: string, context: Context) {
  const type = context.db.of("galleryWorkTypes").get(id);
  if (!type) throw notFound("工作类型");
  mustManage(type.projectId, context);
  if (type.isSystem) throw notAllowed();
  return type;
}

export default defineArea({
  after: ["project", "home"],
  seed: seedGallery,

  query: {
    getProjectGalleries: ({ query }, context) =>
      pageOf(
        entriesOf(context, query.projectId, false).filter((entry) => matches(entry, query)),
        query.pageable,
      ),
    getProjectRecycleGalleries: ({ projectId, pageable }, context) =>
      pageOf(entriesOf(context, projectId, true), pageable),
    getProjectGallery: ({ id }, context) => chosen([id], context)[0],
    getProjectGalleryWorkTypes: ({ projectId }, { db }) =>
      db.of("galleryWorkTypes").filter((type) => type.projectId === projectId),
    getProjectGalleryLabels: ({ projectId }, { db }) =>
      db.of("galleryLabels").filter((label) => label.projectId === projectId),
    getProjectGalleryDownloadUri: ({ id }, context) => {
      const [entry] = chosen([id], context);
      const { uri = "" } = (entry?.file ?? {}) as { uri?: string };
      return store.addressOf(uri, context.origin);
    },
  },

  mutation: {
    projectGalleryCreate: ({ form: { files, ...fields } }, context) => {
      const { id: committorId } = memberOf(fields.projectId, context);
      if (!files?.length) throw new Refusal("NO_FILES", "请上传至少一张图片");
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
      const { id, manager } = memberOf(entry.projectId, context);
      if (entry.committorId !== id && !manager) throw notAllowed();
      return Object.assign(entry, form);
    },
    projectGalleryRecycleByBatch: ({ ids }, context) => setRecycled(chosen(ids, context), true),
    projectGalleryRestoreByBatch: ({ ids }, context) => setRecycled(chosen(ids, context), false),
    projectGalleryDeleteByBatch: ({ ids }, context) => {
      const entries = chosen(ids, context);
      for (const { projectId } of entries) mustManage(projectId, context);
      return deleteAll(entries, context);
    },
    projectGalleryRestoreTheRecycle: ({ projectId }, context) => {
      mustManage(projectId, context);
      return setRecycled(entriesOf(context, projectId, true), false);
    },
    projectGalleryEmptyTheRecycle: ({ projectId }, context) => {
      mustManage(projectId, context);
      return deleteAll(entriesOf(context, projectId, true), context);
    },
    projectGalleryWorkTypeCreate: ({ projectId, name }, context) => {
      mustManage(projectId, context);
      return context.db.of("galleryWorkTypes").insert({ projectId, name, isSystem: false });
    },
    projectGalleryWorkTypeEdit: ({ workTypeId, name }, context) =>
      Object.assign(workTypeOf(workTypeId, context), { name }),
    projectGalleryWorkTypeDelete: ({ workTypeId }, context) => {
      const { id } = workTypeOf(workTypeId, context);
      if (context.db.of("galleryEntries").find((entry) => entry.workTypeId === id)) {
        throw new Refusal("TYPE_IN_USE", "该工作类型下有图片，不能删除");
      }
      return context.db.of("galleryWorkTypes").delete(id);
    },
  },

  types: {
    GalleryEntry: {
      workType: ({ workTypeId }: GalleryRow, _, { db }) =>
        db.of("galleryWorkTypes").get(workTypeId) ?? null,
      labels: ({ labelIds }: GalleryRow, _, { db }) =>
        labelIds.flatMap((id) => db.of("galleryLabels").get(id) ?? []),
      unitEngineer: ({ unitEngineerId }: GalleryRow, _, { db }) =>
        db.of("breakdown").get(unitEngineerId) ?? null,
      committor: ({ committorId }: GalleryRow, _, { db }) =>
        db.of("members").get(committorId) ?? null,
    },
  },
});
