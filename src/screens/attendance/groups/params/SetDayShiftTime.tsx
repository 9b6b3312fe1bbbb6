/*
 * Edits the hours of one day as a local draft, which DayTimeRows shows and replaces as a whole.
 * Only the submit button passes it to cb, so going back otherwise leaves the caller's day as it
 * was.
 */
import { useState } from "react";
import { useTitle } from "@/components/chrome";
import { EditorPage } from "@/components/record";
import { DayTimeRows } from "./DayTimeRows";
import type { DayTimesParams } from "./groupParams";

/** The working hours of one weekday. */
export function SetDayShiftTime({ day, cb, back }: DayTimesParams & { back: () => void }) {
  const [times, setTimes] = useState(day);
  useTitle("编辑考勤时间");
  const submit = () => {
    cb(times);
    back();
  };
  return (
    <EditorPage text="确定" onSubmit={submit}>
      <DayTimeRows day={times} change={setTimes} />
    </EditorPage>
  );
}
