import { makeObservable, observableRef, runInAction } from "mobx";
import pStore from "@/components/record/PStore";
import { fillWeather, isSameDay } from "@/components/record/projectWeather";
import { passes, RecordForm } from "@/components/record/RecordForm";
import { actOnce } from "@/components/record/sendOnce";
import { singleRequest } from "@/components/record/singleRequest";
import { AppError } from "@/core/config/ErrorCode";
import { withEntry } from "@/core/utils/lists";
import problemStore from "@/screens/problems/ProblemStore";
import siteStore, { type RecordSheet, type Site, toSheet } from "./SiteStationRecordStore";
import {
  newSite,
  type SiteFields,
  type SiteProblem,
  type SiteStart,
  siteChecks,
  toSiteFields,
  toSiteInput,
} from "./siteFields";

/** A side-station record while it is being filled in. */
export class SiteForm extends RecordForm<SiteFields> {
  /** As it was opened; null for a new record. */
  stored: Site | null = null;
  /** What the last save has left: the record sheet, if there is one. */
  sheet: RecordSheet | null = null;
  private recreateLog = false;
  private readonly committing = singleRequest();
  /** What is with its auditor can't be committed again: that it is there means that it got through. */
  private readonly sendCommit = actOnce<{ auditMemberId?: string }>(async ({ auditMemberId }) => {
    const site = await siteStore.getProjectWorkSupervise(this.form.id ?? "");
    return site?.status === "WaitAudit" && site.log?.auditMember?.id === auditMemberId;
  });

  constructor(
    private readonly id?: string,
    start?: SiteStart,
  ) {
    super(newSite(start));
    makeObservable(this, { stored: observableRef });
  }

  protected override get isShared() {
    return true;
  }

  protected override async read(): Promise<Partial<SiteFields>> {
    const id = this.form.id ?? this.id;
    if (!id) return this.begin();
    const site = await siteStore.getProjectWorkSupervise(id);
    if (!site) throw new AppError("该旁站记录已删除");
    if (this.state === "ready") {
      if (site.status === "WaitAudit") throw new AppError("旁站记录正在审核");
    } else {
      await this.liveIn(site.project);
      runInAction(() => {
        this.stored = site;
      });
    }
    this.sheet = toSheet(site);
    const fields = toSiteFields(site);
    return { ...fields, problems: await problemStore.withPlaces(fields.problems) };
  }

  protected override async catchUp() {
    const { startTime, weather } = this.form;
    await super.catchUp();
    // It goes with the day.
    if (isSameDay(startTime, this.form.startTime)) this.set({ weather });
  }

  /** Without a network the record can be begun all the same. */
  private async begin(): Promise<Partial<SiteFields>> {
    const { projectId } = this.scope;
    await Promise.all([pStore.needProjectInfo(projectId).catch(() => {}), this.readWeather()]);
    const [builder] = pStore.orgOptions;
    if (this.form.buildOrgId || !builder) return {};
    const backupName = { ...this.form.backupName, buildOrgName: builder.label };
    return { buildOrgId: builder.value, backupName };
  }

  /** That of a stored record changes with the day that the user chooses. */
  private readWeather = () =>
    fillWeather(
      this.scope.projectId,
      () => this.form.startTime,
      (weather) => (this.form.id ? this.set({ weather }) : this.fill({ weather })),
    );

  /** A record keeps the weather of its own day. */
  setStart(startTime: string) {
    const isOtherDay = !isSameDay(startTime, this.form.startTime);
    this.set({ startTime });
    if (isOtherDay) this.readWeather();
  }

  protected override checks(isComplete: boolean) {
    return siteChecks(this.form, isComplete);
  }

  /** "下一步" saves as well, and has the record sheet written. */
  protected override async send(form: SiteFields, isComplete: boolean) {
    // It may be on its way still, or have failed.
    if (!form.weather.desc) await this.readWeather();
    const { weather } = this.form;
    const site = toSiteInput({ ...form, weather }, this.scope.projectId);
    const { recreateLog } = this;
    this.sheet = await siteStore.projectWorkSuperviseModify({
      ...site,
      isSave: !isComplete,
      recreateLog: isComplete && recreateLog,
    });
    return this.sheet.id;
  }

  protected override findSent({ supervisors, ...sent }: SiteFields) {
    const { workSuperviseType, location, unitEngineerId, startTime } = sent;
    const supervisorList = supervisors.map(({ id }) => id);
    const place = { projectId: this.scope.projectId, location, unitEngineerId };
    return siteStore.findSent({ ...place, workSuperviseType, startTime, supervisorList });
  }

  protected override delete(id: string) {
    return siteStore.projectWorkSuperviseDelete(id);
  }

  /** "下一步" submits nothing yet. */
  protected override async findSubmitted() {
    return { isThere: false };
  }

  /** Tells the user what the record sheet still needs. */
  isComplete() {
    return passes(this.checks(true));
  }

  /** Resolves with the record sheet, or with null when the user has to go on. */
  async finish(recreateLog: boolean): Promise<RecordSheet | null> {
    this.recreateLog = recreateLog;
    if (!(await this.submit(true))) return null;
    // The form stays open: by its id, a new problem is told from those of colleagues.
    const hasNew = this.form.problems.some(({ id }) => !id);
    if (hasNew) await this.committing(() => this.catchUp().catch(() => {}));
    return this.sheet;
  }

  /** Resolves with true once it is committed. */
  async commit(auditMemberId?: string) {
    const { projectId, memberId } = this.scope;
    const isSent = await this.committing.ask(() =>
      this.sendCommit({ auditMemberId }, async () => {
        // Colleagues may have saved while the sheet was read.
        await this.catchUp();
        if (!this.isComplete()) return false;
        const site = toSiteInput(this.form, projectId);
        await siteStore.projectWorkSuperviseCommit(site, memberId, auditMemberId);
        return true;
      }),
    );
    this.isUnsure = !isSent;
    return isSent === true;
  }

  putProblem = (problem: SiteProblem, index?: number) => {
    const { problems } = this.form;
    this.set({
      problems: withEntry(problems, problem, index),
    });
  };
}
