/*
 * Reads a construction contract for the contract form, along with the unit projects and builders
 * it can refer to. The contract comes back in the shape of its query, while the other two reads
 * are reduced to value and label pairs that the pickers take as their datasource. Nothing is
 * cached or written here.
 */
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type ResultOf } from "@/core/data/graphql";

const ContractGql = graphql(`
  query getConContractSection($id: String!) {
    getConContractSection(id: $id) {
      id
      contractNo
      contractName
      beginDate
      endDate
      sectionName
      conType
      status
      unitEngineerList {
        id
        name
      }
      branchOrgList {
        id
        companyName
      }
      epcOrg {
        id
        companyName
      }
    }
  }
`);

const UnitsGql = graphql(`
  query getProjecOrganizations($projectId: String!) {
    getProject(id: $projectId) {
      breakdownEngineers(type: "Unit") {
        id
        name
        orgId
      }
    }
  }
`);

/**
 * The CON filter is the same type code by which the participation unit screen recognises a
 * builder.
 */
const BuildersGql = graphql(`
  query getProject($id: String!) {
    getProject(id: $id) {
      id
      organizations(orgType: "CON") {
        id
        companyName
        type
        parentId
      }
    }
  }
`);

/**
 * Derived from the query, so adding or removing a field there changes what the form's conversion
 * has to handle.
 */
export type Contract = NonNullable<ResultOf<typeof ContractGql>["getConContractSection"]>;

/** One construction contract, and what it can refer to. */
export class ContractFormStore extends BaseStore {
  getConContractSection(id: string): Promise<Contract> {
    return this.graphClient.find("施工合同", ContractGql, { id });
  }

  /**
   * A missing project or list gives an empty array, so the picker opens without options. A failed
   * request still rejects, and the caller has to catch it.
   */
  async getProjecUnitEngineer(projectId: string) {
    const getProject = await this.graphClient.ask(UnitsGql, { projectId });
    return (getProject?.breakdownEngineers ?? []).map((unit) => ({
      value: unit?.id ?? "",
      label: unit?.name ?? "",
    }));
  }

  /** The project's builders: they contract and subcontract. */
  async getProjectInfo(id: string) {
    const getProject = await this.graphClient.ask(BuildersGql, { id });
    return (getProject?.organizations ?? []).map((org) => ({
      value: org?.id ?? "",
      label: org?.companyName ?? "",
    }));
  }
}

export default new ContractFormStore();
