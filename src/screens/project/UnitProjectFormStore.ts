/*
 * Sends a new unit project to the server and asks for the standard units of a funType, both
 * through the graphClient of BaseStore.
 */
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, itemsOf, type VariablesOf } from "@/core/data/graphql";

/**
 * The engineer variable's type is taken from this document, so a change here also changes what
 * createUnitProject accepts.
 */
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

/** What a new unit project is made with. */
export class UnitProjectFormStore extends BaseStore {
  createUnitProject(engineer: VariablesOf<typeof CreateGql>["engineer"]) {
    return this.graphClient.mutateWrap({ mutation: CreateGql, variables: { engineer } });
  }

  /**
   * Waits for the answer before itemsOf takes the list out of it, so a failed request rejects
   * here.
   */
  async getStandardBreakdownEngineers(funType: string) {
    return itemsOf(await this.graphClient.ask(StandardUnitsGql, { funType }));
  }
}

/**
 * One instance is shared by whoever imports this module.
 */
export default new UnitProjectFormStore();
