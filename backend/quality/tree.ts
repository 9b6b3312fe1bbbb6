import type { Database } from "../core/database";
import { standard } from "../project/standard";

type Entry = typeof standard;

const works = (...names: string[]): Entry => ({
  childType: "分项工程",
  children: Object.fromEntries(names.map((name) => [name, null])),
});

/** What the company's library holds beyond its standard; a project takes it in when it needs it. */
const further: Entry["children"] = {
  建筑节能: {
    childType: "子分部工程",
    children: { 围护结构节能: works("墙体节能", "门窗节能") },
  },
  建筑电气: { childType: "子分部工程", children: { 电气照明: works("导管敷设", "灯具安装") } },
};

const whole: Entry = { ...standard, children: { ...standard.children, ...further } };
const LOTS = "检验批";

/** An entry's id is the way to it, as in the standard. */
const entryAt = (id: string) =>
  id
    .split("/")
    .filter((name) => name && name !== "0")
    .reduce<Entry | null>((entry, name) => entry?.children[name] ?? null, whole);

/** Lots carry nothing of their own. */
export function childrenOf(id: string) {
  const entry = entryAt(id);
  if (!entry || entry.childType === LOTS) return [];
  const isTop = id === "" || id === "0";
  return Object.keys(entry.children).map((name) => (isTop ? name : `${id}/${name}`));
}

export const allBelow = (id: string): string[] =>
  childrenOf(id).flatMap((child) => [child, ...allBelow(child)]);

export const topCategories = Object.keys(whole.children);
/** Those that every project begins with. */
export const firstCategories = Object.keys(standard.children);

export const nameOf = (id: string) => id.slice(id.lastIndexOf("/") + 1);
const parentOf = (id: string) => (id.includes("/") ? id.slice(0, id.lastIndexOf("/")) : "0");

export function nodeOf(id: string) {
  const names = id.split("/").slice(0, -1);
  const entry = entryAt(id);
  return {
    childType: entry?.childType ?? "",
    funType: "Build",
    breakType: "",
    ancestors: names.map((_, at) => names.slice(0, at + 1).join("/")),
    ancestorNames: names,
    isHaveChild: childrenOf(id).length > 0,
    name: nameOf(id),
    parentId: parentOf(id),
    orderSeq: 1,
    id,
  };
}

export const isCategory = (id: string) => allBelow("0").includes(id);

type Filed = "qualityPoints" | "commonDefects";

/** What a project has filed under a category and below; under the top that is everything. */
export const filedUnder = <K extends Filed>(db: Database, kind: K, projectId: string, id = "") =>
  db
    .of(kind)
    .filter((row) => row.projectId === projectId)
    .filter(({ pointId }) => !id || id === "0" || pointId === id || pointId.startsWith(`${id}/`));

/** The categories on one level of a project's tree, with how much is filed under each. */
export const levelOf = (parentId: string, countIn: (id: string) => number) =>
  childrenOf(parentId)
    .map((id) => ({ ...nodeOf(id), typeCount: countIn(id) }))
    .filter(({ parentId: parent, name, typeCount }) => {
      const isTop = parent === "0";
      return !isTop || firstCategories.includes(name) || typeCount > 0;
    });
