/*
 * Reads the contract sections of a project and keeps them in one observable field. A view asks for
 * a project by id and redraws when the list is replaced.
 */
import { observableRef } from "mobx";
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type ItemOf, itemsOf, type ResultOf } from "@/core/data/graphql";

const ContractListGql = graphql(`
  query getConContractSectionList($ConContractSectionQuery: ConContractSectionQuery) {
    getConContractSectionList(ConContractSectionQuery: $ConContractSectionQuery) {
      id
      contractName
      sectionName
      status
      epcOrg {
        id
        companyName
      }
    }
  }
`);

/**
 * Derived from the query, so a row's type follows the selected fields.
 */
type Answer = ResultOf<typeof ContractListGql>["getConContractSectionList"];
export type ContractSummary = ItemOf<Answer>;

/** The construction contracts and sections of one project. */
export class ConContractStore extends BaseStore {
  conContractSectionList: ContractSummary[] = [];

  constructor() {
    super();
    // Only the reference is observed: a new list has to be assigned, as a push into the old one
    // would go unnoticed.
    this.track({ conContractSectionList: observableRef });
  }

  getConContractSectionList(projectId: string) {
    // The project is the subject of the load; read fetches the answer and show turns it into the
    // field named in fields.
    return this.load({
      subject: projectId,
      fields: ["conContractSectionList"],
      read: () =>
        this.graphClient.queryWrap({
          query: ContractListGql,
          variables: { ConContractSectionQuery: { projectId } },
        }),
      show: ({ getConContractSectionList }) => ({
        conContractSectionList: itemsOf(getConContractSectionList),
      }),
    });
  }
}

/**
 * Shared by all importers, so a load for one project replaces the list that the others see.
 */
export default new ConContractStore();
