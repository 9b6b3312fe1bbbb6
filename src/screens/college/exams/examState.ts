import { questionStatusMap } from "@/components/maps";
import { colors } from "@/core/utils/colors";
import { type DateLike, isReadable, toDate } from "@/core/utils/dates";
import { getListLabel } from "@/core/utils/lists";

const stateColors: Record<string, string> = {
  NotFinish: colors.amber,
  Marking: colors.deepOrange,
  Pass: colors.green,
  NotPass: "#E51C23",
  Absent: "#E51C23",
};

type Text = string | null | undefined;

/** What a list says of an exam's state; nothing of one that it doesn't know. */
export const examStateOf = (status: Text) => ({
  label: getListLabel(status, questionStatusMap) ?? "",
  color: stateColors[status ?? ""] ?? "#000",
});

/** Why an exam can't be entered at that moment; a time that can't be read keeps nobody out. */
export function closedReason(startTime: Text, endTime: Text, now: DateLike): string | null {
  const moment = toDate(now);
  const [start, end] = [toDate(startTime ?? ""), toDate(endTime ?? "")];
  if (isReadable(start) && moment < start) return "考试未开始";
  if (isReadable(end) && moment > end) return "考试已结束";
  return null;
}
