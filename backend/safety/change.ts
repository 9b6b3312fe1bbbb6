/*
 * Makes the changes to a project's danger library: its groups, the dangers in them, and the check
 * items and points nested inside each danger. Each exported function works on live database rows
 * and changes them in place or replaces their lists. The lookup helpers find a row, take the
 * project from it and check the caller's rights there before handing it back, so a change has to
 * start from one of them or from mustKeep. Importing copies a company's dangers into a project,
 * where they are then edited independently.
 */
import { randomUUID } from "node:crypto";
import type { Context } from "../core/area";
import { notFound, Refusal } from "../core/errors";
import { mustManage } from "../people/rights";
import type { CheckItem, HiddenDangerRow } from "./library";

type Text = string | null;

/** The library is kept by those who manage the standards. */
const mustKeep = (projectId: string, context: Context) => mustManage("P_2800", projectId, context);

/**
 * Refuses a missing name or one of nothing but spaces. The trim serves the test alone: the name
 * comes back with its outer spaces.
 */
function named(name: Text | undefined, message = "请输入名称") {
  if (!name?.trim()) throw new Refusal("NO_NAME", message);
  return name;
}

/**
 * The row has to be found first, because the right to change it depends on the project it names.
 * An unknown id therefore ends in "not found" before rights are looked at.
 */
function groupAt(id: Text | undefined, context: Context) {
  const group = context.db.of("dangerGroups").get(id);
  if (!group) throw notFound("分组");
  mustKeep(group.projectId, context);
  return group;
}

export function createGroup(projectId: string, name: string, context: Context) {
  mustKeep(projectId, context);
  return context.db.of("dangerGroups").insert({ projectId, name: named(name) });
}

/**
 * The arguments are evaluated in order, so rights are checked before the name, and a refused name
 * leaves the group as it was.
 */
export const renameGroup = (id: string, name: string, context: Context) =>
  Object.assign(groupAt(id, context), { name: named(name) });

export function deleteGroup(id: string, context: Context) {
  groupAt(id, context);
  // Dangers hold their group's id, so deleting a group in use would leave them pointing at
  // nothing.
  if (context.db.of("hiddenDangers").find((danger) => danger.groupId === id)) {
    throw new Refusal("GROUP_IN_USE", "该分组下还有隐患类型，请先移到其他分组或删除");
  }
  return context.db.of("dangerGroups").delete(id);
}

interface DangerForm {
  name?: Text;
  groupId?: Text;
  desc?: Text;
  accidents?: string[] | null;
  measures?: string[] | null;
}

/**
 * Turns a form into a full set of fields, shared by creating and editing. What is absent or null
 * becomes an empty text or list, so an edit that leaves out the measures clears them.
 */
function dangerFields({ name, groupId, ...form }: DangerForm, projectId: string, context: Context) {
  const group = context.db.of("dangerGroups").get(groupId);
  // One comparison covers both a group that does not exist and one that belongs to another
  // project.
  if (group?.projectId !== projectId) throw new Refusal("NO_GROUP", "请选择分组");
  const { desc, accidents, measures } = form;
  return {
    name: named(name),
    groupId: group.id,
    desc: desc ?? "",
    accidents: accidents ?? [],
    measures: measures ?? [],
  };
}

function dangerAt(id: Text | undefined, context: Context) {
  const danger = context.db.of("hiddenDangers").get(id);
  if (!danger) throw notFound("隐患类型");
  mustKeep(danger.projectId, context);
  return danger;
}

export function createDanger(form: DangerForm & { projectId?: Text }, context: Context) {
  const projectId = form.projectId ?? "";
  mustKeep(projectId, context);
  const fields = dangerFields(form, projectId, context);
  return context.db.of("hiddenDangers").insert({ ...fields, projectId, checkItems: [] });
}

/**
 * The project comes from the stored danger, not from the form, so an edit cannot move a danger to
 * another project. Its check items are left untouched.
 */
export function editDanger({ id, ...form }: DangerForm & { id?: Text }, context: Context) {
  const danger = dangerAt(id, context);
  return Object.assign(danger, dangerFields(form, danger.projectId, context));
}

export const deleteDanger = (id: string, context: Context) =>
  context.db.of("hiddenDangers").delete(dangerAt(id, context).id);

/** A check item with the danger that it belongs to. */
function itemAt(id: Text | undefined, context: Context): [CheckItem, HiddenDangerRow] {
  // Check items have no table of their own, so the dangers of all projects are searched until one
  // holds the id. This relies on item ids being unique across projects.
  for (const danger of context.db.of("hiddenDangers").all()) {
    const item = danger.checkItems.find((row) => row.id === id);
    if (!item) continue;
    mustKeep(danger.projectId, context);
    return [item, danger];
  }
  throw notFound("检查项");
}

interface ItemForm {
  name?: Text;
  isEnsureProject?: boolean | null;
}

export function createItem(dangerId: string, form: ItemForm, context: Context) {
  const item = {
    id: randomUUID(),
    name: named(form.name),
    isEnsureProject: form.isEnsureProject ?? false,
    checkPoints: [],
  };
  dangerAt(dangerId, context).checkItems.push(item);
  return item;
}

export function editItem(id: string, { name, isEnsureProject }: ItemForm, context: Context) {
  const [item] = itemAt(id, context);
  // Absent or null leaves the name alone, while a blank one is refused. The flag below follows the
  // same rule, so false is stored.
  if (name != null) item.name = named(name);
  if (isEnsureProject != null) item.isEnsureProject = isEnsureProject;
  return item;
}

export function deleteItem(id: string, context: Context) {
  const [item, danger] = itemAt(id, context);
  // The item is compared by identity, and the list is replaced on the danger that itemAt returned
  // with it.
  danger.checkItems = danger.checkItems.filter((row) => row !== item);
  return true;
}

export function createPoint(itemId: Text | undefined, name: Text | undefined, context: Context) {
  const [item] = itemAt(itemId, context);
  const point = { id: randomUUID(), name: named(name, "请完善信息"), isOnSite: true };
  item.checkPoints.push(point);
  return point;
}

/**
 * The point is looked for within the given item alone, so a point id paired with the wrong item
 * counts as not found. The item is returned too, because deletion has to replace its list.
 */
function pointAt(itemId: string, pointId: Text | undefined, context: Context) {
  const [item] = itemAt(itemId, context);
  const point = item.checkPoints.find(({ id }) => id === pointId);
  if (!point) throw notFound("检查点");
  return { item, point };
}

interface PointForm {
  pointId?: Text;
  name?: Text;
}

export function editPoint(itemId: string, { pointId, name }: PointForm, context: Context) {
  const { point } = pointAt(itemId, pointId, context);
  return Object.assign(point, { name: named(name, "请完善信息") });
}

export function deletePoint(itemId: string, pointId: string, context: Context) {
  const { item, point } = pointAt(itemId, pointId, context);
  item.checkPoints = item.checkPoints.filter((row) => row !== point);
  return true;
}

/** Copies with ids of their own: what a project changes stays its own. */
const copyItems = (items: CheckItem[]): CheckItem[] =>
  items.map((item) => ({
    ...item,
    id: randomUUID(),
    checkPoints: item.checkPoints.map((point) => ({ ...point, id: randomUUID() })),
  }));

export function importDangers(projectId: string, ids: (string | null)[], context: Context) {
  mustKeep(projectId, context);
  const { db } = context;
  // An entry must come from the company that owns the project; the loop refuses those of other
  // companies as not found.
  const companyId = db.of("projects").get(projectId)?.companyId;
  const ofProject = <T extends { projectId: string }>(row: T) => row.projectId === projectId;
  for (const id of ids) {
    const known = db.of("companyDangers").get(id);
    if (!known || known.companyId !== companyId) throw notFound("危险源");
    // Splits off what must not reach the project's row: the entry's own id, company and project
    // type. The group name and check items are taken out because they are stored in another form.
    const { id: _, companyId: __, projectType: ___, groupName, checkItems, ...danger } = known;
    // Problems and patrols know a danger by its name.
    if (db.of("hiddenDangers").find((row) => ofProject(row) && row.name === danger.name)) continue;
    // Joins the project's group of that name, or creates it. Two imported dangers that share a new
    // group name end up in one group, since the second finds what the first inserted.
    const group =
      db.of("dangerGroups").find((row) => ofProject(row) && row.name === groupName) ??
      db.of("dangerGroups").insert({ projectId, name: groupName });
    db.of("hiddenDangers").insert({
      ...danger,
      groupId: group.id,
      checkItems: copyItems(checkItems),
      projectId,
    });
  }
  return true;
}
