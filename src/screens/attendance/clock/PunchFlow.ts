/*
 * Carries a punch from the press on a card to the stored result. A press goes through go, which
 * checks position, range and lateness; the punch then either moves straight on to beforCard or
 * waits for the map or the remark dialog, which lead there too. beforCard checks the opening time
 * and punchCard sends. If the back end refuses with an anti-agent code, fail starts a face check
 * on other screens, whose callbacks come back to punchCard with "face". The fields hold the state
 * of one attempt at a time, and fetchDisable keeps a second one from being sent meanwhile.
 */
import { action, makeObservable, observable, observableRef } from "mobx";
import attendanceAppStore from "@/components/attendance/AttendanceAppStore";
import { ErrorCode, toSystemError } from "@/core/config/ErrorCode";
import { commonApi } from "@/core/data/upload";
import { ExpoApi } from "@/core/device/ExpoApi";
import type { Navigation } from "@/core/navigation/navigation";
import { LoadingUtil } from "@/core/screen/LoadingUtil";
import { dealSysError } from "@/core/screen/session";
import { getListLabel } from "@/core/utils/lists";
import { Alert } from "@/platform/alert";
import { showToast } from "@/platform/toast";
import clockInStore from "./ClockInStore";
import { updateCardLog } from "./cardLog";
import type { PunchedCard, PunchTarget } from "./clockInGql";
import { type Lateness, latenessOf } from "./clockTime";
import faceConfigStore, { FaceBodyResultType } from "./FaceConfigStore";
import { missingForOutWork } from "./outWork";
import { AntiAgentCardResultType, type AntiAgentCode } from "./punchEnums";
import { opensAt } from "./punchWindow";

/**
 * Shown when the code arrives, and again by validateFace together with the request to enrol a
 * face. The Record type demands a text for each code.
 */
const faceNeeded: Record<AntiAgentCode, string> = {
  NotOnCommonMobilePhone: "不在打卡常用手机上打卡，继续打卡需人脸识别，保障公平公正的工作环境。",
  MultipleAccountsUsingThisPhone:
    "今日有多账号使用此手机打卡，继续打卡需人脸识别，保障公平公正的工作环境。",
  MobilePhoneOfOtherColleagues:
    "这台是其他同事的考勤常用手机，继续打卡需人脸识别，保障公平公正的工作环境。",
};

/**
 * Milliseconds. A failed comparison waits this long before the next screen covers its message; the
 * two-line message in validateFace stays for twice that, 4000.
 */
const MESSAGE_TIME = 2000;

/**
 * "Normal" is ruled out by hand because it means no objection. The type guard is what lets fail
 * use the code as a key of faceNeeded.
 */
const isAntiAgentCode = (code: string): code is AntiAgentCode =>
  code !== "Normal" && AntiAgentCardResultType.some(({ value }) => value === code);

/** The way from a press to a punch that the back end has taken. */
export class PunchFlow {
  /**
   * The card of the current attempt. report and send read it from here, so it must be set before
   * either runs.
   */
  card: PunchTarget = {};
  /**
   * Sent as isUpdateCard. Each press sets it anew, and it stays put through the face check.
   */
  cardType: "create" | "update" = "create";
  cardStatus: Lateness = "Normal";
  remarkVisible = false;
  /** A punch is on its way. */
  fetchDisable = false;
  /** The punch that was just taken. */
  punched: PunchedCard | null = null;
  /**
   * Set by fail, sent along with the face punch and cleared once a punch is taken.
   */
  antiAgentType: AntiAgentCode | "" = "";
  /** Where the user was at the press. Back from the camera, the app may look anew in vain. */
  private place = attendanceAppStore.locationInfo;

  constructor(
    private readonly navigation: Navigation,
    /** Shows today anew. */
    private readonly reload: () => void,
  ) {
    // cardType, antiAgentType and place aren't listed, so a change to them alone redraws nothing.
    // card and punched are observed by reference: replace them, as a change inside the object goes
    // unnoticed.
    makeObservable(this, {
      card: observableRef,
      cardStatus: observable,
      remarkVisible: observable,
      fetchDisable: observable,
      punched: observableRef,
      set: action,
    });
  }

  /**
   * One action for several fields, so observers see them change together.
   */
  set(
    fields: Partial<
      Pick<
        this,
        | "card"
        | "cardType"
        | "cardStatus"
        | "remarkVisible"
        | "fetchDisable"
        | "punched"
        | "antiAgentType"
      >
    >,
  ) {
    Object.assign(this, fields);
  }

  /** The user is at a punch, here or on a screen above. */
  get isUnderWay() {
    // isFocused is asked at the moment of reading and isn't observable state, so this suits a
    // check at a given time rather than something to render from.
    return this.fetchDisable || this.remarkVisible || !this.navigation.isFocused();
  }

  private report(type: string) {
    const staffId = clockInStore.myStaff.id ?? "";
    // A failed report is swallowed on purpose of the flow: it must not stop the punch or show an
    // error.
    clockInStore.attendanceCardCreateCallBack(this.card.id, staffId, type).catch(() => {});
  }

  pressCardButton = (card: PunchTarget) => {
    if (this.fetchDisable) return;
    this.set({ cardType: "create", card });
    this.report("start");
    this.go(card);
  };

  pressUpdateCard = (card: PunchTarget) => {
    // Stops on null, still locating, as well as on false.
    if (!clockInStore.getLocationSuccess) {
      showToast("无法更新此次打卡，请检查位置权限是否开启");
      return;
    }
    // Nothing of the flow's state changes until the user confirms.
    const update = () => {
      this.set({ cardType: "update", card });
      updateCardLog("update-start:");
      this.go(card);
    };
    Alert.alert("提示", "确定要更新此次打卡记录吗?", [
      { text: "取消" },
      { text: "确定", onPress: update },
    ]);
  };

  private go(card: PunchTarget) {
    clockInStore.begin(card);
    // Taken at each press, so that send has a position to fall back on if the store's is null by
    // then.
    this.place = attendanceAppStore.locationInfo;
    const { flag, desc } = this.valicateCardStatus(card);
    if (flag) this.beforCard(card);
    updateCardLog(desc);
  }

  /** Whether the punch may go out as it is; otherwise it asks for what is missing. */
  valicateCardStatus(card: PunchTarget): { flag: boolean; desc: string } {
    const { inRange, getLocationSuccess, countDownTime, isWorkDay } = clockInStore;
    // On a day off nobody is late or early. The status is stored before the checks below because
    // the dialogs read it, even when the punch goes by way of the map.
    const cardStatus = isWorkDay ? latenessOf(card, countDownTime) : "Normal";
    this.set({ cardStatus });
    // null means the search is still running, false that it failed; they differ only in the
    // message.
    if (!getLocationSuccess) {
      showToast(getLocationSuccess === null ? "正在定位，请稍后" : "定位失败，禁止打卡");
      return { flag: false, desc: "valicate-card-status-locationError:" };
    }
    // Range comes before lateness: a late punch from outside goes to the map and doesn't open the
    // remark dialog here.
    if (!inRange) {
      this.goMap(card);
      return { flag: false, desc: "valicate-card-status-inRange:" };
    }
    if (cardStatus !== "Normal") {
      this.set({ remarkVisible: true });
      return { flag: false, desc: `valicate-card-status-${cardStatus}-remark:` };
    }
    return { flag: true, desc: "press-normal:" };
  }

  private goMap(card: PunchTarget) {
    // The map gets the step after the checks. Going through go again would find the user out of
    // range once more and lead back to the map.
    this.navigation.navigate("ClockMap", { card, punchCard: () => this.beforCard(card) });
  }

  /** Sends the punch unless it is too early for this card. */
  beforCard(card: PunchTarget) {
    const { attendanceCardsByDate, currentTime, countDownTime } = clockInStore;
    // After midnight, the end of a night shift still belongs to the day on which it began.
    const from = opensAt(attendanceCardsByDate.group, card, card.date ?? currentTime);
    // undefined means no opening time applies. A punch at exactly the opening time passes.
    if (from !== undefined && from > countDownTime) {
      updateCardLog("disabled:");
      showToast("当前时间段暂不能打卡");
      return;
    }
    // Callers hand in their own card, the map from a closure, while punchCard looks only at the
    // field.
    this.set({ card });
    this.punchCard("normal");
  }

  async punchCard(type: "normal" | "face") {
    // The flag is tested and set before the first await, so two quick presses can't both get
    // through.
    if (this.fetchDisable) return;
    this.set({ fetchDisable: true });
    this.report(`cardType:${type}`);
    try {
      // Inside the try, so that giving up on the photo also releases fetchDisable in the finally
      // block.
      if (!(await this.validatePic())) return;
      updateCardLog("punchCard-start:");
      LoadingUtil.showLoading();
      this.finish(await this.send(type));
    } catch (failure) {
      // Awaited, so the flag stays set while the face settings are read. The face punch itself
      // starts later from a timer, when the finally block has released it.
      await this.fail(failure);
    } finally {
      this.set({ fetchDisable: false });
      updateCardLog(`card-${this.cardType}-finally:`);
      LoadingUtil.hideLoading();
    }
  }

  private send(type: "normal" | "face") {
    const { myStaff, remark, pics, deviceId, deviceName } = clockInStore;
    // The current position wins, then the one from the press. With neither, the coordinates are
    // sent as ""; a coordinate of 0 is kept as "0", since ?? replaces only null and undefined.
    const { address, longitude, latitude } = attendanceAppStore.locationInfo ?? this.place ?? {};
    const form = {
      cardId: this.card.id,
      companyId: clockInStore.scope.companyId,
      startFlag: this.card.startFlag,
      staffId: myStaff.id ?? "",
      location: { address, longitude: String(longitude ?? ""), latitude: String(latitude ?? "") },
      isUpdateCard: this.cardType === "update",
      pics: [...pics],
      remark,
      deviceId: deviceId || undefined,
      deviceName,
    };
    return type === "normal"
      ? clockInStore.attendanceCardNormalCreate(form)
      : clockInStore.attendanceCardFacedCreate({ ...form, antiAgentType: this.antiAgentType });
  }

  private finish(card: PunchedCard | null) {
    this.report("success");
    this.set({ remarkVisible: false });
    // A request can succeed without a punch: null, isCarded unset or no punchTime all end here,
    // with the day left as it was.
    if (!card?.isCarded || !card.punchTime) {
      showToast("打卡失败,请重试");
      return;
    }
    this.set({ punched: card, antiAgentType: "" });
    this.reload();
  }

  private async fail(failure: unknown) {
    const { code } = toSystemError(failure);
    if (!isAntiAgentCode(code)) {
      dealSysError(failure);
      // It may be stored all the same.
      if (code === ErrorCode.ConnectWrong) this.reload();
      return;
    }
    // Must come before validateFace, which builds its message from the code, and before the face
    // punch, which sends it.
    this.set({ antiAgentType: code });
    showToast(faceNeeded[code]);
    await this.validateFace();
  }

  /** Some groups want a photo with every punch. */
  private async validatePic(): Promise<boolean> {
    // One photo is enough, whether taken here or in the remark dialog. It is kept in the store, so
    // the face punch that may follow doesn't ask for another.
    if (!clockInStore.attendanceCardsByDate.group?.mustPic || clockInStore.pics.length > 0) {
      return true;
    }
    const photo = await ExpoApi.choiceImageAsync({
      mediaType: "photo",
      directly: "camera",
      quality: 0.5,
    }).catch(({ message }) => void showToast(message));
    // The catch above turns an error into undefined after showing it, so both that and a cancelled
    // camera end the attempt quietly.
    if (!photo || photo.cancelled) return false;
    LoadingUtil.showLoading("图片上传中");
    try {
      clockInStore.pushPic((await commonApi.File.uploadFile(photo)).url);
      return true;
    } catch {
      showToast("图片上传失败");
      return false;
    }
  }

  /** The phone isn't the one that the user punches with: their face has to speak for them. */
  private async validateFace() {
    try {
      const answer = await clockInStore.getFaceConfig();
      const { faceUrl, staff } = answer.getStaffCardConfig ?? {};
      const isLimited = answer.getCompanyAttendanceConfig?.phoneNum !== -1;
      // A phoneNum of -1 means no limit on phones; a missing setting counts as limited. With -1 or
      // a stored face the comparison opens at once; with phoneNum 1 and no faceUrl the user has to
      // enrol first.
      if (!isLimited || faceUrl) return this.compareFace();
      // One message takes the place of another: the reason must stay readable.
      const reason = this.antiAgentType && faceNeeded[this.antiAgentType];
      showToast(`${reason}\n请先录入人脸数据`, { duration: MESSAGE_TIME * 2 });
      const { staffId } = clockInStore.scope;
      this.navigation.navigate("EnterFace", {
        staffId,
        // Returns to the punch screen first and compares in a timer, once the navigation call is
        // done. The photo just taken is the one compared, so the user isn't asked for a second.
        cb: (photo) => {
          this.navigation.navigate("Clock");
          // That screen clears its own overlay first.
          setTimeout(() => this.compareFirstFace(staff?.id ?? staffId, photo));
        },
      });
    } catch (failure) {
      dealSysError(failure);
    }
  }

  private compareFace() {
    this.navigation.navigate("CompareFace", {
      staffId: clockInStore.scope.staffId,
      cb: () => {
        this.navigation.navigate("Clock");
        setTimeout(() => this.punchCard("face"));
      },
    });
  }

  /**
   * Follows enrolment only. A match sends the punch; otherwise the reason shows for two seconds
   * before the ordinary comparison screen opens.
   */
  private async compareFirstFace(staffId: string, photo: string) {
    LoadingUtil.showLoading("对比中");
    try {
      const { compareFace } = await faceConfigStore.compareFace(staffId, photo);
      if (compareFace === "Normal") {
        await this.punchCard("face");
        return;
      }
      showToast(getListLabel(compareFace, FaceBodyResultType) || "对比失败");
      setTimeout(() => {
        // The user may have gone elsewhere.
        if (this.navigation.isFocused()) this.compareFace();
      }, MESSAGE_TIME);
    } catch (failure) {
      dealSysError(failure);
    } finally {
      LoadingUtil.hideLoading();
    }
  }

  /** "提交" of the remark dialog. */
  submit = () => {
    // The user may have walked on since the dialog opened.
    const missing = missingForOutWork(clockInStore);
    // The dialog stays open with what was typed, so the user can add what is missing.
    if (missing) {
      showToast(missing, { position: "bottom" });
      return;
    }
    updateCardLog("press-model-confirm:");
    this.set({ remarkVisible: false });
    // Continues after the lateness check, as go would just open this dialog again. The opening
    // time is checked once more, and send finds the remark and photos in the store.
    this.beforCard(this.card);
  };

  hideRemarkModal = () => {
    // Only the cancelling way out does this; submit closes the dialog without it because the
    // remark is still to be sent.
    clockInStore.dropExtras();
    this.set({ remarkVisible: false });
  };
}
