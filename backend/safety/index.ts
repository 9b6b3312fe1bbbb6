/*
 * Wires the safety area into the API: its seed, queries, mutations and computed fields. The
 * resolvers mostly unpack their arguments and hand them, with the context, to the functions that
 * do the work. Simple lists are filtered here directly, while library changes, danger source
 * definitions and statistics live in their own modules. Rights for the mutations are checked
 * inside the functions called, not in this table.
 */
import { defineArea } from "../core/area";
import { pageOf } from "../core/collection";
import { address } from "../files";
import { seen } from "../people/rights";
import * as change from "./change";
import { createDefinition, definitionAt, deleteDefinition, modifyDefinition } from "./definitions";
import type { CheckItem, DangerGroupRow, HiddenDangerRow } from "./library";
import { seedLibrary } from "./seed";
import { categories, distribution, parts, totals, trend } from "./statistics";

export default defineArea({
  after: ["people"],
  seed: seedLibrary,
  behindIds: { group: "dangerGroups" },

  query: {
    // The project always limits the list. An empty or absent group or name switches that filter
    // off, and a name matches anywhere within the danger's name.
    getHiddenDangers: ({ projectId, name, groupId }, { db }) =>
      db
        .of("hiddenDangers")
        .filter((danger) => danger.projectId === projectId)
        .filter((danger) => !groupId || danger.groupId === groupId)
        .filter((danger) => !name || danger.name.includes(name)),
    getHiddenDanger: ({ id }, context) => seen(context.db.of("hiddenDangers").get(id), context),
    getHiddenDangerGroups: ({ projectId }, { db }) =>
      db.of("dangerGroups").filter((group) => group.projectId === projectId),
    // An item id may belong to a project's danger or to one of the dangerousTypes, so both are
    // searched, project dangers first. No match gives null, not an error.
    getHiddenDangerCheckItem: ({ itemId }, { db }) => {
      const dangers = [...db.of("hiddenDangers").all(), ...db.of("dangerousTypes").all()];
      return (
        dangers.flatMap(({ checkItems }) => checkItems).find(({ id }) => id === itemId) ?? null
      );
    },
    // An exact match on company and project type; the rows are cut into pages after filtering.
    getCompanyHiddenDangers: ({ projectType, companyId, pageable }, { db }) => {
      const rows = db
        .of("companyDangers")
        .filter((danger) => danger.companyId === companyId && danger.projectType === projectType);
      return pageOf(rows, pageable);
    },
    // The great filter is tested by type, because false asks for the sources that are not great,
    // whereas absent or null asks for both kinds.
    getProjectDangerSourceList: ({ projectId, name, isGreat }, { db }) =>
      db
        .of("dangerSources")
        .filter((source) => source.projectId === projectId)
        .filter((source) => !name || source.name.includes(name))
        .filter((source) => typeof isGreat !== "boolean" || source.isGreat === isGreat),
    getProjectDangerSource: ({ id }, context) => definitionAt(id, context),
    // Missing params become an empty query, so the statistics functions can read its fields
    // without a null check. The two queries below do the same.
    problemAnalysisTrend: ({ params }, context) => trend(params ?? {}, context),
    problemAnalysisCategory: ({ params }, context) => categories(params ?? {}, context),
    problemAnalysisDistribution: ({ params }, context) => distribution(params ?? {}, context),
    checkTotalCount: ({ projectId }, context) => totals(projectId, context),
    checkPartCount: ({ projectId }, context) => parts(projectId, context),
  },

  mutation: {
    hiddenDangerGroupCreate: ({ projectId, name }, context) =>
      change.createGroup(projectId, name, context),
    hiddenDangerGroupRename: ({ id, name }, context) => change.renameGroup(id, name, context),
    hiddenDangerGroupDelete: ({ id }, context) => change.deleteGroup(id, context),
    hiddenDangerCreate: ({ form }, context) => change.createDanger(form, context),
    hiddenDangerEdit: ({ form }, context) => change.editDanger(form, context),
    hiddenDangerDelete: ({ id }, context) => change.deleteDanger(id, context),
    // The danger's id is split off and the remaining arguments form the item itself; editing an
    // item works the same way.
    hiddenDangerCheckItemCreate: ({ dangerId, ...form }, context) =>
      change.createItem(dangerId, form, context),
    hiddenDangerCheckItemEdit: ({ itemId, ...form }, context) =>
      change.editItem(itemId, form, context),
    hiddenDangerCheckItemDelete: ({ itemId }, context) => change.deleteItem(itemId, context),
    // Here the item's id sits inside the form, while editing a point takes it as a separate
    // argument.
    hiddenDangerCheckPointCreate: ({ form: { itemId, name } }, context) =>
      change.createPoint(itemId, name, context),
    hiddenDangerCheckPointEdit: ({ itemId, form }, context) =>
      change.editPoint(itemId, form, context),
    hiddenDangerCheckPointDelete: ({ itemId, pointId }, context) =>
      change.deletePoint(itemId, pointId, context),
    hiddenDangerImport: ({ projectId, standardIds }, context) =>
      change.importDangers(projectId, standardIds, context),
    projectDangerSourceCreate: ({ form }, context) => createDefinition(form, context),
    projectDangerSourceModify: ({ form }, context) => modifyDefinition(form, context),
    projectDangerSourceDelete: ({ id }, context) => deleteDefinition(id, context),
  },

  types: {
    HiddenDangerGroup: {
      // Looked up when the field is resolved, since a group row does not list its dangers; the
      // link is kept on the danger's side.
      dangers: ({ id }: DangerGroupRow, _, { db }) =>
        db.of("hiddenDangers").filter((danger) => danger.groupId === id),
    },
    HiddenDangerType: {
      // Both counts are derived from the nested lists at each request, so adding or deleting an
      // item or point needs no stored total to be updated.
      checkItemNum: (danger: HiddenDangerRow) => danger.checkItems.length,
      checkPointNum: (danger: HiddenDangerRow) =>
        danger.checkItems.flatMap((item) => item.checkPoints).length,
    },
    HiddenDangerCheckItem: { pointNum: (item: CheckItem) => item.checkPoints.length },
    CasePicture: { uri: address },
  },
});
