import { BaseStore } from "@/core/data/BaseStore";
import { graphql, type VariablesOf } from "@/core/data/graphql";

const GetDocumentGql = graphql(`
  query getDangerousEngineerDoc($id: String!) {
    getDangerousEngineerDoc(id: $id) {
      id
      dangerEngineerType {
        id
        name
      }
      dangerEngineerId
      attachType
      fileName
    }
  }
`);

const CreateDocumentGql = graphql(`
  mutation dangerousEngineerDocCreate($form: DangerousEngineerDocForm!) {
    dangerousEngineerDocCreate(form: $form)
  }
`);

const EditDocumentGql = graphql(`
  mutation dangerousEngineerDocEdit($form: DangerousEngineerDocEditForm!, $id: String!) {
    dangerousEngineerDocEdit(form: $form, id: $id) {
      id
    }
  }
`);

/** The files kept by kind of dangerous work. */
class DocumentStore extends BaseStore {
  async getDangerousEngineerDoc(id: string) {
    const answer = await this.graphClient.queryWrap({ query: GetDocumentGql, variables: { id } });
    return answer.getDangerousEngineerDoc;
  }

  async dangerousEngineerDocCreate(form: VariablesOf<typeof CreateDocumentGql>["form"]) {
    await this.graphClient.mutateWrap({ mutation: CreateDocumentGql, variables: { form } });
    return true;
  }

  async dangerousEngineerDocEdit(form: VariablesOf<typeof EditDocumentGql>["form"], id: string) {
    await this.graphClient.mutateWrap({ mutation: EditDocumentGql, variables: { form, id } });
    return true;
  }
}

export default new DocumentStore();
