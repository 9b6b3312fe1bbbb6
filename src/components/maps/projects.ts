import type { EnumMap } from "./EnumMap";

/** Project states (lower-case values). */
export const ProjectStatusMap = [
  { value: "ready", label: "准备中", color: "#35b2ff" },
  { value: "ongoing", label: "施工中", color: "#1dc68c" },
  { value: "finish", label: "已竣工", color: "#999999" },
  { value: "stop", label: "已停工", color: "#f96452" },
] as const satisfies EnumMap;

/** Project function types. */
export const ProjectTypesMap = [
  { value: "Build", label: "房屋建筑工程" },
  { value: "MunicipalPublic", label: "市政公用工程" },
  { value: "Highway", label: "公路工程" },
  { value: "Railway", label: "铁路工程" },
  { value: "PortWaterway", label: "港口与航道工程" },
  { value: "WaterConservancyHydropower", label: "水利水电工程" },
  { value: "ElectricPower", label: "电力工程" },
  { value: "Mine", label: "矿山工程" },
  { value: "Metallurgy", label: "冶金工程" },
  { value: "Petrochemical", label: "石油化工工程" },
  { value: "Communication", label: "通信工程" },
  { value: "Electromechanical", label: "机电工程" },
  { value: "Other", label: "其他" },
] as const satisfies EnumMap;

/** Project function types. */
export const FunTypesMap = ProjectTypesMap;

/** Evaluation level of a project. */
export const ProjectEvaluationMap = [
  { value: "province", label: "省级" },
  { value: "city", label: "市级" },
  { value: "provinceAndCity", label: "省级、市级" },
  { value: "nothing", label: "无" },
] as const satisfies EnumMap;

/** Kinds of participating organisations. */
export const OrganizationTypeMap = [
  { value: "INV", label: "建设单位" },
  { value: "CON", label: "施工单位" },
  { value: "MAN", label: "管理单位" },
  { value: "DES", label: "设计单位" },
  { value: "SUP", label: "监理单位" },
  { value: "SUR", label: "勘察单位" },
  { value: "GOV", label: "政府监督" },
  { value: "COU", label: "全过程咨询" },
  { value: "OTH", label: "其它单位" },
] as const satisfies EnumMap;

/** Kinds of construction contracts. */
export const ContractTypeMap = [
  { value: "OverAll", label: "总承包" },
  { value: "Professional", label: "专业承包" },
  { value: "ContractService", label: "施工劳务" },
  { value: "Other", label: "其他" },
] as const satisfies EnumMap;

/** States of a contract section. */
export const ContractSectionStatusMap = [
  { value: "NoStart", label: "未开工", color: "#ffb00c" },
  { value: "Build", label: "施工中", color: "#1DC68C" },
  { value: "Stopped", label: "已停工", color: "#e6e6e6" },
  { value: "Accepted", label: "已验收", color: "#999" },
] as const satisfies EnumMap;

/** Levels of the engineering breakdown. */
export const BreakTypeMap = [
  { value: "Unit", label: "单位工程" },
  { value: "ChildUnit", label: "子单位工程" },
  { value: "Branch", label: "分部工程" },
  { value: "ChildBranch", label: "子分部工程" },
  { value: "SubItem", label: "分项工程" },
  { value: "Lot", label: "检验批" },
] as const satisfies EnumMap;
