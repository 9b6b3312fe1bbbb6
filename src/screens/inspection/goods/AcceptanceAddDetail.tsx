/*
 * Edits one model of the goods on a page of its own and gives the result back to the screen that
 * opened it. Changes gather in a form begun from params.form, and only a valid submit passes them
 * to confirm. Quantity and unit are required; the name and the other texts may stay empty.
 */
import { PanelInput, PanelSelect } from "@/components/form";
import { EditorPage, passes, Suggested } from "@/components/record";
import { useForm } from "@/components/record/useForm";
import type { ScreenProps } from "@/core/navigation/navigation";
import siteAcceptStore from "./SiteAcceptStore";

/**
 * Rows that differ only in title and field. The const assertion keeps the field names as literals,
 * so model[field] is checked against the model's type.
 */
const texts = [
  ["生产单位", "productUnit"],
  ["出厂编号/批号", "batchNumber"],
  ["许可证、备案证明(证号)", "licenseNumber"],
  ["质保书编号", "warrantyNumber"],
  ["外观质量状况", "appearanceStatus"],
] as const;

/** One model of the goods. */
export default function AcceptanceAddDetail({
  navigation,
  params,
}: ScreenProps<"AcceptanceAddDetail">) {
  // The subject narrows the suggestions for the model name.
  const { subject, confirm } = params;
  const [model, change] = useForm(navigation, params.form);
  const submit = () => {
    // Each pair is a fault and its message. Number turns an empty text or "0" into 0 and "abc"
    // into NaN, so all three are refused, while "2.5" goes through.
    const isComplete = passes([
      [!Number(model.quantity), "请输入数量"],
      [!model.unit, "请选择单位"],
    ]);
    if (!isComplete) return;
    // Handed over before going back, so the opener has the model when it is seen again.
    confirm(model);
    navigation.goBack();
  };
  return (
    <EditorPage text="确定" onSubmit={submit}>
      <PanelInput
        title="数量"
        required
        numeric="float"
        placeholder="请输入"
        value={model.quantity}
        onChangeText={(quantity) => change({ quantity })}
      />
      <PanelSelect
        title="单位"
        required
        value={model.unit}
        onPress={() => navigation.push("UnitSelect", { confirm: (unit) => change({ unit }) })}
      />
      <Suggested
        text={model.name}
        onChange={(name) => change({ name })}
        search={(text) => siteAcceptStore.suggest("M", text, subject)}
      >
        {(events) => (
          <PanelInput {...events} title="型号" placeholder="请输入" value={model.name} />
        )}
      </Suggested>
      {texts.map(([title, field]) => (
        <PanelInput
          key={field}
          title={title}
          placeholder="请输入"
          value={model[field]}
          onChangeText={(text) => change({ [field]: text })}
        />
      ))}
    </EditorPage>
  );
}
