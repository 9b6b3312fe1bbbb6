/*
 * Lists, writes and commits the logs that members keep for their own days. Saving finds the
 * caller's existing log by id or inserts an empty one, merges the given texts into it, and then
 * decides whether a document has to be written. Committing is a save followed by two more fields,
 * so it obeys the same checks.
 */
import type { Context } from "../core/area";
import { type Pageable, pageOf } from "../core/collection";
import { isWithin, now } from "../core/days";
import { notAllowed, notFound, Refusal } from "../core/errors";
import { given } from "../core/given";
import { memberOf, mustBelong } from "../people/rights";
import { writePersonLog } from "./documents";
import type { PersonLogRow } from "./records";

interface Filter {
  projectId: string;
  memberId?: string;
  isCommit?: boolean;
  startDate?: string;
  endDate?: string;
  pageable?: Pageable;
}

export function listPersonLogs(filter: Filter, context: Context) {
  // If no member is found, me?.id is undefined and matches no writer, which leaves only committed
  // logs in the list.
  const me = memberOf(filter.projectId, context);
  const { memberId, isCommit } = filter;
  const rows = context.db.of("personLogs").filter(
    (log) =>
      log.projectId === filter.projectId &&
      // Until it is committed, a log is its writer's own affair.
      (log.isCommit || log.memberId === me?.id) &&
      (!memberId || log.memberId === memberId) &&
      (typeof isCommit !== "boolean" || log.isCommit === isCommit) &&
      isWithin(log.date, filter),
  );
  return pageOf(rows, filter.pageable);
}

/**
 * The log's own id is left out of the search, so a stored log doesn't clash with itself. Without
 * an id, any log of that member and day counts.
 */
export const hasLogOf = ({ db }: Context, like: Partial<PersonLogRow>) =>
  db
    .of("personLogs")
    .filter((log) => log.projectId === like.projectId && log.memberId === like.memberId)
    .some((log) => log.date === like.date && log.id !== like.id);

export function ownPersonLog(id: string, context: Context) {
  const log = context.db.of("personLogs").get(id);
  if (!log) throw notFound("个人日志");
  if (mustBelong(log.projectId, context).id !== log.memberId) throw notAllowed();
  return log;
}

type Form = Partial<PersonLogRow> & { projectId: string; date: string; file?: object };

/** Writes a member's log of a day, or changes it. */
export function savePersonLog({ file: _, ...form }: Form, context: Context) {
  const { db } = context;
  const memberId = mustBelong(form.projectId, context).id;
  if (form.memberId && form.memberId !== memberId) throw notAllowed();
  const old = form.id ? ownPersonLog(form.id, context) : undefined;
  // Only a new log is checked for a duplicate. An existing one keeps its date, as form.date is
  // read by the insert alone.
  if (!old && hasLogOf(context, { ...form, memberId })) {
    throw new Refusal("LOG_EXISTS", "该日期已生成日志，不可重复创建");
  }
  const log =
    old ??
    db.of("personLogs").insert({
      projectId: form.projectId,
      memberId,
      date: form.date,
      isCommit: false,
      createTime: now(),
      commitTime: "",
      workContent: "",
      workSummary: "",
      tomorrowPlan: "",
      files: [],
      key: "",
      fileName: "",
    });
  const { workContent, workSummary, tomorrowPlan, files } = form;
  const texts = given({ workContent, workSummary, tomorrowPlan, files });
  Object.assign(log, texts);
  // A log that is written as texts on the phone needs no document.
  const hasTexts = Object.keys(texts).length > 0;
  // With no key, texts alone give no document, while a save without texts writes one. With a key,
  // new texts make the document stale and it is written again; without them the log is returned as
  // it is.
  const isDocument = log.key !== "" || !hasTexts;
  const isStale = hasTexts || !log.key;
  return isDocument && isStale ? Object.assign(log, writePersonLog(db, log)) : log;
}

/**
 * The save is evaluated first, so a refusal there leaves the log uncommitted. A form without an id
 * creates and commits in one call.
 */
export const commitPersonLog = (form: Form, context: Context) =>
  Object.assign(savePersonLog(form, context), {
    isCommit: true,
    commitTime: now(),
  });
