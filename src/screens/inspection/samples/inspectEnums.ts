import type { EnumMap } from "@/components/maps/EnumMap";
import { colors } from "@/core/utils/colors";

/** A sample is taken before a witness, or tested beside the builder's own test. */
export const InspectType = [
  { value: "Witness", label: "见证检验", color: colors.amber },
  { value: "Parallel", label: "平行检验", color: colors.accent },
] as const satisfies EnumMap;

export type InspectKind = (typeof InspectType)[number]["value"];

export const InspectTargetType = [
  { value: "Material", label: "材料" },
  { value: "Component", label: "构配件" },
  { value: "Piece", label: "实体" },
] as const satisfies EnumMap;

export const kindOf = (inspectType: string | null | undefined): InspectKind =>
  inspectType === "Witness" ? "Witness" : "Parallel";

/** The form in which a sheet of each kind is filled in. */
export const formRouteOf = (inspectType: string | null | undefined) =>
  inspectType === "Witness" ? "ExamineWitnessCreate" : "ExamineParallelCreate";

export const TestMethod = [
  { value: "Measuring", label: "测量" },
  { value: "Checking", label: "检查" },
  { value: "Test", label: "试验" },
] as const satisfies EnumMap;
