/*
 * Keeps a project's danger sources, each with a list of hazards and their levels. Creating and
 * modifying pass the form through the same completeness check, and reading, modifying and deleting
 * go through one lookup that also checks membership of the project. Belonging to the project is
 * enough here; no management right is asked for.
 */
import { randomUUID } from "node:crypto";
import type { Context } from "../core/area";
import { notFound, Refusal } from "../core/errors";
import { mustBelong } from "../people/rights";

type Text = string | null;

interface DangerItem {
  id: string;
  name: string;
  possibleAccident?: Text;
  dangerLevel: string;
  controlMeasures?: string[] | null;
  remark?: Text;
}

/** What a project counts among its dangers, with what may come of it. */
export interface DangerSourceRow {
  id: string;
  projectId: string;
  name: string;
  isGreat: boolean;
  dangerItems: DangerItem[];
  remark?: Text;
  files?: object[] | null;
}

/**
 * Adds the table to the database's record types, so that db.of("dangerSources") yields typed rows.
 */
declare module "../core/database" {
  interface Records {
    dangerSources: DangerSourceRow;
  }
}

type DangerItemForm = Partial<Omit<DangerItem, "name" | "dangerLevel">> & {
  name?: Text;
  dangerLevel?: Text;
};

interface Form {
  name?: Text;
  isGreat?: boolean | null;
  dangerItems?: DangerItemForm[] | null;
  remark?: Text;
  files?: object[] | null;
}

/**
 * Refuses at the first gap, in the order name, great or not, items, then each item's level and
 * name. It writes nothing itself, so a refusal leaves the stored row unchanged.
 */
function complete({ name, isGreat, dangerItems, ...rest }: Form) {
  if (!name?.trim()) throw new Refusal("NO_NAME", "请输入危险源名称");
  // Tests the type because false is a valid answer; only a missing one is refused.
  if (typeof isGreat !== "boolean") throw new Refusal("NO_LEVEL", "请选择是否重大危险源");
  if (!dangerItems?.length) throw new Refusal("NO_ITEMS", "请添加安全隐患");
  const items = dangerItems.map(({ id, ...item }) => {
    if (!item.dangerLevel) throw new Refusal("NO_ITEM_LEVEL", "请选择危险源等级");
    if (!item.name?.trim()) throw new Refusal("NO_ITEM_NAME", "请填写危险源名称");
    const { name: itemName, dangerLevel } = item;
    // An item that comes with an id keeps it across edits; a new one gets a random id.
    return { ...item, name: itemName, dangerLevel, id: id || randomUUID() };
  });
  return { ...rest, name, isGreat, dangerItems: items };
}

export function definitionAt(id: string, context: Context) {
  const source = context.db.of("dangerSources").get(id);
  if (!source) throw notFound("危险源");
  mustBelong(source.projectId, context);
  return source;
}

export function createDefinition(
  { projectId, ...form }: Form & { projectId?: Text },
  context: Context,
) {
  mustBelong(projectId ?? "", context);
  return context.db.of("dangerSources").insert({ ...complete(form), projectId: projectId ?? "" });
}

/**
 * The item list is replaced as a whole, so items left out of the form are gone. A remark or files
 * key that the form lacks keeps its stored value.
 */
export const modifyDefinition = ({ id, ...form }: Form & { id?: Text }, context: Context) =>
  Object.assign(definitionAt(id ?? "", context), complete(form));

export function deleteDefinition(id: string, context: Context) {
  definitionAt(id, context);
  context.db.of("dangerSources").delete(id);
  return id;
}
