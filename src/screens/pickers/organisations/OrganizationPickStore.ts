/*
 * Fetches the units of a project and holds the chosen ones as an array, for single and multiple
 * choice alike. The load has to finish before preselect, which can only choose from the units
 * already in organizations. After that, press changes the choice.
 */
import { observableRef } from "mobx";
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type ItemOf, itemsOf, type ResultOf } from "@/core/data/graphql";
import { toggled } from "../toggled";

const GetProjectOrganizationsGql = graphql(`
  query getProject($projectId: String!, $companyName: String, $orgType: String) {
    getProject(id: $projectId) {
      id
      name
      organizations(companyName: $companyName, orgType: $orgType) {
        id
        companyName
        type
      }
    }
  }
`);

type Answer = ResultOf<typeof GetProjectOrganizationsGql>["getProject"];
export type ProjectOrganization = ItemOf<NonNullable<Answer>["organizations"]>;

/** The units that take part in a project, and which of them an open picker has chosen. */
export class OrganizationPickStore extends BaseStore {
  organizations: ProjectOrganization[] = [];
  selectedOrg: ProjectOrganization[] = [];

  constructor() {
    super();
    // Only the references are watched, so a change needs a new array; pushing into selectedOrg
    // would redraw nothing.
    this.track({ organizations: observableRef, selectedOrg: observableRef });
  }

  getProjectOrgs(projectId: string, companyName = "", orgType = "") {
    const variables = { projectId, companyName, orgType };
    return this.load({
      subject: variables,
      fields: ["organizations"],
      read: () => this.graphClient.queryWrap({ query: GetProjectOrganizationsGql, variables }),
      show: (answer) => ({ organizations: itemsOf(answer.getProject?.organizations) }),
    });
  }

  /** Chooses what a record names; records that keep no ids know units by their names. */
  preselect(ids: readonly string[] = [], names: readonly string[] = []) {
    // Either match is enough: ids ["7"] with names ["甲"] choose unit 7 and also a unit called 甲.
    // The result replaces the earlier choice and is empty when neither list is given.
    this.setState({
      selectedOrg: this.organizations.filter(
        ({ id, companyName }) => ids.includes(id ?? "") || names.includes(companyName ?? ""),
      ),
    });
  }

  press(org: ProjectOrganization, isSingle: boolean) {
    // In single mode pressing the chosen unit again keeps it chosen; only the multiple mode goes
    // through toggled.
    this.setState({ selectedOrg: isSingle ? [org] : toggled(this.selectedOrg, org) });
  }
}
