import { pagedAnswer } from "@/components/list";
import { BaseStore } from "@/core/data/BaseStore";
import { type ItemOf, itemsOf, type ResultOf, type VariablesOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import {
  CreateDocumentGql,
  CreateTextGql,
  DeleteDocumentGql,
  EditDocumentGql,
  GetClassesGql,
  GetDocumentGql,
  GetManagedDocumentsGql,
  GetPreviewUrlGql,
  GetReceivedDocumentsGql,
  ReadDocumentGql,
} from "./officailGql";

export type CompanyDocument = NonNullable<ResultOf<typeof GetDocumentGql>["getCompanyDocument"]>;
export type DocumentSummary = ItemOf<
  NonNullable<ResultOf<typeof GetReceivedDocumentsGql>["getMyCompanyReceiveDocs"]>["items"]
>;
export type DocumentClass = ItemOf<ResultOf<typeof GetClassesGql>["listClassify"]>;
export type DocumentForm = Omit<
  VariablesOf<typeof CreateDocumentGql>["doc"],
  "companyId" | "publisherId" | "published"
>;

interface ListQuery {
  page?: number;
  queryValue?: string;
}

const pageableOf = (page = 0) => ({ page, size: 10, order: "publishTime|desc" });

/** Whoever manages the company's documents sends them; a high manager sets its covers, too. */
export const mayPublish = () => appStore.getAuth("C_0400") || appStore.getHighAuth("C_0400");

/** What the company has to say to its people. */
export class OfficailStore extends BaseStore {
  /** All that the company has sent. */
  async getDocumentList({ page, ...query }: ListQuery & { classifyId?: string }) {
    const { companyId } = appStore;
    const user = await this.graphClient.ask(GetManagedDocumentsGql, {
      companyId,
      ...query,
      pageable: pageableOf(page),
    });
    return pagedAnswer<DocumentSummary>(user?.myCompanies?.[0]?.documents);
  }

  /** What the user has been sent. */
  async getDocumentRecieveList({ page, ...query }: ListQuery & { unread?: boolean }) {
    const { companyId } = appStore;
    return pagedAnswer<DocumentSummary>(
      await this.graphClient.ask(GetReceivedDocumentsGql, {
        companyId,
        unread: false,
        ...query,
        pageable: pageableOf(page),
      }),
    );
  }

  /** A document, or null once it has been revoked. */
  async getDocumentDetail(id: string): Promise<CompanyDocument | null> {
    const document = await this.graphClient.ask(GetDocumentGql, { id });
    return document?.id ? document : null;
  }

  /** The id of the document that has this text, if it was published: each has a text of its own. */
  async findPublished({ title, contentUrl }: DocumentForm) {
    const { list } = await this.getDocumentList({ queryValue: title ?? "" });
    const documents = await Promise.all(list.map(({ id }) => this.getDocumentDetail(id ?? "")));
    return documents.filter((document) => document?.contentUrl === contentUrl);
  }

  async getPreviewUrl(uri: string) {
    const variables = { uri };
    return this.graphClient.ask(GetPreviewUrlGql, variables);
  }

  async getClassify() {
    const { companyId } = appStore;
    return itemsOf(await this.graphClient.ask(GetClassesGql, { companyId }));
  }

  /** An empty office document for the text of a new one; resolves with its address. */
  async officialWPSDocCreate() {
    const { companyId } = appStore;
    return (await this.graphClient.tell(CreateTextGql, { companyId })) ?? "";
  }

  /** Whoever publishes a document again becomes its publisher. */
  publish(form: DocumentForm, id?: string): Promise<unknown> {
    const { companyId, staffId: publisherId } = appStore;
    const doc = { ...form, companyId, publisherId };
    return id
      ? this.graphClient.mutateWrap({
          mutation: EditDocumentGql,
          variables: { doc: { ...doc, id } },
        })
      : this.graphClient.mutateWrap({
          mutation: CreateDocumentGql,
          variables: { doc: { ...doc, published: true } },
        });
  }

  /** Resolves with how many have read it by now. */
  async officialDocRead(id: string, staffId: string) {
    const answer = await this.graphClient.tell(ReadDocumentGql, { id, staffId });
    return answer?.havaReadNum;
  }

  officialDocDelete(id: string) {
    return this.graphClient.mutateWrap({ mutation: DeleteDocumentGql, variables: { id } });
  }
}

export default new OfficailStore({ loading: false });
