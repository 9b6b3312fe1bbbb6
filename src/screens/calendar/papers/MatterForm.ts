/*
 * Holds the fields of one matter and overrides the steps of RecordForm for it: filling the form
 * from a stored matter, checking it, saving, deleting, and looking for one that is already saved.
 * Reading and writing go through matterStore, while the day's list for that search comes from
 * records.
 */
import { toFileInfo, type UploadItem } from "@/components/media";
import { type Check, RecordForm } from "@/components/record";
import { AppError } from "@/core/config/ErrorCode";
import { itemsOf } from "@/core/data/graphql";
import records from "../day/MoreRecords";
import matterStore from "./MatterStore";

interface MatterFields {
  id?: string;
  title: string;
  date: string;
  content: string;
  pics: readonly UploadItem[];
}

/** An important matter while it is being noted down. */
export class MatterForm extends RecordForm<MatterFields> {
  constructor(private readonly id?: string) {
    super({ title: "", date: "", content: "", pics: [] });
  }

  protected override async read() {
    if (!this.id) return {};
    const matter = await matterStore.getProjectImportMatter(this.id);
    // A missing matter ends the read with an error instead of filling the form with blanks.
    if (!matter) throw new AppError("该重要记事已删除");
    const { project, title, date, content, pics } = matter;
    await this.liveIn(project);
    return {
      id: this.id,
      title: title ?? "",
      date: date ?? "",
      content: content ?? "",
      pics: itemsOf(pics),
    };
  }

  protected override checks(): Check[] {
    const { title, date, content } = this.form;
    return [
      [!this.scope.projectId, "当前项目有误"],
      [!title, "请输入事项主题"],
      [!date, "请选择日期"],
      [!content, "请输入事项内容"],
    ];
  }

  /**
   * The id is taken out of the fields and passed apart, because its presence makes saveMatter
   * modify instead of create.
   */
  protected override send({ id, pics, ...texts }: MatterFields) {
    const { projectId } = this.scope;
    return matterStore.saveMatter({ ...texts, projectId, pics: toFileInfo(pics) }, id);
  }

  protected override async findSent({ title, date, content }: MatterFields) {
    const { projectId } = this.scope;
    const matters = await records.getProjectImportMatters({ projectId, date });
    // A title that differs gives false, which becomes an empty array that flatMap drops: of the
    // titles A, B, A, two ids are left. Only those are read in full to compare the content.
    // Pictures take no part.
    const ids = matters.flatMap((matter) => (matter.title === title && matter.id) || []);
    const alike = await Promise.all(ids.map((id) => matterStore.getProjectImportMatter(id)));
    return alike.filter((matter) => matter?.content === content);
  }

  protected override delete(id: string) {
    return matterStore.projectImportMattersDelete(id);
  }
}
