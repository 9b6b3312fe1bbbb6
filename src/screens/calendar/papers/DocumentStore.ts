import { BaseStore } from "@/core/data/BaseStore";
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
type PostDoc = VariablesOf<typeof ProjectDocumentPostCreate>["form"];
type ReceiveDoc = VariablesOf<typeof ProjectDocumentReceiveCreate>["form"];

/** The register of documents that a project has issued and received. */
export class DocumentStore extends BaseStore {
  getProjectDocument(id: string): Promise<SuperviseDocument> {
    return this.graphClient.find("文件", GetProjectDocument, { id });
  }

  /** Resolves with the document's id; a stored one keeps its project. */
  async savePostDoc({ projectId, ...form }: PostDoc, id?: string) {
    const saved = id
      ? await this.graphClient.tell(ProjectDocumentPostModify, { form: { ...form, id } })
      : await this.graphClient.tell(ProjectDocumentPostCreate, { form: { ...form, projectId } });
    return saved?.id ?? id ?? "";
  }

  async saveReceiveDoc({ projectId, ...form }: ReceiveDoc, id?: string) {
    const saved = id
      ? await this.graphClient.tell(ProjectDocumentReceiveModify, { form: { ...form, id } })
      : await this.graphClient.tell(ProjectDocumentReceiveCreate, { form: { ...form, projectId } });
    return saved?.id ?? id ?? "";
  }

  projectDocumentDelete(id: string) {
    return this.graphClient.mutateWrap({ mutation: ProjectDocumentDelete, variables: { id } });
  }
}

export default new DocumentStore({ loading: false });
