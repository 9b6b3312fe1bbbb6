/*
 * Supplies what RecordForm leaves open for an acceptance of goods: reading, checking, sending,
 * finding again and deleting. The record starts from newGoods, and read answers the fields to lay
 * over it: a stored sheet, a copy of one, or for a new sheet at most a default organisation. On
 * the way out toGoodsInput turns the form into the input that siteAcceptStore sends, as a draft or
 * as a commit.
 */
import pStore from "@/components/record/PStore";
import { RecordForm } from "@/components/record/RecordForm";
import { isSameMinute } from "@/components/record/sendOnce";
import { AppError } from "@/core/config/ErrorCode";
import appStore from "@/core/session/AppStore";
import {
  copyOfGoods,
  type GoodsFields,
  goodsChecks,
  newGoods,
  toGoodsFields,
  toGoodsInput,
} from "./goodsFields";
import siteAcceptStore from "./SiteAcceptStore";

interface Options {
  id?: string;
  /** Begins a new sheet like this one. */
  copyId?: string;
  goodsType?: string;
}

/** An acceptance of goods while it is being filled in. */
export class GoodsForm extends RecordForm<GoodsFields> {
  constructor(private readonly options: Options) {
    super(newGoods(options.goodsType));
  }

  protected override async read(): Promise<Partial<GoodsFields>> {
    const { id, copyId } = this.options;
    // A copy wins over an id if both are given. copyOfGoods drops the id, so the copy is sent
    // without one and can't overwrite its source.
    const stored = copyId ?? id;
    if (!stored) return this.begin();
    const sheet = await siteAcceptStore.getProjectSiteAcceptSheet(stored);
    if (!sheet || sheet.deleted) throw new AppError("验收已删除");
    await this.liveIn(sheet.project);
    if (copyId) return copyOfGoods(sheet, this.scope);
    const fields = toGoodsFields(sheet);
    if (fields.inspects.length === 0) return fields;
    // The times need a query of their own, which is spared when there are no inspections. An
    // inspection that the answer doesn't name gets an empty time.
    const times = await siteAcceptStore.getSubmissionTimes(stored);
    const inspects = fields.inspects.map((inspect) => ({
      ...inspect,
      submissionTime: times.get(inspect.id ?? "") ?? "",
    }));
    return { ...fields, inspects };
  }

  /** Without a network the record can be begun all the same. */
  private async begin(): Promise<Partial<GoodsFields>> {
    await pStore.needProjectInfo(this.scope.projectId).catch(() => {});
    const [builder] = pStore.orgOptions;
    // The first organisation is only a default and never replaces one that the form already has.
    // If the project couldn't be fetched and no options are held, nothing changes.
    if (this.form.buildOrgId || !builder) return {};
    const backupName = { ...this.form.backupName, buildOrgName: builder.label };
    return { buildOrgId: builder.value, backupName };
  }

  protected override checks(isCommit: boolean) {
    return goodsChecks(this.form, isCommit);
  }

  protected override async send(form: GoodsFields, isCommit: boolean) {
    const { projectId, memberId } = this.scope;
    const input = toGoodsInput(form, projectId);
    const id = isCommit
      ? await siteAcceptStore.projectSiteAcceptCommit(input, memberId)
      : await siteAcceptStore.projectSiteAcceptSave(input);
    // Runs after the server has answered, so a send that throws adds nothing to the search
    // history. Empty words are filtered out.
    const words = [
      form.brandName,
      form.name,
      form.supplier,
      ...form.models.map(({ name }) => name),
    ];
    for (const word of words.filter(Boolean)) appStore.pushHistorySearch(word);
    return id;
  }

  protected override async findSent(sent: GoodsFields, isCommit: boolean) {
    const [person] = sent.people;
    // The first ten characters of the entry time are its day, yyyy-MM-dd.
    const day = sent.enterTime.slice(0, 10);
    const sheets = await siteAcceptStore.getSheetsOf(day, this.scope.projectId, person?.id);
    // Compares the names of the models in their order, not their amounts: "A" followed by a
    // nameless model gives "A,".
    const quantities = (models: readonly ({ name?: string | null } | null)[]) =>
      models.map((model) => model?.name || "").join();
    return sheets.filter(
      (sheet) =>
        sheet.isCommit === isCommit &&
        isSameMinute(sheet.enterTime, sent.enterTime) &&
        sheet.acceptPersons?.[0]?.memberId === person?.id &&
        (sheet.goods?.name ?? "") === sent.name &&
        quantities(sheet.goods?.models ?? []) === quantities(sent.models),
    );
  }

  protected override delete(id: string) {
    return siteAcceptStore.deletSiteSheet(id);
  }
}
