/*
 * Answers queries about a company's contracts and changes them, along with their attachments and
 * agreements. Requests for one contract get its row from contractOf, those for a company pass
 * maySeeContracts first. A change then checks its form before it writes, and existing rows are
 * changed in place. Attachments and agreements are looked up within their contract, so an id from
 * another contract isn't found.
 */
import { randomUUID } from "node:crypto";
import type { AreaPart, Context } from "../core/area";
import { pageOf } from "../core/collection";
import { isWithin, now } from "../core/days";
import { notFound, Refusal } from "../core/errors";
import { mustWorkIn } from "../people/rights";
import type { AgreementRow, ContractRow, StoredFile } from "./records";
import { checkDepartment, contractOf, maySeeContracts } from "./rights";

/** Tags that every company may use, beside those that its contracts carry already. */
const usualTags = ["重点项目", "政府投资", "框架合同", "续签", "联合体"];

/** Files as they are kept: each can be named and taken out by its id. */
export const stored = (files: readonly StoredFile[] | null | undefined) =>
  (files ?? []).map((file) => ({ ...file, id: file.id ?? randomUUID() }));

/**
 * The creator's name and the time are spread last, so they win over any that come with the file.
 * mustWorkIn runs even when there are no files.
 */
function attach(files: readonly StoredFile[] | null | undefined, companyId: string, by: Context) {
  const added = { creator: mustWorkIn(companyId, by).name, createTime: now() };
  return stored(files).map((file) => ({ ...file, ...added }));
}

const contractsOf = ({ db }: Context, companyId: string) =>
  db.of("contracts").filter((row) => row.companyId === companyId);

/**
 * Drops names that are null or don't contain the text, and keeps the first of equal ones in the
 * order given. A null text counts as an empty one, which every name contains, so all names come
 * back.
 */
const namesWith = (names: readonly (string | null | undefined)[], text: string | null) => [
  ...new Set(names.flatMap((name) => (name?.includes(text ?? "") ? name : []))),
];

interface Query {
  companyId: string;
  type?: string | null;
  status?: string | null;
  startDate?: string | null;
  endDate?: string | null;
}

const textFields = ["projectName", "code", "supName", "customerName"] as const;

/**
 * Type, status and signing day must all fit, but one fitting text field is enough: with code and
 * projectName both set to "A1", a contract that has it in its code alone is found. Fields left
 * empty aren't asked about.
 */
function matching(query: Query & Partial<Record<(typeof textFields)[number], string | null>>) {
  const { type, status } = query;
  const asked = textFields.filter((field) => query[field]);
  return (row: ContractRow) =>
    (!type || row.type === type) &&
    (!status || row.status === status) &&
    isWithin(row.signDate, query) &&
    (asked.length === 0 || asked.some((field) => row[field]?.includes(query[field] ?? "")));
}

/**
 * Expects the contract as it will be stored, which on a change means the kept row with the form
 * laid over it.
 */
function checkContract({ type, signDeptId, status, startDate, endDate }: Partial<ContractRow>) {
  if (!type) throw new Refusal("NO_TYPE", "请选择合同类型");
  if (!signDeptId) throw new Refusal("NO_DEPARTMENT", "请选择负责部门");
  if (!status) throw new Refusal("NO_STATUS", "请选择合同状态");
  // The days are compared as text, which gives the right order when both are written year first
  // and with leading zeros: "2024-02-01" comes before "2024-10-01". Equal days pass, and so does a
  // contract with one of the two missing.
  if (startDate && endDate && startDate > endDate) {
    throw new Refusal("WRONG_DATES", "合同开始时间不能大于结束时间");
  }
}

function checkAgreement({ name, attaches }: Partial<AgreementRow>) {
  if (!name?.trim()) throw new Refusal("NO_NAME", "请填写协议名称");
  if (!attaches?.length) throw new Refusal("NO_FILE", "请添加协议附件");
}

/**
 * An unknown id ends in the same refusal, since undefined is never equal to the contract's id.
 */
function agreementOf(id: string, contract: ContractRow, { db }: Context) {
  const agreement = db.of("contractAgreements").get(id);
  if (agreement?.contractId !== contract.id) throw notFound("补充协议");
  return agreement;
}

/**
 * Gives the very object that the contract holds: renaming sets a field on it, and deleting filters
 * it out by identity.
 */
function attachmentOf(contract: ContractRow, id: string) {
  const file = contract.attaches.find((attachment) => attachment.id === id);
  if (!file) throw notFound("附件");
  return file;
}

export const contractQuery: AreaPart["query"] = {
  getCompanyContracts: ({ query }, context) => {
    maySeeContracts(query.companyId, context);
    return pageOf(contractsOf(context, query.companyId).filter(matching(query)), query.pageable);
  },
  getCompanyContract: ({ id }, context) => contractOf(id, context),
  // Customers are gathered from the contracts, so the name serves as the id too. A customer with
  // three contracts is listed once.
  getCompanyCustomers: ({ companyId, name, pageable }, context) => {
    maySeeContracts(companyId, context);
    const names = contractsOf(context, companyId).map((row) => row.customerName);
    return pageOf(
      namesWith(names, name).map((customer) => ({ id: customer, name: customer })),
      pageable,
    );
  },
  getContractProjects: ({ companyId, name }, context) => {
    maySeeContracts(companyId, context);
    const projects = context.db.of("projects").filter((row) => row.companyId === companyId);
    const contracts = contractsOf(context, companyId);
    return namesWith(
      [...projects.map((row) => row.name), ...contracts.map((row) => row.projectName)],
      name,
    );
  },
  getContractTags: ({ id, tagName }, context) => {
    maySeeContracts(id, context);
    const used = contractsOf(context, id).flatMap((row) => row.tags ?? []);
    return namesWith([...usualTags, ...used], tagName);
  },
  getCompanyBid: ({ id }, context) => {
    // The bid comes first, because its row tells for which company the rights are to be checked.
    const bid = context.db.of("bids").get(id);
    if (!bid) throw notFound("投标信息");
    maySeeContracts(bid.companyId, context);
    return bid;
  },
};

export const contractMutation: AreaPart["mutation"] = {
  companyContractCreate: ({ form: { attaches, ...form } }, context) => {
    maySeeContracts(form.companyId, context);
    checkContract(form);
    checkDepartment(form.signDeptId, form.companyId, context);
    const files = attach(attaches, form.companyId, context);
    return context.db.of("contracts").insert({ ...form, attaches: files });
  },
  companyContractModify: ({ form: { id, attaches, ...form } }, context) => {
    const contract = contractOf(id, context);
    // A form may bring just some of the fields, so it is checked together with what is kept: a new
    // endDate alone is still held against the stored startDate.
    checkContract({ ...contract, ...form });
    checkDepartment(form.signDeptId, contract.companyId, context);
    // Without a list in the form this stays null or undefined, which Object.assign skips, and the
    // old files remain. A list that is given replaces them all, and an empty one removes them.
    const files = attaches && { attaches: attach(attaches, contract.companyId, context) };
    return Object.assign(contract, form, files);
  },
  companyContractDelete: ({ id }, context) => {
    const { db } = context;
    contractOf(id, context);
    // These rows point to the contract by contractId and would be left without an owner if it went
    // alone.
    for (const kind of ["contractPlans", "contractReturns", "contractAgreements"] as const) {
      for (const row of db.of(kind).all()) {
        if (row.contractId === id) db.of(kind).delete(row.id);
      }
    }
    return db.of("contracts").delete(id);
  },

  companyContractAttachUpload: ({ id, attaches }, context) => {
    const contract = contractOf(id, context);
    // Adds to the files already there, whereas companyContractModify replaces the list.
    contract.attaches.push(...attach(attaches, contract.companyId, context));
    return contract;
  },
  companyContractAttachModifyName: ({ id, attachId, name }, context) => {
    const contract = contractOf(id, context);
    if (!name.trim()) throw new Refusal("NO_NAME", "输入不能为空");
    attachmentOf(contract, attachId).fileName = name;
    return contract;
  },
  companyContractAttachDelete: ({ id, attachId }, context) => {
    const contract = contractOf(id, context);
    const file = attachmentOf(contract, attachId);
    contract.attaches = contract.attaches.filter((other) => other !== file);
    return contract;
  },

  companyContractAgreement: ({ id, agreementForm: form }, context) => {
    const contract = contractOf(id, context);
    checkAgreement(form);
    const attaches = stored(form.attaches);
    // contractId stands last, so the agreement lands in the contract that was checked, whatever
    // the form says.
    context.db.of("contractAgreements").insert({ ...form, attaches, contractId: id });
    return contract;
  },
  companyContractAgreementModify: ({ id, agreementForm: form }, context) => {
    const contract = contractOf(id, context);
    const agreement = agreementOf(form.id, contract, context);
    const changed = { ...agreement, ...form };
    checkAgreement(changed);
    // Files that have an id keep it when they pass through stored again; new ones get theirs here.
    Object.assign(agreement, changed, { attaches: stored(changed.attaches) });
    return contract;
  },
  companyContractAgreementDelete: ({ id, agreementId }, context) => {
    const contract = contractOf(id, context);
    const agreement = agreementOf(agreementId, contract, context);
    context.db.of("contractAgreements").delete(agreement.id);
    return contract;
  },
};
