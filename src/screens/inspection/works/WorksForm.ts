/*
 * Holds an acceptance of works while it is filled in, and gives RecordForm the steps for reading,
 * checking, sending, finding and deleting it. Fields from read become the store's input in send.
 * chooseWorks runs beside these steps and marks its wait in asked, which checks looks at before
 * anything is sent. The option isLot changes the starting values, the checks, the input and the
 * field by which findSent compares.
 */
import { isProblemComplete } from "@/components/detail/problemForms";
import pStore from "@/components/record/PStore";
import { RecordForm, waitForFiles } from "@/components/record/RecordForm";
import { isSameMinute } from "@/components/record/sendOnce";
import { AppError } from "@/core/config/ErrorCode";
import { itemsOf } from "@/core/data/graphql";
import { dealSysError } from "@/core/screen/session";
import { withEntry } from "@/core/utils/lists";
import type { PatrolProblem } from "@/screens/patrol/problems";
import lotAcceptStore, { mayChangeWorks } from "./LotAcceptStore";
import {
  type CheckPoint,
  copyOfWorks,
  lotChecks,
  newWorks,
  nextProblemRules,
  toWorksFields,
  toWorksInput,
  unjudged,
  type WorksFields,
  worksChecks,
} from "./worksFields";

interface Named {
  id: string;
  name: string;
}

interface Options {
  id?: string;
  /** Begins a new acceptance like the one named by the id. */
  isCopy?: boolean;
  /** Files the works under their division. */
  isLot?: boolean;
}

/** An acceptance of works while it is being filled in. */
export class WorksForm extends RecordForm<WorksFields> {
  /**
   * Stays false for new sheets and copies; read sets it only for a stored sheet.
   */
  mayDelete = false;
  /** The works whose standards are on their way. */
  private asked: Named | null = null;

  constructor(private readonly options: Options) {
    super(newWorks());
  }

  protected override async read(): Promise<Partial<WorksFields>> {
    const { id, isCopy } = this.options;
    if (!id) return this.begin();
    const sheet = await lotAcceptStore.getProjectLotAcceptSheet(id);
    if (!sheet || sheet.deleted) throw new AppError("验收已删除");
    // Has to be awaited before scope is used below, for the copy as well as for the rights.
    await this.liveIn(sheet.project);
    if (isCopy) return copyOfWorks(sheet, this.scope);
    this.mayDelete = mayChangeWorks(sheet, this.scope);
    const problems = itemsOf(sheet.problems);
    const details = await lotAcceptStore.getProblemDetails(problems);
    return toWorksFields(
      sheet,
      problems.map((problem, at) => ({ ...problem, ...details[at], pics: itemsOf(problem.pics) })),
    );
  }

  /** Without a network the record can be begun all the same. Who built a lot is always chosen. */
  private async begin(): Promise<Partial<WorksFields>> {
    if (this.options.isLot) return {};
    await pStore.needProjectInfo(this.scope.projectId).catch(() => {});
    const [builder] = pStore.orgOptions;
    // Tested after the wait, so a builder chosen meanwhile isn't replaced by the first one of the
    // project.
    if (this.form.buildOrgId || !builder) return {};
    const backupName = { ...this.form.backupName, buildOrgName: builder.label };
    return { buildOrgId: builder.value, backupName };
  }

  protected override checks(isCommit: boolean) {
    if (this.options.isLot) return lotChecks(this.form);
    // While asked holds works this condition is met and its message stops the sending; null lets
    // it pass.
    return [
      [this.asked, "加载中，请稍后"] as const,
      ...worksChecks(this.form, isCommit),
      waitForFiles,
    ];
  }

  protected override send(form: WorksFields, isCommit: boolean) {
    const input = toWorksInput(form, this.scope.projectId, this.options.isLot);
    return isCommit
      ? lotAcceptStore.projectLotAcceptCommit(input)
      : lotAcceptStore.projectLotAcceptSave(input);
  }

  protected override async findSent(
    { acceptTime, people, ...sent }: WorksFields,
    isCommit: boolean,
  ) {
    const { projectId } = this.scope;
    const query = { projectId, isCommit, supervisorId: people[0]?.id };
    const sheets = await lotAcceptStore.getSheetsOf(acceptTime.slice(0, 10), query);
    // A value missing on the sheet equals an empty one in the form. Lots are compared by division,
    // others by content.
    return sheets.filter(
      (sheet) =>
        isSameMinute(sheet.acceptTime, acceptTime) &&
        (this.options.isLot
          ? (sheet.divisionEngineer ?? "") === sent.operation
          : (sheet.content ?? "") === sent.content) &&
        (sheet.unitEngineer?.id ?? "") === sent.unitEngineerId &&
        (sheet.location ?? "") === sent.location,
    );
  }

  protected override delete(id: string) {
    return lotAcceptStore.deleteLotSheet(id);
  }

  /** Takes works from the breakdown, with what the project's standards have checked of them. */
  async chooseWorks(works: Named, unit: Named, type: string) {
    const { unitEngineerId, content, checkItems: before } = this.form;
    const isSame = unitEngineerId === unit.id && content === works.name && this.form.type === type;
    // Choosing the same works again keeps the points with their verdicts. If the list is empty,
    // the standards are asked for again.
    if (isSame && before.length > 0) return;
    const liesIn = ({ id, name }: Named) => ({
      unitEngineerId: id,
      backupName: { ...this.form.backupName, unitEngineerName: name },
    });
    // Set before the request, so the choice stands even when that fails.
    this.set({ ...liesIn(unit), type, content: works.name });
    // Another choice may be made meanwhile, perhaps of the same works in another building.
    const asked = { ...works };
    // The copy is a new object for each choice, so comparing references tells even two choices of
    // the same works apart.
    this.asked = asked;
    try {
      const { points, unit: known } = await lotAcceptStore.getFormInitField({
        projectId: this.scope.projectId,
        name: works.name,
        engineerId: works.id,
      });
      if (this.asked !== asked) return;
      // Keeps what came in during the wait: with 轴线 before, 标高 added meanwhile and 绑扎间距 from the
      // standards, the list becomes 绑扎间距, 标高.
      const added = this.form.checkItems.filter((point) => !before.includes(point));
      this.set({
        checkItems: [...points.map(unjudged), ...added],
        ...(known && this.form.unitEngineerId === unit.id && liesIn(known)),
      });
    } catch (failure) {
      if (this.asked === asked) dealSysError(failure);
    }
    // Reached after a failure too, so that a failed request doesn't block sending. A newer choice
    // keeps its own mark.
    if (this.asked === asked) this.asked = null;
  }

  /**
   * An arrow function keeps its this when CheckPoints takes it out of the record.
   */
  setPoints = (change: (points: readonly CheckPoint[]) => readonly CheckPoint[]) =>
    this.set({ checkItems: change(this.form.checkItems) });

  putProblem = (problem: PatrolProblem, index?: number) => {
    const { problems } = this.form;
    // Judged by the rules for the form as it is now, and stored with the problem.
    const isComplete = isProblemComplete(problem, nextProblemRules(this.form));
    const put = { ...problem, isComplete };
    this.set({ problems: withEntry(problems, put, index) });
  };
}
