/*
 * Reads the register of certified workers: the filtered list of a project and a single entry. Its
 * queries call the same back-end fields as those of the people screens but select one
 * certificate's details directly on the person.
 */
import type { FilterTab } from "@/components/filter";
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, itemsOf } from "@/core/data/graphql";
import { personQuery } from "../people/personFilter";

/**
 * The variables match what personQuery returns for the worker filters; a filter without a value
 * there must stay optional here.
 */
const GetRegisterGql = graphql(`
  query getProjectSpecialPersonList(
    $name: String
    $projectId: String!
    $buildOrgId: String
    $isDuty: Boolean
  ) {
    getProjectSpecialPersonList(
      name: $name
      projectId: $projectId
      buildOrgId: $buildOrgId
      isDuty: $isDuty
    ) {
      id
      name
      isDuty
      type
      idNumber
      effective
      certificateDate
    }
  }
`);

/**
 * Adds builder, place, dates, remark and pictures, which the list does without.
 */
const GetEntryGql = graphql(`
  query getProjectSpecialPerson($id: String!) {
    getProjectSpecialPerson(id: $id) {
      id
      name
      type
      inDate
      outDate
      idNumber
      location
      buildOrg {
        id
        companyName
      }
      remark
      isDuty
      effective
      certificateCode
      certificateDate
      certificatePics {
        fileType
        uri
        size
        ext
        fileName
        processUri
      }
      certificateName
    }
  }
`);

/** The register of people who do dangerous work, each with one certificate. */
class SpecialPersonStore extends BaseStore {
  async getProjectSpecialPersonList(projectId: string, tabs: readonly FilterTab[]) {
    // Here personQuery turns the duty tab's "true" into a boolean and leaves isDuty out when
    // neither state is chosen.
    return itemsOf(await this.graphClient.ask(GetRegisterGql, { projectId, ...personQuery(tabs) }));
  }

  getProjectSpecialPerson(id: string) {
    return this.graphClient.ask(GetEntryGql, { id });
  }
}

export default new SpecialPersonStore({ loading: false });
