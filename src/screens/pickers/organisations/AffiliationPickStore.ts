/*
 * Loads the organisations of a company and holds them beside the chosen one. A load fills only
 * affiliations; selectedAffiliation is set from outside through setState, once the list is there
 * or when a row is pressed.
 */
import { observableRef } from "mobx";
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type ItemOf, itemsOf, type ResultOf } from "@/core/data/graphql";

export const CompanyStaffOrgsGql = graphql(`
  query getCompanyStaffOrgs($companyId: String!, $isHaveChild: Boolean) {
    getCompanyStaffOrgs(companyId: $companyId, isHaveChild: $isHaveChild) {
      orgId
      orgName
      level
    }
  }
`);

/**
 * Derived from the query above, so a field added there appears here too.
 */
export type CompanyOrganisation = ItemOf<
  ResultOf<typeof CompanyStaffOrgsGql>["getCompanyStaffOrgs"]
>;

/** The organisations of a company, and which one an open picker has chosen. */
export class AffiliationPickStore extends BaseStore {
  affiliations: CompanyOrganisation[] = [];
  /**
   * An empty object means no choice, so orgId can be read without a check.
   */
  selectedAffiliation: Partial<CompanyOrganisation> = {};

  constructor() {
    super();
    this.track({ affiliations: observableRef, selectedAffiliation: observableRef });
  }

  getCompanyStaffOrgs(companyId: string, isHaveChild = false) {
    const variables = { companyId, isHaveChild };
    return this.load({
      subject: variables,
      fields: ["affiliations"],
      read: () => this.graphClient.queryWrap({ query: CompanyStaffOrgsGql, variables }),
      show: (answer) => ({ affiliations: itemsOf(answer.getCompanyStaffOrgs) }),
    });
  }
}
