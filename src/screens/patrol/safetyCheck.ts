import type { UploadItem } from "@/components/media/uploadItem";
import type { Check } from "@/components/record/RecordForm";

type Text = string | null | undefined;

/** A point that was looked at. Without a result it hasn't been checked yet. */
export interface CheckPoint {
  /** The check item that it belongs to; none for one that was typed. */
  item?: Text;
  name?: Text;
  /** Of a quality point: "Material", "Crafts", "Model" or "Other". */
  type?: Text;
  isPass?: boolean | "" | null;
}

const isSame = (one: CheckPoint, other: CheckPoint) =>
  one.item === other.item && one.type === other.type && one.name === other.name;

/** What was looked at now takes the place of the same points from before. */
export const withPicked = (points: readonly CheckPoint[], picked: readonly CheckPoint[]) => [
  ...points.map((point) => picked.find((one) => isSame(one, point)) ?? point),
  ...picked.filter((one) => !points.some((point) => isSame(one, point))),
];

/** The check of one danger source or dangerous work. */
export interface SafetyCheck {
  /** "General" for a danger source, "SeveGreatre" for a dangerous work. */
  hiddenDangerLevel?: Text;
  /** The danger source's name, or the dangerous work's id. */
  hiddenTypeId?: Text;
  hiddenTypeName?: Text;
  point: readonly CheckPoint[];
  photos: readonly UploadItem[];
}

/** What is checked: a danger source of the project's library, or one of its dangerous works. */
export const dangerLevels = [
  { value: "General", label: "一般危险源" },
  { value: "SeveGreatre", label: "危大工程" },
];

export const levelLabel = (level: SafetyCheck["hiddenDangerLevel"]) =>
  level === "General" ? "一般危险源" : "危大工程";

export const newSafetyCheck = (): SafetyCheck => ({ point: [], photos: [] });

export function safetyCheckRules(check: SafetyCheck): Check[] {
  const { hiddenDangerLevel: level, hiddenTypeId, hiddenTypeName, point, photos } = check;
  return [
    [!level, "请选择隐患级别"],
    [!(level === "General" ? hiddenTypeName : hiddenTypeId), "请选择危险源类型"],
    [point.length === 0, "请添加检查点"],
    [photos.length === 0, "请添加现场图片"],
  ];
}
