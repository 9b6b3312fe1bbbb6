import type { EnumMap, ValueOf } from "@/components/maps";

/** The kinds of unit that records ask for. */
export const OrgTypeEnum = [
  { value: "INV", label: "建设单位" },
  { value: "CON", label: "施工单位" },
  { value: "MAN", label: "管理单位" },
  { value: "DES", label: "设计单位" },
  { value: "SUP", label: "监理单位" },
  { value: "SUR", label: "勘察单位" },
  { value: "GOV", label: "政府监督" },
  { value: "OTH", label: "其它单位" },
] as const satisfies EnumMap;

export type OrgType = ValueOf<typeof OrgTypeEnum>;
