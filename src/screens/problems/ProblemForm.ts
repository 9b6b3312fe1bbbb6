import pStore from "@/components/record/PStore";
import { passes, RecordForm } from "@/components/record/RecordForm";
import { AppError } from "@/core/config/ErrorCode";
import { dealSysError } from "@/core/screen/session";
import { projectScope } from "@/core/session/scope";
import problemStore from "./ProblemStore";
import {
  handedBack,
  type IssueParams,
  isHandedBack,
  openingProblem,
  type Problem,
  type ProblemUse,
  problemRules,
  sentProblem,
  storedProblem,
} from "./problemFields";

/** A problem while it is being written: stored by itself, or a part of another record. */
export class ProblemForm extends RecordForm<Problem> {
  readonly use: ProblemUse;
  /** It is handed back to its record, which keeps it. */
  readonly isPart: boolean;
  /** Those that aren't drafts any more: they are changed, not submitted again. */
  private readonly submitted = new Set<string>();

  constructor(
    private readonly params: IssueParams,
    hasPoints: boolean,
  ) {
    super(openingProblem(params, projectScope()));
    const { isDangerous = false, requireImage = true, requireBuildOrg = false } = params;
    const sourceType = params.sourceType || (params.problemItem ? "WorkSupervise" : "Inspect");
    this.use = { sourceType, isDangerous, requireImage, requireBuildOrg, hasPoints };
    this.isPart = isHandedBack(sourceType);
    if (params.id) this.submitted.add(params.id);
  }

  get projectId() {
    return this.params.projectId || this.scope.projectId;
  }

  /** A draft is its author's own. */
  protected override get isShared() {
    return Boolean(this.params.id);
  }

  protected override async read(): Promise<Partial<Problem>> {
    const id = this.params.id || this.params.draftsId;
    if (!id) return this.begin();
    const record = await problemStore.getProjectProblemSheet(id);
    if (!record) throw new AppError("该问题已被删除");
    await this.liveIn(record.project);
    // They needn't be read again with the record.
    if (this.state !== "ready") this.readChoices();
    return storedProblem(record);
  }

  private readChoices() {
    pStore.needHiddenDangers(this.projectId).catch(() => {});
    return pStore.needProjectInfo(this.projectId).catch(dealSysError);
  }

  /** Without anything given, the project's first builder is proposed. */
  private async begin(): Promise<Partial<Problem>> {
    await this.readChoices();
    const [builder] = pStore.orgOptions;
    const isBlank = !(this.isPart || this.params.form || this.params.dangerousEngineer);
    if (!isBlank || !builder || this.form.buildOrgId) return {};
    const backupName = { ...this.form.backupName, buildOrgName: builder.label };
    return { buildOrgId: builder.value, backupName };
  }

  /** The names behind the ids join those that are there by then: pickers come back late. */
  change = ({ backupName, ...fields }: Partial<Problem>) => {
    const names = { ...this.form.backupName, ...backupName };
    this.set({ ...fields, backupName: names });
  };

  protected override checks(isCommit: boolean) {
    // A draft may lack anything.
    return isCommit ? problemRules(this.form, this.use) : [];
  }

  /** Resolves with null when something is missing. */
  handBack() {
    return passes(this.checks(true)) ? handedBack(this.form) : null;
  }

  protected override async send(form: Problem, isCommit: boolean) {
    const sent = sentProblem(form, this.projectId, this.use.sourceType);
    if (!isCommit) return problemStore.saveDraft(sent);
    const { id = "" } = form;
    return this.submitted.has(id)
      ? problemStore.projectProblemModify(sent)
      : problemStore.projectProblemCreate(sent);
  }

  protected override async findSent(form: Problem, isCommit: boolean) {
    const sent = sentProblem(form, this.projectId, this.use.sourceType);
    if (!isCommit) return problemStore.findDrafts(sent, this.scope.memberId);
    const found = await problemStore.findSent(sent);
    for (const { id } of found) if (id) this.submitted.add(id);
    return found;
  }

  protected override delete(id: string) {
    return problemStore.projectProblemDelete(id);
  }
}
