/*
 * Holds the fields of an issued or received document and connects them with the store. The form
 * uses one date, type and org for both directions; read fills them from the matching fields of the
 * record, and send maps them back. The direction is fixed at construction and decides which of the
 * two sets is used.
 */
import { toFileInfo, type UploadItem } from "@/components/media";
import { type Check, RecordForm } from "@/components/record";
import { AppError } from "@/core/config/ErrorCode";
import { itemsOf } from "@/core/data/graphql";
import records from "../day/MoreRecords";
import documentStore from "./DocumentStore";

export interface DocumentFields {
  id?: string;
  name: string;
  code: string;
  /** Issued or received on this day. */
  date: string;
  type: string;
  /** Who received or sent it, by name. */
  org: string;
  content: string;
  files: readonly UploadItem[];
}

const blank: DocumentFields = {
  name: "",
  code: "",
  date: "",
  type: "",
  org: "",
  content: "",
  files: [],
};

/** A document of the project's register while it is being entered. */
export class DocumentForm extends RecordForm<DocumentFields> {
  constructor(
    readonly isReceive: boolean,
    private readonly id?: string,
  ) {
    super(blank);
  }

  protected override async read() {
    // A new document has nothing to load, so the blank values are left as they are.
    if (!this.id) return {};
    const document = await documentStore.getProjectDocument(this.id);
    if (!document) throw new AppError("该文件已删除");
    const { isReceive } = this;
    // Awaited before the fields are returned; checks and send take the project from the scope, not
    // from the fields.
    await this.liveIn(document.project);
    return {
      id: this.id,
      name: document.name ?? "",
      code: document.code ?? "",
      content: document.content ?? "",
      date: (isReceive ? document.receiveDate : document.postDate) ?? "",
      type: (isReceive ? document.receiveType : document.postType) ?? "",
      org: (isReceive ? document.fromOrg : document.toOrg) ?? "",
      files: itemsOf(document.files),
    };
  }

  protected override checks(): Check[] {
    const { name, code, date, type, org, content } = this.form;
    const word = this.isReceive ? "收文" : "发文";
    return [
      [!this.scope.projectId, "当前项目有误"],
      [!name, "请输入发文名称"],
      [!code, "请输入发文编号"],
      [!date, `请选择${word}日期`],
      [!type, `请选择${word}类型`],
      [!org, this.isReceive ? "请选择收文单位" : "请选择接收单位"],
      [!content, `请选择${word}内容`],
    ];
  }

  /**
   * Splits off the fields whose names depend on the direction, which leaves name, code and content
   * in texts. The id goes separately, since it decides between creating and changing.
   */
  protected override send({ id, date, type, org, files, ...texts }: DocumentFields) {
    const form = { ...texts, projectId: this.scope.projectId, files: toFileInfo(files) };
    return this.isReceive
      ? documentStore.saveReceiveDoc(
          { ...form, receiveDate: date, receiveType: type, fromOrg: org },
          id,
        )
      : documentStore.savePostDoc({ ...form, postDate: date, postType: type, toOrg: org }, id);
  }

  protected override async findSent({ name, code, date }: DocumentFields) {
    const { projectId } = this.scope;
    const documents = await records.getProjectDocuments({ projectId, date }, this.isReceive);
    // Narrows the day's list by name first, so that fewer documents have to be loaded. A mismatch
    // or a missing id becomes [], which flatMap drops.
    const ids = documents.flatMap((document) => (document.name === name && document.id) || []);
    const alike = await Promise.all(ids.map((id) => documentStore.getProjectDocument(id)));
    // The code is compared on the loaded documents; one that comes back null matches no code.
    return alike.filter((document) => document?.code === code);
  }

  protected override delete(id: string) {
    return documentStore.projectDocumentDelete(id);
  }
}
