import type { EnumEntry } from "@/core/utils/lists";

/** Documents that the supervision issues. */
export const PostType = [
  { value: "Appointment", label: "总监理工程师任命书" },
  { value: "Notice", label: "监理通知单" },
  { value: "Report", label: "监理报告" },
  { value: "SuspendOrder", label: "工程暂停令" },
  { value: "PayCert", label: "工程款支付证书" },
  { value: "PowerOfAttorney", label: "见证人授权书" },
  { value: "Specification", label: "监理规范" },
  { value: "PersonnelQualification", label: "监理单位人员资质" },
  { value: "EvaluationReport", label: "质量评估报告" },
  { value: "ContactList", label: "工作联系单" },
] as const satisfies readonly EnumEntry[];

/** Documents that it receives. */
export const ReceiveType = [
  { value: "Changes", label: "工程变更" },
  { value: "ContactList", label: "工作联系单" },
  { value: "Contract", label: "合同文件" },
  { value: "Completion", label: "竣工文件" },
  { value: "Internal", label: "内部来文" },
  { value: "Construction", label: "施工文件" },
  { value: "Superior", label: "上级文件" },
  { value: "NoticeReply", label: "通知单回复" },
  { value: "Drawing", label: "图纸" },
  { value: "OwnerDoc", label: "业主文件" },
] as const satisfies readonly EnumEntry[];
