/*
 * Draws the part of the form that describes the goods: their type, the text fields and the list of
 * models. The rows hold no state; values come from record.form and changes go back through
 * record.set. Models are edited on a screen of their own, which hands the result back through a
 * callback.
 */
import { PanelCaption, PanelDivider, PanelInput, PanelOption } from "@/components/form";
import { GoodsTypeMap } from "@/components/maps";
import { PartRow, Suggested } from "@/components/record";
import { useNavigation } from "@/core/navigation/context";
import { type GoodsModel, toModel } from "../goodsModel";
import type { GoodsForm } from "./GoodsForm";
import type { GoodsFields } from "./goodsFields";
import siteAcceptStore, { type GoodsField } from "./SiteAcceptStore";

/**
 * The fields listed here are strings in GoodsFields, so one handler can serve them all.
 */
interface TextRow {
  title: string;
  field: "name" | "location" | "brandName" | "supplier" | "deliveryNumber" | "tradingNumber";
  /** Offers what was entered before. */
  suggests?: GoodsField;
}

/**
 * The order here is the order on the screen. A row with a letter in suggests searches earlier
 * entries of that kind, the others are plain inputs.
 */
const textRows: readonly TextRow[] = [
  { title: "名称", field: "name", suggests: "N" },
  { title: "使用部位", field: "location" },
  { title: "品牌", field: "brandName", suggests: "B" },
  { title: "供应商", field: "supplier", suggests: "S" },
  { title: "送货单编号", field: "deliveryNumber" },
  { title: "交易凭证编号", field: "tradingNumber" },
];

/**
 * Three 吨 of a model named A read "3吨(A)"; without a name the brackets go too, leaving "3吨".
 */
const modelText = ({ quantity, unit, name }: GoodsModel) =>
  `${quantity}${unit}${name ? `(${name})` : ""}`;

/** What has come to the site, and how much of it. */
export function GoodsRows({ record }: { record: GoodsForm }) {
  const navigation = useNavigation();
  const { form, scope } = record;
  // Narrows the suggestions to goods of this type, name and project, both here and on the screen
  // for a model.
  const subject = {
    goodsType: form.goodsType,
    goodsName: form.name,
    projectId: scope.projectId,
  };
  // Takes the models from record.form when the change happens, not from the form of this render.
  // The callback of edit may come much later, and an older list would undo what was changed in
  // between.
  const setModels = (change: (models: GoodsFields["models"]) => GoodsFields["models"]) =>
    record.set({ models: change(record.form.models) });
  // Serves new and existing models alike: the caller's confirm decides whether the result is
  // appended or put in the place of the old one.
  const edit = (model: GoodsModel, confirm: (model: GoodsModel) => void) =>
    navigation.push("AcceptanceAddDetail", { form: model, subject, confirm });

  return (
    <>
      <PanelCaption title="物料信息" />
      <PanelOption
        title="类型"
        required
        options={GoodsTypeMap}
        value={form.goodsType}
        onChoose={(goodsType) => record.set({ goodsType })}
      />
      {textRows.map(({ title, field, suggests }) => {
        // Text that comes as undefined is stored as an empty string, so the field stays a string.
        const change = (text = "") => record.set({ [field]: text });
        const row = {
          title,
          required: field === "name",
          placeholder: "请输入",
          value: form[field],
        };
        if (!suggests) return <PanelInput key={field} {...row} onChangeText={change} />;
        return (
          <Suggested
            key={field}
            text={form[field]}
            onChange={change}
            search={(text) => siteAcceptStore.suggest(suggests, text, subject)}
          >
            {(events) => <PanelInput {...row} {...events} />}
          </Suggested>
        );
      })}
      <PanelDivider />
      <PanelCaption
        title="物料明细"
        add
        onPress={() => edit(toModel(), (model) => setModels((models) => [...models, model]))}
      />
      {form.models.map((model, index) => (
        <PartRow
          // biome-ignore lint/suspicious/noArrayIndexKey: models have no id
          key={index}
          removeLabel={`移除${modelText(model)}`}
          text={modelText(model)}
          onPress={() =>
            edit(model, (changed) => setModels((models) => models.with(index, changed)))
          }
          onDelete={() => setModels((models) => models.filter((_, at) => at !== index))}
        />
      ))}
    </>
  );
}
