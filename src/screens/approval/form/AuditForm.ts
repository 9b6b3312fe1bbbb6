/*
 * Carries one application form from opening to sending. `open` reads the submitter and the inputs,
 * restores earlier answers, lets the attendance helpers prepare and then asks who approves.
 * Answers lie in `values` under the title of their input; `set` replaces that object, writes the
 * draft and schedules another search for approvers. The helpers and the search work on the same
 * answers through the form. `submit` turns them into sheet data and drops the draft once sending
 * has succeeded; it doesn't look at `checks` itself.
 */
import { action, computed, makeObservable, observable, observableRef } from "mobx";
import { type Answer, isBlank, noAnswer, readAnswer } from "@/components/customForm/answers";
import type { Check } from "@/components/record";
import { type Attempt, actOnce, sendOnce } from "@/components/record/sendOnce";
import { itemsOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import { showToast } from "@/platform/toast";
import type { InitialValue } from "../initialValue";
import { ApproverSearch } from "./ApproverSearch";
import auditFormStore, { type SheetDataInput, type Submitter } from "./AuditFormStore";
import type { FlowApp, FlowInput, FlowPerson } from "./auditFormGql";
import { CardReply } from "./CardReply";
import { draftValue, sheetValue } from "./sheetValue";
import { WorkTime } from "./WorkTime";

/** Whoever submits names the project whose director approves. */
const projectInput = {
  title: "所在项目",
  tip: "请选择所在项目",
  code: "SubmitterProject",
  required: true,
  inputType: "ProjectSelect",
  isBuildIn: true,
  projectInputType: "Submitter",
  isSingleSelect: true,
} as FlowInput;

/**
 * `id` is the application's, `sheetId` that of a sheet to send again. With `initialValue`, even an
 * empty one, the form neither reads nor writes a draft.
 */
export interface Opened {
  id: string;
  companyId?: string;
  recordId?: string;
  sheetId?: string;
  initialValue?: readonly InitialValue[];
}

/** A sheet while it is being filled in. Its inputs are what the back end says the application asks. */
export class AuditForm {
  readonly approvers: ApproverSearch;
  values: Readonly<Record<string, Answer>> = {};
  auditPersons: readonly FlowPerson[] = [];
  copyPersons: readonly FlowPerson[] = [];
  hasChanged = false;
  readonly isFree: boolean;
  readonly workTime: WorkTime | null = null;
  readonly cardReply: CardReply | null = null;
  /** The values that the form opened with. */
  private begun = this.values;
  private sendNew: ReturnType<typeof sendOnce<SheetDataInput[]>>;
  private readonly sendAgain = actOnce<SheetDataInput[]>(() =>
    auditFormStore.isAppliedAgain(this.opened.sheetId ?? ""),
  );

  constructor(
    readonly app: FlowApp,
    readonly submitter: Submitter,
    private readonly opened: Opened,
  ) {
    this.isFree = app.flowDefinition?.isFree === true;
    const [begun] = opened.initialValue ? [] : appStore.getStorageAudit(this.attemptKey);
    this.sendNew = this.newSender(begun as Attempt<SheetDataInput[]> | undefined);
    // The search has to exist before the answers are restored below, since `inputs` asks it about
    // the project. The callback runs later and so sends the answers of that moment; without a
    // route it sends an empty list.
    this.approvers = new ApproverSearch(itemsOf(app.flowDefinition?.nodeDefs), () => {
      const data = this.approvers.hasRoute ? [...this.items(true), ...this.hidden] : [];
      return auditFormStore.flowSheetNodes(opened.id, submitter.staffId, data);
    });
    const first = opened.initialValue ?? appStore.getStorageAudit(this.draftKey);
    // The question for the project joins the others once the approvers are known.
    for (const { title, inputType } of [...this.inputs, projectInput]) {
      // Answers are matched by title alone, so one whose input has been renamed is left behind.
      const held = first.find((item) => item.title === title);
      if (title && held)
        this.values = { ...this.values, [title]: readAnswer(inputType, held.value) };
    }
    if (app.appType === "Card") this.cardReply = new CardReply(this, submitter.staffId);
    else if (app.appType) this.workTime = new WorkTime(this, submitter, app.appType);
    makeObservable(this, {
      inputs: computed,
      values: observableRef,
      auditPersons: observableRef,
      copyPersons: observableRef,
      hasChanged: observable,
      set: action,
      setPersons: action,
    });
  }

  private newSender(begun?: Attempt<SheetDataInput[]>) {
    // Each attempt is stored beside the draft, so that a form opened later can take it up through
    // `begun` and look for a sheet that already says the same.
    return sendOnce<SheetDataInput[]>(
      (lost) => auditFormStore.findSent(this.opened.id, this.submitter, lost),
      { begun, onTry: (attempt) => this.keepDraft([attempt], this.attemptKey) },
    );
  }

  /**
   * Resolves with null when there is no such application or it asks nothing. The helpers prepare
   * before the approvers are searched, because they can fill in answers that the route depends on.
   */
  static async open(opened: Opened): Promise<AuditForm | null> {
    const submitter = await auditFormStore.getCompany(opened.companyId || appStore.companyId);
    const { app, last } = await auditFormStore.getFlowInputs(opened.id, submitter);
    if (!app || itemsOf(app.inputs).length === 0) return null;
    const form = new AuditForm(app, submitter, opened);
    if (form.isFree && last) {
      // Mostly the same people decide again.
      const copied = new Set(form.nodeCopies.map(({ staffId }) => staffId));
      form.setPersons({
        auditPersons: itemsOf(last.auditPersons),
        copyPersons: itemsOf(last.copyPersons).filter(({ staffId }) => !copied.has(staffId)),
      });
    }
    await form.workTime?.prepare();
    await form.cardReply?.prepare(opened.recordId);
    const isBegun = Object.keys(form.values).length > 0;
    // A route without any answer has nothing to decide on, so the search waits for the first
    // input. Without a route, `run` itself returns unless a step needs the project.
    if (!form.isFree && (isBegun || !form.approvers.hasRoute)) await form.approvers.run();
    // A failed lookup counts as nothing found and doesn't keep the form from opening. If the sheet
    // did arrive, draft and attempt must go before opening again, or the same answers would come
    // back.
    if ((await form.findLast().catch(() => null))?.isWhole) {
      form.dropDraft();
      showToast("上次的申请已提交");
      return AuditForm.open(opened);
    }
    // What was restored or prepared up to here isn't the user's work, so `isUnkept` starts out
    // false.
    form.begun = form.values;
    return form;
  }

  /** What is with its approvers already, though nobody answered. It can't be changed any more. */
  findLast() {
    return this.sendNew.findLost(this.sheetData);
  }

  /** From now on this is another application. */
  beginAnother() {
    this.sendNew = this.newSender();
  }

  get inputs(): readonly FlowInput[] {
    const asked = itemsOf(this.app.inputs);
    const isAsked = asked.some(({ title }) => title === projectInput.title);
    // An application that asks for the project itself keeps its own input; two with one title
    // would share one answer.
    return this.approvers.needsProject && !isAsked ? [...asked, projectInput] : asked;
  }

  get isAgain() {
    return Boolean(this.opened.sheetId);
  }

  /** Only what is begun afresh is kept as a draft. */
  private get draftKey() {
    return `${this.app.id}-${this.app.name}`;
  }

  /** With the draft lies what was last sent of it. */
  private get attemptKey() {
    return `${this.draftKey}-attempt`;
  }

  /** Whether leaving now loses what the user has filled in. */
  get isUnkept() {
    // Compares objects, not contents: after any `set` this is true, even if the old text is typed
    // in again.
    return Boolean(this.opened.initialValue) && this.values !== this.begun;
  }

  private dropDraft() {
    this.keepDraft([]);
    this.keepDraft([], this.attemptKey);
  }

  private keepDraft(items: object[], key = this.draftKey) {
    // A sheet that opened with values has the same key as a draft of its application, and must not
    // overwrite it.
    if (!this.opened.initialValue) appStore.setStorageAudit(key, JSON.stringify(items));
  }

  textOf(title: string) {
    return this.answerTo(title).text;
  }

  answerTo(title: string | null): Answer {
    return this.values[title ?? ""] ?? noAnswer;
  }

  set(title: string, answer: Partial<Answer>) {
    // The new answer starts from an empty one, not from the previous: setting only `text` drops
    // earlier `refs`.
    this.values = { ...this.values, [title]: { ...noAnswer, ...answer } };
    this.hasChanged = true;
    this.keepDraft(
      // Written as JSON, a text of digits comes back as the text that it was.
      this.items(false, draftValue).map(({ title, value }) => ({
        title,
        value: JSON.stringify(value),
      })),
    );
    this.approvers.soon();
  }

  setPersons(persons: Partial<Pick<AuditForm, "auditPersons" | "copyPersons">>) {
    Object.assign(this, persons);
  }

  /** Whom the steps themselves send copies to. */
  get nodeCopies(): FlowPerson[] {
    const all = this.approvers.nodes.flatMap(({ copyPersons }) => itemsOf(copyPersons));
    // Keeps the first entry of each person: for staff ids 5, 8, 5 the first matches are at 0, 1,
    // 0, so the third entry goes.
    return all.filter(
      ({ staffId }, index) => all.findIndex((other) => other.staffId === staffId) === index,
    );
  }

  private items(withCode: boolean, write = sheetValue): SheetDataInput[] {
    return this.inputs.flatMap(({ title, inputType, code }) => {
      const hasFiles = inputType === "Picture" || inputType === "File";
      // Without files these say so; of others nothing is sent until they are answered.
      const answer = this.values[title ?? ""] ?? (hasFiles ? noAnswer : null);
      if (!answer) return [];
      return { title, inputType, value: write(inputType, answer), ...(withCode && { code }) };
    });
  }

  private get record(): SheetDataInput[] {
    // For a missed clock-in the chosen card counts, as it may no longer be the one that the form
    // was opened for. Without an id there is no entry.
    const value = this.cardReply ? this.cardReply.card?.cardId : this.opened.recordId;
    return value ? [{ title: "recordId", value, inputType: "Hidden" }] : [];
  }

  private get unit(): SheetDataInput[] {
    const hasUnit = ["OverTime", "Leave"].includes(this.app.appType ?? "");
    return hasUnit
      ? [{ title: "unitType", value: this.workTime?.unit ?? "Hour", inputType: "Hidden" }]
      : [];
  }

  private get hidden() {
    return [...this.record, ...this.unit];
  }

  private get sheetData() {
    // A sheet sent again has its entries in another order and without `code`. The lookup for a
    // lost sheet uses this same data.
    return this.isAgain
      ? [...this.unit, ...this.items(false), ...this.record]
      : [...this.items(true), ...this.hidden];
  }

  /** What must hold before the sheet can be sent. */
  get checks(): Check[] {
    // In each pair a truthy first part means that the sheet can't be sent yet, and the second
    // tells why.
    const { cardReply, workTime, inputs } = this;
    const unchecked = ["StaffSelect", "ExplainText", "Hidden"];
    return [
      [cardReply?.isUnread || workTime?.asking, "正在核对考勤，请稍后"],
      [cardReply?.cards.length === 0, "当前时间，没有考勤异常无需补卡"],
      [workTime?.blocked, workTime?.blocked ?? ""],
      ...inputs
        .filter(({ required, inputType }) => required && !unchecked.includes(inputType ?? ""))
        .map(
          ({ title, tip }): Check => [isBlank(this.answerTo(title)), tip || `请填写${title ?? ""}`],
        ),
      [!this.submitter.departmentId, "请选择部门"],
    ];
  }

  /**
   * Failure to send throws past the last lines, so the draft stays for another try.
   */
  async submit() {
    const { departmentId, departmentName, ...submitter } = this.submitter;
    const toInput = ({ staffId, staffName }: FlowPerson) => ({ staffId, staffName });
    const sheet = {
      departmentId,
      departmentName,
      auditPersons: this.auditPersons.map(toInput),
      copyPersons: this.copyPersons.map(toInput),
    };
    const { sheetId: id, id: flowAppId } = this.opened;
    // Read once, so that the data the sender goes by and the data sent are the same.
    const { sheetData } = this;
    if (id) {
      await this.sendAgain(sheetData, () =>
        auditFormStore.flowSheetReApply({ ...sheet, id, sheetData }),
      );
    } else {
      const form = { ...sheet, ...submitter, flowAppId, sheetData };
      // A sheet found from an earlier attempt is taken as the result; only without one is another
      // created.
      await this.sendNew(
        sheetData,
        async (found) => found ?? auditFormStore.submitFlowCreate(form),
      );
    }
    // Ends a pending search, and an answer still on its way is ignored.
    this.approvers.stop();
    this.dropDraft();
    return true;
  }
}
