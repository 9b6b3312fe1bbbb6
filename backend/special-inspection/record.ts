/*
 * Makes check records, takes in what checkers send, and works out the figures shown for them. A
 * record starts from newRecord with an unjudged copy of the template's tree, and fill then changes
 * that same record in place. Since fill does no checking of its own, mayFill has to let the user
 * through first. Counts and levels are worked out from the results on each call and not stored, so
 * they can't drift from the judgements.
 */
import type { FileInfo } from "../../src/components/media/uploadItem";
import type { Context } from "../core/area";
import { isWithin } from "../core/days";
import { notAllowed, notFound, Refusal } from "../core/errors";
import type { CheckRecordRow, ItemNode, ScoreLevel } from "./records";
import { countResults, freshTree, judge, levelOf } from "./scoring";

export const newRecord = (
  fields: Pick<CheckRecordRow, "projectId" | "taskId" | "checkerIds">,
  tree: ItemNode[],
): Omit<CheckRecordRow, "id"> => ({
  ...fields,
  sumRecord: false,
  status: "ToBeSubmit",
  isSubmitted: false,
  submitterTime: "",
  remark: "",
  pictures: [],
  results: freshTree(tree),
});

/** What a checker sends, problems aside. */
export interface SentRecord {
  pictures?: FileInfo[] | null;
  remark?: string | null;
  results?: Partial<ItemNode>[] | null;
}

/**
 * A missing list of pictures or results leaves the old one, while an empty picture list clears it.
 * A missing remark is different: it becomes "", so a sender has to repeat the remark to keep it.
 */
export function fill(record: CheckRecordRow, { pictures, remark, results }: SentRecord) {
  if (pictures) record.pictures = pictures;
  record.remark = remark ?? "";
  if (results) record.results = judge(record.results, results);
}

/** The record, when this user checks it and its task still runs. */
export function mayFill<R extends CheckRecordRow>(
  record: R | undefined,
  people: "members" | "staffs",
  task: { status: string } | undefined,
  { db, userId }: Context,
): R {
  if (!record) throw notFound("检查记录");
  // checkerIds hold ids of members or staff, not of users, so each is looked up in the table that
  // people names before its userId is compared.
  const isMine = record.checkerIds.some((id) => db.of(people).get(id)?.userId === userId);
  if (!isMine || record.sumRecord) throw notAllowed();
  // A missing task is refused as well, since undefined isn't "Ongoing". A "Submitted" record
  // passes here for as long as its task runs.
  if (record.status === "Finish" || task?.status !== "Ongoing") {
    throw new Refusal("TASK_ENDED", "任务已结束，不能再修改");
  }
  return record;
}

export function checkersOf(
  { checkerIds }: { checkerIds: string[] },
  people: "members" | "staffs",
  { db }: Pick<Context, "db">,
) {
  // An id whose person is gone is dropped, so the list can be shorter than checkerIds.
  return checkerIds.flatMap((id) => {
    const person = db.of(people).get(id);
    return person ? [{ id, name: person.name }] : [];
  });
}

interface Problem {
  status?: string | null;
}

/** A record's figures, with those of its problems. */
export function countsOf(record: CheckRecordRow, problems: Problem[], unissued = 0) {
  // A problem without a status counts as unresolved. The unissued count comes from the caller and
  // is 0 unless given.
  return {
    ...countResults(record.results),
    picsNum: record.pictures.length,
    problemsNum: problems.length,
    unResolveProblemsNum: problems.filter(({ status }) => status !== "Resolved").length,
    unIssueProblemsNum: unissued,
  };
}

/** Where nothing was judged, no level is reached either. */
export function reachedLevel({ results }: CheckRecordRow, levels: ScoreLevel[] = []) {
  // With nothing judged the percentage is 0, which a level from 0 to 60 would match; the count
  // tells that case apart from a real score of 0.
  const { actualContentsNum, percentageScore } = countResults(results);
  return actualContentsNum ? levelOf(percentageScore, levels) : "";
}

interface Filter {
  recorderId?: string | null;
  taskId?: string | null;
  isCommit?: boolean | null;
  sumRecord?: boolean | null;
  startDate?: string | null;
  endDate?: string | null;
  taskName?: string | null;
}

/** Whether a record is asked for. Its period is that of its task. */
export function fits(
  record: CheckRecordRow,
  filter: Filter,
  task: { baseInfo: { name: string }; startDate: string } | undefined,
) {
  const { recorderId, taskId, isCommit, sumRecord, taskName } = filter;
  // Merged records come back only when sumRecord is true, and an empty string counts as no
  // condition. isCommit is tested by type because false is a condition too: it asks for records
  // still "ToBeSubmit", while true takes "Submitted" and "Finish" alike.
  return (
    record.sumRecord === (sumRecord ?? false) &&
    (!recorderId || record.checkerIds.includes(recorderId)) &&
    (!taskId || record.taskId === taskId) &&
    (typeof isCommit !== "boolean" || (record.status !== "ToBeSubmit") === isCommit) &&
    isWithin(task?.startDate, filter) &&
    (!taskName || (task?.baseInfo.name ?? "").includes(taskName))
  );
}
