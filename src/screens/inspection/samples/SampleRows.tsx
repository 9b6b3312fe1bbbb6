/*
 * Shows the rows that say what a sample is of, reading the form from the record and writing each
 * change back through record.set. The chosen target type decides which group follows the name: a
 * piece gets its place and one quantity, material and components get a brand and a list of models,
 * and with no type chosen neither group is shown. The unit row is shared by both groups, so the
 * unit survives a change of type.
 */
import { StyleSheet, View } from "react-native";
import { CustomText, IconButton } from "@/components/basic";
import { PanelInput, PanelOption, PanelSection, PanelSelect } from "@/components/form";
import { AddLine } from "@/components/record";
import { textsOf } from "@/components/record/useForm";
import { usePlacePickers } from "@/components/record/usePlacePickers";
import { useNavigation } from "@/core/navigation/context";
import { colors } from "@/core/utils/colors";
import { getPixel } from "@/core/utils/metrics";
import { type GoodsModel, toModel } from "../goodsModel";
import type { InspectForm } from "./InspectForm";
import { InspectTargetType } from "./inspectEnums";

/** What the sample is taken of: goods with their models, or a piece of the works. */
export function SampleRows({ record }: { record: InspectForm }) {
  const navigation = useNavigation();
  const { form, scope } = record;
  const text = textsOf(form, record.set);
  const { chooseUnit } = usePlacePickers(form, record.set, scope.projectId);
  // Replaces only the model at the given index and keeps the other objects as they are. The
  // updater form works on the record's current models, not on those of the last render. With
  // models A, B and C, setModel(1, { quantity: "2" }) gives A, a changed copy of B, and C.
  const setModel = (index: number, fields: Partial<GoodsModel>) =>
    record.set(({ models }) => ({
      models: models.map((model, at) => (at === index ? { ...model, ...fields } : model)),
    }));

  /** One unit for all that is sampled, also where the goods had one for each model. */
  const setUnit = (unit: string) =>
    record.set(({ models }) => ({ unit, models: models.map((model) => ({ ...model, unit: "" })) }));

  // Choosing a unit here runs setUnit, which also empties the unit of each model. Goods that came
  // with "kg" on one model and "t" on another thus end with the one chosen unit, and the unit
  // texts beside the quantities disappear.
  const unitRow = (
    <PanelSelect
      title="单位"
      required
      value={form.unit}
      onPress={() => navigation.push("UnitSelect", { confirm: setUnit })}
    />
  );
  // Models are addressed by their position, for the key as well as for changes and removal.
  // Removing the second of three moves the third to index 1, and its fields follow because their
  // values come from the form. The first row has no remove button, so at least one model stays
  // once there is one. Models can't be added to a form with a source, though those it has can
  // still be edited.
  return (
    <PanelSection title="物料信息">
      <PanelOption
        title="试件类型"
        required
        options={InspectTargetType}
        value={form.targetType}
        onChoose={(targetType) => record.set({ targetType })}
      />
      <PanelInput title="试件名称" required placeholder="请输入" {...text("name")} />
      {form.targetType === "Piece" && (
        <>
          <PanelSelect
            title="单位工程"
            value={form.backupName.unitEngineerName}
            onPress={chooseUnit}
          />
          <PanelInput title="工程部位" placeholder="请输入" {...text("location")} />
          {unitRow}
          <PanelInput
            title="数量"
            placeholder="请输入"
            numeric="float"
            {...text("pieceQuantity")}
          />
        </>
      )}
      {(form.targetType === "Material" || form.targetType === "Component") && (
        <>
          <PanelInput title="品牌" placeholder="请输入" {...text("brandName")} />
          {unitRow}
          {form.models.map((model, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: models have no id
            <View key={index}>
              <PanelInput
                title="型号"
                placeholder="请输入"
                value={model.name}
                onChangeText={(name) => setModel(index, { name })}
                afterEle={
                  index > 0 && (
                    <IconButton
                      name="s_renwu_shanchu"
                      label="移除型号"
                      size={getPixel(18)}
                      color={colors.red}
                      style={styles.remove}
                      onPress={() =>
                        record.set(({ models }) => ({
                          models: models.filter((_, at) => at !== index),
                        }))
                      }
                    />
                  )
                }
              />
              <PanelInput
                title="数量"
                placeholder="请输入"
                numeric="float"
                value={model.quantity}
                onChangeText={(quantity) => setModel(index, { quantity })}
                afterEle={
                  model.unit !== "" && <CustomText style={styles.unit}>{model.unit}</CustomText>
                }
              />
            </View>
          ))}
          {!form.hasSource && (
            <AddLine
              text="型号"
              onPress={() => record.set(({ models }) => ({ models: [...models, toModel()] }))}
            />
          )}
        </>
      )}
    </PanelSection>
  );
}

const styles = StyleSheet.create({
  remove: { marginLeft: getPixel(10) },
  unit: { marginLeft: getPixel(6), fontSize: getPixel(15), color: colors.title },
});
