import type { EnumMap } from "./EnumMap";

/** Kinds of company contracts. */
export const ContractMap = [
  { value: "Supervise", label: "监理合同" },
  { value: "Agency", label: "代理合同" },
  { value: "Agent", label: "代建合同" },
  { value: "Cost", label: "造价合同" },
  { value: "Consult", label: "咨询合同" },
  { value: "Other", label: "其它合同" },
] as const satisfies EnumMap;

/** States of a company contract. */
export const ContractStatusMap = [
  { value: "Sign", label: "签约", color: "#FF892E" },
  { value: "Ongoing", label: "执行中", color: "#35B2FF" },
  { value: "Finish", label: "已完成", color: "#A5A5A5" },
  { value: "Cancel", label: "意外终止", color: "#F24A46" },
] as const satisfies EnumMap;

/** Ways of payment of a return. */
export const ReturnTypeMap = [
  { value: "Check", label: "支票" },
  { value: "Cash", label: "现金" },
  { value: "Postal", label: "邮政汇款" },
  { value: "Wire", label: "电汇" },
  { value: "Network", label: "网上转账" },
  { value: "AliPay", label: "支付宝" },
  { value: "WeChat", label: "微信支付" },
  { value: "Online", label: "在线支付" },
  { value: "OffLine", label: "线下支付" },
] as const satisfies EnumMap;

/** Invoicing states of a return. */
export const InvoicedStatusMap = [
  { value: "NoInvoiced", label: "未开票" },
  { value: "Process", label: "开票中" },
  { value: "Invoiced", label: "已开票" },
] as const satisfies EnumMap;

/** Kinds of tender. */
export const BidTypeMap = [
  { value: "Public", label: "公开招标" },
  { value: "Invite", label: "邀请招标" },
  { value: "Discuss", label: "议标" },
] as const satisfies EnumMap;

/** States of a bid deposit. */
export const depositStatusMap = [
  { value: "NotPerformed", label: "未执行" },
  { value: "Paid", label: "已缴纳" },
  { value: "Recovered", label: "已收回" },
  { value: "Converted", label: "已转化" },
  { value: "Confiscated", label: "已没收" },
] as const satisfies EnumMap;
