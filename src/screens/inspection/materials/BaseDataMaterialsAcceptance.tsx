import { observer } from "mobx-react";
import { useState } from "react";
import { PanelCaption, PanelDivider, PanelSubInput, PanelTextArea } from "@/components/form";
import { RecordPage } from "@/components/record";
import type { ScreenProps } from "@/core/navigation/navigation";
import { showToast } from "@/platform/toast";
import { MaterialForm } from "./MaterialForm";

/** A material with the brands that the owner wants. */
const BaseDataMaterialsAcceptance = observer(
  ({ params }: ScreenProps<"BaseDataMaterialsAcceptance">) => {
    const { id, projectId } = params;
    const [record] = useState(() => new MaterialForm(id, projectId));
    const { name, brands } = record.form;
    const tell = () => showToast(id ? "编辑成功" : "创建成功");
    return (
      <RecordPage
        record={record}
        isStored={id !== undefined}
        isCommitted
        deletedText="删除成功"
        onSent={tell}
      >
        <PanelTextArea
          title="材料名称"
          required
          placeholder="请输入材料名称"
          value={name}
          onChangeText={(text) => record.set({ name: text })}
        />
        <PanelDivider />
        <PanelCaption
          title="建议品牌"
          add
          onPress={() => record.set({ brands: [...brands, ""] })}
        />
        {brands.map((brand, index) => (
          <PanelSubInput
            // biome-ignore lint/suspicious/noArrayIndexKey: brands have no id
            key={index}
            text={brand}
            placeholder="请输入品牌名称"
            onChange={(text) => record.set({ brands: brands.with(index, text) })}
            onDelete={() => record.set({ brands: brands.filter((_, at) => at !== index) })}
          />
        ))}
      </RecordPage>
    );
  },
);

export default BaseDataMaterialsAcceptance;
