import type { Database } from "../core/database";
import { rangeOf } from "../patrol/records";
import type { TaskRow } from "./records";

interface Relation {
  desc: string;
  isCommit: boolean;
  auditMemberId?: string;
  logUrl?: string;
}

const textOf = (...parts: (string | null | undefined)[]) => parts.filter(Boolean).join(" ");

const inspect = (db: Database, id: string): Relation | undefined => {
  const sheet = db.of("inspects").get(id);
  if (!sheet) return undefined;
  const kind = sheet.inspectType === "Witness" ? "见证检验" : "平行检验";
  return { desc: textOf(kind, sheet.inspectObject.name), isCommit: sheet.isCommit };
};

/** The record that each type of task asks for. */
const records: Record<string, (db: Database, id: string) => Relation | undefined> = {
  Patrol: (db, id) => {
    const patrol = db.of("patrols").get(id);
    return patrol && { desc: textOf("巡视", rangeOf(db, patrol)), isCommit: patrol.isCommit };
  },
  WorkSupervise: (db, id) => {
    const site = db.of("sites").get(id);
    if (!site) return undefined;
    const { workSuperviseType, location, status, auditMemberId, log } = site;
    // Until its auditor has judged it, there is something left to do.
    const isCommit = status === "Published" || status === "Rejected";
    const desc = textOf(`${workSuperviseType}旁站`, location);
    return { desc, isCommit, auditMemberId, logUrl: log?.key ?? "" };
  },
  LotAccept: (db, id) => {
    const sheet = db.of("lotAccepts").get(id);
    return sheet && { desc: textOf("工程验收", sheet.content), isCommit: sheet.isCommit };
  },
  SiteAccept: (db, id) => {
    const sheet = db.of("siteAccepts").get(id);
    return sheet && { desc: textOf("进场验收", sheet.goods.name), isCommit: sheet.isCommit };
  },
  WitnessInspect: inspect,
  ParallelInspect: inspect,
};

/** The record made for a task; nothing once that has been deleted. */
export function relationOf({ relationId: id, taskTypeKey }: TaskRow, db: Database) {
  const relation = id ? records[taskTypeKey ?? ""]?.(db, id) : undefined;
  return relation ? { id, ...relation } : null;
}
