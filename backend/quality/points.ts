/*
 * Keeps each project's own check points: copied from the company's library, then searched, edited
 * and added to. Both seeding and import copy through takeIn, which replaces whatever the project
 * had in that category. Every mutation passes mustMaintain before it writes, and what a form sends
 * is first turned into a point's fields by checked. A point's pointId is its place in the tree of
 * works, by which the queries gather points.
 */
import type { AreaPart, Context } from "../core/area";
import type { Database } from "../core/database";
import { notAllowed, notFound, Refusal } from "../core/errors";
import { manages, mustBelong, seen } from "../people/rights";
import { chapters, lawsAfterEdit, lawsFor } from "./laws";
import { checkMethods, library, materialTypes } from "./library";
import {
  allBelow,
  childrenOf,
  filedUnder,
  firstCategories,
  isCategory,
  levelOf,
  nameOf,
  nodeOf,
  topCategories,
} from "./tree";

/** Puts the company's check points for a topmost category in the place of the project's. */
function takeIn(db: Database, projectId: string, category: string) {
  // Everything filed there goes, including points the project added or edited itself, and the
  // copies are inserted as new rows. Without this, a second import would double the points.
  for (const { id } of filedUnder(db, "qualityPoints", projectId, category)) {
    db.of("qualityPoints").delete(id);
  }
  // The category is put in front of what lies below it, so points that the library has directly
  // under its name are taken in too.
  for (const pointId of [category, ...allBelow(category)]) {
    const work = nameOf(pointId);
    for (const [type, names] of Object.entries(library[work] ?? {})) {
      for (const name of names) {
        // The star becomes isMaster and is cut from the name: "*砂浆饱满度是否达到百分之八十" is stored without
        // it. Where materialTypes has no entry, the work's own name serves, so material points of
        // 混凝土 get "混凝土" and those of 砖砌体 get "烧结砖".
        db.of("qualityPoints").insert({
          checkMethod: checkMethods[type as keyof typeof checkMethods],
          isMaster: name.startsWith("*"),
          name: name.replace("*", ""),
          materialType: type === "Material" ? (materialTypes[work] ?? work) : "",
          referLaws: lawsFor(work, type),
          projectId,
          pointId,
          type,
        });
      }
    }
  }
}

export function seedPoints(db: Database) {
  for (const { id } of db.of("projects").all()) {
    for (const category of firstCategories) takeIn(db, id, category);
  }
}

/** The library is kept by those who manage quality or the standards of the project. */
function mustMaintain(projectId: string, context: Context) {
  const member = mustBelong(projectId, context);
  if (!["P_2100", "P_2800"].some((code) => manages(code, member, context))) throw notAllowed();
}

/**
 * The project to check comes from the stored point, not from the caller.
 */
function pointToChange(id: string, context: Context) {
  const point = context.db.of("qualityPoints").get(id);
  if (!point) throw notFound("检查点");
  mustMaintain(point.projectId, context);
  return point;
}

interface PointForm {
  categoryId?: string | null;
  type?: string | null;
  name?: string | null;
  checkMethod?: string | null;
  materialType?: string | null;
  isMaster?: boolean | null;
}

/**
 * Stops at the first fault, so a form with several is told of one at a time. Only the fields
 * returned here reach the row, with categoryId becoming pointId.
 */
function checked({ categoryId, type, name, checkMethod, materialType, isMaster }: PointForm) {
  if (!name?.trim()) throw new Refusal("NAME_EMPTY", "请输入名称");
  if (!type || !(type in checkMethods)) throw new Refusal("TYPE_EMPTY", "请选择检查类型");
  // Only material points need this; for the other kinds a missing value is stored as "".
  if (type === "Material" && !materialType?.trim()) {
    throw new Refusal("MATERIAL_TYPE_EMPTY", "请输入材料类型");
  }
  if (!categoryId || !isCategory(categoryId)) {
    throw new Refusal("CATEGORY_EMPTY", "请选择分部分项");
  }
  return {
    pointId: categoryId,
    checkMethod: checkMethod ?? "",
    materialType: materialType ?? "",
    isMaster: isMaster === true,
    type,
    name,
  };
}

export const pointQuery: AreaPart["query"] = {
  getProjectQualityInspectionCategory: ({ projectId, parentId, type }, { db }) =>
    levelOf(
      parentId || "0",
      (id) =>
        filedUnder(db, "qualityPoints", projectId, id).filter((row) => !type || row.type === type)
          .length,
    ),
  getStandardProjectBreakdownEngineer: ({ id }) => (isCategory(id) ? nodeOf(id) : null),
  // With a parentId this steps down the tree one level and ignores the name. Without one it
  // searches the whole tree by name and keeps only places where the project has points; with
  // neither, the list is empty.
  getStandardProjectBreakdownEngineers: ({ projectId, parentId, name }, { db }) =>
    parentId
      ? childrenOf(parentId).map(nodeOf)
      : allBelow("0")
          .filter((id) => name && nameOf(id).includes(name))
          .map((id) => ({
            ...nodeOf(id),
            qualityList: filedUnder(db, "qualityPoints", projectId, id),
          }))
          .filter((node) => node.qualityList.length > 0),
  getProjectQualityInspectionList: ({ projectId, name, type, pointId, categoryId }, { db }) =>
    filedUnder(db, "qualityPoints", projectId, categoryId || pointId)
      .filter((point) => !type || point.type === type)
      .filter((point) => !name || point.name.includes(name)),
  getProjectQualityInspectionsByName: ({ projectId, name, type }, { db }) =>
    filedUnder(db, "qualityPoints", projectId)
      .filter((point) => point.name.includes(name))
      .filter((point) => !type || point.type === type),
  getProjectQualityInspection: ({ id }, context) =>
    seen(context.db.of("qualityPoints").get(id), context),
  // The company's list has a single level, so asking below it gives nothing. The ids are the names
  // themselves, which is the form the import expects.
  getCompanyQualityInspectionCategory: ({ parentId, companyId }) =>
    parentId && parentId !== "0"
      ? []
      : topCategories.map((name) => ({ id: name, parentId: "0", name, companyId })),
  getBaseStandardChapterContent: ({ id }) => {
    // A free text has an empty referLawId, which matches no chapter, so null is answered for it.
    const chapter = chapters.find((row) => row.id === id);
    if (!chapter) return null;
    const allContents = chapter.sections.map(([title, content]) => ({ title, content }));
    return { textContent: chapter.name, allContents, id };
  },
};

export const pointMutation: AreaPart["mutation"] = {
  projectQualityInspectionCreate: ({ form: { projectId, ...form } }, context) => {
    mustMaintain(projectId, context);
    // A point made by hand starts without laws, and since edits only keep existing links, it stays
    // without them.
    return context.db.of("qualityPoints").insert({ ...checked(form), referLaws: [], projectId });
  },
  projectQualityInspectionEdit: ({ form: { id, referIds, content, ...form } }, context) => {
    const point = pointToChange(id, context);
    const referLaws = lawsAfterEdit(point.referLaws, referIds ?? [], content ?? "");
    // checked runs before Object.assign copies anything, so a refused form leaves the point
    // untouched. Without referIds all links are dropped.
    return Object.assign(point, checked(form), { referLaws });
  },
  projectQualityInspectionDelete: ({ id }, context) =>
    context.db.of("qualityPoints").delete(pointToChange(id, context).id),
  projectQualityInspectionImport: ({ projectId, ids }, context) => {
    mustMaintain(projectId, context);
    for (const id of ids) {
      // An id that isn't a topmost category is passed over without an error, and the answer is the
      // same.
      if (topCategories.includes(id)) takeIn(context.db, projectId, id);
    }
    return { code: "SUCCESS", message: "导入成功" };
  },
};
