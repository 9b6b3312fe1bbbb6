/*
 * Converts a contract between what the server holds and what the form edits, and checks the form
 * before sending. fieldsOf and toContract must mirror each other, so a field added to one is
 * needed in the other. On the way out, empty dates become null, the department shrinks to its id,
 * and the typed numbers are parsed.
 */
import type { UploadItem } from "@/components/media";
import { itemsOf } from "@/core/data/graphql";
import { isBackwards } from "@/core/utils/periods";
import { amountOf, amountText, toWan, toYuan } from "../amounts";
import { type Named, named } from "../named";
import type { Contract } from "./ContractDetailStore";
import type { NewContract } from "./ContractFormStore";

/**
 * Held as text while typing, so that unfinished input isn't lost to parsing.
 */
type Typed = "moneyAmount" | "projectAmount" | "rate";
/**
 * The omitted fields are typed differently in the form, or, like companyId, are added only on
 * sending.
 */
type Kept = Omit<NewContract, Typed | "companyId" | "signDeptId" | "attaches">;

/** A contract while it is filled in: numbers as they are typed, both amounts in ten thousand yuan. */
interface ContractFields extends Kept, Record<Typed, string> {
  department: Named;
  attaches: readonly UploadItem[];
}

/**
 * Type, status and department are left unchosen, so an untouched form doesn't pass contractChecks.
 */
export const newContract: ContractFields = {
  moneyAmount: "0",
  projectAmount: "",
  rate: "",
  tags: [],
  department: named(),
  attaches: [],
};

/**
 * Only moneyAmount changes its unit: 1,234,500 yuan becomes 123.45, and toContract multiplies it
 * back. The project's amount is in ten thousand yuan on both sides. Stored files are left out on
 * purpose, as the form's attaches are for new ones.
 */
export const fieldsOf = (contract: Contract): ContractFields => ({
  type: contract.type,
  code: contract.code,
  customerName: contract.customerName,
  projectName: contract.projectName,
  funType: contract.funType,
  tags: itemsOf(contract.tags),
  moneyAmount: amountText(toWan(contract.moneyAmount)),
  projectAmount: amountText(contract.projectAmount),
  rate: amountText(contract.rate),
  supName: contract.supName,
  startDate: contract.startDate,
  endDate: contract.endDate,
  signStaffName: contract.signStaffName,
  department: named(contract.signDept),
  status: contract.status,
  signDate: contract.signDate,
  remark: contract.remark,
  attaches: [],
});

/** Its files are no part of it: only a new contract is sent with some. */
export const toContract = ({ department, attaches: _, ...fields }: ContractFields) => ({
  ...fields,
  startDate: fields.startDate || null,
  endDate: fields.endDate || null,
  signDate: fields.signDate || null,
  signDeptId: department.id,
  moneyAmount: toYuan(amountOf(fields.moneyAmount)),
  projectAmount: amountOf(fields.projectAmount),
  rate: amountOf(fields.rate),
});

/** In the order in which they are reported. */
export const contractChecks = ({ type, department, status, startDate, endDate }: ContractFields) =>
  [
    [!type, "请选择合同类型"],
    [!department.id, "请选择负责部门"],
    [!status, "请选择合同状态"],
    [isBackwards(startDate, endDate), "合同开始时间不能大于结束时间"],
  ] as const;
