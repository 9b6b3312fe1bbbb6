/*
 * Edits one designated material, or a new one if the page was opened without an id. The fields
 * live in a MaterialForm: inputs show what it holds and write back through `record.set`, and the
 * observer draws the page again. The same record is handed to RecordPage, which frames the inputs.
 */
import { observer } from "mobx-react";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { IconButton } from "@/components/basic";
import { PanelCaption, PanelDivider, PanelInput, PanelTextArea } from "@/components/form";
import { RecordPage } from "@/components/record";
import type { ScreenProps } from "@/core/navigation/navigation";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { showToast } from "@/platform/toast";
import { MaterialForm } from "./MaterialForm";

/** A material with the brands that the owner wants. */
const BaseDataMaterialsAcceptance = observer(
  ({ params }: ScreenProps<"BaseDataMaterialsAcceptance">) => {
    const { id, projectId } = params;
    // The function form builds the record once, at the first render; building it in the body would
    // throw away what was typed each time the page is drawn.
    const [record] = useState(() => new MaterialForm(id, projectId));
    // `brands` is never changed in place; each edit sets a new array. From "A" and "", typing "B"
    // in the second row gives "A" and "B". Removal goes by position, so of two equal brands just
    // the pressed one goes.
    const { name, brands } = record.form;
    // Goes by the id with which the page was opened, so a new material is still announced as
    // created after it was sent.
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
          <PanelInput
            // biome-ignore lint/suspicious/noArrayIndexKey: brands have no id
            key={index}
            title="品牌名称"
            placeholder="请输入品牌名称"
            value={brand}
            onChangeText={(text) => record.set({ brands: brands.with(index, text) })}
            afterEle={
              <IconButton
                name="del"
                label={`移除${brand || "品牌"}`}
                size={getPixel(18)}
                color={colors.red}
                style={styles.remove}
                onPress={() => record.set({ brands: brands.filter((_, at) => at !== index) })}
              />
            }
          />
        ))}
      </RecordPage>
    );
  },
);

export default BaseDataMaterialsAcceptance;

const styles = StyleSheet.create({ remove: { marginLeft: getPixel(10) } });
