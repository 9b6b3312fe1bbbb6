/*
 * Holds an inspection while it is edited and supplies the steps that RecordForm leaves open:
 * reading, checking, sending, finding what was sent, and deleting. One flag, isCommit, separates a
 * draft from a submitted sheet in both the checks and the call that stores it.
 */
import { RecordForm, waitForFiles } from "@/components/record/RecordForm";
import { isSameMinute } from "@/components/record/sendOnce";
import { AppError } from "@/core/config/ErrorCode";
import { projectScope } from "@/core/session/scope";
import inspectStore, { mayChangeInspect } from "./InspectStore";
import type { InspectKind } from "./inspectEnums";
import {
  type InspectFields,
  inspectChecks,
  newInspect,
  toInspectFields,
  toInspectInput,
} from "./inspectFields";

/** An inspection while it is being filled in. */
export class InspectForm extends RecordForm<InspectFields> {
  /**
   * Stays false for a new inspection, because only read sets it, from a stored sheet.
   */
  mayDelete = false;

  constructor(
    kind: InspectKind,
    private readonly id?: string,
    start?: InspectFields,
    scope = projectScope(),
  ) {
    // A given start wins over a blank form. The scope can be assigned only after super, as this
    // does not exist before.
    super(start ?? newInspect(kind, scope));
    this.scope = scope;
  }

  /** A draft is its author's own. */
  protected override get isShared() {
    return this.form.isCommit;
  }

  protected override async read(): Promise<Partial<InspectFields>> {
    // Nothing is read for a new inspection, so the start values stand.
    if (!this.id) return {};
    const sheet = await inspectStore.getProjectInspectSheet(this.id);
    if (!sheet || sheet.deleted) throw new AppError("该条记录已被删除");
    // Must stay before the next line, which judges by this.scope whether the sheet may be deleted.
    await this.liveIn(sheet.project);
    this.mayDelete = mayChangeInspect(sheet, this.scope);
    return toInspectFields(sheet);
  }

  /**
   * A draft may be incomplete and is not checked at all; a commit runs the field checks and then
   * waitForFiles.
   */
  protected override checks(isCommit: boolean) {
    return isCommit ? [...inspectChecks(this.form), waitForFiles] : [];
  }

  protected override send(form: InspectFields, isCommit: boolean) {
    const input = toInspectInput(form, this.scope.projectId);
    return isCommit
      ? inspectStore.projectInspectCommit(input)
      : inspectStore.projectInspectSave(input);
  }

  /**
   * Finds stored sheets that match the one sent. The query narrows them by project, witness, kind,
   * day and finish state, and the filter then compares the minute, name and location. A stored
   * null counts as "", which is how the form holds a blank.
   */
  protected override async findSent(sent: InspectFields, isFinish: boolean) {
    const { inspectType, sampleTime } = sent;
    const query = { projectId: this.scope.projectId, witnessUserId: sent.witness.id };
    const day = sampleTime.slice(0, 10);
    const sheets = await inspectStore.getSheetsOf(day, { ...query, inspectType, isFinish });
    return sheets.filter(
      (sheet) =>
        isSameMinute(sheet.sampleTime, sampleTime) &&
        (sheet.inspectObject?.name ?? "") === sent.name &&
        (sheet.inspectObject?.location ?? "") === sent.location,
    );
  }

  protected override delete(id: string) {
    return inspectStore.projectInspectSheetDelete(id);
  }
}
