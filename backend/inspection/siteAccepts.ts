/*
 * Lists, opens, shares, saves and deletes the acceptances of goods on site, together with the
 * samples taken from them. Saving and committing both run through save and differ only in
 * isCommit; rights, storing and drafts are left to the shared sheet helpers. The samples are rows
 * of inspects tied to an acceptance by its id, so saving and deleting have to take care of them as
 * well.
 */
import { type Context, defineArea } from "../core/area";
import { type Pageable, pageOf } from "../core/collection";
import { isWithin } from "../core/days";
import { address } from "../files";
import { memberRef } from "../people/memberRef";
import { seen } from "../people/rights";
import { searchGoods } from "../pickers/goods";
import { type InspectForm, inspectsOf, keepInspectsOf } from "./inspects";
import type { SiteAcceptRow } from "./records";
import { deleteSheet, mayChange, saveSheet, sheetOf } from "./sheets";

interface Query {
  projectId: string;
  pageable?: Pageable;
  startDate?: string;
  endDate?: string;
  goodsType?: string;
  acceptPersonId?: string;
  enterStatus?: string;
  name?: string;
  isCommit?: boolean;
}

interface Form extends Partial<SiteAcceptRow> {
  inspects?: InspectForm[];
  commitPersonId?: string;
}

/**
 * Used only when a sheet is first stored; the form's values then go over these.
 */
const blank = {
  goods: {},
  enterTime: "",
  enterStatus: "Approve",
  acceptPersonIds: [],
  otherAcceptPerson: "",
  isInspection: true,
  isWitness: false,
  isParallel: false,
  files: [],
  attaches: [],
};

/**
 * An empty filter lets every sheet through. isCommit is tested by its type because false is a real
 * choice there: it asks for drafts.
 */
function listSiteAccepts({ db }: Context, query: Query) {
  const { goodsType, acceptPersonId, enterStatus, name, isCommit } = query;
  const rows = db
    .of("siteAccepts")
    .filter((sheet) => sheet.projectId === query.projectId)
    .filter(
      (sheet) =>
        (typeof isCommit !== "boolean" || sheet.isCommit === isCommit) &&
        (!goodsType || sheet.goods.goodsType === goodsType) &&
        (!acceptPersonId || sheet.acceptPersonIds.includes(acceptPersonId)) &&
        (!enterStatus || sheet.enterStatus === enterStatus) &&
        (!name || sheet.goods.name?.includes(name)) &&
        isWithin(sheet.enterTime, query),
    );
  return pageOf(rows, query.pageable);
}

/**
 * mayChange comes first because saveSheet writes at once, and the samples come last because a new
 * sheet has its id only after storing. inspects and commitPersonId are split off so that they
 * don't become fields of the stored sheet.
 */
function save({ inspects = [], commitPersonId: _, ...form }: Form, isCommit: boolean, at: Context) {
  mayChange("siteAccepts", form.id, at);
  const titleOf = (sheet: SiteAcceptRow) => sheet.goods.name ?? "";
  const sheet = saveSheet("siteAccepts", { form, blank, isCommit, titleOf }, at);
  keepInspectsOf(sheet, inspects, at);
  return sheet;
}

export const siteAccepts = defineArea({
  query: {
    getProjectSiteAcceptSheets: (query, context) => listSiteAccepts(context, query),
    // When seen yields nothing, the answer is a stub marked as deleted.
    getProjectSiteAcceptSheet: ({ id }, context) =>
      seen(context.db.of("siteAccepts").get(id), context) ?? { id, deleted: true },
    shareSiteAccept: ({ id }, context) =>
      `${context.origin}/share/inspection/${sheetOf("siteAccepts", id, context).shareKey}`,
    searchByKeyNew: ({ type, goodsName, key }) => searchGoods({ type, goodsName, key }).items,
    searchAll: ({ type, goodsName }) => searchGoods({ type, goodsName }).items,
  },
  mutation: {
    projectSiteAcceptSave: ({ form }, context) => save(form, false, context),
    projectSiteAcceptCommit: ({ form }, context) => save(form, true, context),
    projectSiteAcceptDelete: ({ id }, context) => {
      // The right is checked while the sheet still exists; its samples go after it, found by the
      // acceptance's id.
      mayChange("siteAccepts", id, context);
      const isDeleted = deleteSheet("siteAccepts", id, context);
      for (const sheet of inspectsOf(context.db, id)) context.db.of("inspects").delete(sheet.id);
      return isDeleted;
    },
  },
  types: {
    GoodsDocument: {
      uri: address,
      previewUri: (file: { previewUrl?: string }) => file.previewUrl ?? null,
    },
    SiteAcceptSheet: {
      // Ids for which memberRef yields nothing drop out of the list.
      acceptPersons: (sheet: SiteAcceptRow, _, { db }) =>
        (sheet.acceptPersonIds ?? []).flatMap((id) => memberRef(db, id) ?? []),
      inspects: (sheet: SiteAcceptRow, _, { db }) => inspectsOf(db, sheet.id),
    },
  },
});
