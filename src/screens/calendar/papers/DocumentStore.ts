/*
 * Loads, saves and deletes project documents through the GraphQL client and keeps no state of its
 * own. The two save methods share a pattern: with an id they modify, without one they create.
 */
import graphClient from "@/core/data/GraphqlClient";
import type { ResultOf, VariablesOf } from "@/core/data/graphql";
import {
  GetProjectDocument,
  ProjectDocumentDelete,
  ProjectDocumentPostCreate,
  ProjectDocumentPostModify,
  ProjectDocumentReceiveCreate,
  ProjectDocumentReceiveModify,
} from "./paperGql";

export type SuperviseDocument = NonNullable<
  ResultOf<typeof GetProjectDocument>["getProjectDocument"]
>;
/**
 * Taken from the create mutation. A modification sends the same fields without projectId and with
 * the id.
 */
type PostDoc = VariablesOf<typeof ProjectDocumentPostCreate>["form"];
type ReceiveDoc = VariablesOf<typeof ProjectDocumentReceiveCreate>["form"];

/** The register of documents that a project has issued and received. */
const documentStore = {
  getProjectDocument(id: string) {
    return graphClient.ask(GetProjectDocument, { id });
  },

  /** Resolves with the document's id; a stored one keeps its project. */
  async savePostDoc({ projectId, ...form }: PostDoc, id?: string) {
    // The project is split off in the parameters, so it can be sent on creation alone.
    const saved = id
      ? await graphClient.tell(ProjectDocumentPostModify, { form: { ...form, id } })
      : await graphClient.tell(ProjectDocumentPostCreate, { form: { ...form, projectId } });
    // Prefers the id in the answer, then the one passed in, and gives "" if neither exists.
    return saved?.id ?? id ?? "";
  },

  async saveReceiveDoc({ projectId, ...form }: ReceiveDoc, id?: string) {
    const saved = id
      ? await graphClient.tell(ProjectDocumentReceiveModify, { form: { ...form, id } })
      : await graphClient.tell(ProjectDocumentReceiveCreate, { form: { ...form, projectId } });
    return saved?.id ?? id ?? "";
  },

  projectDocumentDelete(id: string) {
    return graphClient.mutateWrap({ mutation: ProjectDocumentDelete, variables: { id } });
  },
};

export default documentStore;
