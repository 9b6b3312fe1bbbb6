/*
 * Creates or edits a named shift and saves it to the server itself, unlike the editors that hand a
 * draft to their caller. The name and the times live in one draft, which DayTimeRows changes in
 * part. Submitting checks the name, stores the draft and goes back only once that has succeeded.
 */
import { useState } from "react";
import { useTitle } from "@/components/chrome";
import { PanelDivider, PanelInput } from "@/components/form";
import { EditorPage, passes } from "@/components/record";
import { alike } from "@/components/record/alike";
import { useSendOnce } from "@/components/record/useSendOnce";
import { showToast } from "@/platform/toast";
import { type DayShift, getCompanyDayShifts, saveDayShift } from "../dayShifts";
import { newDay } from "../workDays";
import { DayTimeRows } from "./DayTimeRows";
import type { EditShiftParams } from "./groupParams";

/** A named shift, stored at once for all groups of the company. */
export function EditShift({ shift: given, back }: EditShiftParams & { back: () => void }) {
  // Without a given shift the draft starts from newDay() and an empty name. The initializer is a
  // function, so it runs only on mounting.
  const [shift, setShift] = useState<DayShift>(() => given ?? { ...newDay(), name: "" });
  // The callback compares the company's current shifts with the one sent, going by name.
  const store = useSendOnce<DayShift>(
    async ({ sent }) => alike(await getCompanyDayShifts(), sent, ["name"]),
    { text: "保存中" },
  );
  useTitle(given?.name ? "编辑班次" : "新建班次");

  const submit = async () => {
    if (!passes([[!shift.name.trim(), "请输入班次名称"]])) return;
    // The id handed to the callback is written after the spread and so wins over the draft's own.
    // A falsy result ends here, with the page open and the draft kept.
    if (!(await store(shift, (id) => saveDayShift({ ...shift, id }), shift.id))) return;
    showToast("操作成功");
    back();
  };
  // The change handler below takes just the times from DayTimeRows and merges them into the latest
  // draft, so the name and id survive an edit of the hours.
  return (
    <EditorPage text="确定" onSubmit={submit}>
      <PanelDivider />
      <PanelInput
        required
        title="班次名称"
        placeholder="请输入"
        value={shift.name}
        onChangeText={(name) => setShift((now) => ({ ...now, name }))}
      />
      <DayTimeRows
        day={shift}
        change={({ shiftTimes, flexMinutes, isOpenSet }) =>
          setShift((now) => ({ ...now, shiftTimes, flexMinutes, isOpenSet }))
        }
      />
    </EditorPage>
  );
}
