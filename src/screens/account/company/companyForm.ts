/*
 * Turns a loaded company record into a form without nulls, and supplies the empty form and the
 * size options that go with it.
 */
import { ProjectTypesMap, StaffSizeMap } from "@/components/maps";
import type { CompanyRecord } from "./CompanyStore";

/** A company's basic information while it is being changed. */
export interface CompanyForm {
  name: string;
  code: string;
  desc: string;
  logo: string;
  staffSize: string;
  email: string;
  telephone: string;
  regionCode: string;
  /** The region's name. */
  region: string;
  address: string;
  /** Values of `ProjectTypesMap` alone: others can't be shown. */
  funType: string[];
}

export type CompanyText = "name" | "email" | "telephone" | "address" | "code" | "desc";

export const emptyCompany: CompanyForm = {
  name: "",
  code: "",
  desc: "",
  logo: "",
  staffSize: "",
  email: "",
  telephone: "",
  regionCode: "",
  region: "",
  address: "",
  funType: [],
};

/**
 * The unit is added for display alone: a label "10" becomes "10人" while its value stays untouched.
 */
export const staffSizes = StaffSizeMap.map(({ value, label }) => ({ value, label: `${label}人` }));

/**
 * Also rules out null, which equals no type's value, so the filter below yields plain strings.
 */
const isKnown = (value: string | null): value is string =>
  ProjectTypesMap.some((type) => type.value === value);

/**
 * Missing texts become "", as in `emptyCompany`, so inputs get a string from the start. Unknown
 * business types are dropped here and won't be in a form saved later.
 */
export const companyFormOf = (company: CompanyRecord): CompanyForm => ({
  name: company.name ?? "",
  code: company.code ?? "",
  desc: company.desc ?? "",
  logo: company.logo ?? "",
  staffSize: company.staffSize ?? "",
  email: company.email ?? "",
  telephone: company.telephone ?? "",
  regionCode: company.regionCode ?? "",
  region: company.region?.fullName ?? "",
  address: company.address ?? "",
  funType: (company.funType ?? []).filter(isKnown),
});
