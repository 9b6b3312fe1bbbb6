/*
 * Finds the record linked to a task and brings the different kinds into one shape: project, short
 * description, whether it is committed and, for side-station work, its auditor and log. The task's
 * type picks the table in which the linked id is looked up. The same lookup serves to show a link
 * and to decide whether a new one may be made.
 */
import type { Database } from "../core/database";
import { rangeOf } from "../patrol/records";
import type { TaskRow } from "./records";

interface Relation {
  projectId: string;
  desc: string;
  isCommit: boolean;
  auditMemberId?: string;
  logUrl?: string;
}

/**
 * Missing parts are left out together with their space, so a kind without a detail reads just as
 * the kind.
 */
const textOf = (...parts: (string | null | undefined)[]) => parts.filter(Boolean).join(" ");

/**
 * Serves both inspection types, as their sheets share one table; the label follows the sheet's own
 * inspectType.
 */
const inspect = (db: Database, id: string): Relation | undefined => {
  const sheet = db.of("inspects").get(id);
  if (!sheet) return undefined;
  const kind = sheet.inspectType === "Witness" ? "见证检验" : "平行检验";
  const { projectId, inspectObject, isCommit } = sheet;
  return { projectId, desc: textOf(kind, inspectObject.name), isCommit };
};

/** The record that each type of task asks for. */
const records: Record<string, (db: Database, id: string) => Relation | undefined> = {
  Patrol: (db, id) => {
    const patrol = db.of("patrols").get(id);
    if (!patrol) return undefined;
    const { projectId, isCommit } = patrol;
    return { projectId, desc: textOf("巡视", rangeOf(db, patrol)), isCommit };
  },
  WorkSupervise: (db, id) => {
    const site = db.of("sites").get(id);
    if (!site) return undefined;
    const { projectId, workSuperviseType, location, status, auditMemberId, log } = site;
    // Until its auditor has judged it, there is something left to do.
    const isCommit = status === "Published" || status === "Rejected";
    const desc = textOf(`${workSuperviseType}旁站`, location);
    // This is the key of the log in the file store, not yet an address; it is empty while there is
    // no log.
    return { projectId, desc, isCommit, auditMemberId, logUrl: log?.key ?? "" };
  },
  LotAccept: (db, id) => {
    const sheet = db.of("lotAccepts").get(id);
    if (!sheet) return undefined;
    const { projectId, content, isCommit } = sheet;
    return { projectId, desc: textOf("工程验收", content), isCommit };
  },
  SiteAccept: (db, id) => {
    const sheet = db.of("siteAccepts").get(id);
    if (!sheet) return undefined;
    const { projectId, goods, isCommit } = sheet;
    return { projectId, desc: textOf("进场验收", goods.name), isCommit };
  },
  WitnessInspect: inspect,
  ParallelInspect: inspect,
};

/** The record made for a task; nothing once that has been deleted. */
export function relationOf(task: TaskRow, db: Database) {
  const { projectId, relationId: id, taskTypeKey } = task;
  // A type without an entry above, such as "Common", has no lookup and so no relation.
  const relation = id ? records[taskTypeKey ?? ""]?.(db, id) : undefined;
  // An id that is found but belongs to another project counts as no relation. A missing record
  // ends here too, since undefined can't equal the task's project.
  return relation?.projectId === projectId ? { id, ...relation } : null;
}
