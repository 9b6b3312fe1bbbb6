import type { QualityPoint } from "@/components/quality/QualityInspectionStore";
import type { Check } from "@/components/record/RecordForm";
import { itemsOf } from "@/core/data/graphql";
import { lawTitle } from "../lawTitle";
import type { ChangedPoint } from "../standards/QualityPointStore";

/** A check point while it is written. */
export interface PointForm {
  id?: string;
  categoryId: string;
  type: string;
  isMaster: boolean;
  name: string;
  materialType: string;
  checkMethod: string;
  /** The chapters of standards that it refers to. */
  links: QualityPoint["referLaws"];
  /** Its laws in words. */
  content: string;
}

/** The text that a point has of its own; where it only refers to chapters, what those are. */
function lawText(point: QualityPoint) {
  const laws = itemsOf(point.referLaws);
  const own = laws.find((law) => !law.isLink);
  if (own) return own.content ?? "";
  return laws.length > 0 ? `请参考: ${laws.map(lawTitle).join(";")}等相关法规` : "";
}

/** An edit leaves a point in the category that it is filed under. */
export const toPointForm = (point: QualityPoint, categoryId: string): PointForm => ({
  id: point.id ?? "",
  categoryId: point.pointId ?? categoryId,
  type: point.type ?? "",
  isMaster: point.isMaster === true,
  name: point.name ?? "",
  materialType: point.materialType ?? "",
  checkMethod: point.checkMethod ?? "",
  links: itemsOf(point.referLaws).filter((law) => law.isLink),
  content: lawText(point),
});

export const pointChecks = (form: PointForm): Check[] => [
  [!form.name.trim(), "请输入名称"],
  [form.type === "Material" && !form.materialType.trim(), "请输入材料类型"],
  [!form.categoryId, "请选择分部分项"],
];

export const toChangedPoint = (
  { links, ...form }: PointForm & { id: string },
  projectId: string,
): ChangedPoint => ({
  ...form,
  projectId,
  referIds: itemsOf(links).map((law) => law.referLawId ?? ""),
});
