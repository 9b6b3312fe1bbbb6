/*
 * Holds one patrol sheet from opening to sending, for ordinary patrols and for those of dangerous
 * works. read fills it from a stored sheet or, without a sheet id, through begin with project
 * defaults and weather; after that the screens change it through its methods. Changes to work
 * faces, check points or the chosen work end in suggest, which derives problems from failed checks
 * but leaves the form's own problems alone. For sending, checks supplies the conditions and send
 * picks the request that fits the kind of patrol.
 */
import { action, makeObservable, observable, observableRef, runInAction } from "mobx";
import { type Check, RecordForm, toPhotoRecords } from "@/components/record";
import decomposition from "@/components/record/ProjectDecompositionStore";
import pStore from "@/components/record/PStore";
import { fillWeather, isSameDay } from "@/components/record/projectWeather";
import type { Unsent } from "@/components/record/useKeptPage";
import { dealSysError } from "@/core/screen/session";
import { withEntry } from "@/core/utils/lists";
import { isBackwards } from "@/core/utils/periods";
import problemStore from "@/screens/problems/ProblemStore";
import { type ChosenWork, isDangerousPatrol, lastPoints } from "./dangerousWork";
import patrolStore from "./PatrolStore";
import {
  newPatrol,
  type PatrolFields,
  type PatrolParams,
  saysTheSame,
  toPatrolFields,
} from "./patrolFields";
import {
  atWork,
  hasFailed,
  type PatrolProblem,
  suggestDangerProblem,
  suggestProblems,
  toSentProblem,
  withCompleteness,
} from "./problems";
import { type FaceDefaults, faceDefaults, withDefaults } from "./recentFace";
import type { CheckPoint } from "./safetyCheck";
import {
  type ChangeFace,
  newWorkFace,
  toSentFace,
  toSentPoint,
  type WorkFace,
  workFaceChecks,
} from "./workFace";

interface WorkDetail {
  id: string | null;
  name: string | null;
  unitEngineer: { id: string | null; name: string | null } | null;
}

/** The work face at which a dangerous work is looked at. */
const checkWork = (face: WorkFace, { id, name, unitEngineer }: WorkDetail): WorkFace => ({
  ...face,
  unitEngineerId: unitEngineer?.id ?? "",
  backupName: { ...face.backupName, unitEngineerName: unitEngineer?.name ?? "" },
  isSafetyCheck: true,
  safetyCheckPoint: [
    {
      hiddenDangerLevel: "SeveGreatre",
      hiddenTypeId: id,
      hiddenTypeName: name,
      point: [],
      photos: [],
    },
  ],
});

/** A patrol sheet while it is being filled in. */
export class PatrolForm extends RecordForm<PatrolFields> {
  readonly sheetId: string | undefined;
  /** The patrol of a dangerous work. A stored sheet says so itself. */
  isDangerous: boolean;
  /** Problems that the failed checks amount to; offered while the sheet has none. */
  suggested: readonly PatrolProblem[] = [];
  /** The place and builder that a new work face starts with. */
  faceDefaults: FaceDefaults = faceDefaults(undefined, [], []);

  constructor(private readonly params: PatrolParams) {
    super(newPatrol(params));
    // Either parameter can name the stored sheet. With neither, read treats the patrol as a new
    // one.
    this.sheetId = params.sheetId ?? params.id;
    this.isDangerous = params.isDangerous ?? false;
    // suggest is private, so its name must be given as a type argument to be accepted here.
    // faceDefaults isn't listed, so a change to it alone redraws nothing.
    makeObservable<this, "suggest">(this, {
      isDangerous: observable,
      suggested: observableRef,
      suggest: action,
    });
    // Photos taken before are work that nobody has saved yet.
    if (params.quickPic) this.set({ photos: params.quickPic });
  }

  protected override async read(): Promise<Partial<PatrolFields>> {
    if (!this.sheetId) return this.begin();
    const record = await patrolStore.getProjectPatrol(this.sheetId);
    // Has to come before readProject, which takes its project id from the scope.
    await this.liveIn(record.project);
    // Not awaited: the sheet can open while the choices for its rows are still loading.
    this.readProject();
    // Code after an await runs outside any MobX action, hence the wrapper. The kind of patrol must
    // be settled before toPatrolFields and suggest, which depend on it.
    runInAction(() => {
      this.isDangerous = isDangerousPatrol(record, this.params.isDangerous);
    });
    const { problems = [], ...fields } = toPatrolFields(record, this.isDangerous);
    // The faces are passed in because they aren't in this.form yet; the default argument would
    // look at the form as it was before.
    if (!this.isDangerous) this.suggest(fields.workFace);
    return { ...fields, problems: await problemStore.withPlaces(problems) };
  }

  /** What the rows choose from. Whatever is missing without a network can be chosen later. */
  private async readProject() {
    const { projectId } = this.scope;
    pStore.needHiddenDangers(projectId).catch(() => {});
    pStore.needDangerousEngineers(projectId).catch(() => {});
    const answers = await Promise.allSettled([
      decomposition.getBreakdownEngineersList({ projectId, status: "Build", breakType: "Unit" }),
      pStore.needProjectInfo(projectId),
      patrolStore.getPatrolSelect(projectId),
    ]);
    // allSettled lets the other answers count when one fails. Only the first failure is reported,
    // so losing the network leads to one report instead of three.
    const failed = answers.find((answer) => answer.status === "rejected");
    if (failed) dealSysError(failed.reason);
    const [units] = answers;
    // Works with whatever arrived: last is undefined when the store has no entry, and a failed
    // list of units counts as empty.
    const [last] = patrolStore.patrolSelect;
    const unitsAtWork = units.status === "fulfilled" ? units.value : [];
    this.faceDefaults = faceDefaults(last, unitsAtWork, pStore.orgOptions);
  }

  private async begin(): Promise<Partial<PatrolFields>> {
    const { dangerId } = this.params;
    // All three loads must end before the defaults are used, since readProject sets faceDefaults
    // as its last step. A failed detail request is reported and leaves work undefined, as if no
    // work had been named.
    const [work] = await Promise.all([
      dangerId
        ? patrolStore
            .getDangerousEngineerDetail(dangerId)
            .catch((failure) => void dealSysError(failure))
        : null,
      this.readProject(),
      this.readWeather(),
    ]);
    // With faces [A, B] and a work, A gets the defaults and the safety check of that work, and B
    // stays as it is. With a work but no face, a new face is made for it; with neither, the form
    // is left alone.
    const [first, ...others] = this.form.workFace;
    if (!first && !work) return {};
    const face = withDefaults(first ?? newWorkFace(), this.faceDefaults);
    return { workFace: [work ? checkWork(face, work) : face, ...others] };
  }

  /**
   * The date is passed as a function, so it can be read when it is needed. A wind of 3 is stored
   * as 风力3级, and an empty wind is left out.
   */
  private readWeather = () =>
    fillWeather(
      this.scope.projectId,
      () => this.form.startDate,
      ({ wind, ...weather }) =>
        this.fill({ weather: wind ? { ...weather, wind: `风力${wind}级` } : weather }),
    );

  /** A patrol keeps the weather of its own day. */
  setStart(startDate: string) {
    // Must be worked out before set overwrites the old date. Moving the start from 08:00 to 10:00
    // on the same day loads nothing.
    const isOtherDay = !isSameDay(startDate, this.form.startDate);
    this.set({ startDate });
    if (isOtherDay) this.readWeather();
  }

  /**
   * A draft is held to less than a submission: its times must be in order, and an ordinary patrol
   * needs at least one work face.
   */
  protected override checks(isCommit: boolean): Check[] {
    const { photos, point, danger, workFace, problems, isSingle, startDate, endDate } = this.form;
    const inOrder: Check = [isBackwards(startDate, endDate), "开始时间不能大于结束时间"];
    const complete: Check = [problems.some((problem) => !problem.isComplete), "请完善问题"];
    if (this.isDangerous) {
      if (!isCommit) return [inOrder];
      return [
        inOrder,
        [!danger, "请选择危大工程"],
        [photos.length === 0, "请上传图片"],
        [point.length === 0, "请添加检查点"],
        complete,
      ];
    }
    const [first] = workFace;
    const begun: Check[] = [inOrder, [!first, "请添加检查内容"]];
    // Only the face of a single-face sheet is checked here. On a sheet with several, MultiScope
    // runs the same workFaceChecks before it hands a face back.
    if (!isCommit) return begun;
    return [...begun, ...(isSingle && first ? workFaceChecks(first) : []), complete];
  }

  protected override async send(form: PatrolFields, isCommit: boolean): Promise<string> {
    // It may be on its way still, or have failed.
    if (!form.weather.desc) await this.readWeather();
    // Takes out what isn't sent as it stands: faces and points are converted below, danger is
    // reduced to ids, and isSingle and range go only with an ordinary patrol. The isCommit
    // argument counts, not the form's own field.
    const { point, danger, workFace, isSingle, isCommit: _, range, ...sheet } = form;
    // The weather comes from this.form and not from the argument, because readWeather above fills
    // the former.
    const common = {
      ...sheet,
      weather: this.form.weather,
      projectId: this.scope.projectId,
      photos: toPhotoRecords(form.photos),
      problems: form.problems.map(toSentProblem),
    };
    if (!this.isDangerous) {
      const faces = workFace.map(toSentFace);
      return patrolStore.projectPatrolCreate({
        ...common,
        isSingle,
        range,
        workFace: faces,
        isCommit,
      });
    }
    // A draft may have no work yet, and then both ids are undefined. Of the work's unit engineers
    // only the first is sent.
    const dangerous = {
      ...common,
      point: point.map(toSentPoint),
      dangerEngineerId: danger?.engineer.id,
      unitEngineerId: danger?.engineer.unitEngineers?.[0]?.id,
    };
    return isCommit
      ? patrolStore.dangerousEngineerPatrolCommit(dangerous)
      : patrolStore.dangerousEngineerPatrolSave(dangerous);
  }

  protected override async findSent(sent: PatrolFields, isCommit: boolean) {
    const { projectId, memberId: patrolManId } = this.scope;
    const { isDangerous } = this;
    // Narrows the search by start, project, person and state. The dangerous flag is sent as true
    // or left undefined, never as false.
    const ids = await patrolStore.findPatrolsAt(sent.startDate, {
      projectId,
      patrolManId,
      isCommit,
      isDangerous: isDangerous || undefined,
    });
    // Each candidate is loaded in full, because the comparison needs its fields. One that comes
    // back empty is dropped by the filter.
    const records = await Promise.all(ids.map((id) => patrolStore.findProjectPatrol(id)));
    return records.filter(
      (record) => record && saysTheSame(sent, toPatrolFields(record, isDangerous)),
    );
  }

  protected override delete(id: string) {
    return patrolStore.deletPatrolSheet(id);
  }

  /** Checks that had failed before the app ended count as those that fail now. */
  override resume(last: Unsent) {
    // Has to run first: suggest reads this.form, which must hold the resumed changes by then.
    super.resume(last);
    this.suggest();
  }

  /**
   * Builds the whole list anew, so suggestions of a removed face or a corrected check disappear by
   * themselves. The faces argument matters only for ordinary patrols.
   */
  private suggest(faces: readonly WorkFace[] = this.form.workFace) {
    const { point, danger } = this.form;
    const { memberId } = this.scope;
    this.suggested = this.isDangerous
      ? suggestDangerProblem(point.filter(hasFailed), danger?.engineer, memberId)
      : faces.flatMap((face) => suggestProblems(face, memberId));
  }

  /** Puts a work face at its place in the list, or at its end. */
  putFace = (face: WorkFace, index?: number) => {
    const { workFace } = this.form;
    this.set({ workFace: withEntry(workFace, face, index) });
    this.suggest();
  };

  /** Changes the one work face that is filled in on the sheet itself. */
  changeFace: ChangeFace = (change) => {
    // Does nothing while the sheet has no face. The fields that change returns are laid over the
    // old face, and index 0 puts the result in its place.
    const [face] = this.form.workFace;
    if (face) this.putFace({ ...face, ...change(face) }, 0);
  };

  removeFace(index: number) {
    this.set({ workFace: this.form.workFace.filter((_, at) => at !== index) });
    this.suggest();
  }

  /** What was looked at of another work isn't this one's; what was typed before either is. */
  chooseWork = (danger: ChosenWork) => {
    const { danger: before, point, problems } = this.form;
    const work = danger.engineer;
    // Choosing the same work again keeps its points and problems as they are.
    if (work.id === before?.engineer.id) return;
    this.set({
      danger,
      problems: problems.map((problem) => atWork(problem, work, before?.engineer)),
    });
    // With last points [P] and typed points [Q], a first choice gives [P, Q], while a switch from
    // another work gives [P]. danger is set before this, because suggest reads it.
    this.setPoints([...lastPoints(danger), ...(before ? [] : point)]);
  };

  setPoints(point: readonly CheckPoint[]) {
    this.set({ point });
    this.suggest();
  }

  putProblem = (handed: PatrolProblem, index?: number) => {
    // Worked out anew on each put, since checks won't let a sheet be submitted while a problem
    // isn't complete.
    const problem = withCompleteness(handed, this.isDangerous);
    const { problems } = this.form;
    this.set({
      problems: withEntry(problems, problem, index),
    });
  };

  removeProblem(index: number) {
    // suggest isn't needed here, because suggestions depend on the checks and not on the problems.
    this.set({ problems: this.form.problems.filter((_, at) => at !== index) });
  }

  takeSuggestions() {
    // Replaces the list outright, so problems already on the sheet would be lost if this were
    // called while there are some.
    this.set({ problems: this.suggested });
  }
}
