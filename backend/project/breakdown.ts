/*
 * Keeps the tree that breaks a project down from unit projects to lots, as rows linked by parentId
 * with "0" above the units. Nodes come in one by one, from the company's standard or as copies of
 * another branch, and addNode gives those below a unit their code, level and inherited fields.
 * Changes to an existing node start with nodeToChange, which checks that it exists and that the
 * caller may manage its project. Deleting and copying first rule out what would damage the tree,
 * and only then write.
 */
import type { AreaPart, Context } from "../core/area";
import type { Database } from "../core/database";
import { notFound, Refusal } from "../core/errors";
import { seen } from "../people/rights";
import type { BreakdownRow } from "./records";
import { mayManageProject } from "./rights";
import { standardAt } from "./standard";

/**
 * Ordered from top to bottom, as levelBelow takes the next entry: Branch leads to ChildBranch.
 * Nothing follows Lot, so what stands below a lot is a lot again.
 */
const levels = ["Unit", "ChildUnit", "Branch", "ChildBranch", "SubItem", "Lot"];
/** Sub-units are rare: what stands below a unit project is a branch. */
const levelBelow = (level: string) =>
  level === "Unit" ? "Branch" : (levels[levels.indexOf(level) + 1] ?? "Lot");

export const childrenOf = (db: Database, parentId: string) =>
  db.of("breakdown").filter((node) => node.parentId === parentId);

const twoDigits = (number: number) => String(number).padStart(2, "0");

type NewNode = Pick<BreakdownRow, "name"> & Partial<BreakdownRow>;

function addNode(db: Database, parent: BreakdownRow, fields: NewNode) {
  // The third child of a parent with code "01" gets "0103". The given fields are spread last and
  // so replace the computed ones, as when a user enters a code.
  return db.of("breakdown").insert({
    projectId: parent.projectId,
    parentId: parent.id,
    code: parent.code + twoDigits(childrenOf(db, parent.id).length + 1),
    breakType: levelBelow(parent.breakType),
    funType: parent.funType,
    status: "Build",
    childType: "",
    orgId: parent.orgId,
    sectionIds: parent.sectionIds,
    ...fields,
  });
}

/** Grows below a node what the company's standard has below one of its entries. */
export function growStandard(db: Database, node: BreakdownRow, entryId: string) {
  // An id that the standard doesn't have ends the growth here, which also stops the recursion.
  const entry = standardAt(entryId);
  if (!entry) return;
  node.childType = entry.childType;
  for (const name of Object.keys(entry.children)) {
    // Ids are paths of names: the child "B" of entry "A" is looked up as "A/B". The node must be
    // added before its own children can grow below it.
    growStandard(db, addNode(db, node, { name }), entryId ? `${entryId}/${name}` : name);
  }
}

function copyBelow(db: Database, from: BreakdownRow, to: BreakdownRow) {
  to.childType = from.childType;
  for (const child of childrenOf(db, from.id)) {
    // Only name, status and childType are copied; code, level, organisation and sections follow
    // from the new place.
    copyBelow(db, child, addNode(db, to, { name: child.name, status: child.status }));
  }
}

/** A node with all that stands below it. */
const branchOf = (db: Database, { id }: BreakdownRow): string[] => [
  id,
  ...childrenOf(db, id).flatMap((child) => branchOf(db, child)),
];

/**
 * The fields by which other records point at nodes, one at a time or as a list.
 */
interface Placed {
  unitEngineerId: string;
  unitEngineerIds: string[];
}

function nodeToChange(id: string, context: Context) {
  const node = context.db.of("breakdown").get(id);
  if (!node) throw notFound("工程");
  mayManageProject(node.projectId, context);
  return node;
}

const needCodeAndName = ({ code, name }: { code?: string; name?: string }) => {
  if (!code) throw new Refusal("CODE_EMPTY", "请输入编号");
  if (!name) throw new Refusal("NAME_EMPTY", "请输入名称");
};

/** Every node of this name, on whatever level below. */
const findBelow = (db: Database, id: string, name: string): BreakdownRow[] =>
  childrenOf(db, id).flatMap((node) => [
    ...(node.name.includes(name) ? [node] : []),
    ...findBelow(db, node.id, name),
  ]);

export const breakdownQuery: AreaPart["query"] = {
  getProjectBreakdownEngineer: ({ id }, context) =>
    seen(context.db.of("breakdown").get(id), context),
  // The units of all projects share the parent "0", so the filter by project is needed to keep
  // them apart.
  getProjectBreakdownEngineers: ({ projectId, status, parentId, name }, { db }) =>
    childrenOf(db, parentId || "0")
      .filter((node) => node.projectId === projectId)
      .filter((node) => !name || node.name.includes(name))
      .filter((node) => !status || node.status === status),
  // Keeps a unit if its own name or one below it matches. The unit is copied, so found doesn't end
  // up in the stored row, and without keywords no unit is searched at all.
  getProjectBreakdownEngineerByKeywords: ({ projectId, keywords }, { db }) =>
    childrenOf(db, "0")
      .filter((unit) => keywords && unit.projectId === projectId)
      .map((unit) => ({ ...unit, found: findBelow(db, unit.id, keywords) }))
      .filter((unit) => unit.found.length > 0 || unit.name.includes(keywords)),
  getCompanyEngineers: ({ parentId }) => {
    const entry = standardAt(parentId ?? "0");
    // At the top an id is the bare name, further down the parent's path is put before it, which is
    // the form growStandard looks up.
    return Object.entries(entry?.children ?? {}).map(([name, below]) => ({
      id: !parentId || parentId === "0" ? name : `${parentId}/${name}`,
      isHaveChild: below !== null,
      childType: below?.childType ?? "",
      name,
    }));
  },
  getStandardUnitEngineers: ({ funType }) =>
    ["住宅楼", "办公楼", "地下室", "附属用房"].map((name, at) => ({
      id: String(at + 1),
      name,
      funType,
    })),
};

export const breakdownMutation: AreaPart["mutation"] = {
  projectEngineerCreate: ({ engineer }, context) => {
    const { db } = context;
    const { parentId, projectId, code, name, status, contractSectionIds } = engineer;
    needCodeAndName(engineer);
    // Below an existing node the project and the right to change it come from the parent, not from
    // the projectId sent along.
    if (parentId !== "0") {
      return addNode(db, nodeToChange(parentId, context), { code, name, status });
    }
    // A unit has no parent row to check, so the right is checked on the project itself.
    mayManageProject(projectId, context);
    return db.of("breakdown").insert({
      breakType: "Unit",
      funType: "Build",
      childType: "",
      orgId: "",
      sectionIds: contractSectionIds ?? [],
      status: status ?? "Build",
      projectId,
      parentId,
      code,
      name,
    });
  },
  projectEngineerEdit: ({ engineer: { id, code, name, status } }, context) => {
    needCodeAndName({ code, name });
    return Object.assign(nodeToChange(id, context), { code, name, status });
  },
  projectEngineerDelete: ({ id }, context) => {
    const { db } = context;
    // Collects the whole branch while the links between its nodes still exist.
    const ids = branchOf(db, nodeToChange(id, context));
    // Puts the single id and the list together and skips unset ones, so a record counts as soon as
    // it names any node of the branch.
    const isNamed = db.has<Placed>(({ unitEngineerId, unitEngineerIds }) =>
      [unitEngineerId, unitEngineerIds].flat().some((unit) => unit && ids.includes(unit)),
    );
    // Refuses before the first deletion, so a branch goes entirely or not at all.
    if (isNamed) throw new Refusal("ENGINEER_IN_USE", "该工程已有记录，不能删除");
    for (const node of ids) db.of("breakdown").delete(node);
    return true;
  },
  projectEngineerModifyChildType: ({ id, childType }, context) =>
    Object.assign(nodeToChange(id, context), { childType }),
  projectEngineerReference: ({ fromIds, toId }, context) => {
    const node = nodeToChange(toId, context);
    // Growth adds to what is already there; nodes of the same name are not merged.
    for (const id of fromIds) growStandard(context.db, node, id);
    return true;
  },
  projectEngineerCopy: ({ fromId, toId }, context) => {
    // Copying takes the right to manage the source's project as well as the target's.
    const from = nodeToChange(fromId, context);
    const to = nodeToChange(toId, context);
    // Walks from the target up to its unit and ends when no row has the parent's id. Meeting the
    // source on the way means the target is the source or lies below it, and copyBelow would then
    // keep finding the nodes it has just added.
    for (let node: BreakdownRow | undefined = to; node; ) {
      if (node.id === from.id) throw new Refusal("COPY_INTO_ITSELF", "不能复制到自身的下级");
      node = context.db.of("breakdown").get(node.parentId);
    }
    copyBelow(context.db, from, to);
    return true;
  },
};
