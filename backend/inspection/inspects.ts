/*
 * Lists, saves and deletes inspection sheets, both those made by themselves and those that belong
 * to a goods acceptance. The mutations check with mayChange and then go through saveInspect, which
 * leaves storing to saveSheet and sets the finish time afterwards. keepInspectsOf is the way in
 * for a goods sheet: it brings the inspections linked by sourceId into line with the forms it
 * gets.
 */
import { type AreaPart, type Context, defineArea } from "../core/area";
import { type Pageable, pageOf } from "../core/collection";
import type { Database } from "../core/database";
import { isWithin, now } from "../core/days";
import { memberRef } from "../people/memberRef";
import { seen } from "../people/rights";
import type { InspectObject, InspectRow } from "./records";
import { deleteSheet, mayChange, saveSheet, sheetOf } from "./sheets";

interface Query {
  projectId?: string;
  inspectType?: string;
  startDate?: string;
  endDate?: string;
  isFinish?: boolean;
  witnessUserId?: string;
  status?: string;
  name?: string;
  pageable?: Pageable;
}

export type InspectForm = Partial<InspectRow>;

/**
 * An empty sourceId marks an inspection made by itself, which hasSource tests, and Ongoing is the
 * status for which finishTimeOf leaves the time empty.
 */
const blank = {
  inspectType: "Witness",
  targetType: "",
  inspectObject: {},
  witnessItem: "",
  witnessUserId: "",
  otherWitness: "",
  sampleTime: "",
  submissionTime: "",
  finishTime: "",
  sampleInfo: "",
  testNo: "",
  testAgency: "",
  testFiles: [],
  fileList: [],
  status: "Ongoing",
  isComplete: true,
  sourceId: "",
};

/**
 * Empty filters let every sheet through. isFinish is tested by its type, because false is a real
 * choice that asks for drafts.
 */
function listInspects({ db }: Context, query: Query) {
  const rows = db
    .of("inspects")
    .filter((sheet) => sheet.projectId === query.projectId)
    .filter(
      (sheet) =>
        (!query.inspectType || sheet.inspectType === query.inspectType) &&
        (typeof query.isFinish !== "boolean" || sheet.isCommit === query.isFinish) &&
        // Those of goods that are a draft themselves are gone on with there.
        (sheet.isCommit || !sheet.sourceId) &&
        (!query.witnessUserId || sheet.witnessUserId === query.witnessUserId) &&
        (!query.status || sheet.status === query.status) &&
        (!query.name || sheet.inspectObject.name?.includes(query.name)) &&
        isWithin(sheet.sampleTime, query),
    );
  return pageOf(rows, query.pageable);
}

/**
 * Ongoing clears the time, and another status keeps the time already there or takes the present
 * one. A sheet set to Pass today and saved again tomorrow keeps today's time, but going back to
 * Ongoing in between loses it.
 */
const finishTimeOf = ({ status, finishTime }: InspectRow) =>
  status === "Ongoing" ? "" : finishTime || now();

function saveInspect(form: InspectForm, isCommit: boolean, context: Context) {
  const titleOf = (sheet: InspectRow) => sheet.inspectObject.name ?? "";
  const sheet = saveSheet("inspects", { form, blank, isCommit, titleOf }, context);
  // Has to follow saveSheet, since a form may hold only some fields and the status is read from
  // the resulting sheet.
  sheet.finishTime = finishTimeOf(sheet);
  return sheet;
}

/** The inspections that goods came with: known ones change, the others come and go. */
export function keepInspectsOf(
  source: { id: string; projectId: string; isCommit: boolean },
  forms: InspectForm[],
  context: Context,
) {
  const { db } = context;
  const { id: sourceId, projectId } = source;
  // Starts with the ids of the present inspections and strikes out those that the forms name. With
  // a and b present and forms for a, x and one without an id, a is changed, two new sheets are
  // made and b is left over to be deleted. An id named twice matches once; the second form becomes
  // a new sheet.
  const before = new Set(inspectsOf(db, sourceId).map((sheet) => sheet.id));
  for (const { id, ...form } of forms) {
    // A copy still names the inspections of the sheet it was made from.
    const known = id && before.delete(id) ? id : undefined;
    const sheet = saveInspect({ ...form, id: known, projectId, sourceId }, true, context);
    // Takes over the source's state after a save as committed, so the inspections of a draft stay
    // out of listInspects until the goods are committed.
    sheet.isCommit = source.isCommit;
  }
  for (const id of before) db.of("inspects").delete(id);
}

export const inspectsOf = (db: Database, sourceId: string) =>
  db.of("inspects").filter((sheet) => sheet.sourceId === sourceId);

const references: NonNullable<AreaPart["types"]>[string] = {
  witnessUser: (sheet: InspectRow, _, { db }) => memberRef(db, sheet.witnessUserId),
  isPass: (sheet: InspectRow) => sheet.status === "Pass",
};

const types: AreaPart["types"] = {
  GoodsInspection: references,
  InspectSheet: {
    ...references,
    hasSource: (sheet: InspectRow) => sheet.sourceId !== "",
    sourceName: (sheet: InspectRow, _, { db }) =>
      db.of("siteAccepts").get(sheet.sourceId)?.goods.name ?? null,
  },
  InspectObject: {
    // Skips models without a name, so names A, none and B give "A，B" with no gap between.
    modelName: ({ models }: InspectObject) =>
      (models ?? []).flatMap(({ name }) => name || []).join("，"),
  },
};

export const inspects = defineArea({
  types,
  query: {
    getProjectInspectSheets: ({ query }, context) => listInspects(context, query ?? {}),
    // Answers with a marker instead of an error when seen yields no sheet, so an old link can
    // still show that it is gone.
    getProjectInspectSheet: ({ id }, context) =>
      seen(context.db.of("inspects").get(id), context) ?? { id, deleted: true },
    shareInspectSheet: ({ id }, context) =>
      `${context.origin}/share/inspection/${sheetOf("inspects", id, context).shareKey}`,
    getProjectInspectSheetTestAgencies: ({ projectId, testAgency }, { db }) => {
      const agencies = db
        .of("inspects")
        .filter((sheet) => sheet.projectId === projectId)
        .map((sheet) => sheet.testAgency)
        .filter((name) => name !== "" && name.includes(testAgency ?? ""));
      // Reversing before the Set puts the latest names first, as a Set keeps the first place of a
      // repeated value: A, B, A gives A, B. The cut to 20 then drops the oldest.
      return [...new Set(agencies.toReversed())].slice(0, 20);
    },
  },
  mutation: {
    projectInspectSave: ({ form }, context) => {
      mayChange("inspects", form.id, context);
      return saveInspect(form, false, context);
    },
    projectInspectCommit: ({ form }, context) => {
      mayChange("inspects", form.id, context);
      return saveInspect(form, true, context);
    },
    projectInspectStatusChange: ({ form }, context) => {
      const sheet = Object.assign(sheetOf("inspects", form.id, context), form);
      // Worked out after the form is merged in, so that it follows the new status: Ongoing to Pass
      // fills an empty time with the present one.
      sheet.finishTime = finishTimeOf(sheet);
      return sheet;
    },
    projectInspectSheetDelete: ({ id }, context) => {
      mayChange("inspects", id, context);
      return deleteSheet("inspects", id, context);
    },
  },
});
