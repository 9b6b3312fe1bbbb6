/*
 * Stands between the material pages and the GraphQL documents: reads go through `ask`, changes
 * through `mutateWrap`. It adds no fields to BaseStore and keeps no list, so pages have to read
 * again to see a change.
 */
import { BaseStore } from "@/core/data/BaseStore";
import { itemsOf, type VariablesOf } from "@/core/data/graphql";
import {
  GetProjectDesignateMaterial,
  GetProjectDesignateMaterials,
  ProjectDesignateMaterialCreate,
  ProjectDesignateMaterialDelete,
  ProjectDesignateMaterialModify,
} from "./materialsGql";

/** Reads and sends the materials of which a project's owner names the brands. */
export class DesignateMaterialsStore extends BaseStore {
  /**
   * `name` goes to the back end as it is; a caller that needs an exact match has to compare the
   * answers itself, as MaterialForm does.
   */
  async getProjectDesignateMaterials(projectId: string, name?: string) {
    return itemsOf(await this.graphClient.ask(GetProjectDesignateMaterials, { projectId, name }));
  }

  getProjectDesignateMaterial(id: string) {
    return this.graphClient.ask(GetProjectDesignateMaterial, { id });
  }

  /**
   * The form's type is taken from the mutation, so a changed input shows up as a type error in
   * callers.
   */
  projectDesignateMaterialCreate(form: VariablesOf<typeof ProjectDesignateMaterialCreate>["form"]) {
    return this.graphClient.mutateWrap({
      mutation: ProjectDesignateMaterialCreate,
      variables: { form },
    });
  }

  projectDesignateMaterialModify(form: VariablesOf<typeof ProjectDesignateMaterialModify>["form"]) {
    return this.graphClient.mutateWrap({
      mutation: ProjectDesignateMaterialModify,
      variables: { form },
    });
  }

  projectDesignateMaterialDelete(id: string) {
    return this.graphClient.mutateWrap({
      mutation: ProjectDesignateMaterialDelete,
      variables: { id },
    });
  }
}

export default new DesignateMaterialsStore({ loading: false });
