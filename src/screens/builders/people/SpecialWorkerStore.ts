/*
 * Reads, creates, changes and deletes the certified workers of a project through GraphQL. The
 * types are derived from the query documents, so changing a selection there changes what the
 * screens may read. Reading the list falls back to the current project, while single workers are
 * addressed by id alone.
 */
import { BaseStore } from "@/core/data/BaseStore";
import { type ItemOf, itemsOf, type ResultOf, type VariablesOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import {
  CreateQualitySpecialPersonGql,
  DeleteQualitySpecialPersonGql,
  GetBuildersGql,
  GetProjectSpecialPersonGql,
  GetProjectSpecialPersonListGql,
  ModifyQualitySpecialPersonGql,
} from "./peopleGql";
import { buildersOf } from "./personFilter";

/**
 * The query may answer null; this is the type once a worker is known to be there.
 */
export type SpecialWorker = NonNullable<
  ResultOf<typeof GetProjectSpecialPersonGql>["getProjectSpecialPerson"]
>;
/**
 * Narrower than SpecialWorker: the list selects only id, name, duty and the task types of
 * certificates.
 */
export type SpecialWorkerSummary = ItemOf<
  ResultOf<typeof GetProjectSpecialPersonListGql>["getProjectSpecialPersonList"]
>;
type SpecialWorkerForm = VariablesOf<typeof CreateQualitySpecialPersonGql>["form"];
export type SpecialWorkerEditForm = VariablesOf<typeof ModifyQualitySpecialPersonGql>["form"];

/** The people on a project's site who do dangerous work, and are certified for it. */
class SpecialWorkerStore extends BaseStore {
  /**
   * The default is worked out on each call, so it follows a change of the current project.
   */
  async getFilterChoices(projectId = appStore.projectId) {
    const getProject = await this.graphClient.ask(GetBuildersGql, {
      id: projectId,
      orgType: "CON",
    });
    // The property name has to equal the key of the builder filter tab, buildOrgId.
    return { buildOrgId: buildersOf(getProject?.organizations) };
  }

  async getProjectSpcialList(query: Partial<VariablesOf<typeof GetProjectSpecialPersonListGql>>) {
    // The query is spread last, so a projectId in it wins over the current one, even when it is
    // present but undefined.
    const variables = { projectId: appStore.projectId, ...query };
    return itemsOf(await this.graphClient.ask(GetProjectSpecialPersonListGql, variables));
  }

  getProjectSpecialPerson(id: string) {
    return this.graphClient.ask(GetProjectSpecialPersonGql, { id });
  }

  createQualitySpecialPerson(form: SpecialWorkerForm) {
    return this.graphClient.mutateWrap({
      mutation: CreateQualitySpecialPersonGql,
      variables: { form },
    });
  }

  /**
   * Takes no separate id: the back end's edit form type is its own, distinct from the one for
   * creating.
   */
  modifyQualitySpecialPerson(form: SpecialWorkerEditForm) {
    return this.graphClient.mutateWrap({
      mutation: ModifyQualitySpecialPersonGql,
      variables: { form },
    });
  }

  deleteQualitySpecialPerson(id: string) {
    return this.graphClient.mutateWrap({
      mutation: DeleteQualitySpecialPersonGql,
      variables: { id },
    });
  }
}

/**
 * One instance is shared by the people screens and the register, which deletes through it as well.
 */
export default new SpecialWorkerStore({ loading: false });
