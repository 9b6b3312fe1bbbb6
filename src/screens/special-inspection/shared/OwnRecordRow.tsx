/*
 * Draws a row for one of the user's own check records, with its state, an optional project, and
 * how many problems it has and how many of them are open. The time of submission is added just
 * when the status is "Submitted".
 */
import { ProblemCounts, RecordNote, RecordRow } from "@/components/list";
import { getListColor, getListLabel } from "@/core/utils/lists";
import { ownRecordMap } from "./results";

interface Props {
  record: {
    status: string | null;
    /**
     * Cut to its first 16 characters for display, which leaves year to minute of a "YYYY-MM-DD
     * HH:mm:ss" text. A null time leaves the label with nothing after it.
     */
    submitterTime: string | null;
    countInfo: { problemsNum: number | null; unResolveProblemsNum: number | null } | null;
  };
  name?: string | null;
  /** What stands beside the state. */
  fact: string;
  project?: string | null;
  onPress: () => void;
}

/** One of the user's own check records. */
export function OwnRecordRow({ record, name, fact, project, onPress }: Props) {
  const { status, submitterTime, countInfo } = record;
  // Missing counts are shown as 0, whether `countInfo` itself or one number in it is null.
  const all = countInfo?.problemsNum ?? 0;
  const open = countInfo?.unResolveProblemsNum ?? 0;
  return (
    <RecordRow
      title={name}
      people={fact}
      state={getListLabel(status, ownRecordMap)}
      stateColor={getListColor(status, ownRecordMap)}
      onPress={onPress}
    >
      {project ? <RecordNote text={`项目：${project}`} /> : null}
      {status === "Submitted" && (
        <RecordNote text={`提交时间：${submitterTime?.slice(0, 16) ?? ""}`} />
      )}
      <ProblemCounts
        all={all}
        open={open}
        text={`问题：总数（${all}）\u00a0\u00a0未解决（${open}）`}
      />
    </RecordRow>
  );
}
