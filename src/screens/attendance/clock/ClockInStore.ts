import { action, computed, observable, observableRef } from "mobx";
import { BaseStore } from "@/core/data/BaseStore";
import { itemsOf } from "@/core/data/graphql";
import appStore from "@/core/session/AppStore";
import { companyScope } from "@/core/session/scope";
import { getDayTime, serverDate, toDate } from "@/core/utils/dates";
import {
  AttendanceCardCreateCallBackGql,
  AttendanceCardFacedCreateGql,
  AttendanceCardNormalCreateGql,
  type DayCards,
  type FacedForm,
  GetFaceConfigGql,
  GetMyStaffGql,
  GetStaffAttendanceCardsByDateGql,
  type MyStaff,
  type NormalForm,
  type PunchTarget,
} from "./clockInGql";
import { nextCard } from "./nextCard";

/** The user's punches of a day, and the one that is being made. */
export class Store extends BaseStore {
  /** The company to punch for, when a reminder comes from another than the current one. */
  otherCompanyId = "";
  myStaff: Partial<MyStaff> = {};
  /** The day on screen. */
  attendanceCardsByDate: Partial<DayCards> = {};
  inRange = false;
  /** The day on screen, with the time at which it was opened: "yyyy-MM-dd hh:mm:ss". */
  currentTime = "";
  /** The back end's clock, in milliseconds; `countDown` moves it on. */
  countDownTime = 0;
  /** How far the phone's own clock is behind it. */
  clockOffset = 0;
  /** Nothing while a position is being taken. */
  getLocationSuccess: boolean | null = null;
  /** False when the phone keeps its position from the app. */
  getLocationPermissions: boolean | null = null;
  /** What goes with the punch of `extrasOf`, the card that it was given for. */
  remark: string | null = null;
  pics: readonly string[] = [];
  extrasOf = "";
  deviceId = "";
  deviceName = "";

  constructor() {
    super();
    this.track({
      otherCompanyId: observable,
      myStaff: observableRef,
      attendanceCardsByDate: observableRef,
      inRange: observable,
      currentTime: observable,
      countDownTime: observable,
      getLocationSuccess: observable,
      getLocationPermissions: observable,
      remark: observable,
      pics: observableRef,
      extrasOf: observable,
      deviceId: observable,
      deviceName: observable,
      currentTimeRepleace: computed,
      scope: computed,
      isWorkDay: computed,
      nextCard: computed,
      setCardRemark: action,
      pushPic: action,
      dropPic: action,
      countDown: action,
      begin: action,
      dropExtras: action,
    });
  }

  /** Where the user punches, and as whom. */
  get scope() {
    const id = this.otherCompanyId;
    return companyScope(id ? { id, myStaff: this.myStaff } : null);
  }
  get currentTimeRepleace() {
    return serverDate(this.currentTime);
  }
  get isToday() {
    return this.currentTime.slice(0, 10) === getDayTime(0);
  }
  /** Only then is anybody late. */
  get isWorkDay() {
    const { isHaveGroup, isDayOff } = this.attendanceCardsByDate;
    return isHaveGroup === true && !isDayOff;
  }

  /** The one whose turn it is on a working day. */
  get nextCard() {
    if (!this.isWorkDay) return undefined;
    return nextCard(itemsOf(this.attendanceCardsByDate.cards), this.countDownTime);
  }

  getMyStaff() {
    const { userId } = appStore;
    const { companyId } = this.scope;
    return this.load({
      name: "myStaff",
      subject: [userId, companyId],
      fields: ["myStaff"],
      read: () =>
        this.graphClient.queryWrap({ query: GetMyStaffGql, variables: { userId, companyId } }),
      show: ({ getUser }) => ({ myStaff: getUser?.myCompanies?.[0]?.myStaff ?? this.myStaff }),
    });
  }

  /** Of the day that `currentTime` names. */
  getStaffAttendanceCardsByDate() {
    const { companyId } = this.scope;
    const { id: staffId = "" } = this.myStaff;
    const dateTime = this.currentTime;
    return this.load({
      subject: [staffId, dateTime.slice(0, 10)],
      fields: ["attendanceCardsByDate"],
      read: () =>
        this.graphClient.queryWrap({
          query: GetStaffAttendanceCardsByDateGql,
          variables: { companyId, staffId: staffId ?? "", dateTime },
        }),
      show: ({ getStaffAttendanceCardsByDate: day }) => {
        const countDownTime = toDate(day?.currentDateTime ?? "").getTime();
        const clockOffset = countDownTime - Date.now();
        return { attendanceCardsByDate: day ?? {}, countDownTime, clockOffset };
      },
    });
  }

  /** Counts the time too in which the phone slept, or the screen was closed. */
  countDown() {
    if (this.countDownTime) this.countDownTime = Date.now() + this.clockOffset;
  }

  async attendanceCardNormalCreate(card: NormalForm) {
    const answer = await this.graphClient.tell(AttendanceCardNormalCreateGql, { card });
    this.dropExtras();
    return answer;
  }

  async attendanceCardFacedCreate(card: FacedForm) {
    const answer = await this.graphClient.tell(AttendanceCardFacedCreateGql, { card });
    this.dropExtras();
    return answer;
  }

  /** Lets the back end follow a punch; a free one has no card to speak of yet. */
  async attendanceCardCreateCallBack(
    cardId: string | null | undefined,
    staffId: string,
    type: string,
  ) {
    if (!cardId) return;
    const variables = { cardId, staffId, type };
    await this.graphClient.mutateWrap({ mutation: AttendanceCardCreateCallBackGql, variables });
  }

  getFaceConfig() {
    const { companyId, staffId } = this.scope;
    return this.graphClient.queryWrap({
      query: GetFaceConfigGql,
      variables: { companyId, staffId },
    });
  }

  setCardRemark(text: string | null) {
    this.remark = text;
  }
  pushPic(address: string) {
    this.pics = [...this.pics, address];
  }
  dropPic(address: string) {
    this.pics = this.pics.filter((pic) => pic !== address);
  }
  /** What was given for another card isn't this one's; for the same it stays, until it is punched. */
  begin({ id, startFlag }: PunchTarget) {
    const card = id ?? `${this.myStaff.id}/${this.currentTime.slice(0, 10)}/${startFlag}`;
    if (card !== this.extrasOf) this.dropExtras();
    this.extrasOf = card;
  }
  dropExtras() {
    this.remark = null;
    this.pics = [];
  }
}

export default new Store();
