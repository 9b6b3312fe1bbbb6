/*
 * Reads, creates and edits the documents of dangerous works through the shared GraphQL client,
 * with ask for queries and mutateWrap for mutations. The store keeps no state, so each call goes
 * to the client. Its findSent takes the same form as a creation and looks for documents that such
 * a creation has already left behind.
 */
import graphClient from "@/core/data/GraphqlClient";
import { graphql, itemsOf, type VariablesOf } from "@/core/data/graphql";
import { getFileParams } from "@/core/utils/files";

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

const GetDocumentsGql = graphql(`
  query getDangerousEngineerDocs($projectId: String!, $dangerTypeId: String, $pageable: Pageable) {
    getDangerousEngineerDocs(
      projectId: $projectId
      dangerTypeId: $dangerTypeId
      pageable: $pageable
    ) {
      items {
        id
        attachType
        uri
      }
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

/**
 * Derived from the creation's variables, so a change in that form shows up as a type error
 * wherever a filing is built.
 */
export type Filing = VariablesOf<typeof CreateDocumentGql>["form"];

/** The files kept by kind of dangerous work. */
const documentStore = {
  /** The documents that hold these very files: the answer may have been lost. */
  async findSent({ projectId, dangerTypeId, attachType, fileList }: Filing) {
    // Only the first 15 documents of the kind, by descending id, are compared, which is where
    // fresh ones are expected.
    const pageable = { page: 0, size: 15, order: "id|desc" };
    const variables = { projectId, dangerTypeId, pageable };
    const answer = await graphClient.ask(GetDocumentsGql, variables);
    // Files are matched by the key within their uri, not by the uri as a whole. A document counts
    // when its category is the same and its key is among those sent: with keys a and b sent, a
    // stored b matches and a stored c doesn't.
    const keys = fileList.map((file) => getFileParams(file?.uri).key);
    return itemsOf(answer?.items).filter(
      (document) =>
        document.attachType === attachType && keys.includes(getFileParams(document.uri).key),
    );
  },

  getDangerousEngineerDoc(id: string) {
    return graphClient.ask(GetDocumentGql, { id });
  },

  dangerousEngineerDocCreate(form: Filing) {
    return graphClient.mutateWrap({ mutation: CreateDocumentGql, variables: { form } });
  },

  dangerousEngineerDocEdit(form: VariablesOf<typeof EditDocumentGql>["form"], id: string) {
    return graphClient.mutateWrap({ mutation: EditDocumentGql, variables: { form, id } });
  },
};

export default documentStore;
