/*
 * Checks what a contract looks like when it is sent, both after a trip through the form and when
 * it is new.
 */
import { newContract, toContractForm, toSentContract } from "./contractForm";

const org = (id: string) => ({ id, companyName: `${id}公司` });
/**
 * beginDate and sectionName are null on purpose: the form holds them as "", and they must come out
 * as null again.
 */
const contract = {
  id: "1",
  contractNo: "A-1",
  contractName: "总包合同",
  beginDate: null,
  endDate: "2027-01-01",
  sectionName: null,
  conType: "OverAll",
  status: "Build",
  unitEngineerList: [{ id: "3", name: "1#楼" }],
  branchOrgList: [org("8")],
  epcOrg: org("7"),
};

test("a contract is sent back as it was read", () => {
  expect(toSentContract(toContractForm(contract))).toEqual({
    contractNo: "A-1",
    contractName: "总包合同",
    epcOrgId: "7",
    conType: "OverAll",
    status: "Build",
    unitEngineerIds: ["3"],
    sectionName: null,
    beginDate: null,
    endDate: "2027-01-01",
    branchOrgIds: ["8"],
  });
});

test("a professional contract has no subcontractors; another without any has an empty list", () => {
  // The contract has subcontractor 8, so the null expected below comes from the type and not from
  // an empty list.
  const form = { ...toContractForm(contract), conType: "Professional" };
  expect(toSentContract(form).branchOrgIds).toBeNull();
  expect(toSentContract(newContract).branchOrgIds).toEqual([]);
});
