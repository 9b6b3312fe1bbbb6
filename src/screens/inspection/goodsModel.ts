import { GoodsTypeMap } from "@/components/maps";
import { getListLabel } from "@/core/utils/lists";

/** How pages name the arrival of goods, also of a kind that the app doesn't know yet. */
export const arrivalOf = (goodsType?: string | null) =>
  `${getListLabel(goodsType, GoodsTypeMap) || "物料"}进场`;

/** One model of goods, or of a sample, as forms hold it: the quantity as it is typed. */
export interface GoodsModel {
  name: string;
  quantity: string;
  unit: string;
  batchNumber: string;
  productUnit: string;
  licenseNumber: string;
  warrantyNumber: string;
  appearanceStatus: string;
}

type Stored = { [K in keyof GoodsModel]?: string | number | null };

export const toModel = (model: Stored = {}): GoodsModel => ({
  name: String(model.name ?? ""),
  // Nothing was counted yet.
  quantity: model.quantity ? String(model.quantity) : "",
  unit: String(model.unit ?? ""),
  batchNumber: String(model.batchNumber ?? ""),
  productUnit: String(model.productUnit ?? ""),
  licenseNumber: String(model.licenseNumber ?? ""),
  warrantyNumber: String(model.warrantyNumber ?? ""),
  appearanceStatus: String(model.appearanceStatus ?? ""),
});

export const toSentModel = (model: GoodsModel) => ({
  ...model,
  quantity: Number(model.quantity) || 0,
});

export const toSampleModel = (model: GoodsModel) => ({
  name: model.name,
  quantity: Number(model.quantity) || 0,
  unit: model.unit || undefined,
});

/** Goods that are inspected keep all that is known of them but the factory's number. */
export const toInspectedModel = (model: GoodsModel) => ({
  ...toSampleModel(model),
  productUnit: model.productUnit,
  licenseNumber: model.licenseNumber,
  warrantyNumber: model.warrantyNumber,
  appearanceStatus: model.appearanceStatus,
});

/** The models behind a name: "钢筋（HRB400，HRB500）". */
export function withModels(
  name: string | null | undefined,
  models: readonly ({ name?: string | null } | null)[] | null | undefined,
  [open, between, close]: readonly [string, string, string] = ["（", "，", "）"],
): string {
  const names = (models ?? []).flatMap((model) => model?.name || []);
  return `${name ?? ""}${names.length > 0 ? `${open}${names.join(between)}${close}` : ""}`;
}
