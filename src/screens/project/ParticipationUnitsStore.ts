/*
 * Reads the units of a project and sends what is added, edited or deleted. A read goes through the
 * inherited load, which puts the sorted units into organizationsList, the observable field that
 * the list screen draws. The three writes return the promise of their mutation and leave that
 * field alone, so a caller who wants to see the result has to read the list again.
 */
import { observableRef } from "mobx";
import { BaseStore } from "@/core/data/BaseStore";
import {
  graphql,
  type ItemOf,
  itemsOf,
  type ResultOf,
  type VariablesOf,
} from "@/core/data/graphql";

const OrganizationsGql = graphql(`
  query getProjecOrganizations($projectId: String!) {
    getProject(id: $projectId) {
      id
      name
      organizations {
        id
        companyName
        parentId
        type
        conType
        orgSections {
          conType
          section {
            id
            sectionName
            status
          }
        }
      }
    }
  }
`);

const CreateGql = graphql(`
  mutation createOrganizations($projectOrg: ProjectOrgForm!) {
    projectOrgCreate(projectOrg: $projectOrg) {
      companyName
      type
    }
  }
`);

const EditGql = graphql(`
  mutation editOrganizations($projectOrg: ProjectOrgEditForm!) {
    projectOrgEdit(projectOrg: $projectOrg) {
      companyName
      type
      parentId
    }
  }
`);

const DeleteGql = graphql(`
  mutation projectOrgDelete($projectId: String!, $orgId: String!, $sectionId: String) {
    projectOrgDelete(projectId: $projectId, orgId: $orgId, sectionId: $sectionId)
  }
`);

/**
 * The project itself may be null in the answer, so that is stripped before the type of its
 * organizations is taken.
 */
type Organizations = NonNullable<ResultOf<typeof OrganizationsGql>["getProject"]>["organizations"];
export type ParticipationUnit = ItemOf<Organizations>;

/** Builders first, then the other types in the order in which they first appear. */
function byType(units: readonly ParticipationUnit[]): ParticipationUnit[] {
  // CON is put in first whether or not a unit has it; if none does, its filter below adds nothing.
  // The Set drops repeats and keeps the order of insertion: SUP, CON, SUP gives the types CON,
  // SUP, and so the units come out as second, first, third.
  const types = [...new Set(["CON", ...units.map((unit) => unit.type)])];
  return types.flatMap((type) => units.filter((unit) => unit.type === type));
}

/** The organisations that take part in a project. */
export class ParticipationUnitsStore extends BaseStore {
  /**
   * Tracked by reference: put a new array here to have the screens drawn again. Pushing into the
   * present one, or changing a unit in it, goes unnoticed.
   */
  organizationsList: ParticipationUnit[] = [];

  constructor() {
    super();
    this.track({ organizationsList: observableRef });
  }

  getProjecOrganizations(projectId: string) {
    // The project id is the subject of the load, the same key with which the screen asks for its
    // frame. The answer passes through show, where the units are sorted before they reach the
    // field.
    return this.load({
      subject: projectId,
      fields: ["organizationsList"],
      read: () => this.graphClient.queryWrap({ query: OrganizationsGql, variables: { projectId } }),
      show: ({ getProject }) => ({
        organizationsList: byType(itemsOf(getProject?.organizations)),
      }),
    });
  }

  createOrganizations(projectOrg: VariablesOf<typeof CreateGql>["projectOrg"]) {
    return this.graphClient.mutateWrap({ mutation: CreateGql, variables: { projectOrg } });
  }

  editOrganizations(projectOrg: VariablesOf<typeof EditGql>["projectOrg"]) {
    return this.graphClient.mutateWrap({ mutation: EditGql, variables: { projectOrg } });
  }

  /**
   * With sectionId the request names one section of the unit. Without it the variable is undefined
   * and is left out of the JSON that is sent.
   */
  deleteOrganizations(projectId: string, orgId: string, sectionId?: string) {
    const variables = { projectId, orgId, sectionId };
    return this.graphClient.mutateWrap({ mutation: DeleteGql, variables });
  }
}

/**
 * One instance for the whole program, so its list is shared by all who import it.
 */
export default new ParticipationUnitsStore();
