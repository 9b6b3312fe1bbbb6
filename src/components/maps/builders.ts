import type { EnumMap } from "./EnumMap";

/** Positions of construction managers. */
export const BuildChiefPositionTypeMap = [
  { value: "ProjectManager", label: "施工项目经理" },
  { value: "ProjectDeputyManager", label: "项目副经理" },
  { value: "SecurityManager", label: "安全负责人" },
  { value: "TechnicalManager", label: "技术负责人" },
  { value: "FullTimeSecurity", label: "专职安全员" },
  { value: "QualityManager", label: "质量负责人" },
  { value: "SurveyManager", label: "测量负责人" },
  { value: "TestManager", label: "试验负责人" },
  { value: "BuildWorker", label: "施工员" },
  { value: "QualityInspector", label: "质检员" },
  { value: "Surveyor", label: "测量员" },
  { value: "Other", label: "其他" },
] as const satisfies EnumMap;

/** The positions that records and checks know. */
export const BuildChiefPositionType = [
  ...BuildChiefPositionTypeMap,
  { value: "TestMember", label: "试验员" },
] as const satisfies EnumMap;

/** Certificate kinds of special-operation staff. */
export const SpecialPersonCertificateTypeMap = [
  { value: "TaskCertificate", label: "特种作业证书" },
  { value: "DeviceCertificate", label: "特种设备证书" },
  { value: "BuildTaskCertificate", label: "施工特种作业证书" },
  { value: "OtherCertificate", label: "其他证书" },
] as const satisfies EnumMap;

/** Kinds of retrofit installation. */
export const InstallTypeMap = [
  { value: "Device", label: "设备", color: "#ff8e34" },
  { value: "Pipe", label: "管道", color: "#1dc68c" },
  { value: "SurgeBox", label: "调压箱", color: "#f96452" },
] as const satisfies EnumMap;
