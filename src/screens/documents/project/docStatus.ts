import { colors } from "@/core/utils/colors";
/** How far an outgoing document is. */
export const ProjectPostDocStatus = [
  { value: "WaitAudit", label: "待审核", color: colors.accent },
  { value: "Passed", label: "已通过", color: colors.green },
  { value: "Rejected", label: "已拒绝", color: colors.red },
  { value: "WaitCommit", label: "待提交", color: colors.amber },
];

interface Titled {
  code?: string | null;
  postDocType?: { name: string | null } | null;
  receiveType?: { name: string | null } | null;
}

/** What a document is called where others refer to it: its kind and number. */
export const docTitle = ({ code, postDocType, receiveType }: Titled) =>
  `${(postDocType ?? receiveType)?.name ?? ""} ${code ?? ""}`.trim();
