import { action, computed, makeObservable, observable, observableRef, runInAction } from "mobx";
import { toSystemError } from "@/core/config/ErrorCode";
import { dealSysError } from "@/core/screen/session";
import { showToast } from "@/platform/toast";
import type { Submitter } from "./AuditFormStore";
import type { HolidayBalance, OverTimeRule } from "./attendanceGql";
import {
  calculateDuration,
  getDateType,
  getStaffHolidayBalanceList,
  getStaffOverTimeRule,
} from "./attendanceRules";
import type { Filling } from "./Filling";
import { LEAVE_TYPE } from "./sheetValue";

export const PAY = "加班补偿";
const START = "开始时间";
const END = "结束时间";
const durations = ["时长", "时长（小时）", "时长(小时)"];

const units: Record<string, string> = { Hour: "小时", HalfDay: "半天", Day: "天" };

export const isDuration = ({ title }: { title: string | null }) => durations.includes(title ?? "");

const hasLimit = ({ balance }: HolidayBalance) => balance !== null && balance >= 0;

const leftOf = ({ balance, unitType }: HolidayBalance) =>
  `剩余${balance ?? 0}${units[unitType ?? ""] ?? ""}`;

/** A leave as it is offered: with what is left of it, where it has a limit. */
export const leaveLabel = (row: HolidayBalance) =>
  `${row.holiday?.name ?? ""}${hasLimit(row) ? ` （${leftOf(row)}）` : ""}`;

/** What overtime is made good with, when the rule decides that. */
const payments: Record<string, string> = { OverTimePay: "计为加班费", Compensation: "计为调休" };

/** Leave, overtime, errands and trips: how long they take, and whether they are within bounds. */
export class WorkTime {
  balances: readonly HolidayBalance[] = [];
  /** The leave that was chosen. */
  leave: HolidayBalance | null = null;
  /** Whoever worked longer says what for. */
  choosesPay = false;
  /** Why the sheet can't be sent as it is. */
  blocked = "";
  /** Questions on their way whose answers fill the form. */
  asking = 0;
  private rule: OverTimeRule | null = null;
  /** How the company counts overtime. */
  private config?: { id?: string; unit: string };
  private round = 0;

  constructor(
    private readonly form: Filling,
    private readonly submitter: Submitter,
    readonly appType: string,
  ) {
    makeObservable(this, {
      balances: observableRef,
      leave: observableRef,
      choosesPay: observable,
      blocked: observable,
      asking: observable,
      unit: computed,
      chooseLeave: action,
    });
  }

  /** "Hour", "HalfDay" or "Day". */
  get unit() {
    return this.leave?.holiday?.unitType ?? this.config?.unit ?? "Hour";
  }

  get unitText() {
    return this.unit === "Hour" ? "小时" : "天";
  }

  /** What is left of the chosen leave. */
  get tips() {
    if (!this.leave || !hasLimit(this.leave)) return "";
    return `${this.leave.holiday?.name ?? ""}${leftOf(this.leave)}`;
  }

  /** Only these depend on a unit that is known once the rules are. */
  private get hasUnit() {
    return this.appType === "Leave" || this.appType === "OverTime";
  }

  async prepare() {
    const { companyId, staffId } = this.submitter;
    if (this.appType === "Leave") {
      const balances = await getStaffHolidayBalanceList(companyId, staffId);
      runInAction(() => (this.balances = balances));
    }
    if (this.appType === "OverTime") {
      const answer = await getStaffOverTimeRule(companyId, staffId);
      const { id, overTimeUnit } = answer.getCompanyAttendanceConfig ?? {};
      const unit = overTimeUnit === "HalfDay" || overTimeUnit === "Day" ? overTimeUnit : "Hour";
      this.rule = answer.getStaffOverTimeRule;
      this.config = { id: id ?? undefined, unit };
    }
    if (!this.hasUnit) return;
    // Sent sheets name their leave, drafts its id.
    const held = this.form.textOf(LEAVE_TYPE);
    const leave = this.balances.find(
      ({ holiday }) => holiday?.id === held || holiday?.name === held,
    );
    if (held) this.chooseLeave(leave ?? null);
    else this.resetDates();
  }

  chooseLeave(leave: HolidayBalance | null) {
    if (leave && leave.id === this.leave?.id) return;
    this.leave = leave;
    this.form.set(LEAVE_TYPE, { text: leave?.holiday?.id ?? "" });
    this.resetDates();
  }

  /** Another leave may count in other units. */
  private resetDates() {
    this.round += 1;
    runInAction(() => (this.blocked = ""));
    for (const { title } of this.form.inputs) {
      if (title === START || title === END || isDuration({ title })) this.form.set(title ?? "", {});
    }
  }

  async dateChanged() {
    runInAction(() => (this.asking += 1));
    await Promise.all([this.findPay(), this.findDuration()]);
    runInAction(() => (this.asking -= 1));
  }

  private async findDuration() {
    const [start, end] = [this.form.textOf(START), this.form.textOf(END)];
    const duration = this.form.inputs.find(isDuration)?.title;
    if (!duration || !start || !end || (this.appType === "Leave" && !this.leave)) return;
    this.round += 1;
    const { round } = this;
    const before = this.form.textOf(duration);
    const say = (blocked: string) => runInAction(() => (this.blocked = blocked));
    try {
      const result = await calculateDuration({
        staffId: this.submitter.staffId,
        startTime: start,
        endTime: end,
        type: this.appType,
        busId: this.leave?.holiday?.id ?? this.config?.id,
      });
      if (round !== this.round) return;
      // Overtime may have been put right by hand meanwhile.
      if (this.form.textOf(duration) === before) {
        this.form.set(duration, { text: result === null ? "" : String(result) });
      }
      const isShort =
        this.leave && hasLimit(this.leave) && (result ?? 0) > (this.leave.balance ?? 0);
      if (isShort) showToast("余额不足");
      say(isShort ? "余额不足" : "");
    } catch (failure) {
      if (round !== this.round) return;
      this.form.set(duration, {});
      dealSysError(failure);
      say(toSystemError(failure).message);
    }
  }

  /** Work on some days is made good as the rule says, on others as whoever worked chooses. */
  private async findPay() {
    const date = this.form.textOf(START).slice(0, 10);
    if (this.appType !== "OverTime" || date === "") return;
    const dateType = await getDateType(date).catch(() => null);
    if (!this.form.textOf(START).startsWith(date)) return;
    if (!dateType) {
      // Nobody says what it is made good with: better ask than refuse the sheet for it.
      if (!this.form.textOf(PAY)) runInAction(() => (this.choosesPay = true));
      return;
    }
    const { weekdayDetail, restDayDetail, holidayDetail } = this.rule ?? {};
    const details = { Work: weekdayDetail, Rest: restDayDetail, Holiday: holidayDetail };
    const detail = details[dateType as keyof typeof details];
    const chooses = detail?.payOvertime === true && detail.payType === "EmployeeSelection";
    if (chooses && !this.choosesPay) this.form.set(PAY, {});
    runInAction(() => (this.choosesPay = chooses));
    if (!chooses) this.form.set(PAY, { text: payments[detail?.payType ?? ""] ?? "其他" });
  }
}
