import { defineArea } from "../core/area";
import type { Database } from "../core/database";
import { standardAt } from "../project/standard";
import { checkMethods, library } from "./library";

interface QualityPointRow {
  id: string;
  projectId: string;
  /** The entry of the standard breakdown that it is filed under. */
  pointId: string;
  name: string;
  type: string;
  checkMethod: string;
  isMaster: boolean;
}

declare module "../core/database" {
  interface Records {
    qualityPoints: QualityPointRow;
  }
}

const LOTS = "检验批";

/** The ids of what stands directly below an entry; lots carry no check points of their own. */
function childrenOf(id: string) {
  const entry = standardAt(id);
  if (!entry || entry.childType === LOTS) return [];
  return Object.keys(entry.children).map((name) => (id === "0" ? name : `${id}/${name}`));
}

const allBelow = (id: string): string[] =>
  childrenOf(id).flatMap((child) => [child, ...allBelow(child)]);

const nameOf = (id: string) => id.slice(id.lastIndexOf("/") + 1);
const parentOf = (id: string) => (id.includes("/") ? id.slice(0, id.lastIndexOf("/")) : "0");

function nodeOf(id: string, orderSeq = 1) {
  const names = id.split("/").slice(0, -1);
  return {
    childType: standardAt(id)?.childType ?? "",
    funType: "Build",
    breakType: "",
    ancestors: names.map((_, at) => names.slice(0, at + 1).join("/")),
    ancestorNames: names,
    isHaveChild: childrenOf(id).length > 0,
    name: nameOf(id),
    parentId: parentOf(id),
    orderSeq,
    id,
  };
}

const pointsUnder = (db: Database, projectId: string, id: string) =>
  db
    .of("qualityPoints")
    .filter((point) => point.projectId === projectId)
    .filter(({ pointId }) => pointId === id || pointId.startsWith(`${id}/`));

function seedPoints(db: Database) {
  for (const { id: projectId } of db.of("projects").all()) {
    for (const pointId of allBelow("0")) {
      for (const [type, names] of Object.entries(library[nameOf(pointId)] ?? {})) {
        for (const name of names) {
          db.of("qualityPoints").insert({
            checkMethod: checkMethods[type as keyof typeof checkMethods],
            isMaster: name.startsWith("*"),
            name: name.replace("*", ""),
            projectId,
            pointId,
            type,
          });
        }
      }
    }
  }
}

export default defineArea({
  after: ["people", "project"],
  seed: seedPoints,

  query: {
    getProjectQualityInspectionCategory: ({ projectId, parentId }, { db }) =>
      childrenOf(parentId || "0").map((id) => ({
        typeCount: pointsUnder(db, projectId, id).length,
        isHaveChild: childrenOf(id).length > 0,
        name: nameOf(id),
        parentId: parentOf(id),
        id,
      })),
    getStandardProjectBreakdownEngineer: ({ id }) => (standardAt(id) ? nodeOf(id) : null),
    getStandardProjectBreakdownEngineers: ({ projectId, name }, { db }) =>
      allBelow("0")
        .filter((id) => name && nameOf(id).includes(name))
        .map((id) => ({ ...nodeOf(id), qualityList: pointsUnder(db, projectId, id) }))
        .filter((node) => node.qualityList.length > 0),
    getProjectQualityInspectionList: ({ projectId, name, type, pointId }, { db }) =>
      pointsUnder(db, projectId, pointId)
        .filter((point) => !type || point.type === type)
        .filter((point) => !name || point.name.includes(name)),
    getProjectQualityInspectionsByName: ({ projectId, name, type }, { db }) =>
      db
        .of("qualityPoints")
        .filter((point) => point.projectId === projectId && point.name.includes(name))
        .filter((point) => !type || point.type === type),
  },

  types: {
    QualityInspection: {
      project: (point: QualityPointRow, _, { db }) => db.of("projects").get(point.projectId),
    },
  },
});
