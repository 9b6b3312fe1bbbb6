/*
 * Lists the fields of one model, which arrives whole in the params, so nothing is fetched and the
 * screen shows the model as it was when it was opened.
 */
import { ScrollView } from "react-native";
import { PanelFormRow } from "@/components/detail";
import { EmptyView } from "@/components/loading";
import type { ScreenProps } from "@/core/navigation/navigation";

/** Everything that is known of one model. */
export default function MaterialsRecordDetailModels({
  params,
}: ScreenProps<"MaterialsRecordDetailModels">) {
  const { sheet: model } = params;
  // Params without a model end here, before its fields are read; the rows below can count on an
  // object.
  if (!model) return <EmptyView text="已删除" />;
  return (
    <ScrollView>
      <PanelFormRow label="数量" value={`${model.quantity} ${model.unit}`} />
      <PanelFormRow label="型号" value={model.name} />
      <PanelFormRow label="生产单位" value={model.productUnit} />
      <PanelFormRow label="出厂编号/批号" value={model.batchNumber} />
      <PanelFormRow label="许可证、备案证明(证号)" value={model.licenseNumber} />
      <PanelFormRow label="质保书编号" value={model.warrantyNumber} />
      <PanelFormRow label="外观质量状况" value={model.appearanceStatus} />
    </ScrollView>
  );
}
