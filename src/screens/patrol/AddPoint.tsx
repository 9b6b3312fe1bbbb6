import { useState } from "react";
import { CustomText } from "@/components/basic";
import { PanelRadio, PanelSlot } from "@/components/form";
import { rowStyles } from "@/components/form/rowStyles";
import { EditorPage, passes, Suggested } from "@/components/record";
import pStore from "@/components/record/PStore";
import type { ScreenProps } from "@/core/navigation/navigation";
import type { CheckPoint } from "./workFace";

const results = [
  { label: "通过", value: true },
  { label: "不通过", value: false },
];

/** The check points of the project's danger library that hold a text. */
const libraryPoints = (text: string) =>
  pStore.hiddenDangers
    .flatMap((danger) => danger.checkItems ?? [])
    .flatMap((item) => item?.checkPoints ?? [])
    .map((point) => point?.name ?? "")
    .filter((name) => name.includes(text));

/** One check point: what was looked at, and whether it passed. */
export default function AddPoint({ navigation, params }: ScreenProps<"AddPoint">) {
  const { checkItem, checkIndex, typeList, cb } = params;
  const [point, setPoint] = useState<CheckPoint>(() => ({
    ...checkItem,
    isPass: checkItem.isPass === true,
    ...(typeList && { type: checkItem.type || "Material" }),
  }));
  const name = point.name ?? "";
  const rename = (text: string) => setPoint((now) => ({ ...now, name: text }));

  const search = async (text: string) => {
    const kind = typeList ? "PatrolQualityCheckPoint" : "PatrolSafetyCheckPoint";
    const recent = await pStore.searchRecentPatrolByKey(text, kind);
    return [...new Set([...recent, ...(typeList || !text ? [] : libraryPoints(text))])];
  };
  const submit = () => {
    if (!passes([[!name, "请输入检查点名称!"]])) return;
    cb(point, checkIndex);
    navigation.goBack();
  };

  return (
    <EditorPage text="确定" onSubmit={submit}>
      <Suggested text={name} onChange={rename} search={search}>
        {(events) => (
          <PanelSlot {...events} title="检查点" required multiline value={name}>
            {point.item ? <CustomText style={rowStyles.title}>【{point.item}】</CustomText> : null}
          </PanelSlot>
        )}
      </Suggested>
      <PanelRadio
        title="检查结果"
        radioOptions={results}
        value={point.isPass}
        change={(isPass) => setPoint((now) => ({ ...now, isPass }))}
      />
    </EditorPage>
  );
}
