/*
 * Loads and keeps the work types, labels, unit engineers and members of the current project, and
 * changes the work types on the server. `getOptions` fills the four lists from one query.
 * Creating, renaming or deleting a type first waits for the server and then passes through
 * `setWorkTypes`, so the local list follows without another load. The lists are replaced and never
 * altered in place, as they are observed by reference.
 */
import { action, observableRef } from "mobx";
import { BaseStore } from "@/core/data/BaseStore";
import { graphql, itemsOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";

export interface GalleryOption {
  id: string | null;
  name: string | null;
}

export interface GalleryWorkType extends GalleryOption {
  isSystem: boolean | null;
}

/**
 * One request brings the four lists, so they belong to the same project and the same moment.
 */
const GetGalleryOptionsGql = graphql(`
  query getGalleryOptions($projectId: String!) {
    getProjectGalleryWorkTypes(projectId: $projectId) {
      id
      name
      isSystem
    }
    getProjectGalleryLabels(projectId: $projectId) {
      id
      name
    }
    getProject(id: $projectId) {
      breakdownEngineers(type: "Unit") {
        id
        name
      }
      members {
        id
        name
      }
    }
  }
`);

/**
 * Selects the same fields as the options query, so the answer can join the list as it is; the same
 * goes for editing.
 */
const CreateWorkTypeGql = graphql(`
  mutation create($projectId: String!, $name: String!) {
    projectGalleryWorkTypeCreate(projectId: $projectId, name: $name) {
      id
      name
      isSystem
    }
  }
`);

const EditWorkTypeGql = graphql(`
  mutation edit($workTypeId: String!, $name: String!) {
    projectGalleryWorkTypeEdit(workTypeId: $workTypeId, name: $name) {
      id
      name
      isSystem
    }
  }
`);

const DeleteWorkTypeGql = graphql(`
  mutation delete($workTypeId: String!) {
    projectGalleryWorkTypeDelete(workTypeId: $workTypeId)
  }
`);

/** What photos are sorted and described by in the current project. */
export class FilterStore extends BaseStore {
  /**
   * Empty until loaded, which looks the same as a project without types; `isLoaded` tells the two
   * apart.
   */
  WorkTypes: readonly GalleryWorkType[] = [];
  GalleryLabels: readonly GalleryOption[] = [];
  UnitEngineer: readonly GalleryOption[] = [];
  members: readonly GalleryOption[] = [];

  constructor() {
    super();
    // By reference, MobX notices a new array but not a `push` into the old one.
    this.track({
      WorkTypes: observableRef,
      GalleryLabels: observableRef,
      UnitEngineer: observableRef,
      members: observableRef,
      setWorkTypes: action,
    });
  }

  getOptions() {
    // Read once, so the subject that the lists are filed under and the query's variable name the
    // same project even if the current one changes meanwhile.
    const { projectId } = appStore;
    return this.load({
      subject: projectId,
      fields: ["WorkTypes", "GalleryLabels", "UnitEngineer", "members"],
      // The lists are nullable in the answer; `itemsOf` and `?.` below cover a project that is
      // missing.
      read: () =>
        this.graphClient.queryWrap({ query: GetGalleryOptionsGql, variables: { projectId } }),
      show: ({ getProjectGalleryWorkTypes, getProjectGalleryLabels, getProject }) => ({
        WorkTypes: itemsOf(getProjectGalleryWorkTypes),
        GalleryLabels: itemsOf(getProjectGalleryLabels),
        UnitEngineer: itemsOf(getProject?.breakdownEngineers),
        members: itemsOf(getProject?.members),
      }),
    });
  }

  /**
   * Takes a function, so a change applies to the list as it is after the server's answer, not as
   * it was before the request. As an action it may be called after an `await`, where an enclosing
   * action would have ended.
   */
  setWorkTypes(change: (types: readonly GalleryWorkType[]) => readonly GalleryWorkType[]) {
    this.WorkTypes = change(this.WorkTypes);
  }

  async createWorkType(name: string) {
    const created = await this.graphClient.tell(CreateWorkTypeGql, {
      projectId: appStore.projectId,
      name,
    });
    // Without a created type the list stays as it was and the returned id is undefined, which the
    // caller can check.
    if (created) this.setWorkTypes((types) => [...types, created]);
    return { id: created?.id };
  }

  async editWorkType(workTypeId: string, name: string) {
    const edited = await this.graphClient.tell(EditWorkTypeGql, { workTypeId, name });
    // No answer, no change: the old name stays in the list.
    if (!edited) return;
    // The server's version replaces the whole type in its old position, so the order is kept.
    this.setWorkTypes((types) => types.map((type) => (type.id === workTypeId ? edited : type)));
  }

  async deleteWorkType(workTypeId: string) {
    // Awaited first: if it throws, the type remains in the list.
    await this.graphClient.mutateWrap({ mutation: DeleteWorkTypeGql, variables: { workTypeId } });
    this.setWorkTypes((types) => types.filter(({ id }) => id !== workTypeId));
  }
}

/**
 * One shared instance, so a type changed in one screen is changed for the others that read it.
 */
export default new FilterStore();
