import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type ResultOf, type VariablesOf } from "@/core/data/graphql";

const SectionListGql = graphql(`
  query getConContractSectionList($ConContractSectionQuery: ConContractSectionQuery) {
    getConContractSectionList(ConContractSectionQuery: $ConContractSectionQuery) {
      id
      contractName
      sectionName
      sectionCode
      unitEngineerNum
      epcOrg {
        id
        companyName
      }
    }
  }
`);

const CreateGql = graphql(`
  mutation create($engineer: BreakEngieerForm!) {
    projectEngineerCreate(engineer: $engineer) {
      id
      name
      code
      funType
      status
      parentId
      isHaveChild
      childType
    }
  }
`);

const StandardUnitsGql = graphql(`
  query get($funType: String!) {
    getStandardUnitEngineers(funType: $funType) {
      id
      name
    }
  }
`);

export type NumberedSection = Pick<
  NonNullable<NonNullable<ResultOf<typeof SectionListGql>["getConContractSectionList"]>[number]>,
  "id" | "sectionName" | "sectionCode" | "unitEngineerNum"
>;

/** What a new unit project is made with. */
export class UnitProjectFormStore extends BaseStore {
  async getConContractSectionList(projectId: string): Promise<NumberedSection[]> {
    const answer = await this.graphClient.queryWrap({
      query: SectionListGql,
      variables: { ConContractSectionQuery: { projectId } },
    });
    return (answer.getConContractSectionList ?? []).filter((section) => section !== null);
  }

  createUnitProject(engineer: VariablesOf<typeof CreateGql>["engineer"]) {
    return this.graphClient.mutateWrap({ mutation: CreateGql, variables: { engineer } });
  }

  async getStandardBreakdownEngineers(funType: string) {
    const answer = await this.graphClient.queryWrap({
      query: StandardUnitsGql,
      variables: { funType },
    });
    return (answer.getStandardUnitEngineers ?? []).filter((type) => type !== null);
  }
}

export default new UnitProjectFormStore();
