import { action, makeObservable, observable, observableRef, runInAction } from "mobx";
import { dealSysError } from "@/core/screen/session";
import { formatDate, getDayTime, getDayWeek, toDate } from "@/core/utils/dates";
import type { ReplyCard } from "./attendanceGql";
import { getStaffNearlyMissCardTime, getStaffReplyCards } from "./attendanceRules";
import type { Filling } from "./Filling";

const DAY = 86_400_000;

export const cardLabel = ({ cardTime, startFlag, status }: ReplyCard) =>
  `${getDayWeek(cardTime)}${startFlag ? "上班" : "下班"} (${formatDate(cardTime, "MM-dd hh:mm")})${status ?? ""}`;

/** Makes up for a clock-in that was missed. */
export class CardReply {
  cards: readonly ReplyCard[] = [];
  /** The one that is made up for. */
  card: ReplyCard | null = null;
  /** How often the user has done so this month, may still, and for how many days afterwards. */
  quota = { usedNum: 0, surplusNum: 0, replyDay: 0 };
  /** The cards of the time in the form aren't known yet; `card` is still another's. */
  isUnread = false;
  private round = 0;

  constructor(
    private readonly form: Filling,
    private readonly staffId: string,
  ) {
    makeObservable(this, {
      cards: observableRef,
      card: observableRef,
      quota: observableRef,
      isUnread: observable,
      choose: action,
    });
  }

  private get title() {
    return this.form.inputs.find(({ inputType }) => inputType === "Date")?.title ?? "";
  }

  /** Starts with the clock-in that the form was opened for, else with the latest one missed. */
  async prepare(recordId?: string) {
    const held = this.form.textOf(this.title);
    const time = held || (await getStaffNearlyMissCardTime(this.staffId));
    if (!time) return;
    this.form.set(this.title, { text: time.slice(0, 16) });
    await this.read(time, recordId);
  }

  async timeChanged() {
    const time = this.form.textOf(this.title);
    if (!time) return;
    try {
      await this.read(time);
    } catch (failure) {
      dealSysError(failure);
    }
  }

  private async read(time: string, recordId?: string) {
    this.round += 1;
    const { round } = this;
    runInAction(() => (this.isUnread = true));
    const { cards, ...quota } = await getStaffReplyCards(this.staffId, time);
    if (round !== this.round) return;
    const wanted = cards.find(({ cardId }) => cardId === recordId);
    const atThatTime = cards.find(({ cardTime }) => cardTime?.startsWith(time.slice(0, 16)));
    const card = wanted ?? atThatTime ?? cards[0] ?? null;
    runInAction(() => {
      this.isUnread = false;
      this.cards = cards;
      this.card = card;
      this.quota = quota;
    });
    // The one that was asked for has been made up for: the form goes on with the next.
    if (recordId && !wanted && card?.cardTime) {
      this.form.set(this.title, { text: card.cardTime.slice(0, 16) });
    }
  }

  /** The approver reads the time in the form: it follows. */
  choose(card: ReplyCard) {
    this.round += 1;
    this.isUnread = false;
    this.card = card;
    this.form.set(this.title, { text: (card.cardTime ?? "").slice(0, 16) });
  }

  /** Without days to spare, the day itself still counts to its end. */
  get isTooLate() {
    const missed = toDate(this.card?.cardTime ?? "");
    const { replyDay } = this.quota;
    if (replyDay === 0) return formatDate(missed, "yyyy-MM-dd") !== getDayTime(0);
    return (Date.now() - missed.getTime()) / DAY >= replyDay;
  }
}
