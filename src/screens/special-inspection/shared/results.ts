import { ProblemStatusMap } from "@/components/maps";
import type { EnumMap } from "@/components/maps/EnumMap";
import { colors } from "@/core/utils/colors";
import { getListColor, getListLabel } from "@/core/utils/lists";

/** Results of a content, in the order in which they are offered. */
export const resultMap = [
  { value: "NotCheck", label: "未检查", color: colors.textHint },
  { value: "Pass", label: "合格", color: colors.green },
  { value: "NotPass", label: "不合格", color: "#F94A56" },
] as const satisfies EnumMap;

/** Results where they are only read. */
export const readResultMap = [
  { value: "NotCheck", label: "未检查", color: "#b6b6b6" },
  { value: "Pass", label: "合格", color: "rgb(39, 177, 72)" },
  { value: "NotPass", label: "不合格", color: "rgb(249, 100, 82)" },
] as const satisfies EnumMap;

/** The state of a problem while its record is what one looks at. */
export const foundState = ({ status }: { status?: string | null }) => ({
  label: status === "Processing" ? "未解决" : getListLabel(status, ProblemStatusMap),
  color: getListColor(status, ProblemStatusMap),
});

/** A check record's state, to the one who fills it in. */
export const ownRecordMap = [
  { value: "ToBeSubmit", label: "待提交", color: "#FF9959" },
  { value: "Submitted", label: "已提交", color: colors.textHint },
  { value: "Finish", label: "已结束", color: colors.textHint },
] as const satisfies EnumMap;
