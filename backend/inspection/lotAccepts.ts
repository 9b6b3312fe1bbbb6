/*
 * Handles the acceptance sheets of works together with the problems found at them. A sheet and its
 * problems are stored apart and linked by sourceOf, so saving splits the form in two, reading
 * fetches the problems again, and deleting clears them before the sheet goes. The remaining
 * queries help to fill in a form, with earlier check items, quality points and the unit above a
 * breakdown node.
 */
import { type Context, defineArea } from "../core/area";
import { type Pageable, pageOf } from "../core/collection";
import type { Database } from "../core/database";
import { isWithin } from "../core/days";
import { memberRef } from "../people/memberRef";
import { seen } from "../people/rights";
import { references } from "../problems";
import { keepProblemsOf, type ProblemForm, problemsOf } from "../problems/records";
import type { BreakdownRow } from "../project/records";
import type { LotAcceptRow } from "./records";
import { deleteSheet, mayChange, saveSheet, sheetOf } from "./sheets";

interface Query {
  projectId?: string;
  isCommit?: boolean;
  startTime?: string;
  endTime?: string;
  supervisorId?: string;
  unitEngineer?: string;
  isPass?: boolean;
  pageable?: Pageable;
}

/**
 * The problems travel with the form but are no part of the row; save takes them out before the
 * rest reaches saveSheet.
 */
interface Form extends Partial<LotAcceptRow> {
  problems?: ProblemForm[];
}

const blank = {
  unitEngineerId: "",
  type: "",
  content: "",
  divisionEngineer: "",
  location: "",
  isHidden: null,
  supervisorIds: [],
  otherAcceptPerson: "",
  checkItems: [],
  isPass: true,
  acceptTime: "",
  files: [],
};

function listLotAccepts({ db }: Context, query: Query) {
  // The two flags are tested by type further down, since false asks for drafts or failed sheets
  // while a missing flag asks for both kinds.
  const { supervisorId, unitEngineer, isCommit, isPass } = query;
  const rows = db
    .of("lotAccepts")
    .filter((sheet) => sheet.projectId === query.projectId)
    .filter(
      (sheet) =>
        (typeof isCommit !== "boolean" || sheet.isCommit === isCommit) &&
        (typeof isPass !== "boolean" || sheet.isPass === isPass) &&
        (!supervisorId || sheet.supervisorIds.includes(supervisorId)) &&
        (!unitEngineer || sheet.unitEngineerId === unitEngineer) &&
        isWithin(sheet.acceptTime, { startDate: query.startTime, endDate: query.endTime }),
    );
  return pageOf(rows, query.pageable);
}

/**
 * Saving, reading and deleting must use this same link, or problems would be left behind or not
 * found.
 */
const sourceOf = ({ id: sourceId, projectId }: Pick<LotAcceptRow, "id" | "projectId">) => ({
  sourceType: "LotAccept",
  sourceId,
  projectId,
});

function save({ problems, ...form }: Form, isCommit: boolean, context: Context) {
  const { db } = context;
  // The check comes before anything is written, so a refusal leaves both the sheet and its
  // problems untouched.
  mayChange("lotAccepts", form.id, context);
  // Lists of a day call works by their division.
  if (form.content) form.divisionEngineer = form.content;
  // Leaves out empty parts, so a unit "Tower A" without a location and with content "Rebar" gives
  // "Tower A Rebar".
  const titleOf = (sheet: LotAcceptRow) =>
    [db.of("breakdown").get(sheet.unitEngineerId)?.name, sheet.location, sheet.content]
      .filter(Boolean)
      .join(" ");
  const sheet = saveSheet("lotAccepts", { form, blank, isCommit, titleOf }, context);
  // Needs the id of the saved sheet, which a new form doesn't have yet. A form without a problems
  // field leaves the stored ones alone, whereas an empty list is passed on as the full new set.
  if (problems) keepProblemsOf(db, { ...sourceOf(sheet), isDraft: !isCommit }, problems);
  return sheet;
}

/** The topmost node above this one, or the node itself. */
function unitOf(db: Database, id: string): BreakdownRow | null {
  // Climbs by parentId until a parent isn't found: for C under B under A, asking for C gives A. An
  // unknown id gives null, and a ring of parents would recurse without end.
  const node = db.of("breakdown").get(id);
  const parent = node && db.of("breakdown").get(node.parentId);
  return parent ? unitOf(db, parent.id) : (node ?? null);
}

export const lotAccepts = defineArea({
  query: {
    getProjectLotAcceptSheets: ({ query }, context) => listLotAccepts(context, query ?? {}),
    getProjectLotAcceptSheet: ({ id }, context) =>
      seen(context.db.of("lotAccepts").get(id), context) ?? { id, deleted: true },
    shareEngineerAccept: ({ id }, context) =>
      `${context.origin}/share/inspection/${sheetOf("lotAccepts", id, context).shareKey}`,
    lotHisCheckPoint: ({ projectId, key }, { db }) => {
      const names = db
        .of("lotAccepts")
        .filter((sheet) => sheet.projectId === projectId)
        .flatMap((sheet) => sheet.checkItems.map(({ name }) => name))
        .filter((name) => name.includes(key ?? ""));
      // The latest names come first and repeats fall away before the cut to 20, so the limit
      // counts different names.
      return [...new Set(names.toReversed())].slice(0, 20);
    },
    // Compares the name with the last part of the pointId path, in full: "A/B/C" matches "C" but
    // neither "B" nor "B/C".
    getProjectQualityInspectionsByBreakdownEngineerName: ({ projectId, name }, { db }) =>
      db
        .of("qualityPoints")
        .filter((point) => point.projectId === projectId)
        .filter(({ pointId }) => pointId.split("/").at(-1) === name),
    getProjectBreakdownEngineerByUnit: ({ engineerId }, { db }) => unitOf(db, engineerId),
  },
  mutation: {
    // Both ways share save; the flag sets the state of the sheet and, reversed, the isDraft of its
    // problems.
    projectLotAcceptSave: ({ form }, context) => save(form, false, context),
    projectLotAcceptCommit: ({ form }, context) => save(form, true, context),
    projectLotAcceptDelete: ({ id }, context) => {
      mayChange("lotAccepts", id, context);
      const sheet = sheetOf("lotAccepts", id, context);
      // The empty list stands for no problems left. It goes before deleteSheet, so that none stay
      // linked to a sheet that is gone.
      keepProblemsOf(context.db, { ...sourceOf(sheet), isDraft: true }, []);
      return deleteSheet("lotAccepts", id, context);
    },
  },
  types: {
    WorksProblem: references,
    LotAcceptSheet: {
      // Ids for which memberRef finds nobody are dropped, so the list can be shorter than
      // supervisorIds but holds no nulls.
      supervisors: (sheet: LotAcceptRow, _, { db }) =>
        (sheet.supervisorIds ?? []).flatMap((id) => memberRef(db, id) ?? []),
      problems: (sheet: LotAcceptRow, _, { db }) => problemsOf(db, sourceOf(sheet)),
    },
  },
});
