/*
 * Gives the ways to contract for a section and finds the label of one.
 */
import { ContractTypeMap } from "@/components/maps";
import { getListLabel } from "@/core/utils/lists";

/** How a builder contracts for a section. */
export const contractingTypes = [
  { value: "OverAll", label: "总承包" },
  { value: "Professional", label: "专业承包" },
  { value: "Branch", label: "分包" },
];

/**
 * The list above goes first, ContractTypeMap is asked next, and a type without a label in either
 * gives "".
 */
export const contractingLabel = (type: string | null) =>
  getListLabel(type, contractingTypes) || getListLabel(type, ContractTypeMap) || "";
