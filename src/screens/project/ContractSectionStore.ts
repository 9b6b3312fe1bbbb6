/*
 * Reads, creates, edits and deletes contract sections through the GraphQL client. The section
 * screens and the construction contract screen share these mutations, each sending its own set of
 * fields, so a change to a form type here affects both. The payload and row types are derived from
 * the GraphQL documents, which keeps callers in step with them.
 */
import { GetConContractSectionListGql } from "@/components/record/ProjectDecompositionStore";
import { BaseStore } from "@/core/data/BaseStore";
import {
  graphql,
  type ItemOf,
  itemsOf,
  type ResultOf,
  type VariablesOf,
} from "@/core/data/graphql";

const SectionGql = graphql(`
  query getConContractSection($id: String!) {
    getConContractSection(id: $id) {
      id
      sectionName
      sectionCode
      status
      deleted
    }
  }
`);

/**
 * Asks for nothing but the new id, so a caller that needs other fields has to read the section
 * again.
 */
export const SectionCreateGql = graphql(`
  mutation conContractSectionCreate($conContractSection: ConContractSectionForm!) {
    conContractSectionCreate(conContractSection: $conContractSection) {
      id
    }
  }
`);

const SectionEditGql = graphql(`
  mutation conContractSectionEdit($conContractSection: ConContractSectionEditForm!) {
    conContractSectionEdit(conContractSection: $conContractSection) {
      id
    }
  }
`);

const SectionDeleteGql = graphql(`
  mutation conContractSectionDelete($id: String!) {
    conContractSectionDelete(id: $id)
  }
`);

/**
 * The create and edit inputs are separate schema types, and a field accepted by one need not exist
 * in the other.
 */
type NewSection = VariablesOf<typeof SectionCreateGql>["conContractSection"];
type EditedSection = VariablesOf<typeof SectionEditGql>["conContractSection"];

/**
 * One row of the section list, named so that screens can keep a whole row in their state, as the
 * unit project form does.
 */
export type ListedSection = ItemOf<
  ResultOf<typeof GetConContractSectionListGql>["getConContractSectionList"]
>;

/** Reads and changes the contract sections of a project. */
export class ContractSectionStore extends BaseStore {
  /**
   * Callers map and destructure the result directly, so it has to be an array without null
   * entries.
   */
  async getConContractSectionList(projectId: string) {
    return itemsOf(
      await this.graphClient.ask(GetConContractSectionListGql, {
        ConContractSectionQuery: { projectId },
      }),
    );
  }

  getConContractSection(id: string) {
    return this.graphClient.find("标段", SectionGql, { id });
  }

  conContractSectionCreate(conContractSection: NewSection) {
    const variables = { conContractSection };
    return this.graphClient.mutateWrap({ mutation: SectionCreateGql, variables });
  }

  /**
   * The id travels inside the payload, not as a variable of its own, so callers must merge it in
   * before the call.
   */
  conContractSectionEdit(conContractSection: EditedSection) {
    const variables = { conContractSection };
    return this.graphClient.mutateWrap({ mutation: SectionEditGql, variables });
  }

  conContractSectionDelete(id: string) {
    return this.graphClient.mutateWrap({ mutation: SectionDeleteGql, variables: { id } });
  }
}

export default new ContractSectionStore();
