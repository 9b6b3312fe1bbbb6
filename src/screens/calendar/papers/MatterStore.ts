/*
 * Reads, saves and deletes matters through graphClient, choosing between two mutations on saving
 * by whether an id is given.
 */
import graphClient from "@/core/data/GraphqlClient";
import type { VariablesOf } from "@/core/data/graphql";
import {
  GetProjectImportMatter,
  ProjectImportMattersCreate,
  ProjectImportMattersDelete,
  ProjectImportMattersModify,
} from "./paperGql";

type MatterInput = VariablesOf<typeof ProjectImportMattersCreate>["form"];

/** What a project notes down beside its records. */
const matterStore = {
  getProjectImportMatter(id: string) {
    return graphClient.ask(GetProjectImportMatter, { id });
  },

  /** Resolves with the matter's id; a stored one keeps its project. */
  async saveMatter({ projectId, ...form }: MatterInput, id?: string) {
    // An empty id counts as none and creates. Only the create form carries projectId.
    const saved = id
      ? await graphClient.tell(ProjectImportMattersModify, { form: { ...form, id } })
      : await graphClient.tell(ProjectImportMattersCreate, { form: { ...form, projectId } });
    // A modify whose answer has no id falls back to the id passed in; a create without one
    // resolves with an empty string.
    return saved?.id ?? id ?? "";
  },

  projectImportMattersDelete(id: string) {
    return graphClient.mutateWrap({ mutation: ProjectImportMattersDelete, variables: { id } });
  },
};

export default matterStore;
