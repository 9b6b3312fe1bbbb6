import { useState } from "react";
import { PanelDivider, PanelInput } from "@/components/form";
import { EditorPage, passes, singleRequest } from "@/components/record";
import { showToast } from "@/platform/toast";
import dayShiftStore, { type DayShift } from "../DayShiftStore";
import { newDay } from "../workDays";
import { DayTimeRows } from "./DayTimeRows";
import type { EditShiftParams } from "./groupParams";
import { useTitle } from "./useTitle";

/** A named shift, stored at once for all groups of the company. */
export function EditShift({ shift: given, cb, back }: EditShiftParams & { back: () => void }) {
  const [shift, setShift] = useState<DayShift>(() => given ?? { ...newDay(), name: "" });
  const [request] = useState(singleRequest);
  useTitle(given?.name ? "编辑班次" : "新建班次");

  const submit = async () => {
    if (!passes([[!shift.name.trim(), "请输入班次名称"]])) return;
    const stored = await request(() => dayShiftStore.save(shift), "保存中");
    if (!stored) return;
    showToast("操作成功");
    cb(stored);
    back();
  };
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
