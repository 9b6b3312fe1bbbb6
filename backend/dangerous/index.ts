/*
 * Declares the area of dangerous works: its seeds, queries, mutations and the derived fields of
 * its types. Queries and mutations mostly hand their arguments and the context to the neighbouring
 * modules, which hold the rules. The rows keep ids of types, units, organisations and members, and
 * the functions under `types` turn these into the rows behind them. An acceptance or a document
 * goes through its work first, so most of them must cope with a work that can't be found.
 */
import { type Context, defineArea } from "../core/area";
import { pageOf } from "../core/collection";
import type { Database } from "../core/database";
import { store } from "../files/store";
import { memberRef } from "../people/memberRef";
import { mustBelong, seen } from "../people/rights";
import { problemsOf } from "../problems/records";
import { findProblems } from "../problems/save";
import {
  type AcceptanceRow,
  deleteAcceptance,
  listAcceptances,
  saveAcceptance,
  seedAcceptances,
  sourceType,
} from "./acceptances";
import { cabinetOf, seedCabinets } from "./cabinet";
import {
  type DocumentRow,
  deleteDocument,
  editDocument,
  fileDocuments,
  listDocuments,
  workOfDocument,
} from "./documents";
import { overviewOf } from "./overview";
import { type DangerousTypeRow, type DangerousWorkRow, seedDangerousWorks } from "./records";
import { seedProblems } from "./seedProblems";
import { addFiles, changeFiles, checkStage, createWork, deleteWork, editWork } from "./works";

/**
 * Takes row, arguments and context like the field functions below, so it can stand as a field
 * itself and also be called by others. A type that isn't found gives null.
 */
const typeOf = (work: DangerousWorkRow, _: unknown, { db }: Context) =>
  db.of("dangerousTypes").get(work.typeId) ?? null;

const unitsOf = (work: DangerousWorkRow, _: unknown, { db }: Context) =>
  db.of("breakdown").getAll(work.unitEngineerIds);

/**
 * The caller's query is spread first, so it can't override the project or the restriction to
 * dangerous problems. Statuses arrive joined by commas and are passed on with bars, "A,B" as
 * "A|B". For these problems `hiddenTypeId` holds the work's id, which the last filter relies on.
 */
const problemsOfWork = (
  { id, projectId }: DangerousWorkRow,
  { status, ...query }: { status?: string | null },
  db: Database,
) =>
  findProblems(db, {
    ...query,
    status: status?.replaceAll(",", "|"),
    isDangerous: true,
    projectId,
  }).filter((problem) => problem.hiddenTypeId === id);

/**
 * Rows keep a `uri`, not a full address; the address is made with the origin of the current
 * request. A missing `uri` is passed as an empty string.
 */
const address = ({ uri }: { uri?: string | null }, _: unknown, { origin }: Context) =>
  store.addressOf(uri ?? "", origin);

const acceptedWork = ({ dangerEngineerId }: AcceptanceRow, { db }: Context) =>
  db.of("dangerousWorks").get(dangerEngineerId);

export default defineArea({
  after: ["project", "safety"],
  // The works come first, because `seedAcceptances` looks one up in each project and skips a
  // project where it finds none.
  seed: (db) => {
    seedDangerousWorks(db);
    seedAcceptances(db);
    seedProblems(db);
    seedCabinets(db);
  },
  behindIds: { checkMember: "members" },

  query: {
    getDangerousEngineer: ({ id }, context) =>
      seen(context.db.of("dangerousWorks").get(id), context),
    // `finishFlag` and `scaleFlag` have three outcomes: empty means no filter, "Finish" or "Over"
    // keeps the matching works, and any other value keeps the opposite ones. So a value other than
    // "Finish" lists the works whose status isn't "ProcessEnd".
    getDangerousEngineers: (
      { projectId, name, finishFlag, scaleFlag, unitEngineerId, dangerTypeId },
      { db },
    ) =>
      db
        .of("dangerousWorks")
        .filter((work) => work.projectId === projectId)
        .filter((work) => !name || work.name.includes(name))
        .filter(
          (work) => !finishFlag || (work.status === "ProcessEnd") === (finishFlag === "Finish"),
        )
        .filter((work) => !scaleFlag || work.isOverScale === (scaleFlag === "Over"))
        .filter((work) => !unitEngineerId || work.unitEngineerIds.includes(unitEngineerId))
        .filter((work) => !dangerTypeId || work.typeId === dangerTypeId),
    getDangerousEngineerBoxRootDir: ({ projectId }, context) => {
      // This must precede `cabinetOf`, which creates the root folder if there is none: the query
      // can write.
      mustBelong(projectId, context);
      return cabinetOf(context.db, projectId);
    },
    getDangerousEngineersOverview: ({ projectId }, { db }) => overviewOf(db, projectId),
    getDangerousEngineerDocs: (query, { db }) => listDocuments(db, query),
    getDangerousEngineerDoc: ({ id }, context) =>
      seen(context.db.of("dangerousDocuments").get(id), context),
    getDangerousEngineerAccepts: ({ query }, { db }) => listAcceptances(db, query),
    getDangerousEngineerAccept: ({ id }, context) =>
      seen(context.db.of("dangerousAcceptances").get(id), context),
    getDangerousEngineerTypes: ({ projectId, pageable }, { db }) =>
      pageOf(
        db.of("dangerousTypes").filter((type) => type.projectId === projectId),
        pageable,
      ),
    // Flattens the check items of the work's type into one row per check point, repeating the
    // item's id and name. Two items with three and two points give five rows, and paging counts
    // these rows, not the items. Without a work or a type the page is empty.
    getDangerousEngineerTypeContents: ({ engineerId, pageable }, context) => {
      const work = seen(context.db.of("dangerousWorks").get(engineerId), context);
      const items = context.db.of("dangerousTypes").get(work?.typeId)?.checkItems ?? [];
      const contents = items.flatMap((item) =>
        item.checkPoints.map((point) => ({
          itemId: item.id,
          itemName: item.name,
          name: point.name,
          isOnSite: point.isOnSite,
        })),
      );
      return pageOf(contents, pageable);
    },
  },

  mutation: {
    dangerousEngineerCreate: ({ form }, context) => createWork(form, context),
    dangerousEngineerEdit: ({ form }, context) => editWork(form, context),
    dangerousEngineerDelete: ({ id }, context) => deleteWork(id, context),
    dangerousEngineerProcessCheck: checkStage,
    dangerousEngineerProcessModify: checkStage,
    dangerousEngineerAttachUpload: ({ id, attaches }, context) => addFiles(id, attaches, context),
    // The argument `name` becomes the file's `fileName`. `changeFiles` gets a function from the
    // old list to the new one; an unknown `attachId` leaves the entries as they were.
    dangerousEngineerAttachModifyName: ({ id, attachId, name: fileName }, context) =>
      changeFiles(
        id,
        (files) => files.map((file) => (file.id === attachId ? { ...file, fileName } : file)),
        context,
      ),
    dangerousEngineerAttachDelete: ({ id, attachId }, context) =>
      changeFiles(id, (files) => files.filter((file) => file.id !== attachId), context),
    dangerousEngineerDocCreate: ({ form }, context) => fileDocuments(form, context),
    dangerousEngineerDocEdit: ({ id, form }, context) => editDocument(id, form, context),
    dangerousEngineerDocDelete: ({ id }, context) => deleteDocument(id, context),
    // Saving and committing share one function; the flag alone decides whether the form must be
    // complete and whether a draft entry is kept.
    dangerousEngineerAcceptSave: ({ form }, context) => saveAcceptance(form, false, context),
    dangerousEngineerAcceptCommit: ({ form }, context) => saveAcceptance(form, true, context),
    dangerousEngineerAcceptDelete: ({ id }, context) => deleteAcceptance(id, context),
  },

  types: {
    DangerousEngineerType: {
      checkItemNum: (type: DangerousTypeRow) => type.checkItems.length,
      checkPointNum: (type: DangerousTypeRow) =>
        type.checkItems.flatMap((item) => item.checkPoints).length,
    },
    DangerousEngineer: {
      dangerousEngineerType: typeOf,
      hiddenDanger: typeOf,
      hiddenDangerName: (work: DangerousWorkRow, args, context) =>
        typeOf(work, args, context)?.name,
      hiddenEngineerName: (work: DangerousWorkRow, args, context) =>
        typeOf(work, args, context)?.name,
      unitEngineers: unitsOf,
      // The first of the work's units, or undefined if it has none.
      unitEngineer: (work: DangerousWorkRow, args, context) => unitsOf(work, args, context)[0],
      // The work's own text wins, even an empty one; just null or undefined falls back to the text
      // of its type. `measures` works the same way.
      accidents: (work: DangerousWorkRow, args, context) =>
        work.accidents ?? typeOf(work, args, context)?.accidents,
      measures: (work: DangerousWorkRow, args, context) =>
        work.measures ?? typeOf(work, args, context)?.measures,
      // Here an empty text does fall back, to the dates: "2026-01-01" and "2026-03-01" give
      // "2026-01-01 ~ 2026-03-01", and a single date stands without the tilde.
      conDate: ({ conDate, startDate, endDate }: DangerousWorkRow) =>
        conDate || [startDate, endDate].filter(Boolean).join(" ~ "),
      // `pageOf` comes after the filter by work, so the pages are cut from this work's problems
      // alone.
      problems: (work: DangerousWorkRow, { query }, { db }) =>
        pageOf(problemsOfWork(work, query ?? {}, db), query?.pageable),
      unResovleProNum: (work: DangerousWorkRow, _, { db }) =>
        problemsOfWork(work, { status: "Processing" }, db).length,
    },
    DangerousEngineerAttach: { uri: address },
    DangerAcceptFile: { uri: address },
    DangerousEngineerDoc: {
      dangerEngineerType: (row: DocumentRow, _, { db }) =>
        db.of("dangerousTypes").get(row.dangerTypeId),
      // `unitsOf` reads the work's fields, so a document without a work is answered with an empty
      // list here.
      unitEngineers: (row: DocumentRow, args, context) => {
        const work = workOfDocument(row, context.db);
        return work ? unitsOf(work, args, context) : [];
      },
      location: (row: DocumentRow, _, { db }) => workOfDocument(row, db)?.location,
      uri: address,
      previewUri: address,
    },
    DangerousEngineerAccept: {
      dangerTypeId: (row: AcceptanceRow, _, context) => acceptedWork(row, context)?.typeId,
      dangerEngineerType: (row: AcceptanceRow, args, context) => {
        const work = acceptedWork(row, context);
        return work ? typeOf(work, args, context) : null;
      },
      unitEngineers: (row: AcceptanceRow, args, context) => {
        const work = acceptedWork(row, context);
        return work ? unitsOf(work, args, context) : [];
      },
      unitEngineerIds: (row: AcceptanceRow, _, context) =>
        acceptedWork(row, context)?.unitEngineerIds,
      location: (row: AcceptanceRow, _, context) => acceptedWork(row, context)?.location,
      // The organisation is recorded on the work, so the acceptance reaches it in two steps.
      buildOrg: (row: AcceptanceRow, _, context) =>
        context.db.of("projectOrgs").get(acceptedWork(row, context)?.buildOrgId),
      // Keeps the order of the stored ids; a draft without supervisors gives an empty list.
      supervisors: (row: AcceptanceRow, _, { db }) =>
        (row.supervisorIds ?? []).map((id) => memberRef(db, id)),
      // Finds the problems by the same three values under which `saveAcceptance` stored them.
      problems: ({ id, projectId }: AcceptanceRow, _, { db }) =>
        problemsOf(db, { projectId, sourceType, sourceId: id }),
    },
  },
});
