/*
 * Edits a copy of somebody's stays and hands the whole list back through `params.cb` on
 * confirming. Until then the opener sees none of the changes. Dates may be incomplete or out of
 * order while editing, as `stayChecks` judges the list on confirming.
 */
import { View } from "react-native";
import { PanelDatetime, PanelDivider, PanelTitleBtn } from "@/components/form";
import { AddLine, EditorPage, passes } from "@/components/record";
import { useForm } from "@/components/record/useForm";
import type { ScreenProps } from "@/core/navigation/navigation";
import { type Stay, stayChecks } from "./stays";

/** When somebody came to a project and left it again; handed back as a whole. */
export default function MemberDateList({ navigation, params }: ScreenProps<"MemberDateList">) {
  const [stays, setStays] = useForm(navigation, params.inOutRecords ?? []);
  // Works on the list as it is when the change is applied, not as it was at rendering, so two
  // quick changes don't undo each other.
  const set = (at: number, fields: Partial<Stay>) =>
    setStays((now) => now.map((stay, index) => (index === at ? { ...stay, ...fields } : stay)));
  const add = () => {
    const last = stays.at(-1);
    // A new stay needs the one before it closed. An empty list has no last stay and passes; one
    // whose last `outDate` is "" is stopped.
    if (!passes([[last && !last.outDate, "请完善退场时间"]])) return;
    setStays([...stays, { inDate: "", outDate: "" }]);
  };
  const confirm = () => {
    if (!passes(stayChecks(stays))) return;
    // Hands the list over before leaving, and does nothing if the opener gave no callback.
    params.cb?.(stays);
    navigation.goBack();
  };
  return (
    <EditorPage text="确定" onSubmit={confirm}>
      {stays.map(({ inDate, outDate }, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a stay is told apart by its place alone
        <View key={at}>
          {at === 0 ? (
            <PanelDivider />
          ) : (
            <PanelTitleBtn
              text={`第${at + 1}次进场`}
              selectOptions={[
                { label: "删除", press: () => setStays(stays.filter((_, index) => index !== at)) },
              ]}
            />
          )}
          <PanelDatetime
            title="进场时间"
            mode="date"
            value={inDate}
            onSelect={(date) => date && set(at, { inDate: date })}
          />
          <PanelDatetime
            title="退场时间"
            mode="date"
            value={outDate}
            onSelect={(date) => date && set(at, { outDate: date })}
          />
        </View>
      ))}
      <PanelDivider />
      <AddLine text="添加" onPress={add} />
    </EditorPage>
  );
}
