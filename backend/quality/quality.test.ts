/*
 * Runs the quality point operations and the problem chart against the demonstration data. Tests
 * enter as a member of the first project, either its manager or someone else, and call operations
 * by name through the function they get back. The chart is called directly with the database, as
 * it needs no user.
 */
import type { Context } from "../core/area";
import { testBackend } from "../testing";
import { pointMutation, pointQuery } from "./points";
import { problemChart } from "./problemChart";

const backend = testBackend();

/** The first project as its manager sees it, or as another member does. */
function enter(manager = true) {
  const { db } = backend;
  const projectId = db.of("projects").all()[0]?.id ?? "";
  const member = db
    .of("members")
    .find((row) => row.projectId === projectId && row.manager === manager);
  const context: Context = { db, userId: member?.userId ?? "", origin: "" };
  // Queries are searched before mutations. An unknown name gives undefined instead of an error, so
  // a misspelt one shows only in the expectation that follows.
  const ask = (name: string, args: object) =>
    (pointQuery?.[name] ?? pointMutation?.[name])?.(args, context);
  return { projectId, ask, db };
}

/**
 * Lacks a material type on purpose: the tests add it where the point should be accepted.
 */
const point = { categoryId: "主体结构/混凝土结构", type: "Material", name: "水泥是否受潮" };

test("only who keeps the library changes it, and only with what belongs to a point", () => {
  const { projectId, ask } = enter();
  const create = (fields: object, by = ask) =>
    by("projectQualityInspectionCreate", { form: { ...point, projectId, ...fields } });
  expect(() => create({ materialType: "水泥" }, enter(false).ask)).toThrow("您没有权限");
  expect(() => create({})).toThrow("请输入材料类型");
  // "0" stands for the top of the tree and is no category itself. This "Model" point also has no
  // material type, yet the category is what gets refused.
  expect(() => create({ type: "Model", categoryId: "0" })).toThrow("请选择分部分项");
  expect(create({ materialType: "水泥" })).toMatchObject({ pointId: point.categoryId });
});

test("an edit drops the links that were removed, and keeps the point's own text", () => {
  const { ask, db } = enter();
  // Two links are needed at the start, so that the single entry left at the end proves that both
  // went.
  const known = db.of("qualityPoints").find(({ referLaws }) => referLaws.length === 2);
  if (!known) throw new Error("The demonstration lacks such a point");
  const { id, projectId, name, type, materialType, pointId: categoryId } = known;
  const form = { id, projectId, name, type, materialType, categoryId, content: "图纸" };
  ask("projectQualityInspectionEdit", { form: { ...form, referIds: [] } });
  // The row fetched before the edit is checked, which works because the edit changes the stored
  // object in place.
  expect(known.referLaws).toEqual([expect.objectContaining({ isLink: false, content: "图纸" })]);
});

test("an import replaces what the project has under that category, and nothing else", () => {
  const { projectId, ask } = enter();
  const level = () =>
    ask("getProjectQualityInspectionCategory", { projectId }) as {
      name: string;
      typeCount: number;
    }[];
  const count = (name: string) => level().find((row) => row.name === name)?.typeCount;
  // One point more than the library brings, so that the count must fall when the import replaces
  // the category.
  ask("projectQualityInspectionCreate", { form: { ...point, projectId, materialType: "水泥" } });
  const [changed = 0, other] = [count("主体结构"), count("地基与基础")];
  // A top category outside the standard stays off the level until something is filed under it,
  // hence undefined and not 0.
  expect(count("建筑节能")).toBeUndefined();
  ask("projectQualityInspectionImport", { projectId, ids: ["主体结构", "建筑节能"] });
  expect(count("主体结构")).toBeLessThan(changed);
  expect(count("地基与基础")).toBe(other);
  expect(count("建筑节能")).toBeGreaterThan(0);
});

test("a longer period holds the problems of a shorter one, and every one is in a group", () => {
  const { projectId, db } = enter();
  const total = (chartType: string, cycleType: string) =>
    problemChart(db, { projectId, chartType, cycleType }).reduce((sum, row) => sum + row.count, 0);
  expect(total("Type", "Week")).toBeGreaterThan(0);
  expect(total("Type", "ThreeMonth")).toBeGreaterThan(total("Type", "Week"));
  // Both charts group the same rows, so the sums agree only if no row is lost for want of a unit
  // or location.
  expect(total("Location", "Month")).toBe(total("Progress", "Month"));
});
