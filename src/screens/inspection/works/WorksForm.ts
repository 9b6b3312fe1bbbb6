import pStore from "@/components/record/PStore";
import { type Check, RecordForm } from "@/components/record/RecordForm";
import { isSameMinute } from "@/components/record/sendOnce";
import { AppError } from "@/core/config/ErrorCode";
import { dealSysError } from "@/core/screen/session";
import type { PatrolProblem } from "@/screens/patrol/problems";
import lotAcceptStore, { type LotAcceptSheet } from "./LotAcceptStore";
import {
  type CheckPoint,
  copyOfWorks,
  judged,
  newWorks,
  toWorksFields,
  toWorksInput,
  unjudged,
  type WorksFields,
} from "./worksFields";

interface Named {
  id: string;
  name: string;
}

interface Options {
  id?: string;
  /** Begins a new acceptance like the one named by the id. */
  isCopy?: boolean;
  checksOf: (works: WorksFields, isCommit: boolean) => Check[];
  /** Whose managers may delete: the application that such acceptances belong to. */
  application: string;
}

/** An acceptance of works while it is being filled in. */
export class WorksForm extends RecordForm<WorksFields> {
  mayDelete = false;
  private choosing = 0;

  constructor(private readonly options: Options) {
    super(newWorks(), "works");
  }

  protected override async read(): Promise<Partial<WorksFields>> {
    const { id, isCopy, application } = this.options;
    if (!id) return this.begin();
    const sheet = await lotAcceptStore.getProjectLotAcceptSheet(id);
    if (!sheet || sheet.deleted) throw new AppError("验收已删除");
    this.liveIn(sheet.project);
    if (isCopy) return copyOfWorks(sheet);
    this.mayDelete = mayChange(sheet, application, this.scope);
    return toWorksFields(sheet);
  }

  /** Without a network the record can be begun all the same. */
  private async begin(): Promise<Partial<WorksFields>> {
    await pStore.needProjectInfo(this.scope.projectId).catch(() => {});
    const [builder] = pStore.orgOptions;
    if (this.form.buildOrgId || !builder) return {};
    const backupName = { ...this.form.backupName, buildOrgName: builder.label };
    return { buildOrgId: builder.value, backupName };
  }

  protected override checks(isCommit: boolean) {
    return this.options.checksOf(this.form, isCommit);
  }

  protected override send(form: WorksFields, isCommit: boolean) {
    const input = toWorksInput(form, this.scope.projectId);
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
    return sheets.filter(
      (sheet) =>
        isSameMinute(sheet.acceptTime, acceptTime) &&
        (sheet.content ?? "") === sent.content &&
        (sheet.divisionEngineer ?? "") === sent.operation &&
        (sheet.unitEngineer?.id ?? "") === sent.unitEngineerId &&
        (sheet.location ?? "") === sent.location,
    );
  }

  protected override delete(id: string) {
    return lotAcceptStore.deleteLotSheet(id);
  }

  /** Takes works from the breakdown, with what the project's standards have checked of them. */
  async chooseWorks(works: Named, unit: Named, type: string) {
    this.choosing += 1;
    const mine = this.choosing;
    const { projectId } = this.scope;
    const liesIn = ({ id, name }: Named) => ({
      unitEngineerId: id,
      backupName: { ...this.form.backupName, unitEngineerName: name },
    });
    this.set({ ...liesIn(unit), type, content: works.name });
    try {
      const { points, unit: known } = await lotAcceptStore.getFormInitField({
        projectId,
        name: works.name,
        engineerId: works.id,
      });
      // Another choice may have been made meanwhile, perhaps of the same works in another building.
      if (mine !== this.choosing) return;
      this.set({ checkItems: points.map(unjudged), ...(known && liesIn(known)) });
    } catch (failure) {
      dealSysError(failure);
    }
  }

  setPoints = (change: (points: readonly CheckPoint[]) => readonly CheckPoint[]) =>
    this.set({ checkItems: change(this.form.checkItems) });

  putProblem = (problem?: PatrolProblem, index?: number) => {
    if (!problem) return;
    const { problems } = this.form;
    const put = judged(problem);
    this.set({ problems: index === undefined ? [...problems, put] : problems.with(index, put) });
  };
}

/** Managers and those who accepted the works may change the sheet. */
export const mayChange = (
  { supervisors }: LotAcceptSheet,
  application: string,
  { getAuth, isManager, memberId }: WorksForm["scope"],
) =>
  getAuth(application) ||
  isManager ||
  (supervisors ?? []).some((person) => person?.memberId === memberId);
