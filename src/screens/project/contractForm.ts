/*
 * Turns a contract that was read into what its form holds, and the form into what is sent. On the
 * way in, null and missing values become empty strings and lists, so the inputs have no null to
 * deal with. On the way out, an empty type, status, section name or date becomes null again, while
 * the number, the name and the builder's id are sent as they stand. The contract's own id is not
 * part of the form.
 */
import type { VariablesOf } from "@/core/data/graphql";
import type { Contract } from "./ContractFormStore";
import type { SectionCreateGql } from "./ContractSectionStore";

export interface Option {
  value: string;
  label: string;
}

/** A construction contract as its form holds it. */
export interface ContractForm {
  contractNo: string;
  contractName: string;
  builder: Option;
  /**
   * "Professional" makes toSentContract send null for the subcontractors, even while the form
   * still holds some.
   */
  conType: string;
  status: string;
  units: readonly Option[];
  sectionName: string;
  beginDate: string;
  endDate: string;
  subcontractors: readonly Option[];
}

/**
 * These values are shared by whoever starts from them, so a change is made on a copy; the arrays
 * are typed readonly for that.
 */
export const newContract: ContractForm = {
  contractNo: "",
  contractName: "",
  builder: { value: "", label: "" },
  conType: "OverAll",
  status: "Build",
  units: [],
  sectionName: "",
  beginDate: "",
  endDate: "",
  subcontractors: [],
};

/**
 * A missing organisation becomes an option with an empty value and label, the same as the builder
 * of newContract.
 */
const orgOption = (org?: { id: string | null; companyName: string | null } | null): Option => ({
  value: org?.id ?? "",
  label: org?.companyName ?? "",
});

export const toContractForm = (contract: Contract): ContractForm => ({
  contractNo: contract.contractNo ?? "",
  contractName: contract.contractName ?? "",
  builder: orgOption(contract.epcOrg),
  conType: contract.conType ?? "",
  status: contract.status ?? "",
  units: (contract.unitEngineerList ?? []).map((unit) => ({
    value: unit?.id ?? "",
    label: unit?.name ?? "",
  })),
  sectionName: contract.sectionName ?? "",
  beginDate: contract.beginDate ?? "",
  endDate: contract.endDate ?? "",
  subcontractors: (contract.branchOrgList ?? []).map(orgOption),
});

/**
 * Keeps the order and drops nothing: options 3 and 8 give ["3", "8"], and an option without an id
 * gives "".
 */
const ids = (options: readonly Option[]) => options.map(({ value }) => value);

/** The contract as it is sent; a professional contract has no subcontractors. */
export const toSentContract = (
  form: ContractForm,
): VariablesOf<typeof SectionCreateGql>["conContractSection"] => ({
  contractNo: form.contractNo,
  contractName: form.contractName,
  epcOrgId: form.builder.value,
  conType: form.conType || null,
  status: form.status || null,
  unitEngineerIds: ids(form.units),
  sectionName: form.sectionName || null,
  beginDate: form.beginDate || null,
  endDate: form.endDate || null,
  branchOrgIds: form.conType === "Professional" ? null : ids(form.subcontractors),
});
